/*
 * Draws a hint of 14 points that can turn into a failure or a success message. Font and line
 * height come from `helperText` in each case, and the two flags merely lay another colour over it.
 */
import type { ReactNode } from "react";
import { Text, type TextStyle } from "react-native";
import { StyledComponent, type StyleFunction } from "../../app/base/StyledComponent";

interface HelperTextStyle {
  failureText: TextStyle;
  helperText: TextStyle;
  successText: TextStyle;
}

const defaultStyle: StyleFunction<HelperTextStyle> = ({ colorSchema }) => {
  const { failure, helper, success } = colorSchema.pages.text;
  return {
    failureText: { color: failure },
    helperText: { color: helper, fontFamily: colorSchema.typeFaceHelper, fontSize: 14, lineHeight: 18 },
    successText: { color: success },
  };
};

interface Props {
  children?: ReactNode;
  isFailureText?: boolean;
  isSuccessText?: boolean;
}

export class HelperText extends StyledComponent<Props, HelperTextStyle> {
  name = "HelperText";
  defaultStyle = defaultStyle;

  /**
   * Later styles win, so with both flags set the text has the success colour. Flags that are unset
   * leave false or undefined in the list, which `Text` skips.
   */
  render() {
    const { children, isFailureText, isSuccessText } = this.props;
    const { failureText, helperText, successText } = this.style;
    return <Text style={[helperText, isFailureText && failureText, isSuccessText && successText]}>{children}</Text>;
  }
}
