/*
 * Fetches the in-app message on load, decides whether it is due, and turns the member's answer
 * into a status event, a tracking call and a route. The content's labels, the message and its
 * visibility travel through loadPlans into the extra state, where isDue weighs them against the
 * current plan. Answering and closing both set inAppShown on the service, and once that is set,
 * load fetches nothing. Tracking and routing read the labels and the message's intent from the
 * state at the time of the press.
 */
import { EngagementRoutes as Routes } from "../../core/navigation/EngagementRoutes";
import { Screen } from "../../core/Screen";
import type { ActionPlan } from "../../model/actionPlans/ActionPlan";
import { ActivityType } from "../../model/actionPlans/Activity";
import {
  type InAppMessage,
  type InAppMessageButton,
  type InAppMessageLabels,
  NotificationStatus,
  NotificationType,
} from "../../model/actionPlans/inAppMessages";
import { textOf } from "../../utils/answers";
import { describeFailure } from "../../utils/describeFailure";
import { ActionPlanBaseViewModel } from "./ActionPlanBaseViewModel";
import type { ActionPlanState } from "./ActionPlanState";
import { getStepKind } from "./contentRoutes";

interface Extra {
  content: InAppMessageLabels;
  msg: InAppMessage;
  showMsg: boolean;
}

/**
 * Matched against the plan's lower-cased activityType in openActivity. A type without an entry
 * leads to plan selection.
 */
const routesByType = [
  [ActivityType.ARTICLE, Routes.HEALTH_NEWS_DETAIL_ARTICLE],
  [ActivityType.CHALLENGE, Routes.ACTION_PLAN_CHALLENGE],
  [ActivityType.MEALPLAN, Routes.ACTION_PLAN_MEALPLAN],
  [ActivityType.VIDEO, Routes.HEALTH_NEWS_DETAIL_VIDEO],
] as const;

/** A label that the content lacks matches no title. */
const contains = (title: string, label: string | undefined) => Boolean(label && textOf(title).includes(label));

/** The message that nudges a member who has no plan, or makes no progress with it. */
export class ActionPlanInAppViewModel extends ActionPlanBaseViewModel<Extra> {
  /** There is a message, and it still fits whether the member has a plan. */
  get isDue(): boolean {
    const { extra, hasActivePlan } = this.state;
    // Worked out on each read, so a message for members without a plan stops being due once the
    // state has an active plan, even while showMsg is still true.
    const fitting = hasActivePlan ? NotificationType.NO_PROGRESS : NotificationType.NO_GOAL_NO_ACTIONPLAN;
    return Boolean(extra.showMsg) && extra.msg?.notificationIntent === fitting;
  }

  async load() {
    // Comes before the check of inAppShown, so that a message from an earlier load doesn't stay up
    // when this load stops there.
    this.setExtraState({ showMsg: false });
    if (!this.service.inAppShown) await this.loadPlans({ loadExtra: (loaded) => this.loadMessage(loaded) });
  }

  onPressAnswer(answer: InAppMessageButton) {
    // The steps below still read the labels and the intent from the extra state, so hiding the
    // message must leave content and msg in place.
    this.msgShown();
    // A yes is reported by what the member does next: every change to a plan does that.
    if (answer.triggerStatus !== this.labels.status?.yes) this.triggerKafkaEvent(answer.triggerStatus);
    this.trackAnalytics(answer.title);
    this.handleNavigation(answer);
  }

  onClose() {
    this.msgShown();
    // Without a label for "later", an empty status is passed on.
    this.triggerKafkaEvent(this.labels.status?.later ?? "");
  }

  private get labels(): InAppMessageLabels {
    return this.state.extra.content ?? {};
  }

  private get isAboutProgress(): boolean {
    return this.state.extra.msg?.notificationIntent === NotificationType.NO_PROGRESS;
  }

  private async getContent() {
    try {
      return (await this.services.inAppContentService.getContent()).default;
    } catch (error) {
      // Logged and then thrown again, so that loadMessage ends here and its caller learns of the
      // failure.
      this.engagement.logger.log("Error in getting RN_EngageMessaging Content");
      throw error;
    }
  }

