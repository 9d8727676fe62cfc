import { GlobalModalHandler, PresetOptions } from "../../../app/shared/handlers/GlobalModalHandler";

/** Leaves at once without unsaved changes; with them, only after the member has agreed to lose them. */
export function confirmLeaving(hasUnsavedChanges: boolean, leave: () => void) {
  if (!hasUnsavedChanges) return leave();
  GlobalModalHandler.show({
    onPressPrimaryButton: () => {
      GlobalModalHandler.hide();
      leave();
    },
    preset: { options: PresetOptions.CHANGES_NOT_SAVED },
  });
}
