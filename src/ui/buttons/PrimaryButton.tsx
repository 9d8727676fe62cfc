/*
 * Maps a few props and the theme's action colours onto the plain Button, including its disabled
 * and loading looks and a test identifier. The order of the attributes matters: buttonProps is
 * spread last, so each setting it names replaces the one worked out here, onPress included.
 */
import type { ActivityIndicatorProps, TextStyle, ViewStyle } from "react-native";
import { StyledComponent, type StyleFunction } from "../../app/base/StyledComponent";
import { Button, type ButtonProps } from "../elements/Button";

interface PrimaryButtonStyle {
  button: ViewStyle;
  buttonContainer: ViewStyle;
  darkDisabledButton: ViewStyle;
  darkDisabledButtonTitle: TextStyle;
  text: TextStyle;
}

/**
 * The radius of 27.5 is more than half the height of 50, so the ends are fully round.
 */
const defaultStyle: StyleFunction<PrimaryButtonStyle> = ({ colorSchema }) => {
  const { actionButtons, disableable } = colorSchema.pages.formColors;
  return {
    button: { backgroundColor: actionButtons.backgroundColor, borderRadius: 27.5, height: 50 },
    buttonContainer: { width: "100%" },
    darkDisabledButton: { backgroundColor: disableable.disabledColor },
    darkDisabledButtonTitle: { color: disableable.disabledTitleColor },
    text: { color: actionButtons.foregroundColor, fontWeight: "500" },
  };
};

interface Props {
  /** Settings of the plain button below, over all others. */
  buttonProps?: Partial<ButtonProps>;
  isDisabled?: boolean;
  isLoading?: boolean;
  loadingProps?: ActivityIndicatorProps;
  onPress?: () => void;
  /**
   * Null and undefined make the title supply the identifier; an empty string is kept.
   */
  testID?: string | null;
  title?: string;
}

/** The main action of a screen or dialog. */
export class PrimaryButton extends StyledComponent<Props, PrimaryButtonStyle> {
  static defaultProps = { isDisabled: false, isLoading: false, loadingProps: {}, title: "" };
  name = "PrimaryButton";
  defaultStyle = defaultStyle;

  render() {
    // defaultProps already replaces an undefined title. The default here is for the type, which
    // still allows undefined and would not let title.replace compile.
    const { buttonProps, isDisabled, isLoading, loadingProps, onPress, testID, title = "" } = this.props;
    const { button, buttonContainer, darkDisabledButton, darkDisabledButtonTitle, text } = this.style;
    // The wrapper around onPress keeps the press event from the caller's handler and lets a button
    // without a handler be pressed with no effect.
    return (
      <Button
        buttonStyle={button}
        containerStyle={buttonContainer}
        disabled={isDisabled}
        disabledStyle={darkDisabledButton}
        disabledTitleStyle={darkDisabledButtonTitle}
        loading={isLoading}
        loadingProps={loadingProps}
        onPress={() => onPress?.()}
        testID={testID ?? title.replace(" ", "-").trim()}
        title={title}
        titleStyle={text}
        {...buttonProps}
      />
    );
  }
}
