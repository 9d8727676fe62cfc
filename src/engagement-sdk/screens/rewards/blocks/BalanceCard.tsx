import { View } from "react-native";
import { ActivityCard, IconNames } from "../../../../components";
import { useContent, useStyles } from "../../../core/hooks";
import { fixedImages } from "../../../images";
import { KeyActivityLock } from "./KeyActivityLock";

interface Props {
  buttonText?: string;
  currentValue: string;
  goalValue: string;
  isButtonDisabled?: boolean;
  /** Follows "Your Key Activity" in a line at the top; without it there is no such line. */
  keyActivityText?: string;
  /** Without it there is no link. */
  linkText?: string;
  metric: string;
  onPressLink?: () => void;
  onPressViewActivity: () => void;
}

/** What the member has collected, out of what the period allows. */
export function BalanceCard(props: Props) {
  const { title } = useContent().rewards.gatekeeperCard;
  const styles = useStyles().earnRewards.eearnRewardsDollars;
  return (
    <View style={styles.activityCard}>
      <ActivityCard
        activityButtonDisabled={props.isButtonDisabled}
        buttonText={props.buttonText ?? ""}
        currentValue={props.currentValue}
        goalValue={props.goalValue}
        icon={fixedImages.group39}
        keyActivityDescription={props.keyActivityText}
        keyActivityIcon={() => <KeyActivityLock />}
        keyActivityTitle={title}
        linkIcon={IconNames.EXTERNAL_LINK}
        linkText={props.linkText ?? ""}
        metric={props.metric}
        onPress={props.onPressViewActivity}
        onPressLink={props.onPressLink}
        showKeyActivity={Boolean(props.keyActivityText)}
        styleOverrides={{ linkText: styles.activityCardLinkText }}
      />
    </View>
  );
}
