/*
 * Asks for confirmation in a popup, where a tap on the backdrop counts as Cancel. It is visible as
 * long as it is rendered, so the parent has to remove it in both callbacks.
 */
import { Popup } from "../../../../components";
import { useContent } from "../../../core/hooks";

interface Props {
  body: string;
  confirmText: string;
  onCancel: () => void;
  onConfirm: () => void;
  title: string;
}

export function Confirmation({ body, confirmText, onCancel, onConfirm, title }: Props) {
  const { cancel } = useContent().deviceIntegration;
  return (
    <Popup
      body={body}
      buttons={[
        { onPress: onCancel, text: cancel, type: "secondary" },
        { onPress: onConfirm, text: confirmText, type: "primary" },
      ]}
      isVisible
      onBackdropPress={onCancel}
      title={title}
    />
  );
}
