import { createContext, type ReactNode } from "react";
import { View } from "react-native";
import { useStyles } from "../theme/hooks";
import type { Themed } from "../theme/Themed";
import type { defaultAccordionStyles } from "./Accordion.style";

/** What a section tells its header and its body. */
export const SectionState = createContext<{ isExpanded: boolean; onToggle?: () => void }>({ isExpanded: false });

export interface AccordionSectionProps extends Themed<typeof defaultAccordionStyles> {
  children?: ReactNode;
  /** Whether it is open. An `Accordion` sets this and `onToggle`. */
  defaultExpanded?: boolean;
  onToggle?: () => void;
}

export function AccordionSection({
  children,
  defaultExpanded = false,
  onToggle,
  styleOverrides,
}: AccordionSectionProps) {
  const styles = useStyles(({ accordion }) => accordion, styleOverrides);
  return (
    <View style={styles.section}>
      <SectionState value={{ isExpanded: defaultExpanded, onToggle }}>{children}</SectionState>
    </View>
  );
}
