/*
 * Loads the member's action plans, joins them with their texts and sends the member's changes to
 * them. A load runs from `getActionPlanData` through `fetchPlans` and `fetchTasks` to the
 * transformer, and its result stays in `plans`. Changes to plans and activities pass through
 * `write`, which drops the kept plans and then reports the in-app message. That report needs
 * `inAppMsgId` to be set before the write.
 */
import { markStaleAfter } from "../../../platform/http/markStaleAfter";
import type { RequestOptions } from "../../api/EngagementFetch";
import { expectList } from "../../api/errors";
import { ActionPlansApi, MemberMessageFeedbackApi } from "../../api/tables/actionPlansApi";
import type { ActionPlanMasterData } from "../../model/actionPlans/ActionPlanMasterData";
import { NotificationStatus } from "../../model/actionPlans/inAppMessages";
import type {
  ActionPlanActivityStartRequest,
  ActionPlanContentRequest,
  ActionPlanRatingRequest,
  ActionPlanUpdateResult,
  ActivityFeedbackRequest,
} from "../../model/actionPlans/updates";
import type { ActionPlanVideo, ActionPlanVideoComponent } from "../../model/actionPlans/videos";
import type { Reward } from "../../model/rewards/badges";
import { equalsIgnoringCase, pick, recordsOf, textOf } from "../../utils/answers";
import { restService } from "../RestService";
import type { ServiceContext } from "../ServiceContext";
import type { ActionPlansContentService } from "./ActionPlansContentService";
import type { PlanWithTasks } from "./transformActionPlan";
import { transformActionPlanMasterData } from "./transformActionPlanMasterData";
import { transformVideosResponse } from "./transformVideosResponse";

type MemberId = string | undefined;

export class ActionPlansService extends restService({ ...ActionPlansApi, ...MemberMessageFeedbackApi }) {
  /** The member's current in-app message. Once it is set, every write reports it as acted upon. */
  inAppMsgId = "";
  /** Set when that message has been shown, so that it is not offered again. */
  inAppShown = false;

  private plans: { masterData?: ActionPlanMasterData } = {};
  private videos?: ActionPlanVideoComponent;

  constructor(
    context: ServiceContext,
    private readonly contentService: ActionPlansContentService,
  ) {
    super(context);
  }

  /** Kept until a write or a refresh. Only a load without kept plans sends the state code. */
  async getActionPlanData(refresh = false, stateCode?: string): Promise<ActionPlanMasterData> {
    // A write puts a new record in place, so that a read begun before it can't bring the old plans back.
    const kept = this.plans;
    // A refresh leaves the kept plans in place while it loads, so they survive if it fails. The
    // data is kept and not the promise: two calls made before the first answer arrives each send
    // their own requests.
    if (refresh || !kept.masterData) {
      const [plans, content] = await Promise.all([
        this.fetchPlans(kept.masterData ? undefined : stateCode),
        this.contentService.getContent(),
      ]);
      kept.masterData = transformActionPlanMasterData(plans, content, this.context.pictures);
    }
    // A caller whose load was overtaken by a write still gets the plans it asked for; only the
    // next call loads the new ones.
    return kept.masterData;
  }

  /** Reports an item that the member has read or watched. */
  async publishEvent(body: ActionPlanContentRequest): Promise<void> {
    // This doesn't go through `write`: the kept plans stay, no in-app message is reported, and a
    // failure reaches the caller.
    await this.api.actionPlansControllerActionPlansEventPublisher({ mbrUid: this.mbrUid, body });
  }

  registerActionPlan(actionPlanId: string, options?: RequestOptions) {
    return this.write(() =>
      this.api.actionPlansControllerRegisterActionPlan({ mbrUid: this.mbrUid, actionPlanId }, options),
    );
  }

  /**
   * The member id in the request is the caller's, while the in-app report that follows uses the
   * service's own.
   */
  unregisterActionPlan(mbrUid: MemberId, actionPlanId: string, options?: RequestOptions) {
    return this.write(() => this.api.actionPlansControllerUnregisterActionPlan({ mbrUid, actionPlanId }, options));
  }

  updateActionPlan(mbrUid: MemberId, body: ActionPlanRatingRequest, options?: RequestOptions) {
    return this.write(() => this.api.actionPlansControllerUpdateActionPlan({ mbrUid, body }, options));
  }

