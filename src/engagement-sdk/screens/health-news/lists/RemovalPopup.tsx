import { Popup } from "../../../../components";
import { useContent } from "../../../core/hooks";

interface Props {
  isVisible: boolean;
  /** A press beside the popup; the same as "No" without it. */
  onDismiss?: () => void;
  onNo: () => void;
  onYes: () => void;
  title?: string;
}

/** Asks before an item leaves the saved list. */
export function RemovalPopup({ isVisible, onDismiss, onNo, onYes, title }: Props) {
  const { unsaveModalContent, unsaveModalNo, unsaveModalTitle, unsaveModalYes } = useContent().healthNews.healthNews;
  return (
    <Popup
      body={unsaveModalContent}
      buttons={[
        { onPress: onNo, text: unsaveModalNo, type: "secondary" },
        { onPress: onYes, text: unsaveModalYes, type: "primary" },
      ]}
      isVisible={isVisible}
      onBackdropPress={onDismiss ?? onNo}
      title={title ?? unsaveModalTitle}
    />
  );
}
