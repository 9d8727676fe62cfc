import { GlobalModalHandler } from "../../../app/shared/handlers/GlobalModalHandler";
import type { LabelTree } from "../../../labels/types";

/** For a failure that no request reported. */
export function showGenericError({ genericErrorModal }: LabelTree, onClose?: () => void) {
  const close = () => {
    GlobalModalHandler.hide();
    onClose?.();
  };
  GlobalModalHandler.show({
    bodyText: genericErrorModal.body,
    onPressBackdrop: close,
    onPressPrimaryButton: close,
    primaryButtonTitle: genericErrorModal.primaryButtonTitle,
    title: genericErrorModal.title,
  });
}
