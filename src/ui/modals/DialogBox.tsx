/*
 * Draws a `Modal` and leaves the arrangement inside it to a render function: `children` receives
 * the dialog itself and can place its `Buttons` among other content. The dialog keeps no state. A
 * button press calls just the method given for it, so an owner that wants the dialog gone has to
 * change `isVisible` itself. The container and title styles are handed on to `Modal`.
 */
import type { ReactNode } from "react";
import { type TextStyle, View, type ViewStyle } from "react-native";
import { StyledComponent, type StyleFunction } from "../../app/base/StyledComponent";
import { TextLink } from "../links/TextLink";
import { Modal } from "./Modal";

interface DialogBoxStyle {
  alternateButtonText: TextStyle;
  primaryButtonContainer: ViewStyle;
  primaryButtonText: TextStyle;
  rootContainer: ViewStyle;
  titleContainer: ViewStyle;
  titleText: TextStyle;
}

const defaultStyle: StyleFunction<DialogBoxStyle> = () => ({
  alternateButtonText: { fontWeight: "500", textAlign: "right" },
  primaryButtonContainer: { alignItems: "flex-end", marginTop: 20 },
  primaryButtonText: { fontWeight: "500", textAlign: "right" },
  rootContainer: {},
  titleContainer: {},
  titleText: {},
});

interface Props {
  /** What the dialog is about, for screen readers, when it has no title. */
  accessibilityLabel?: string;
  children?: (dialog: DialogBox) => ReactNode;
  isVisible?: boolean;
  onClose?: () => void;
  primaryMethod?: () => void;
  primaryText?: string;
  secondaryMethod?: () => void;
  secondaryText?: string;
  tertiaryMethod?: () => void;
  tertiaryText?: string;
  title?: string;
}

/** A dialog whose content its owner lays out, with up to three links as buttons. */
export class DialogBox extends StyledComponent<Props, DialogBoxStyle> {
  /**
   * Without `children` the dialog consists of its buttons. An explicit null is not replaced by
   * this default and draws no content.
   */
  static defaultProps = { children: ({ Buttons }: DialogBox) => <Buttons />, isVisible: true };
  name = "DialogBox";
  defaultStyle = defaultStyle;

  /**
   * A missing or empty text leaves the button out, even if it has a method. A text without a
   * method still draws the link. The three buttons share one container style and differ in their
   * text style.
   */
  private drawButton(text: string | undefined, onPress: (() => void) | undefined, textLink: TextStyle) {
    if (!text) return null;
    return (
      <View style={this.style.primaryButtonContainer}>
        <TextLink accessibilityLabel={text} onPress={onPress} style={{ textLink }}>
          {text}
        </TextLink>
      </View>
    );
  }

  /**
   * A field with an arrow function, because render functions take it out of the dialog and use it
   * as a component: it keeps its `this`, and its identity stays the same between renders, so React
   * doesn't mount the buttons anew.
   */
  Buttons = () => {
    const { primaryMethod, primaryText, secondaryMethod, secondaryText, tertiaryMethod, tertiaryText } = this.props;
    const { alternateButtonText, primaryButtonText } = this.style;
    return (
      <>
        {this.drawButton(primaryText, primaryMethod, primaryButtonText)}
        {this.drawButton(secondaryText, secondaryMethod, alternateButtonText)}
        {this.drawButton(tertiaryText, tertiaryMethod, alternateButtonText)}
      </>
    );
  };

  render() {
    // The fallback to the title has to happen here: `Modal` spreads the props it gets over its own
    // label, so an undefined label passed on would displace the title there.
    const { accessibilityLabel, children, isVisible, onClose, title } = this.props;
    const { rootContainer, titleContainer, titleText } = this.style;
    return (
      <Modal
        accessibilityLabel={accessibilityLabel ?? title}
        isVisible={isVisible}
        onClose={onClose}
        style={{ rootContainer, titleContainer, titleText }}
        title={title}
      >
        {children?.(this)}
      </Modal>
    );
  }
}
