/*
 * Wraps the platform's Switch with theme colours, a spoken label and, on phones, a larger press
 * area. The value belongs to the parent: the Switch and the Pressable around it both report the
 * wanted value through onChangeValue, and the parent passes it back as `value`. The thumb getter
 * supplies the props that differ by platform, and render picks the wrapper.
 */
import { type ColorValue, Platform, Pressable, Switch, type SwitchProps, View, type ViewStyle } from "react-native";
import { StyledComponent, type StyleFunction } from "../../app/base/StyledComponent";

/**
 * Switch takes colours as props, so render and thumb read `.color` out of these instead of passing
 * them on as styles.
 */
interface Tint {
  color: ColorValue;
}

interface ToggleSwitchStyle {
  activeButtonColor: Tint;
  activeColor: Tint;
  /**
   * iOS gets no thumb colour from here, so the active button's colour goes to the track there.
   */
  activeTrackColor: Tint;
  inactiveButtonColor: Tint;
  inactiveColor: Tint;
  rootContainer: ViewStyle;
  switchContainer: ViewStyle;
  trackColorInactive: Tint;
}

const defaultStyle: StyleFunction<ToggleSwitchStyle> = ({ colorSchema }) => {
  const { active, activeButton, inactive, inactiveButton } = colorSchema.toggleSwitch;
  return {
    activeButtonColor: { color: activeButton },
    activeColor: { color: active },
    activeTrackColor: { color: Platform.select({ ios: activeButton, default: active }) },
    inactiveButtonColor: { color: inactiveButton },
    inactiveColor: { color: inactive },
    rootContainer: { alignItems: "flex-end", justifyContent: "center" },
    switchContainer: { transform: [{ scaleX: 1.1 }] },
    trackColorInactive: { color: inactive },
  };
};

interface Props extends Omit<SwitchProps, "onValueChange" | "style"> {
  /** What the switch controls. */
  accessibilityLabel: string;
  /**
   * Gets the value wanted next, not the current one.
   */
  onChangeValue: (value: boolean) => void;
  value: boolean;
}

export class ToggleSwitch extends StyledComponent<Props, ToggleSwitchStyle> {
  name = "ToggleSwitch";
  defaultStyle = defaultStyle;

  get thumb() {
    const { activeButtonColor, inactiveButtonColor } = this.style;
    const on = activeButtonColor.color;
    const off = inactiveButtonColor.color;
    // Android has a single thumb colour, so it is picked by the current value. A disabled switch
    // gives up its role there, and its state is told by the label that render builds.
    return Platform.select<object>({
      ios: {},
      // the browser's switch takes both colours
      web: { activeThumbColor: on, thumbColor: off },
      default: {
        accessible: true,
        accessibilityRole: this.props.disabled ? "none" : "switch",
        thumbColor: this.props.value ? on : off,
      },
    });
  }

  render() {
    // className and style are dropped so that the spread can't pass them to Switch. `value` stays
    // in props and reaches it that way.
    const { accessibilityLabel, className: _, disabled, onChangeValue, style: _style, ...props } = this.props;
    const { activeTrackColor, inactiveColor, rootContainer, switchContainer, trackColorInactive } = this.style;
    // With a label "Reminders" and a word "disabled" this gives "Reminders, disabled". An enabled
    // switch adds false, which the filter removes.
    const spoken = [accessibilityLabel, disabled && this.labels.toggleSwitch.disabled].filter(Boolean).join(", ");
    const control = (
      <Switch
        {...props}
        {...this.thumb}
        accessibilityLabel={spoken}
        disabled={disabled}
        ios_backgroundColor={disabled ? undefined : inactiveColor.color}
        onValueChange={onChangeValue}
        style={[switchContainer, Platform.OS === "web" && { height: 24 }, disabled && { opacity: 0.5 }]}
        trackColor={{ false: trackColorInactive.color, true: activeTrackColor.color }}
      />
    );
    // The switch of a phone is small, so a press beside it counts too. A browser would count every press twice.
    if (disabled || Platform.OS === "web") return <View style={rootContainer}>{control}</View>;
    // Not accessible itself, so screen readers land on the Switch and not on a second control. A
    // press carries no value, so the opposite of the current one is reported. The disabled case
    // has already returned, so this area can't toggle a disabled switch.
    return (
      <Pressable
        accessible={false}
        hitSlop={{ bottom: 6, top: 6 }}
        onPress={() => onChangeValue(!props.value)}
        style={rootContainer}
      >
        {control}
      </Pressable>
    );
  }
}
