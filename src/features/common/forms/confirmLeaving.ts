import { GlobalModalHandler, type ModalPreset, PresetOptions } from "../../../app/shared/handlers/GlobalModalHandler";

/** Leaves at once without unsaved changes; with them, only after the member has agreed to lose them. */
export function confirmLeaving(hasUnsavedChanges: boolean, leave: () => void, config?: ModalPreset["config"]) {
  if (!hasUnsavedChanges) return leave();
  GlobalModalHandler.show({
    onPressPrimaryButton: () => {
      GlobalModalHandler.hide();
      leave();
    },
    preset: { config, options: PresetOptions.CHANGES_NOT_SAVED },
  });
}
