/*
 * Draws a bold label and lets the caller add any text props through `textProps`.
 */
import type { ReactNode } from "react";
import { Text, type TextProps, type TextStyle } from "react-native";
import { StyledComponent, type StyleFunction } from "../../app/base/StyledComponent";

interface LabelCopyStyle {
  labelCopy: TextStyle;
}

const defaultStyle: StyleFunction<LabelCopyStyle> = ({ colorSchema }) => ({
  labelCopy: { fontFamily: colorSchema.typeFaceBold, fontSize: 16, lineHeight: 20 },
});

export class LabelCopy extends StyledComponent<{ children?: ReactNode; textProps?: TextProps }, LabelCopyStyle> {
  name = "LabelCopy";
  defaultStyle = defaultStyle;

  /**
   * `textProps` comes after `style`, so a `style` inside it replaces the label's look whole, font
   * included. The children given to the label itself win over any in `textProps`.
   */
  render() {
    return (
      <Text style={this.style.labelCopy} {...this.props.textProps}>
        {this.props.children}
      </Text>
    );
  }
}
