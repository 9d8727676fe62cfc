/*
 * Draws small text in the disclaimer colour and passes the caller's other text props on.
 */
import { Text, type TextProps, type TextStyle } from "react-native";
import { StyledComponent, type StyleFunction } from "../../app/base/StyledComponent";

interface DisclaimerCopyStyle {
  disclaimerCopy: TextStyle;
}

const defaultStyle: StyleFunction<DisclaimerCopyStyle> = ({ colorSchema }) => ({
  disclaimerCopy: { color: colorSchema.pages.text.disclaimerCopy, fontFamily: colorSchema.typeFace, fontSize: 13 },
});

export class DisclaimerCopy extends StyledComponent<Omit<TextProps, "style">, DisclaimerCopyStyle> {
  name = "DisclaimerCopy";
  defaultStyle = defaultStyle;

  render() {
    // `style` comes after the spread because `this.props.style` holds overrides by slot, which
    // `Text` can't use; the resolved slot has to replace it.
    return <Text {...this.props} style={this.style.disclaimerCopy} />;
  }
}
