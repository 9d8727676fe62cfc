/*
 * Loads the tasks on focus and lists them as titles with amounts. It borrows the texts of the
 * activities screen, errors and loading text included, so a change there shows here too.
 */
import { ScrollView, View } from "react-native";
import { useContent, useNavFocusEffect, useStyles } from "../../../core/hooks";
import { useViewModel } from "../../../core/useViewModel";
import { formatReward } from "../../../view-models/rewards/incentiveRules";
import { ActivityList } from "../blocks/ActivityList";
import { WhenLoaded } from "../blocks/WhenLoaded";

/** The completed tasks of all programs, with what they have paid. */
export function RewardsCashSummaryScreen() {
  const [viewModel, state] = useViewModel("cashIncentives");
  const texts = useContent().rewards.rewardsDollarsActivities;
  const { rootContainer } = useStyles().earnRewards.cashIncentives;
  const load = () => void viewModel.loadCashIncentives();
  useNavFocusEffect(load);

  // Only null and undefined leave the value blank; 0 is formatted as "$0", whereas the activities
  // screen leaves it out.
  const rows = state.tasks.map(({ dollarAmount, title }) => ({
    title,
    value: dollarAmount == null ? "" : formatReward(dollarAmount),
  }));
  return (
    <ScrollView tabIndex={0}>
      <WhenLoaded errors={texts.errors} loadingText={texts.ajaxRewardPointsActivities} onReload={load} state={state}>
        <View style={rootContainer}>
          <ActivityList rows={rows} />
        </View>
      </WhenLoaded>
    </ScrollView>
  );
}
