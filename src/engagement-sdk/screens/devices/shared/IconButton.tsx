/*
 * Makes a button of a lone icon, which needs the label because it has no text to read out. The
 * icon is 20 wide, but the area that takes the touch is 44 by 44.
 */
import { type StyleProp, StyleSheet, type TextStyle, type ViewStyle } from "react-native";
import { Icon, type IconNames } from "../../../../components";
import { Touchable } from "../../../../platform/interaction/Touchable";
import { centered, square } from "../../../styles/mixins";

interface Props {
  disabled?: boolean;
  iconStyle: StyleProp<TextStyle>;
  label: string;
  name: IconNames;
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
}

/**
 * Disabled stays in props, so it reaches Touchable and also dims the button.
 */
export const IconButton = ({ iconStyle, label, name, style, ...props }: Props) => (
  <Touchable
    accessibilityLabel={label}
    accessibilityRole="button"
    {...props}
    style={[styles.area, props.disabled && styles.disabled, style]}
  >
    <Icon name={name} size={20} style={iconStyle} />
  </Touchable>
);

const styles = StyleSheet.create({ area: { ...centered, ...square(44) }, disabled: { opacity: 0.5 } });
