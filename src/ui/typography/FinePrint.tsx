/*
 * Draws its children as 12-point text in the fine print colour and marks them as plain text for
 * screen readers. It takes no other text props, so callers restyle it through the `finePrint`
 * slot.
 */
import type { ReactNode } from "react";
import { Text, type TextStyle } from "react-native";
import { StyledComponent, type StyleFunction } from "../../app/base/StyledComponent";

interface FinePrintStyle {
  finePrint: TextStyle;
}

const defaultStyle: StyleFunction<FinePrintStyle> = ({ colorSchema }) => ({
  finePrint: { color: colorSchema.pages.text.finePrint, fontFamily: colorSchema.typeFace, fontSize: 12 },
});

export class FinePrint extends StyledComponent<{ children?: ReactNode }, FinePrintStyle> {
  name = "FinePrint";
  defaultStyle = defaultStyle;

  render() {
    return (
      <Text accessibilityRole="text" style={this.style.finePrint}>
        {this.props.children}
      </Text>
    );
  }
}
