import { useState } from "react";
import { PrimaryButton } from "../../ui";
import { DialogModal } from "../../ui/modals/DialogModal";
import type { Exhibits } from "../Exhibit";

const body = "These changes have not been saved. Continue without saving?";

function Dialog({ isSingleButton }: { isSingleButton?: boolean }) {
  const [isVisible, show] = useState(true);
  return (
    <>
      <PrimaryButton onPress={() => show(true)} title="Open" />
      <DialogModal
        bodyText={body}
        isSingleButton={isSingleButton}
        isVisible={isVisible}
        onPressPrimaryButton={() => show(false)}
        onPressSecondaryButton={() => show(false)}
        primaryButtonTitle="Continue"
        secondaryButtonTitle="Cancel"
        title="Changes not saved"
      />
    </>
  );
}

export const dialogs: Exhibits = {
  DialogModal: () => <Dialog />,
  "DialogModal, one button": () => <Dialog isSingleButton />,
};
