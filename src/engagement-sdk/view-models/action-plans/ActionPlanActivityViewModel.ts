/*
 * Finds one activity of the active plan by its content id, starts it on the server, and decides
 * whether a tapped link opens or a dialog comes first. `loadActivity` has to run before the rest:
 * the getters find nothing until the state holds both the plans and that id. Whether the activity
 * is in progress comes from the caller, not from the plan, and turns true once a start succeeds.
 * Starting shares the turn counter of the base class, so a later load or `leave` keeps its outcome
 * off the screen.
 */
import type { ImageSourcePropType } from "react-native";
import { BannerAlertMessage } from "../../../components";
import { sprintf } from "../../content";
import { EngagementRoutes } from "../../core/navigation/EngagementRoutes";
import type { Activity } from "../../model/actionPlans/Activity";
import type { Task } from "../../model/actionPlans/Task";
import { equalsIgnoringCase } from "../../utils/answers";
import { localDateToDate } from "../../utils/dates";
import { describeFailure } from "../../utils/describeFailure";
import { ActionPlanBaseViewModel } from "./ActionPlanBaseViewModel";
import { accepted } from "./accepted";
import { type ContentItem, contentRoutes } from "./contentRoutes";
import { hasEnoughTimeElapsed } from "./hasEnoughTimeElapsed";

interface Extra {
  /** The content id of the activity on screen. */
  activityReferenceId: string;
  bannerAlert: BannerAlertMessage;
  /**
   * Set when a start fails, and cleared when the next one begins.
   */
  hasStartFailed: boolean;
  /**
   * Undefined while unknown. `startActivity` goes ahead only on an explicit false.
   */
  inProgress: boolean;
  showChallengeRewardPopup: boolean;
  showChallengeStatusPopup: boolean;
  /** Asks before the step's other activity is given up. */
  showNewActivityModal: boolean;
  /** Offers to start the activity before its content opens. */
  showStartThisChallengeModal: boolean;
  title: string;
  /**
   * True while a start is under way, which blocks a second one.
   */
  updating: boolean;
}

/** The activity on screen: starting it, switching to it, and moving on to its rating. */
export class ActionPlanActivityViewModel extends ActionPlanBaseViewModel<Extra> {
  /** A challenge has no deadline. */
  readonly isChallengeOverdue = false;

  /** Where several steps offer the same content: the one that the member is at, else the last one. */
  get selectedStep(): Task | undefined {
    const { activeActionPlan, nextTask } = this.state;
    const steps = activeActionPlan?.tasks.filter((task) => this.findIn(task)) ?? [];
    // With the content in steps 1, 2 and 3, a member at step 2 gets step 2, and a member at step 5
    // gets step 3. The comparison is by identity, so `nextTask` has to be an object from the
    // plan's own list.
    return steps.find((step) => step === nextTask) ?? steps[steps.length - 1];
  }

  /**
   * Looked up at each read, so it follows the state and is undefined until the plans are loaded.
   */
  get activity(): Activity | undefined {
    return this.findIn(this.selectedStep);
  }

  /** The midnight before its start. */
  get activityStartDate(): Date | undefined {
    const createdTime = this.activity?.createdTime;
    return createdTime && localDateToDate(createdTime);
  }

  get isActivityComplete(): boolean {
    return equalsIgnoringCase(this.activity?.status, "completed");
  }

  get isActivityFromPreviousStep(): boolean {
    return !this.findIn(this.state.nextTask);
  }

  loadActivity(activityReferenceId: string, inProgress?: boolean, title?: string) {
    // Not awaited, so the id is set while the plans load. The load merges into `extra` as it
    // stands at its end, and so keeps these fields.
    void this.load();
    this.setExtraState({ activityReferenceId, inProgress, title });
  }

  reset() {
    // Comes first, so that a load still under way can't fill the state again after it is emptied.
    this.leave();
    this.setState({ error: undefined, extra: {}, loading: true });
  }

  hasEnoughTimeElapsed(): boolean {
    return this.activity !== undefined && hasEnoughTimeElapsed(this.activity);
  }

