/*
 * Draws a round icon in its selected or unselected colours, either as a button or as mere
 * decoration. Both forms share the same container style and content, so they look alike. The
 * caller owns the selected state, and a press only calls onPress.
 */
import { View } from "react-native";
import { chosen } from "../../platform/interaction/chosen";
import { Touchable } from "../../platform/interaction/Touchable";
import { Icon, type IconProps } from "../icon/Icon";
import { useStyles } from "../theme/hooks";
import type { Themed } from "../theme/Themed";
import type { toggleableIconStyles } from "./choices.style";

interface Props extends Themed<typeof toggleableIconStyles> {
  /** Without it the glyph's name is spoken, which is English. */
  accessibilityLabel?: string;
  icon: IconProps["name"];
  /** Only the look: no button, and hidden from screen readers. */
  isDecoration?: boolean;
  /** Draws a ring inside the button. */
  isReward?: boolean;
  onPress?: () => void;
  selected?: boolean;
}

export function ToggleableIcon({
  accessibilityLabel,
  icon,
  isDecoration,
  isReward,
  onPress,
  selected = false,
  styleOverrides,
}: Props) {
  const styles = useStyles(({ toggleableIcon }) => toggleableIcon, styleOverrides);
  const style = selected ? styles.containerSelected : styles.containerUnselected;
  // The ring comes before the icon, so the icon is painted over it. It is positioned absolutely
  // and takes no room from the icon.
  const face = (
    <>
      {isReward && <View style={styles.rewardDecorator} />}
      <Icon name={icon} size={21} style={selected ? styles.iconSelected : styles.iconUnselected} />
    </>
  );
  // Returns before the button is built, so onPress and accessibilityLabel have no effect on a
  // decoration.
  if (isDecoration)
    return (
      <View aria-hidden style={style}>
        {face}
      </View>
    );
  return (
    <Touchable
      {...chosen(selected)}
      accessibilityLabel={accessibilityLabel || icon}
      accessibilityRole="button"
      dims={false}
      isSmall
      onPress={onPress}
      style={style}
    >
      {face}
    </Touchable>
  );
}
