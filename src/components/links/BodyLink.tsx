/*
 * A pressable row with a text, an icon or both. The row takes the press and the role, while the
 * remaining text props go to the inner `Text` and so have no effect without children. The text
 * also becomes the `testID`, with "bodyLink" for a link that has only an icon.
 */
import { Text, type TextProps } from "react-native";
import { Touchable } from "../../platform/interaction/Touchable";
import { plainText } from "../../platform/text/collectLinks";
import { Icon, type IconProps } from "../icon/Icon";
import { useStyles } from "../theme/hooks";
import type { Themed } from "../theme/Themed";
import type { bodyLinkStyles } from "./links.style";

interface Props extends Omit<TextProps, "onPress">, Themed<typeof bodyLinkStyles> {
  /** Drawn after the text. */
  iconName?: IconProps["name"];
  /**
   * Replaces the `onPress` of `Text`, because the whole row is pressed, icon included. It gets no
   * event.
   */
  onPress?: () => void;
}

/** A link on a line of its own. A `style` extends the row, but replaces the link's look: prefer `styleOverrides`. */
export function BodyLink({
  accessibilityLabel,
  accessibilityRole = "link",
  children,
  iconName,
  onPress,
  style,
  styleOverrides,
  ...textProps
}: Props) {
  const styles = useStyles(({ links }) => links.bodyLinks, styleOverrides);
  return (
    <Touchable
      accessibilityLabel={accessibilityLabel}
      accessibilityRole={accessibilityRole}
      isSmall
      isTiny={!children}
      onPress={onPress}
      style={[styles.rootContainer, style]}
      testID={plainText(children) || "bodyLink"}
    >
      {children ? (
        <Text {...textProps} maxFontSizeMultiplier={1.2} style={style ?? styles.bodyLink}>
          {children}
        </Text>
      ) : null}
      {iconName ? <Icon name={iconName} style={styles.linkIcon} /> : null}
    </Touchable>
  );
}
