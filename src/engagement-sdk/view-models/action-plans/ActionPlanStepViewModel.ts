/*
 * Loads one step of the active plan, with a title and a status for each of its activities, and
 * opens the screen that fits a pressed activity. The screen must call loadStepScreen, since a step
 * id is needed and load rejects. loadStep also pushes the step's label to the header and fetches
 * the previews, and its result becomes the extra state that onActivityPressed reads.
 */
import { sprintf } from "../../content";
import { EngagementRoutes } from "../../core/navigation/EngagementRoutes";
import { type Activity, ActivityType } from "../../model/actionPlans/Activity";
import type { Task } from "../../model/actionPlans/Task";
import { equalsIgnoringCase } from "../../utils/answers";
import { ActionPlanBaseViewModel } from "./ActionPlanBaseViewModel";
import type { ActionPlanState } from "./ActionPlanState";
import { contentRoutes, getStepKind } from "./contentRoutes";
import { fetchActivityPreview } from "./fetchActivityPreview";

/** Each value is also the key of its label. */
export enum ActivityItemStatus {
  /**
   * The server's status says so, in any casing, and the activity isn't active.
   */
  completed = "completed",
  /**
   * Also covers a missing status and one that isn't recognised.
   */
  getStarted = "getStarted",
  inProgress = "inProgress",
}

export interface StepActivityItem {
  activity: Activity;
  status: ActivityItemStatus;
  title: string;
}

interface Extra {
  activities: StepActivityItem[];
  step: Task;
}

/** The activities of one step of the active plan. */
export class ActionPlanStepViewModel extends ActionPlanBaseViewModel<Extra> {
  load(): Promise<void> {
    return Promise.reject(new Error("Do not call load on this class - call loadStepScreen instead."));
  }

  async loadStepScreen(stepId: string | undefined) {
    const isLoaded = await this.loadPlans({ loadExtra: (loaded) => this.loadStep(loaded, stepId) });
    // A step id without an active plan loads successfully with no activities, and only that case
    // is sent to the dashboard. A failed load stays on this screen.
    if (!isLoaded || this.state.hasActivePlan) return;
    this.engagement.logger.warn("Step screen loaded without an active plan.");
    this.navigate(EngagementRoutes.DASHBOARD);
  }

  onActivityPressed({ activity, title }: StepActivityItem) {
    const { activityType, isActive: inProgress, referenceId } = activity;
    const { activeActionPlan, extra } = this.state;
    switch (activityType) {
      case ActivityType.CHALLENGE:
        return this.navigate(EngagementRoutes.ACTION_PLAN_CHALLENGE, {
          params: { challengeId: referenceId, inProgress, title },
        });
      case ActivityType.MEALPLAN:
        return this.navigate(EngagementRoutes.ACTION_PLAN_MEALPLAN, {
          params: { inProgress, mealPlanId: referenceId, title },
        });
      default:
        // Challenges and meal plans are handled above, so the remaining types must be keys of
        // contentRoutes.
        return this.navigate(contentRoutes[activityType], {
          params: {
            actionPlanActivity: activity,
            actionPlanId: activeActionPlan?.actionPlanId,
            fromActionPlan: getStepKind(extra.step),
            taskId: extra.step?.id,
            topicId: referenceId,
          },
        });
    }
  }

  private async loadStep({ activeActionPlan }: ActionPlanState<Extra>, stepId: string | undefined) {
    // Returned rather than thrown, so that loadStepScreen can tell a missing plan from a step that
    // can't be found.
    if (stepId && !activeActionPlan) return { activities: [], step: undefined };
    const step = activeActionPlan?.tasks.find(({ id }) => id === stepId);
    // Reached for an unknown id, and also when no id was given.
    if (!step) throw new Error("Selected step not found.");

    const { content, headerListener } = this.engagement;
    // The step's own order fills the label, so a taskOrder of 2 puts 2 in the header. It is sent
    // before the previews arrive.
    headerListener.next(sprintf(content.value.actionPlans.progress.stepLabel, step.taskOrder));
    // The previews are fetched at the same time, and the items keep the order of the step's
    // activities. One failed preview fails the whole load.
    const activities = await Promise.all(
      step.activities.map(async (activity) => {
        const { title } = await fetchActivityPreview(this.services, activity);
        return { activity, status: getStatus(activity), title };
      }),
    );
    return { activities, step };
  }
}

function getStatus({ isActive, status }: Activity): ActivityItemStatus {
  // Checked first, so an active activity shows as in progress even if its status is "completed".
  if (isActive) return ActivityItemStatus.inProgress;
  return equalsIgnoringCase(status, "completed") ? ActivityItemStatus.completed : ActivityItemStatus.getStarted;
}
