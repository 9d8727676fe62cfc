/*
 * Wraps the general Button with a small, filled look in the colours of the action buttons. The
 * enabled look comes from the component's style, the disabled colours straight from the colour
 * schema.
 */
import type { TextStyle, ViewStyle } from "react-native";
import { StyledComponent, type StyleFunction } from "../../app/base/StyledComponent";
import { Button, type ButtonProps } from "../elements/Button";

interface SelectorButtonStyle {
  button: ViewStyle;
  buttonContainer: ViewStyle;
  text: TextStyle;
}

const defaultStyle: StyleFunction<SelectorButtonStyle> = ({ colorSchema }) => {
  const { backgroundColor, foregroundColor } = colorSchema.pages.formColors.actionButtons;
  return {
    button: { backgroundColor, borderRadius: 15, paddingVertical: 5 },
    buttonContainer: { width: "100%" },
    text: { color: foregroundColor, fontSize: 14, fontWeight: "500" },
  };
};

interface Props {
  /** Settings of the plain button below, over all others. */
  buttonProps?: Partial<ButtonProps>;
  isDisabled?: boolean;
  onPress?: () => void;
  title?: string;
}

/** The small filled button of a list's line. */
export class SelectorButton extends StyledComponent<Props, SelectorButtonStyle> {
  static defaultProps = { isDisabled: false, title: "" };
  name = "SelectorButton";
  defaultStyle = defaultStyle;

  render() {
    // The default for title repeats defaultProps because the prop's type still allows undefined.
    const { buttonProps, isDisabled, onPress, title = "" } = this.props;
    const { button, buttonContainer, text } = this.style;
    // These two colours are not part of the style schema, so only buttonProps can change them.
    const { disabledColor, disabledTitleColor } = this.appContext.colorSchema.pages.formColors.disableable;
    return (
      <Button
        buttonStyle={button}
        containerStyle={buttonContainer}
        disabled={isDisabled}
        disabledStyle={{ backgroundColor: disabledColor }}
        disabledTitleStyle={{ color: disabledTitleColor }}
        onPress={() => onPress?.()}
        title={title}
        titleStyle={text}
        {...buttonProps}
      />
    );
  }
}
