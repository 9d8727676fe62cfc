/*
 * Puts a body text and one or two buttons into a `Modal`. Visibility belongs to the owner: presses
 * are only reported through the callbacks, and nothing here closes the dialog. The parts are
 * fields that `render` calls as plain functions, so their elements become part of this component's
 * own output.
 */
import type { ReactNode } from "react";
import { type TextStyle, View, type ViewStyle } from "react-native";
import { StyledComponent, type StyleFunction } from "../../app/base/StyledComponent";
import { buttonPair } from "../buttons/buttonPair";
import { PrimaryButton } from "../buttons/PrimaryButton";
import { SecondaryButton } from "../buttons/SecondaryButton";
import { BodyCopy } from "../typography/BodyCopy";
import { Modal } from "./Modal";

interface DialogModalStyle {
  bodyCopy: TextStyle;
  buttonContainer: ViewStyle;
  buttonWrapper: ViewStyle;
  twoButtonWrapper: ViewStyle;
}

/**
 * The order matters: the values after `...row` win over those of the shared row. With two buttons
 * `twoButtonWrapper` comes later in the style array and turns "center" into "space-between".
 */
const defaultStyle: StyleFunction<DialogModalStyle> = (input) => {
  const { button, row } = buttonPair(input);
  return {
    bodyCopy: { textAlign: "center" },
    buttonContainer: button,
    buttonWrapper: { ...row, justifyContent: "center", marginTop: 30 },
    twoButtonWrapper: { justifyContent: "space-between" },
  };
};

export interface DialogModalProps {
  bodyText?: ReactNode;
  /**
   * Leaves out the secondary button but not its callback, which still answers a press beside the
   * dialog when there is no `onClose`.
   */
  isSingleButton?: boolean;
  /**
   * Left undefined, it falls to the default of `Modal`, which is visible.
   */
  isVisible?: boolean;
  /** A press beside the dialog; without it the press counts as the secondary button. */
  onClose?: () => void;
  onPressPrimaryButton?: () => void;
  onPressSecondaryButton?: () => void;
  primaryButtonTitle?: string;
  secondaryButtonTitle?: string;
  title?: string;
}

/** A question or message with one or two buttons. */
export class DialogModal extends StyledComponent<DialogModalProps, DialogModalStyle> {
  name = "DialogModal";
  defaultStyle = defaultStyle;

  Body = () => <BodyCopy style={{ bodyCopy: this.style.bodyCopy }}>{this.props.bodyText}</BodyCopy>;

  /**
   * The tag inside is the imported button; this field of the same name is reached through `this`
   * alone.
   */
  PrimaryButton = () => (
    <PrimaryButton
      onPress={this.props.onPressPrimaryButton}
      style={{ buttonContainer: this.style.buttonContainer }}
      title={this.props.primaryButtonTitle}
    />
  );

  SingleButtonContainer = () => <View style={this.style.buttonWrapper}>{this.PrimaryButton()}</View>;

  TwoButtonContainer = () => (
    <View style={[this.style.buttonWrapper, this.style.twoButtonWrapper]}>
      <SecondaryButton
        onPress={this.props.onPressSecondaryButton}
        style={{ buttonContainer: this.style.buttonContainer }}
        title={this.props.secondaryButtonTitle}
      />
      {this.PrimaryButton()}
    </View>
  );

  render() {
    // An empty title counts as none: `Modal` then draws no header, and the general label names the
    // dialog for screen readers. If neither `onClose` nor the secondary callback is given, the
    // default of `Modal` makes a press beside the dialog do nothing.
    const { isSingleButton, isVisible, onClose, onPressSecondaryButton, title } = this.props;
    return (
      <Modal
        accessibilityLabel={title || this.labels.errorModal.accessibilityLabel}
        isVisible={isVisible}
        onClose={onClose ?? onPressSecondaryButton}
        title={title}
      >
        {this.Body()}
        {isSingleButton ? this.SingleButtonContainer() : this.TwoButtonContainer()}
      </Modal>
    );
  }
}
