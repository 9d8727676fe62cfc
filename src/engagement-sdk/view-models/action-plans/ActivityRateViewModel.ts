/*
 * Finds an activity of the active plan by its id, shows its preview, and sends a yes or no as its
 * feedback. The screen must call loadActivityRate, because load only logs an error. The activity
 * and task found there stay in the extra state, from which onContinuePressed builds the request
 * and picks the next screen.
 */
import { EngagementRoutes } from "../../core/navigation/EngagementRoutes";
import type { Activity } from "../../model/actionPlans/Activity";
import type { Task } from "../../model/actionPlans/Task";
import { accepted } from "./accepted";
import { actionPlanStringIDs } from "./actionPlanStringIDs";
import { fetchActivityPreview } from "./fetchActivityPreview";
import { RatingViewModel } from "./RatingViewModel";

/** The values are the server's. */
export enum ActivityRating {
  Bad = "no",
  Good = "yes",
}

interface Extra {
  activity: Activity;
  /** The address of the content's picture. */
  rateActivityImage: string;
  rating: ActivityRating;
  task: Task;
  /** Of the content. */
  title: string;
}

/** Asks whether an activity has helped. The answer completes its step. */
export class ActivityRateViewModel extends RatingViewModel<Extra> {
  get navigationTitle(): string {
    return this.getString(actionPlanStringIDs.rateActivityScreen.rateActivityScreenName);
  }

  get activityDescription(): string {
    const { task, title } = this.state.extra;
    // Empty until the task is loaded, so no "undefined" gets into the text.
    return task ? `${task.title} ${title}` : "";
  }

  async load() {
    this.engagement.logger.error("Don't call load directly on this class. Call loadActivityRate");
  }

  async loadActivityRate(activityId: string | undefined) {
    const isRated = (activity: Activity) => activity.activityId === activityId;
    // Clears the previous activity's answer and next route, which would otherwise block sending
    // this one.
    this.setState({ extra: {} });
    await this.loadPlans({
      loadExtra: async ({ activeActionPlan }) => {
        const task = activeActionPlan?.tasks.find(({ activities }) => activities.some(isRated));
        const activity = task?.activities.find(isRated);
        // No active plan, or no activity with this id: the extra state gets nothing, and
        // onContinuePressed then does nothing.
        if (!activity) return {};
        const { image, title } = await fetchActivityPreview(this.services, activity);
        return { activity, rateActivityImage: image, task, title };
      },
    });
  }

  onChooseRating(rating: ActivityRating) {
    this.setExtraState({ rating });
  }

  async onContinuePressed() {
    const { activeActionPlan, extra } = this.state;
    const { activity, rating, task } = extra;
    if (!activeActionPlan || !activity || !task || !rating) return;

    const { actionPlanId, totalTasks } = activeActionPlan;
    // Sends only the first feedback entry, copied with its response replaced, so the loaded
    // activity itself isn't changed.
    const feedback = [{ ...activity.feedback[0], response: rating }];
    const request = { actionPlanId, activityId: activity.activityId, feedback, taskId: task.id };
    // With 5 tasks, the step of order 5 leads to rating the plan, and order 4 leads back to the
    // progress screen. A total of 0 never counts as the last step.
    const isLastStep = totalTasks > 0 && task.taskOrder >= totalTasks;
    await this.sendRating(
      () => accepted(this.service.updateActivity(request)),
      isLastStep ? EngagementRoutes.ACTION_PLAN_RATE : EngagementRoutes.ACTION_PLAN_PROGRESS,
    );
  }
}
