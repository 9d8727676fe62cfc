import { Children, cloneElement, isValidElement, type ReactNode, useState } from "react";
import { View } from "react-native";
import { useStyles } from "../theme/hooks";
import type { Themed } from "../theme/Themed";
import type { defaultAccordionStyles } from "./Accordion.style";
import { AccordionSection, type AccordionSectionProps } from "./AccordionSection";
import { accordianSectionChange } from "./layoutAnimations";

const NONE = -1;

interface Props extends Themed<typeof defaultAccordionStyles> {
  /** Sections, not wrapped in another component, and anything between them. Every child has a position. */
  children?: ReactNode;
  /** The position that is open at first. */
  defaultIndex?: number;
  /** Receives the open position, or -1 when all are closed. */
  onToggle?: (index: number) => void;
}

/** Sections of which at most one is open. */
export function Accordion({ children, defaultIndex = NONE, onToggle, styleOverrides }: Props) {
  const styles = useStyles(({ accordion }) => accordion, styleOverrides);
  const [openIndex, setOpenIndex] = useState(defaultIndex);

  const toggle = (position: number) => {
    const index = position === openIndex ? NONE : position;
    accordianSectionChange();
    setOpenIndex(index);
    onToggle?.(index);
  };

  return (
    <View style={styles.accordion}>
      {Children.map(children, (child, position) =>
        isValidElement<AccordionSectionProps>(child) && child.type === AccordionSection
          ? cloneElement(child, { defaultExpanded: position === openIndex, onToggle: () => toggle(position) })
          : child,
      )}
    </View>
  );
}
