import { ActivityIndicator } from "react-native";
import { AboveModals } from "../../platform/overlay/AboveModals";
import { useWords } from "../language/useWords";
import { useStyles } from "../theme/hooks";
import type { Themed } from "../theme/Themed";
import { Modal } from "./Modal";
import type { modalLoadingIndicatorStyles } from "./overlays.style";

interface Props extends Themed<typeof modalLoadingIndicatorStyles> {
  /** Shown unless this is false. */
  isVisible?: boolean;
  onClose?: () => void;
}

/** A spinner that keeps the app out of reach. A banner or a popup may open in the moment that it goes. */
export function ModalLoadingIndicator({ isVisible, onClose, styleOverrides }: Props) {
  const styles = useStyles(({ loadingIndicator }) => loadingIndicator, styleOverrides);
  const words = useWords();
  return (
    <AboveModals>
      <Modal accessibilityLabel={words.loading} isVisible={isVisible} onClose={onClose}>
        <ActivityIndicator
          accessibilityLabel={words.loading}
          accessible
          color={styles.indicator.color}
          size="large"
          style={{ margin: 12 }}
          testID="activityIndicator"
        />
      </Modal>
    </AboveModals>
  );
}
