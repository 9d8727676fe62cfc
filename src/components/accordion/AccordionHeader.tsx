/*
 * Draws the pressable row that opens and closes a section. The arrow and aria-expanded both follow
 * isExpanded from SectionState, and a press only calls that context's onToggle, so the header
 * holds no state of its own.
 */
import { type ReactNode, useContext } from "react";
import { View } from "react-native";
import { Touchable } from "../../platform/interaction/Touchable";
import { Icon } from "../icon/Icon";
import { IconNames } from "../icon/IconNames";
import { HorizontalRule } from "../layout/HorizontalRule";
import { useStyles } from "../theme/hooks";
import type { Themed } from "../theme/Themed";
import type { defaultAccordionStyles } from "./Accordion.style";
import { SectionState } from "./AccordionSection";

interface Props extends Themed<typeof defaultAccordionStyles> {
  accessibilityLabel?: string;
  children?: ReactNode;
  /** Draws a line above the header. */
  horizontalRule?: boolean;
}

/**
 * Kept outside the component so that each render passes the same object. The zero margin lets the
 * line sit directly on the header.
 */
const flush = { horizontalRule: { marginVertical: 0 } };

export function AccordionHeader({ accessibilityLabel, children, horizontalRule, styleOverrides }: Props) {
  const styles = useStyles(({ accordion }) => accordion, styleOverrides);
  // A long press toggles just as a press does. Its wrapper calls onToggle without the event and
  // copes with a context that has none.
  const { isExpanded, onToggle } = useContext(SectionState);
  return (
    <>
      {horizontalRule && <HorizontalRule styleOverrides={flush} />}
      <Touchable
        accessibilityLabel={accessibilityLabel}
        accessibilityRole="button"
        aria-expanded={isExpanded}
        onLongPress={() => onToggle?.()}
        onPress={onToggle}
        style={styles.toggleButton}
        testID="accordion_header"
      >
        <View style={styles.header}>
          {children}
          <Icon name={isExpanded ? IconNames.ANGLE_UP : IconNames.ANGLE_DOWN} size={21} style={styles.icon} />
        </View>
      </Touchable>
    </>
  );
}
