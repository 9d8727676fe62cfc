/*
 * Lists credited activities as pairs of title and value. The route's `benefitType` goes two ways:
 * into the request, and into the formatting of the amounts. `ActivityList` gets the rows even when
 * there are none.
 */
import { ScrollView, View } from "react-native";
import { Caption } from "../../../../components";
import { useContent, useFeatures, useNavFocusEffect, useStyles } from "../../../core/hooks";
import type { EngagementRoutes } from "../../../core/navigation/EngagementRoutes";
import { useNavigationParams } from "../../../core/navigation/routeHooks";
import { useViewModel } from "../../../core/useViewModel";
import { EngagementFeatures } from "../../../model/EngagementFeatures";
import { formatReward } from "../../../view-models/rewards/incentiveRules";
import { ActivityList } from "../blocks/ActivityList";
import { WhenLoaded } from "../blocks/WhenLoaded";

/** The activities that the member has been credited for, of one benefit type or of all. */
export function RewardDollarsActivitiesScreen() {
  const { benefitType } = useNavigationParams<EngagementRoutes.REWARDS_DOLLARS_ACTIVITIES>();
  const [viewModel, state] = useViewModel("rewardsDollarsActivities");
  const texts = useContent().rewards.rewardsDollarsActivities;
  const styles = useStyles().earnRewards.rewardsDollarsActivities;
  // Shares its flag with the key activity, so the disclaimer comes and goes with that feature.
  const hasDisclaimer = useFeatures(EngagementFeatures.VODU_REWARDS_GATEKEEPER);
  const load = () => void viewModel.load(benefitType);
  // With the type as a dependency, a change of the parameter loads again while the screen stays in
  // focus.
  useNavFocusEffect(load, [benefitType]);

  // An amount of 50 reads "50" for the type "POINTS" and "$50" for "vab". A missing amount and 0
  // both leave the value blank.
  const rows = state.activities.map(({ dollarAmount, title }) => ({
    title,
    value: dollarAmount ? formatReward(dollarAmount, benefitType) : "",
  }));
  return (
    <ScrollView tabIndex={0}>
      <WhenLoaded errors={texts.errors} loadingText={texts.ajaxRewardPointsActivities} onReload={load} state={state}>
        <View style={styles.rootContainer}>
          {hasDisclaimer && <Caption styleOverrides={{ caption: styles.disclaimer }}>{texts.disclaimer}</Caption>}
          <ActivityList rows={rows} />
        </View>
      </WhenLoaded>
    </ScrollView>
  );
}
