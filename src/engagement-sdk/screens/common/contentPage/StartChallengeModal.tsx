import { Popup } from "../../../../components";
import { useContent } from "../../../core/hooks";

interface Props {
  isVisible: boolean;
  /** Called by either button. */
  onClose: () => void;
}

/** Says that a page is only a preview of a challenge. */
export function StartChallengeModal({ isVisible, onClose }: Props) {
  const { body, primaryButton, secondaryButton, title } = useContent().healthNews.details.challengeModal;
  return (
    <Popup
      body={body}
      buttons={[
        { onPress: onClose, text: secondaryButton, type: "secondary" },
        { onPress: onClose, text: primaryButton, type: "primary" },
      ]}
      isVisible={isVisible}
      title={title}
    />
  );
}
