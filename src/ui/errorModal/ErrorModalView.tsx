/*
 * Draws the error dialog from its props alone and reports presses through callbacks. The instance
 * offers its parts, such as the body, the buttons and the footer, as components and hands itself
 * to the children function, which arranges them. Without a children function of its own, a caller
 * gets the arrangement in defaultProps. The texts, the visibility and the handlers reach the parts
 * through this.props, the looks through this.style.
 */
import type { ReactNode } from "react";
import { Platform, type TextStyle, View, type ViewStyle } from "react-native";
import { StyledComponent, type StyleFunction } from "../../app/base/StyledComponent";
import type { ErrorRecord } from "../../types";
import { buttonPair } from "../buttons/buttonPair";
import { PrimaryButton } from "../buttons/PrimaryButton";
import { SecondaryButton } from "../buttons/SecondaryButton";
import { TextLink } from "../links/TextLink";
import { Modal } from "../modals/Modal";
import { BodyCopy } from "../typography/BodyCopy";

export interface ErrorModalStyleSchema {
  buttonContainer: ViewStyle;
  buttonWrapper: ViewStyle;
  footerContainer: ViewStyle;
  modalBodyCopy: TextStyle;
  rootContainer: ViewStyle;
  twoButtonWrapper: ViewStyle;
}

/**
 * The row from buttonPair is centred for a single button. With a secondary button twoButtonWrapper
 * is laid over it and pushes the two to the edges.
 */
export const defaultStyle: StyleFunction<ErrorModalStyleSchema> = (input) => {
  const { button, row } = buttonPair(input);
  return {
    buttonContainer: button,
    buttonWrapper: { ...row, justifyContent: "center", marginTop: 30 },
    footerContainer: { alignItems: "center", marginTop: 20 },
    modalBodyCopy: { textAlign: "center" },
    rootContainer: {},
    twoButtonWrapper: { justifyContent: "space-between" },
  };
};

export interface ViewProps {
  /**
   * Receives the view, so a caller can leave out parts, reorder them or put its own content
   * between them.
   */
  children?: (view: ErrorModalView) => ReactNode;
  footerText?: string;
  isVisible: boolean;
  /**
   * Their order counts: the first link takes the place of "%1", the second that of "%2".
   */
  links?: ErrorRecord["links"];
  /** Its markers "%1", "%2" stand for the links. */
  message?: string;
  onClose?: () => void;
  onPressFooter?: () => void;
  onPressLink?: (address?: string) => void;
  onPressModalPrimaryButton?: () => void;
  onPressModalSecondaryButton?: () => void;
  onPressModalTertiaryButton?: () => void;
  primaryButtonTitle?: string;
  secondaryButtonTitle?: string;
  tertiaryButtonTitle?: string;
  title?: string;
}

export const defaultProps = {
  // Only ModalContainer opens a Modal; the other parts are plain content and belong inside it.
  children: ({ Body, ButtonContainer, FooterComponent, ModalContainer }: ErrorModalView) => (
    <ModalContainer>
      <Body />
      <ButtonContainer />
      <FooterComponent />
    </ModalContainer>
  ),
};

/**
 * The parts are arrow functions in fields for two reasons. They keep their this when the children
 * function destructures them, and each stays the same component type from render to render, so
 * React updates it instead of mounting it anew.
 */
export class ErrorModalView extends StyledComponent<ViewProps, ErrorModalStyleSchema> {
  static defaultProps = defaultProps;
  name = "ErrorModal";
  defaultStyle = defaultStyle;

  Container = ({ children }: { children?: ReactNode }) => <View style={this.style.rootContainer}>{children}</View>;

  ModalContainer = ({ children }: { children?: ReactNode }) => {
    const { isVisible, onClose, title } = this.props;
    // Screen readers read the content when the dialog opens, so its name doesn't repeat the message.
    const accessibilityLabel = title || this.labels.errorModal.accessibilityLabel;
    return (
      <Modal accessibilityLabel={accessibilityLabel} isVisible={isVisible} onClose={onClose} title={title}>
        {children}
      </Modal>
    );
  };

  /**
   * With links the message becomes a mix of text and TextLink elements. "See %1 or %2." with the
   * single link "Medicare" reads "See Medicare or .", as the marker without a link vanishes.
   * Without links the message is shown as it is, markers included. The text of a link is also its
   * React key, so the links of one message need different texts.
   */
  Body = () => {
    const { links, message = "", onPressLink, title } = this.props;
    const content = links
      ? this.formatLabel<ReactNode>(
          message,
          ...links.map(({ action, text }) => (
            <TextLink key={text} onPress={() => onPressLink?.(action)}>
              {text}
            </TextLink>
          )),
        )
      : message;
    // TalkBack starts at the title and may read no further.
    const isAnnounced = Platform.OS === "android" && Boolean(title);
    // Only the combination of Android and a title makes the body a live region. Elsewhere it would
    // be announced in addition to being read when the dialog opens.
    return (
      <BodyCopy
        accessibilityLiveRegion={isAnnounced ? "assertive" : undefined}
        style={{ bodyCopy: this.style.modalBodyCopy }}
      >
        {content}
      </BodyCopy>
    );
  };

  /**
   * The secondary button comes first in the row, the primary one last. The primary button is drawn
   * even without a title, so the dialog keeps a button to press; ErrorModal fills in a default
   * caption.
   */
  ButtonContainer = () => {
    const { primaryButtonTitle, secondaryButtonTitle } = this.props;
    const { buttonContainer, buttonWrapper, twoButtonWrapper } = this.style;
    return (
      <View style={[buttonWrapper, Boolean(secondaryButtonTitle) && twoButtonWrapper]}>
        {secondaryButtonTitle ? (
          <SecondaryButton
            onPress={this.props.onPressModalSecondaryButton}
            style={{ buttonContainer }}
            title={secondaryButtonTitle}
          />
        ) : null}
        <PrimaryButton
          onPress={this.props.onPressModalPrimaryButton}
          style={{ buttonContainer }}
          title={primaryButtonTitle}
        />
      </View>
    );
  };

  /**
   * Has the role of a button, as a press calls the owner and need not lead to an address. It
   * doesn't close the dialog by itself.
   */
  FooterComponent = () => {
    const { footerText, onPressFooter } = this.props;
    if (!footerText) return null;
    return (
      <View style={this.style.footerContainer}>
        <TextLink accessibilityRole="button" onPress={onPressFooter}>
          {footerText}
        </TextLink>
      </View>
    );
  };

  render() {
    const { Container } = this;
    // The function runs at each render and creates new elements, through which the parts read the
    // current props.
    return <Container>{this.props.children?.(this)}</Container>;
  }
}
