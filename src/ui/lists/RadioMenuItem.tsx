/*
 * Draws an option as a label with a radio mark at the end of the line and, unless switched off, a
 * rule below. The render method passes the instance to the function in children, which by default
 * fills RadioItem from the props. Whether the option is selected comes from the caller: a press
 * only calls onPress and changes nothing here.
 */
import type { ReactNode } from "react";
import { Pressable, type TextStyle, type ViewStyle } from "react-native";
import { StyledComponent, type StyleFunction } from "../../app/base/StyledComponent";
import { RadioButton } from "../choices/RadioButton";
import { HorizontalRule } from "../links/HorizontalRule";
import { H4 } from "../typography/H4";

interface RadioMenuItemStyle {
  optionContainer: ViewStyle;
  optionText: TextStyle;
}

const defaultStyle: StyleFunction<RadioMenuItemStyle> = () => ({
  optionContainer: { alignItems: "center", flexDirection: "row", justifyContent: "space-between" },
  optionText: { flexShrink: 1, marginRight: 10, marginVertical: 20 },
});

interface Option {
  accessibilityLabel?: string;
  isSelected?: boolean;
  label?: string;
  onPress?: () => void;
}

interface Props extends Option {
  children?: (item: RadioMenuItem) => ReactNode;
  showHorizontalRule?: boolean;
}

/** One of several options, each on a line of its own with a radio mark at its end. */
export class RadioMenuItem extends StyledComponent<Props, RadioMenuItemStyle> {
  static defaultProps = {
    children: ({ props: { accessibilityLabel, isSelected, label, onPress }, RadioItem }: RadioMenuItem) => (
      <RadioItem accessibilityLabel={accessibilityLabel} isSelected={isSelected} label={label} onPress={onPress} />
    ),
    showHorizontalRule: true,
  };
  name = "RadioMenuItem";
  defaultStyle = defaultStyle;

  /**
   * The line is no accessible element itself, since that would hide the mark inside it from a
   * screen reader. The H4 gets the role of plain text, so options don't turn up as headings. The
   * mark speaks the label when no accessibilityLabel is given, and onPress is called without the
   * press event.
   */
  RadioItem = ({ accessibilityLabel, isSelected, label, onPress }: Option) => (
    <>
      {/* the whole line takes the press, the mark speaks for it */}
      <Pressable accessible={false} onPress={() => onPress?.()} style={this.style.optionContainer} tabIndex={-1}>
        <H4 accessibilityRole="text" style={{ h4: this.style.optionText }}>
          {label}
        </H4>
        <RadioButton
          accessibilityLabel={accessibilityLabel ?? label}
          onPress={() => onPress?.()}
          selected={isSelected}
        />
      </Pressable>
      {this.props.showHorizontalRule && <HorizontalRule />}
    </>
  );

  render() {
    return this.props.children?.(this);
  }
}
