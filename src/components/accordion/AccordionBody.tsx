/*
 * Shows its children only while the section around it is expanded, which it learns from
 * SectionState.
 */
import { type ReactNode, useContext } from "react";
import { View } from "react-native";
import { useStyles } from "../theme/hooks";
import type { Themed } from "../theme/Themed";
import type { defaultAccordionStyles } from "./Accordion.style";
import { SectionState } from "./AccordionSection";

export function AccordionBody({
  children,
  styleOverrides,
}: { children?: ReactNode } & Themed<typeof defaultAccordionStyles>) {
  const styles = useStyles(({ accordion }) => accordion, styleOverrides);
  // Returning null unmounts the children, so local state inside them is lost on closing.
  return useContext(SectionState).isExpanded ? <View style={styles.body}>{children}</View> : null;
}
