import { IconNames, ToggleableIcon } from "../../../../components";
import { useContent } from "../../../core/hooks";

/** The sign of a reward. Without `onPress` it is no button. */
export function RibbonIcon({ onPress }: { onPress?: () => void }) {
  const { bookmark } = useContent().healthNews.healthNews;
  return (
    <ToggleableIcon
      accessibilityLabel={bookmark}
      icon={IconNames.RIBBON}
      isDecoration={!onPress}
      isReward
      onPress={onPress}
      selected
    />
  );
}