  registerActivity(mbrUid: MemberId, request: ActionPlanActivityStartRequest, options?: RequestOptions) {
    // The caller's object may hold more than the request needs; only these three fields are sent.
    const body = pick(request, "actionPlanId", "activityId", "taskId");
    return this.write(() => this.api.actionPlansControllerRegisterActivity({ mbrUid, body }, options));
  }

  unregisterActivity(
    mbrUid: MemberId,
    actionPlanId: string,
    taskId: string,
    activityId: string,
    options?: RequestOptions,
  ) {
    const params = { mbrUid, actionPlanId, taskId, activityId };
    return this.write(() => this.api.actionPlansControllerUnregisterActivity(params, options));
  }

  updateActivity(body: ActivityFeedbackRequest) {
    return this.write(() => this.api.actionPlansControllerUpdateActivity({ mbrUid: this.mbrUid, body }));
  }

  /** The server's answers name no rewards to list. */
  activityResponseToRewards(): Reward[] {
    this.context.logger.warn("Rewards transform not implemented");
    return [];
  }

  /** Reports the member's answer to the in-app message, if there is one. Nobody waits for the outcome. */
  triggerInAppKafka(statusCode: NotificationStatus | "" = NotificationStatus.ACTEDUPON): void {
    // An id of nothing but spaces counts as no message, just as the initial "" does.
    if (!textOf(this.inAppMsgId).trim()) return;
    const params = { mbrUid: this.mbrUid, body: { messageId: this.inAppMsgId, statusCode, isRead: "true" } };
    try {
      // A rejected promise ends here, since the method returns nothing to wait for. The `catch`
      // block below sees only what is thrown before there is a promise, and passes it on.
      this.api.memberMessageFeedbackControllerMemberMessageEventPublisher(params).catch(() => {});
    } catch (error) {
      this.context.logger.warn("Error Triggering Kafka API ", error);
      throw error;
    }
  }

  async getVideoComponent(): Promise<ActionPlanVideoComponent> {
    // The field is set only after both the load and the transform have succeeded, so a failure
    // leaves it empty and the next call tries again.
    this.videos ??= transformVideosResponse(await this.contentService.getVideoComponent());
    return this.videos;
  }

  async getVideo(contentId: string): Promise<ActionPlanVideo | undefined> {
    return (await this.getVideoComponent()).videos.get(contentId);
  }

  getVideoThumbnail(contentId: string) {
    return this.getVideo(contentId);
  }

  /** Drops the member's plans. */
  clearDcsCache() {
    this.plans = {};
  }

  clearCache() {
    this.clearDcsCache();
    // Only the transformed videos go. The content service has a map of its own, which this doesn't
    // touch.
    this.videos = undefined;
  }

  private async write(send: () => Promise<ActionPlanUpdateResult>): Promise<ActionPlanUpdateResult> {
    // A failed write throws here, so the in-app message isn't reported as acted upon. After a
    // refusal such as a 404 the kept plans stay as well.
    const answer = await markStaleAfter(send(), () => this.clearDcsCache());
    this.triggerInAppKafka();
    return pick(answer, "earnedBadge", "earnedPoints", "isSuccess");
  }

  /** Only the first active plan gets its steps. */
  private async fetchPlans(stateCd?: string): Promise<PlanWithTasks[]> {
    const { actionPlans } = await this.api.actionPlansControllerGetActionPlansV2({ mbrUid: this.mbrUid, stateCd });
    const plans = recordsOf(expectList(actionPlans, "actionPlans"));
    // Of the statuses "completed", "ACTIVE" and "Active" the second plan is chosen. The comparison
    // with `===` below is by object, so the third gets an empty list although it is active too.
    const active = plans.find((plan) => equalsIgnoringCase(plan.status, "active"));
    const tasks = active ? await this.fetchTasks(active.actionPlanId) : [];
    return plans.map((plan) => ({ plan, tasks: plan === active ? tasks : [] }));
  }

  /**
   * Asks for the list of tasks first, then for all their details at once. `Promise.all` keeps the
   * list's order, and a single failed request fails the whole load.
   */
  private async fetchTasks(actionPlanId: string) {
    const plan = { mbrUid: this.mbrUid, actionPlanId };
    const { tasks } = await this.api.actionPlansControllerGetActionPlansInfo(plan);
    return Promise.all(
      recordsOf(tasks).map(({ taskId }) => this.api.actionPlansControllerGetActionPlansTaskInfo({ ...plan, taskId })),
    );
  }
}
