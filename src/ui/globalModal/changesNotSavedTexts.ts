import type { LabelTree } from "../../labels/types";

/** The question whether to leave without saving. An edit screen speaks of updates, not of changes. */
export function changesNotSavedTexts({ changesNotSavedModal }: LabelTree, isEditScreen = false) {
  const { body, buttonContainer, title } = isEditScreen ? changesNotSavedModal.updates : changesNotSavedModal;
  return {
    bodyText: body,
    primaryButtonTitle: buttonContainer.primaryButtonTitle,
    secondaryButtonTitle: buttonContainer.secondaryButtonTitle,
    title,
  };
}
