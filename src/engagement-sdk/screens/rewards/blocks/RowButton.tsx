import { View } from "react-native";
import { Button, ButtonType } from "../../../../components";
import { useStyles } from "../../../core/hooks";
import { spokenName } from "../../../utils/spokenName";

interface Props {
  /** Tells a screen reader this button from those of the other rows. */
  detail?: string;
  isPrimary?: boolean;
  onPress?: () => void;
  /** Without it there is no button. */
  text?: string;
}

export function RowButton({ detail, isPrimary, onPress, text }: Props) {
  const { buttonContainer } = useStyles().earnRewards.rewardItem;
  if (!text) return null;
  return (
    <View style={buttonContainer}>
      <Button
        accessibilityLabel={spokenName(text, detail)}
        buttonText={text}
        onPress={onPress}
        type={isPrimary ? ButtonType.SMALL_PRIMARY_ACTIVE : ButtonType.SMALL_SECONDARY_ACTIVE}
      />
    </View>
  );
}
