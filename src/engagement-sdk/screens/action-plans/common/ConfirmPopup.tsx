/*
 * Asks a yes-or-no question with texts from the plans' content. The first button answers false and
 * the second true, while a press on the backdrop calls onDismiss and gives no answer.
 */
import { Popup } from "../../../../components";
import type { ActivityDialog } from "../../../model/actionPlans/ActionPlanMasterData";

interface Props {
  dialog: ActivityDialog;
  isVisible?: boolean;
  onAnswer: (isConfirmed: boolean) => void;
  onDismiss: () => void;
}

export function ConfirmPopup({ dialog, isVisible, onAnswer, onDismiss }: Props) {
  return (
    <Popup
      body={dialog.text}
      buttons={[
        { onPress: () => onAnswer(false), text: dialog.buttonOneText, type: "secondary" },
        { onPress: () => onAnswer(true), text: dialog.buttonTwoText, type: "primary" },
      ]}
      isVisible={isVisible}
      onBackdropPress={onDismiss}
      title={dialog.title}
    />
  );
}
