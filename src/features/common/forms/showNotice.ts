import { GlobalModalHandler } from "../../../app/shared/handlers/GlobalModalHandler";

interface Notice {
  bodyCopy: string;
  primaryButtonTitle: string;
  title: string;
}

/** A dialog with one button. It closes by itself; a press beside it counts as the button unless told apart. */
export function showNotice(notice: Notice, onPressButton?: () => void, onPressBackdrop = onPressButton) {
  const closeThen = (next?: () => void) => () => {
    GlobalModalHandler.hide();
    next?.();
  };
  GlobalModalHandler.show({
    bodyText: notice.bodyCopy,
    onPressBackdrop: closeThen(onPressBackdrop),
    onPressPrimaryButton: closeThen(onPressButton),
    primaryButtonTitle: notice.primaryButtonTitle,
    title: notice.title,
  });
}