  isAnotherActivityInProgressForStep(): boolean {
    const { activityReferenceId, inProgress } = this.state.extra;
    // An activity in progress is itself the step's running one, so there is no other to look for.
    const activities = inProgress ? [] : (this.selectedStep?.activities ?? []);
    return activities.some(({ isActive, referenceId }) => isActive && referenceId !== activityReferenceId);
  }

  /** Leaves the step's activity that is under way, since a step has one at most. */
  async startActivity(): Promise<void> {
    const { activity, mbrUid, selectedStep: step, service } = this;
    const { activeActionPlan, extra } = this.state;
    if (!activeActionPlan || !step || !activity || extra.inProgress !== false || extra.updating) return;

    const { actionPlanId } = activeActionPlan;
    const running = step.activities.find(({ isActive }) => isActive);
    // Watches the turn without moving it on: a start overtakes no load, but a load or `leave`
    // overtakes the start.
    const isOvertaken = this.watchTurn();
    this.setExtraState({ hasStartFailed: false, updating: true });
    try {
      if (running) await accepted(service.unregisterActivity(mbrUid, actionPlanId, step.id, running.activityId));
      await accepted(
        service.registerActivity(mbrUid, { actionPlanId, activityId: activity.activityId, taskId: step.id }),
      );
      // The server has registered the activity by now. Only the banner and the new state are held
      // back.
      if (isOvertaken()) return;
      this.setExtraState({ bannerAlert: this.getStartActivitySuccessBanner(), inProgress: true, updating: false });
    } catch (error) {
      this.engagement.logger.warn("Failed to start the activity ", describeFailure(error));
      if (isOvertaken()) return;
      this.setExtraState({ hasStartFailed: true, updating: false });
      // The old activity may have been given up before registering the new one failed, so the
      // plans are asked for again. `load` never rejects, and `hasStartFailed` outlasts it in
      // `extra`.
      await this.load();
    }
  }

  onPressNextStep(image?: ImageSourcePropType) {
    if (!this.activity) return;
    // The rating goes by the activity's own id, not by the content id that this screen uses.
    const params = { activityId: this.activity.activityId, image };
    this.navigateReplace({ params, routeName: EngagementRoutes.ACTIVITY_RATE });
  }

  /** A link opens for a member who is at the activity or past it. Anyone else is asked to start it. */
  onPressContentItem({ id: topicId, type }: ContentItem, isPast: boolean) {
    if (this.state.extra.inProgress || isPast) {
      this.navigate(contentRoutes[type], {
        params: { fromActionPlan: "multi-day", showChallengeModal: false, topicId },
      });
    } else if (this.isAnotherActivityInProgressForStep()) this.showNewActivityModal(true);
    else this.showStartThisChallengeModal(true);
  }

  showNewActivityModal(showNewActivityModal: boolean) {
    this.setExtraState({ showNewActivityModal });
  }

  showStartThisChallengeModal(showStartThisChallengeModal: boolean) {
    this.setExtraState({ showStartThisChallengeModal });
  }

  setChallengeRewardPopup(showChallengeRewardPopup: boolean) {
    this.setExtraState({ showChallengeRewardPopup });
  }

  setChallengeStatusPopup(showChallengeStatusPopup: boolean) {
    this.setExtraState({ showChallengeStatusPopup });
  }

  hideModal() {
    this.setExtraState({ showNewActivityModal: false, showStartThisChallengeModal: false });
  }

  /**
   * Several steps can share a content id, so the result depends on the step passed in. Without a
   * step it is undefined.
   */
  private findIn(step: Task | undefined): Activity | undefined {
    return step?.activities.find(({ referenceId }) => referenceId === this.state.extra.activityReferenceId);
  }

  private getStartActivitySuccessBanner() {
    const { successModalBody, successModalTitle } = this.engagement.content.value.actionPlans.multiDay;
    // The title is the one handed to `loadActivity`, not one read from the plan.
    const body = sprintf(successModalBody, this.state.extra.title);
    return new BannerAlertMessage({
      accessibilityLabel: `${successModalTitle} ${body}`,
      body,
      title: successModalTitle,
    });
  }
}
