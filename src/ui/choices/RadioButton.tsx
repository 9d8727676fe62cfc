/*
 * Draws a ring with a filler that shows when selected. With onPress the mark sits in a Pressable
 * spoken as a radio button, and without it the bare mark is returned. render passes the instance
 * to `children`, so a caller can place RadioButtonContainer among other content, while the default
 * draws it alone. The selection belongs to the parent, which passes `selected`.
 */
import type { ReactNode } from "react";
import { Platform, Pressable, View, type ViewStyle } from "react-native";
import { NavigableComponent } from "../../app/base/NavigableComponent";
import type { StyleFunction } from "../../app/base/StyledComponent";
import { choiceKeys } from "../../platform/interaction/choiceKeys";

interface RadioButtonStyle {
  radioButtonFiller: ViewStyle;
  radioButtonShape: ViewStyle;
  rootContainer: ViewStyle;
  selectedOuterStyles: ViewStyle;
}

/**
 * Outside iOS the ring is 20 wide with a border of 2, leaving 16 inside; the filler of 10 then has
 * a gap of 3 on each side. Its radius of 7 exceeds half its width there, which still gives a
 * circle.
 */
const defaultStyle: StyleFunction<RadioButtonStyle> = ({ colorSchema, hairlineWidth }) => {
  const { backgroundColor, selectedInnerColor } = colorSchema.radioButton;
  return {
    radioButtonFiller: {
      backgroundColor: selectedInnerColor,
      borderRadius: 7,
      ...Platform.select({ ios: { height: 14, width: 14 }, default: { height: 10, width: 10 } }),
    },
    radioButtonShape: {
      alignItems: "center",
      backgroundColor,
      // the schema's own border colours can't be made out on white
      borderColor: colorSchema.checkbox.inactiveColor,
      borderRadius: 10,
      borderWidth: Platform.select({ ios: hairlineWidth, default: 2 }),
      height: 20,
      justifyContent: "center",
      width: 20,
    },
    rootContainer: { alignItems: "center", flexDirection: "row" },
    selectedOuterStyles: { borderColor: selectedInnerColor },
  };
};

interface Props {
  /** What the option is. */
  accessibilityLabel: string | undefined;
  /** Spoken after the label, such as a price. */
  accessibilityValue?: string;
  /**
   * Gets the instance, whose arrow function fields keep their `this` when destructured.
   */
  children?: (view: RadioButton) => ReactNode;
  isDisabled?: boolean;
  /** Without it this is only a mark, which screen readers pass over. */
  onPress?: () => void;
  selected?: boolean;
}

/** One round mark of several, of which the member sets one. */
export class RadioButton extends NavigableComponent<Props, object, RadioButtonStyle> {
  static defaultProps = { children: ({ RadioButtonContainer }: RadioButton) => <RadioButtonContainer /> };
  name = "RadioButton";
  defaultStyle = defaultStyle;

  /** Browsers have a state for it, elsewhere the label tells. They allow a radio mark no value. */
  get spokenState() {
    // In a browser "Visa" with the value "$5" is named "Visa, $5", and the state goes into
    // aria-checked.
    const { accessibilityLabel, accessibilityValue: text, selected = false } = this.props;
    if (Platform.OS === "web") {
      return {
        accessibilityLabel: text ? `${accessibilityLabel}, ${text}` : accessibilityLabel,
        "aria-checked": selected,
      };
    }
    // The state word comes first, so with a word "Selected" the label "Visa" becomes "Selected
    // Visa". The filter drops a missing label, which leaves no stray space.
    const { notSelected, selected: isSelected } = this.labels.radioButton;
    return {
      accessibilityLabel: [selected ? isSelected : notSelected, accessibilityLabel].filter(Boolean).join(" "),
      accessibilityValue: text ? { text } : undefined,
    };
  }

  RadioButtonContainer = () => {
    const { isDisabled, onPress, selected } = this.props;
    const { radioButtonFiller, radioButtonShape, selectedOuterStyles } = this.style;
    // The filler stays in place when not selected and is only made transparent.
    const mark = (
      <View style={[radioButtonShape, selected && selectedOuterStyles]}>
        <View style={[radioButtonFiller, { opacity: selected ? 1 : 0 }]} />
      </View>
    );
    if (!onPress) return mark;
    // Padding of 12 makes the 20 wide mark a 44 wide press target, and the margin of -12 takes
    // that back from the layout, so neighbours stay where they would be around the bare mark.
    return (
      <Pressable
        accessibilityRole="radio"
        accessible
        {...this.spokenState}
        {...choiceKeys}
        disabled={isDisabled}
        onPress={() => onPress()}
        style={{ margin: -12, opacity: isDisabled ? 0.4 : 1, padding: 12 }}
      >
        {mark}
      </Pressable>
    );
  };

  render() {
    return <View style={this.style.rootContainer}>{this.props.children?.(this)}</View>;
  }
}
