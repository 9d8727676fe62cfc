/*
 * Draws the outlined counterpart of the primary button: the same two action colours with their
 * roles swapped, so the background takes the foreground colour, and the border and title take the
 * background colour. Props and style go to the plain Button, with buttonProps spread last to win
 * over the rest.
 */
import type { TextStyle, ViewStyle } from "react-native";
import { StyledComponent, type StyleFunction } from "../../app/base/StyledComponent";
import { Button, type ButtonProps } from "../elements/Button";

interface SecondaryButtonStyle {
  button: ViewStyle;
  buttonContainer: ViewStyle;
  buttonDisabled: ViewStyle;
  text: TextStyle;
}

const defaultStyle: StyleFunction<SecondaryButtonStyle> = ({ colorSchema }) => {
  const { actionButtons, disableable } = colorSchema.pages.formColors;
  // Kept as a constant because the disabled look repeats it whole and changes just the border
  // colour. A change to the shape here reaches both states.
  const button: ViewStyle = {
    backgroundColor: actionButtons.foregroundColor,
    borderColor: actionButtons.backgroundColor,
    borderRadius: 27.5,
    borderWidth: 1,
    height: 50,
  };
  return {
    button,
    buttonContainer: { width: "100%" },
    buttonDisabled: { ...button, borderColor: disableable.disabledColor },
    text: { color: actionButtons.backgroundColor, fontWeight: "600" },
  };
};

interface Props {
  accessibilityLabel?: string | null;
  /** Settings of the plain button below, over all others. */
  buttonProps?: Partial<ButtonProps>;
  isDisabled?: boolean;
  onPress?: () => void;
  title?: string;
}

/** The second action beside a primary button. */
export class SecondaryButton extends StyledComponent<Props, SecondaryButtonStyle> {
  static defaultProps = { accessibilityLabel: null, isDisabled: false, title: "" };
  name = "SecondaryButton";
  defaultStyle = defaultStyle;

  render() {
    const { accessibilityLabel, buttonProps, isDisabled, onPress, title = "" } = this.props;
    const { button, buttonContainer, buttonDisabled, text } = this.style;
    // The label falls back with || and not ??, so an empty string also gives way to the title. The
    // disabled title colour is read from the app context at render and has no key in the style
    // schema; buttonProps.disabledTitleStyle can replace it.
    return (
      <Button
        accessibilityLabel={accessibilityLabel || title}
        buttonStyle={button}
        containerStyle={buttonContainer}
        disabled={isDisabled}
        disabledStyle={buttonDisabled}
        disabledTitleStyle={{ color: this.appContext.colorSchema.pages.text.disabled }}
        onPress={() => onPress?.()}
        title={title}
        titleStyle={text}
        {...buttonProps}
      />
    );
  }
}
