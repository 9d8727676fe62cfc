/*
 * Lists the activities of the milestone named in the navigation parameters, beneath that
 * milestone's title and progress. The view model loads on focus and is told when the member
 * leaves. The heading block needs a title, and without one the activities stand alone. The bar is
 * capped at 100 percent, as on the milestone's card.
 */
import { ScrollView, View } from "react-native";
import { BodyCopy, FootNote, H3, HorizontalRule, ProgressBar } from "../../../../components";
import { useContent, useNavFocusEffect, useStyles } from "../../../core/hooks";
import type { EngagementRoutes } from "../../../core/navigation/EngagementRoutes";
import { useNavigationParams } from "../../../core/navigation/routeHooks";
import { useViewModel } from "../../../core/useViewModel";
import { fillTemplate } from "../../../utils/fillTemplate";
import { ActivityList } from "../blocks/ActivityList";
import { WhenLoaded } from "../blocks/WhenLoaded";

/** The activities that count towards one milestone. */
export function RewardPointsActivitiesScreen() {
  const { milestoneCd } = useNavigationParams<EngagementRoutes.REWARDS_POINTS_ACTIVITIES>();
  const [viewModel, state] = useViewModel("rewardPointsActivities");
  const texts = useContent().rewards.rewardPointsActivities;
  const styles = useStyles().earnRewards.rewardPointsActivities;
  const load = () => void viewModel.load(milestoneCd);
  // The cleanup runs when the screen loses focus or gets another milestoneCd. It lets the view
  // model disregard an answer that comes too late, which would otherwise put this milestone's
  // title over the screen the member has gone back to.
  useNavFocusEffect(() => {
    load();
    return () => viewModel.leave();
  }, [milestoneCd]);

  // Unset until a milestone has been found, hence the optional access to its title below.
  const milestone = state.selectedMilestone;
  // Number makes the test for the singular hold for 1 and "1" alike. An activity with 1 gives "1
  // point", one with 20 gives "20 points".
  const rows = state.activities.map(({ pointsEarned, title }) => ({
    title,
    value: fillTemplate(Number(pointsEarned) === 1 ? texts.onePoint : texts.activityPoints, {
      "{points}": pointsEarned,
    }),
  }));
  return (
    <ScrollView tabIndex={0}>
      <WhenLoaded errors={texts.errors} loadingText={texts.ajaxRewardPointsActivities} onReload={load} state={state}>
        <View style={styles.rootContainer}>
          {milestone?.title ? (
            <>
              <H3 styleOverrides={{ h3: styles.title }}>{milestone.title}</H3>
              <View style={styles.progressBar}>
                <ProgressBar percentageComplete={Math.min(milestone.pointsPercentage, 100)} />
              </View>
              <FootNote>{milestone.earnedPointsLabel}</FootNote>
              <BodyCopy style={styles.rewardsTips}>{milestone.activityDisclaimer}</BodyCopy>
              <HorizontalRule />
            </>
          ) : null}
          <ActivityList rows={rows} />
        </View>
      </WhenLoaded>
    </ScrollView>
  );
}
