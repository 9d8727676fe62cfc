import { BodyCopy } from "../../../../components";
import { useContent } from "../../../core/hooks";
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
  return (
    <MultiDayPage contentId={challengeId} copyright={copyright} source={source}>
      {({ days, subtitle }) => (
        <>
          <BodyCopy>{subtitle}</BodyCopy>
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
