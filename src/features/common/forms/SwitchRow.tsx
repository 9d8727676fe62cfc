import { Pressable, type TextStyle, View, type ViewStyle } from "react-native";
import { StyledComponent, type StyleFunction } from "../../../app/base/StyledComponent";
import { ToggleSwitch } from "../../../ui/choices/ToggleSwitch";
import { H4 } from "../../../ui/typography/H4";

interface SwitchRowStyle {
  label: TextStyle;
  labelContainer: ViewStyle;
  rootContainer: ViewStyle;
}

const defaultStyle: StyleFunction<SwitchRowStyle> = ({ isTextLarge }) => ({
  label: {},
  labelContainer: isTextLarge
    ? { alignSelf: "stretch", paddingVertical: 10 }
    : { flex: 1, paddingRight: 10, paddingVertical: 16 },
  rootContainer: isTextLarge
    ? { alignItems: "flex-start", paddingBottom: 16 }
    : { alignItems: "center", flexDirection: "row" },
});

interface Props {
  /** Must contain the label. */
  accessibilityLabel?: string;
  isDisabled?: boolean;
  label: string;
  onToggle: () => void;
  value: boolean;
}

/** A label with a switch at its end. A press on the label moves the switch too. */
export class SwitchRow extends StyledComponent<Props, SwitchRowStyle> {
  name = "SwitchRow";
  defaultStyle = defaultStyle;

  private onToggle = () => this.props.onToggle();

  render() {
    const { label, accessibilityLabel = label, isDisabled, value } = this.props;
    const { style } = this;
    // The switch stands beside the pressable label, not in it: a browser would count its press twice.
    return (
      <View style={style.rootContainer}>
        <Pressable aria-hidden disabled={isDisabled} onPress={this.onToggle} style={style.labelContainer} tabIndex={-1}>
          <H4 accessibilityRole="text" style={{ h4: style.label }}>
            {label}
          </H4>
        </Pressable>
        <ToggleSwitch
          accessibilityLabel={accessibilityLabel}
          disabled={isDisabled}
          onChangeValue={this.onToggle}
          value={value}
        />
      </View>
    );
  }
}
