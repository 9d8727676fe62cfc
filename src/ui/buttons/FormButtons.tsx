/*
 * Puts a secondary and a primary button into one row, the secondary first, each with its own
 * title, handler and disabled flag. Their widths come from buttonPair, which also decides how the
 * row behaves for large text, and reach each button as its buttonContainer style.
 */
import { View, type ViewStyle } from "react-native";
import { StyledComponent, type StyleFunction } from "../../app/base/StyledComponent";
import { buttonPair } from "./buttonPair";
import { PrimaryButton } from "./PrimaryButton";
import { SecondaryButton } from "./SecondaryButton";

interface FormButtonsStyle {
  button: ViewStyle;
  buttonContainer: ViewStyle;
  primaryButton: ViewStyle;
}

const defaultStyle: StyleFunction<FormButtonsStyle> = (input) => {
  // At 47.5% each, the buttons take 95% of the row and space-between turns the other 5% into the
  // gap. At 100% each fills a line, so the row wraps and rowGap separates them.
  const { button, row } = buttonPair(input);
  return {
    button,
    buttonContainer: { ...row, justifyContent: "space-between", marginTop: 25 },
    primaryButton: {},
  };
};

interface Props {
  isPrimaryDisabled?: boolean;
  isSecondaryDisabled?: boolean;
  onPrimaryButtonOnPress?: () => void;
  onSecondaryButtonOnPress?: () => void;
  primaryButtonTitle?: string;
  secondaryButtonTitle?: string;
}

/** The two buttons at the foot of a form. */
export class FormButtons extends StyledComponent<Props, FormButtonsStyle> {
  name = "FormButtons";
  defaultStyle = defaultStyle;

  render() {
    const { isPrimaryDisabled, onPrimaryButtonOnPress, primaryButtonTitle } = this.props;
    const { isSecondaryDisabled, onSecondaryButtonOnPress, secondaryButtonTitle } = this.props;
    // primaryButton is spread after button, so what it sets wins, and for the primary button
    // alone.
    const { button, buttonContainer, primaryButton } = this.style;
    return (
      <View style={buttonContainer}>
        <SecondaryButton
          isDisabled={isSecondaryDisabled}
          onPress={onSecondaryButtonOnPress}
          style={{ buttonContainer: button }}
          title={secondaryButtonTitle}
        />
        <PrimaryButton
          isDisabled={isPrimaryDisabled}
          onPress={onPrimaryButtonOnPress}
          style={{ buttonContainer: { ...button, ...primaryButton } }}
          title={primaryButtonTitle}
        />
      </View>
    );
  }
}
