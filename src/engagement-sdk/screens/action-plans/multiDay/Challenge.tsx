/*
 * Binds the shared multi-day page to challenge content. MultiDayPage loads the content through
 * source and hands back its days and subtitle, which are drawn here between the title and the
 * notice. The activity view model is the one that the page loads as well, so a press on a link is
 * judged by the state of this very activity.
 */
import { BodyCopy } from "../../../../components";
import { useContent, useStyles } from "../../../core/hooks";
import type { EngagementRoutes } from "../../../core/navigation/EngagementRoutes";
import { useNavigationParams } from "../../../core/navigation/routeHooks";
import { useViewModel } from "../../../core/useViewModel";
import { ChallengeDay } from "./ChallengeDay";
import { MultiDayPage } from "./MultiDayPage";

export function Challenge() {
  const { challengeId } = useNavigationParams<EngagementRoutes.ACTION_PLAN_CHALLENGE>();
  const [source] = useViewModel("actionPlanChallenge");
  const [activity] = useViewModel("actionPlanActivity");
  const { copyright } = useContent().actionPlans.challenge;
  // The page gets both sheets merged, and the challenge's own entry wins where the two share a
  // key.
  const { challenge, multiDay } = useStyles().actionPlans;
  return (
    <MultiDayPage contentId={challengeId} copyright={copyright} source={source} styles={{ ...multiDay, ...challenge }}>
      {({ days, subtitle }) => (
        <>
          <BodyCopy style={challenge.description}>{subtitle}</BodyCopy>
          {days.map((day) => (
            <ChallengeDay
              day={day}
              key={`${day.id} ${day.title}`}
              links={source.extractLinkContent(day)}
              onPressLink={(link) => activity.onPressContentItem(link, activity.isActivityComplete)}
            />
          ))}
        </>
      )}
    </MultiDayPage>
  );
}
