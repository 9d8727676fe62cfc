/*
 * Lays out the body of a form and supplies its two optional buttons, a primary one and a text
 * link. The view passes itself to the children function, which places Buttons among its own
 * content; without such a function only the buttons appear. All values come from the props, and
 * presses go straight to the owner's callbacks.
 */
import type { ReactNode } from "react";
import { View, type ViewStyle } from "react-native";
import { StyledComponent, type StyleFunction } from "../../app/base/StyledComponent";
import { PrimaryButton } from "../buttons/PrimaryButton";
import { TextLink } from "../links/TextLink";

interface FormViewStyle {
  buttonContainer: ViewStyle;
  rootContainer: ViewStyle;
}

const defaultStyle: StyleFunction<FormViewStyle> = () => ({
  buttonContainer: { alignItems: "center", marginVertical: 10, width: "100%" },
  rootContainer: { flex: 1 },
});

interface Props {
  /**
   * A function of its own replaces the default one, so it has to render Buttons itself if the page
   * is to have them.
   */
  children?: (view: FormView) => ReactNode;
  isTextLinkUnderlined?: boolean;
  onPressPrimaryButton?: () => void;
  onPressTextLink?: () => void;
  /**
   * Disables the button but leaves it in its place; only a missing caption removes it.
   */
  primaryButtonDisabled?: boolean;
  primaryButtonText?: string;
  textLinkDisabled?: boolean;
  textLinkText?: string;
}

/** The body of a form page with its buttons. */
export class FormView extends StyledComponent<Props, FormViewStyle> {
  static defaultProps = {
    children: ({ Buttons }: FormView) => <Buttons />,
    isTextLinkUnderlined: false,
    primaryButtonDisabled: false,
    textLinkDisabled: false,
  };
  name = "FormView";
  defaultStyle = defaultStyle;

  /**
   * A button without a caption is left out together with its container, so it leaves no empty
   * margin. As an arrow function in a field, it keeps its this when the children function
   * destructures it.
   */
  Buttons = () => {
    const { onPressPrimaryButton, primaryButtonDisabled, primaryButtonText } = this.props;
    const { isTextLinkUnderlined, onPressTextLink, textLinkDisabled, textLinkText } = this.props;
    return (
      <>
        {primaryButtonText ? (
          <View style={this.style.buttonContainer}>
            <PrimaryButton
              isDisabled={primaryButtonDisabled}
              onPress={onPressPrimaryButton}
              title={primaryButtonText}
            />
          </View>
        ) : null}
        {textLinkText ? (
          <View style={this.style.buttonContainer}>
            <TextLink
              accessibilityLabel={textLinkText}
              isDisabled={textLinkDisabled}
              isUnderlined={isTextLinkUnderlined}
              onPress={onPressTextLink}
            >
              {textLinkText}
            </TextLink>
          </View>
        ) : null}
      </>
    );
  };

  render() {
    // Called at each render with the current instance, so the content follows changes of the
    // props.
    return <View style={this.style.rootContainer}>{this.props.children?.(this)}</View>;
  }
}
