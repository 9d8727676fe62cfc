/*
 * Asks whether to leave or stay, taking from the labels whatever text the owner doesn't give. It
 * holds no state: a press only calls the owner, and the dialog goes away when the owner passes
 * `isVisible` as false.
 */
import { StyledComponent } from "../../app/base/StyledComponent";
import { DialogModal } from "../modals/DialogModal";
import { changesNotSavedTexts } from "./changesNotSavedTexts";

interface Props {
  body?: string;
  isEditScreen?: boolean;
  isVisible: boolean;
  /** Stay on the screen. */
  onPressCancel?: () => void;
  /** Leave without saving. */
  onPressContinue?: () => void;
  primaryButtonText?: string;
  secondaryButtonText?: string;
  title?: string;
}

/** A screen's own question whether to leave without saving. Its owner keeps it visible or not. */
export class ChangesNotSavedModal extends StyledComponent<Props> {
  static defaultProps = { isEditScreen: false };
  name = "ChangesNotSavedModal";

  render() {
    const { body, isEditScreen, isVisible, onPressCancel, onPressContinue } = this.props;
    const { primaryButtonText, secondaryButtonText, title } = this.props;
    // Each text falls back on its own, so a given title can stand above the standard body. An
    // empty string counts as not given.
    const texts = changesNotSavedTexts(this.labels, isEditScreen);
    return (
      <DialogModal
        bodyText={body || texts.bodyText}
        isVisible={isVisible}
        onPressPrimaryButton={onPressContinue}
        onPressSecondaryButton={onPressCancel}
        primaryButtonTitle={primaryButtonText || texts.primaryButtonTitle}
        secondaryButtonTitle={secondaryButtonText || texts.secondaryButtonTitle}
        title={title || texts.title}
      />
    );
  }
}
