/*
 * Decides whether a reward activity gets a link, and on a press tracks it before navigating with
 * the activity's id. The label and the tracked event both use activityLink, so the two agree.
 */
import { useEngagementSdk } from "../../../core/hooks";
import { EngagementRoutes } from "../../../core/navigation/EngagementRoutes";
import { Screen } from "../../../core/Screen";
import type { TrackingPreferenceActivity } from "../../../view-models/devices/DevicesLandingViewModel";
import { PageLink } from "../shared/PageLink";

interface Props {
  activity: TrackingPreferenceActivity;
  hasTrackers: boolean;
}

/** Leads to where the member reports an activity for a reward. */
export function RewardActivityLink({ activity, hasTrackers }: Props) {
  const { navigate, track } = useEngagementSdk();
  const { activityId, activityLink, activityTag, isSmartRewardsActivity, selfReported } = activity;
  // A smart rewards activity is shown even without trackers. Others need to be self-reported and
  // to have a linked tracker; with selfReported true and hasTrackers false, nothing is drawn.
  if (!isSmartRewardsActivity && !(selfReported && hasTrackers)) return null;

  const open = () => {
    track(Screen.activityTracker, `Activity Tracker - ${activityTag} - ${activityLink} Link`);
    navigate(EngagementRoutes.SELF_REPORTED, { params: { activityId, navigateToActivityTracker: true } });
  };
  return <PageLink onPress={open} text={activityLink} />;
}
