/*
 * Draws a pressable cross that is named by the library's own word for closing, unless the caller's
 * props bring another label.
 */
import { StyleSheet } from "react-native";
import { Touchable, type TouchableProps } from "../../platform/interaction/Touchable";
import { Icon } from "../icon/Icon";
import { IconNames } from "../icon/IconNames";
import { useWords } from "../language/useWords";
import type { Style } from "../theme/sheet";

/** A cross that takes the room of its glyph and is hit in 44 points around it. */
export function CloseButton({ iconStyle, style, ...props }: TouchableProps & { iconStyle: Style }) {
  const words = useWords();
  return (
    <Touchable
      accessibilityLabel={words.closeButton}
      accessibilityRole="button"
      {...props}
      style={[styles.area, style]}
    >
      <Icon name={IconNames.DELETE} size={20} style={iconStyle} />
    </Touchable>
  );
}

/**
 * The margin of -12 takes 24 from the 44 points in each direction, so the layout gives the button
 * 20, the size of the glyph. Change these numbers together.
 */
const styles = StyleSheet.create({
  area: { alignItems: "center", height: 44, justifyContent: "center", margin: -12, width: 44 },
});