  private async loadMessage({ activeActionPlan }: ActionPlanState<Extra>): Promise<Partial<Extra>> {
    const { actionPlansService, inAppService } = this.services;
    const document = await this.getContent();
    const message = document && (await inAppService.getActionPlanInAppData(document.query));
    // With no message, showMsg isn't turned on, and isDue stays false.
    if (!message) return {};

    // Set before the status check, so the service holds the id even when the message turns out not
    // to be due.
    actionPlansService.inAppMsgId = message.id;
    const content = document.labels ?? {};
    const { ngnaDaysLimit, npDaysLimit } = content;
    const { lastUpdatedTms, notificationIntent: intent, status } = message;
    const days = inAppService.getNumberOfDays(lastUpdatedTms);
    // The np limit goes before the ngna limit here, the reverse of the order in which they are
    // unpacked above.
    if (!inAppService.statusCheck(status?.code, intent, days, npDaysLimit, ngnaDaysLimit)) return {};

    // The transformation needs the creation time of the active plan, so a message with another
    // intent, or without such a plan, keeps its text.
    const desc =
      activeActionPlan && intent === NotificationType.NO_PROGRESS
        ? inAppService.transformDesc(message.desc, activeActionPlan.createdTMS, npDaysLimit)
        : message.desc;
    return { content, msg: { ...message, desc }, showMsg: true };
  }

  private msgShown() {
    this.service.inAppShown = true;
    this.setExtraState({ showMsg: false });
    this.engagement.config.contextLink?.hideInAppModal?.();
  }

  private triggerKafkaEvent(status: NotificationStatus | "") {
    try {
      this.service.triggerInAppKafka(status);
    } catch (error) {
      // A failed report goes no further than the log, so the tracking and navigation that follow
      // in onPressAnswer still run.
      this.engagement.logger.log("Failed to trigger kafka event", describeFailure(error));
    }
  }

  private trackAnalytics(title: string) {
    const { later, mobileAnalytics, needMoreTime, tryDifferent } = this.labels;
    const texts: Record<string, string> | undefined = this.isAboutProgress
      ? mobileAnalytics?.NP
      : mobileAnalytics?.NGNA;
    const labelsByEntry = this.isAboutProgress ? { different: tryDifferent, time: needMoreTime } : { later };
    // When the message is about progress, a title that contains the tryDifferent label gives the
    // entry "different", and the text under NP.different is tracked. The first match wins, and a
    // title that contains no label is itself used as the key.
    const entry = Object.entries(labelsByEntry).find(([, label]) => contains(title, label))?.[0] ?? title;
    this.track(Screen.dashboard, textOf(texts?.[entry]));
  }

  /**
   * RETRIGGER only closes the message. When the message isn't about progress, the exact title of
   * the yes button opens plan selection and other titles go nowhere. When it is, a missing plan or
   * a status other than ACTEDUPON opens plan selection, and otherwise the title decides between
   * changing the plan and resuming it.
   */
  private handleNavigation({ title, triggerStatus }: InAppMessageButton) {
    const { activeActionPlan: plan } = this.state;
    if (triggerStatus === NotificationStatus.RETRIGGER) return;
    if (!this.isAboutProgress) {
      if (title === this.labels.yesBtn) this.navigate(Routes.ACTION_PLAN_SELECT);
    } else if (!plan || triggerStatus !== NotificationStatus.ACTEDUPON) this.navigate(Routes.ACTION_PLAN_SELECT);
    else if (contains(title, this.labels.tryDifferent)) this.navigate(Routes.ACTION_PLAN_CHANGE);
    else this.resume(plan);
  }

  /** Opens the place where the member has stopped. */
  private resume(plan: ActionPlan) {
    const { currentTaskId } = plan;
    // An empty id on the activity also falls back to the plan's own, which ?? would not do.
    const referenceId = this.state.activeActivity?.referenceId || plan.referenceId;
    if (referenceId) this.openActivity(plan, referenceId);
    else if (!currentTaskId) this.navigate(Routes.ACTION_PLAN_SELECT);
    else if (currentTaskId === this.labels.planLevelFeedback) this.navigate(Routes.ACTION_PLAN_RATE);
    else this.navigate(Routes.ACTION_PLAN_STEP, { params: { stepId: currentTaskId } });
  }

  private openActivity(plan: ActionPlan, referenceId: string) {
    const { actionPlanId, currentActivityId: activityId, currentTaskId: taskId } = plan;
    const activityType = plan.activityType.toLowerCase();
    const route = routesByType.find(([type]) => type === activityType)?.[1];
    if (!route) return this.navigate(Routes.ACTION_PLAN_SELECT);

    // May find nothing. Then actionPlanActivity is undefined and getStepKind answers "single-day".
    const step = plan.tasks.find(({ id }) => id === taskId);
    // Each of the four screens takes what it needs.
    const params = {
      actionPlanActivity: step?.findActivity(activityId || referenceId),
      actionPlanId,
      activityId,
      activityReferenceId: referenceId,
      activityType,
      challengeId: referenceId,
      fromActionPlan: getStepKind(step),
      fromInAppModal: true,
      hideActions: true,
      inProgress: true,
      mealPlanId: referenceId,
      stepId: taskId,
      taskId,
      topicId: referenceId,
    } as const;
    this.navigate(route, { params });
  }
}
