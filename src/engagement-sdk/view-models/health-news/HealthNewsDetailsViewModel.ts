/*
 * Keeps the state of the one item on screen and sends what the member does with it to the content
 * hub, the plans service and tracking. `setContentAndLoad` comes first, since the other methods
 * read the topic, content type and plan step from the state it sets. Bookmarks and thumbs are
 * shown before the server answers and taken back if it refuses. Answers can arrive after the
 * member has opened another item, so late changes are applied only while their topic is still the
 * current one.
 */
import { AbstractViewModel } from "../../core/AbstractViewModel";
import { EngagementRoutes } from "../../core/navigation/EngagementRoutes";
import { type Activity, ActivityType } from "../../model/actionPlans/Activity";
import { ActivityTypeEnum } from "../../model/actionPlans/updates";
import { type ContentItem2, ContentTypeEnum, getContentTypeName } from "../../model/healthNews/contentHub";
import { Liked } from "../../model/healthNews/Liked";
import { describeFailure } from "../../utils/describeFailure";
import { fetchExploreEntries } from "./fetchExploreEntries";

/** The activity, plan and step that an item was opened from. */
interface PlanStep {
  actionPlanActivity?: Activity;
  actionPlanId?: string;
  taskId?: string;
}

interface State extends PlanStep {
  bookmarked: boolean;
  categoryText: string;
  contentType: ContentTypeEnum;
  liked: Liked;
  /** When the member began on this topic. */
  loadTimeMs?: number;
  topicId: string;
}

/** An item counts as read after more than this. */
const SECONDS_TO_READ = 20;

/** What the member does with the article, recipe or video on screen. */
export class HealthNewsDetailsViewModel extends AbstractViewModel<State> {
  /** The screen that the state belongs to. One that closes late must leave the state of the next alone. */
  owner?: object;

  getInitialState(): State {
    return {
      bookmarked: false,
      categoryText: "",
      contentType: ContentTypeEnum.Article,
      liked: Liked.NONE,
      topicId: "",
    };
  }

  /** Starts the clock for a new topic, and tells a plan that its article or video is being consumed. */
  async setContentAndLoad(topicId: string, contentType: ContentTypeEnum, isOutsidePlan: boolean, step: PlanStep = {}) {
    const { actionPlanActivity, actionPlanId, taskId } = step;
    // The same topic again keeps its clock, bookmark and thumb; only another topic starts from the
    // initial state.
    const isNew = topicId !== this.state.topicId;
    if (isNew && !topicId.startsWith("CL")) {
      this.engagement.logger.debug(`Suspicious topic ID for HealthNewsDetailsViewModel: ${topicId}`);
    }
    const start = isNew ? { ...this.getInitialState(), loadTimeMs: Date.now() } : {};
    // Must precede the publishing below, which reads topic and content type from the state. The
    // plan fields are set on each call, so a call without a step clears those of the last one.
    this.setState({ ...start, actionPlanActivity, actionPlanId, contentType, taskId, topicId });

    const type = actionPlanActivity?.activityType;
    if (!isOutsidePlan && (type === ActivityType.ARTICLE || type === ActivityType.VIDEO)) {
      // A failure is logged only: the content stays usable when the plan can't be told.
      await this.markContentAsConsumed().catch(this.warnOf("error publishing consumed content"));
    }
  }

  setStatus(bookmarked: boolean, liked: Liked) {
    this.setState({ bookmarked, liked });
  }

  async setCategoryText(categoryId?: string) {
    const { topicId } = this.state;
    // `true` keeps the `QURVANE` entry in the list, so that its title can be found too.
    const entries = await fetchExploreEntries(this.services, true).catch(this.warnOf("error reading the categories"));
    // Leaves the text alone after a failure, and when another topic has come on screen during the
    // wait.
    if (!entries || topicId !== this.state.topicId) return;
    this.setState({ categoryText: entries.find(({ exploreId }) => exploreId === categoryId)?.title ?? "" });
  }

  reinitialize() {
    // Replaces the state whole. Merging through `setState` would leave `loadTimeMs` and the plan
    // fields, which the initial state doesn't name.
    this.uiState.next(this.getInitialState());
  }

  /** Only tracks the press: `useHealthNewsCache` does the saving. */
  onPressBookmark() {
    // `bookmarked` is the value before the press, so this must run before `save` flips it.
    const { bookmarked, contentType, topicId } = this.state;
    if (!bookmarked) this.trackIcon(`Save ${getContentTypeName(contentType)}`);
    this.trackEvent(bookmarked ? "bookmark-off" : "bookmark-on", { topicId });
  }

  /** For any item, on screen or not. Rejects when the server refuses. */
  async save({ contentType = ContentTypeEnum.Article, topicId }: ContentItem2, isSaved: boolean) {
    // Shown at once if the topic is on screen; for any other topic only the request below is made.
    this.setStateOf(topicId, { bookmarked: isSaved });
    try {
      await this.store({ contentType, isSaved, topicId });
    } catch (error) {
      this.setStateOf(topicId, { bookmarked: !isSaved });
      // Passed on after the state is put back, so that the caller can undo its own changes as
      // well.
      throw error;
    }
  }

  async onPressThumbsUpDown(thumbStatus: Liked) {
    const { contentType, liked, topicId } = this.state;
    this.trackIcon(thumbStatus === Liked.UP ? "Thumbs Up" : "Thumbs Down");
    this.setState({ liked: thumbStatus });
    try {
      await this.store({ contentType, thumbStatus, topicId });
    } catch (error) {
      this.warnOf("error pressing thumbs down")(error);
      // Goes back only if no later press has changed the thumb. If up is pressed, then down, and
      // up fails, the thumb stays down.
      if (this.state.liked === thumbStatus) this.setStateOf(topicId, { liked });
    }
  }

  /**
   * Fractions of a second count, and the result is 0 until a topic has been set.
   */
  get secondsConsumingContent() {
    const { loadTimeMs } = this.state;
    return loadTimeMs === undefined ? 0 : (Date.now() - loadTimeMs) / 1000;
  }

  async submitTimeTracked() {
    const { contentType, topicId } = this.state;
    const secondsSpent = this.secondsConsumingContent;
    // Exactly 20 seconds is still too short; 20.5 is sent. The clock runs on, so a later call
    // reports the whole time since the topic was set.
    if (secondsSpent <= SECONDS_TO_READ) return this.engagement.logger.debug("Insufficient time", secondsSpent);
    await this.store({ contentType, isRead: true, secondsSpent, topicId }).catch(this.warnOf("error submitting time"));
  }

  /** Starts the plan's activity, and goes on to its rating without waiting for the server. */
  onPressNextStep(image?: string) {
    const activityId = this.state.actionPlanActivity?.activityId;
    if (!activityId) return;
    this.trackEvent("next-step", { activityId });
    // Its first lines run before this call returns, so plan and step are read from the state
    // before the navigation below.
    this.markArticleActivityAsStarted(activityId).catch(this.warnOf("Error registering activity"));
    const params = { activityId, image: image ? { uri: image } : undefined };
    this.navigateReplace({ params, routeName: EngagementRoutes.ACTIVITY_RATE });
  }

  private async markArticleActivityAsStarted(activityId: string) {
    const { actionPlanId, taskId } = this.state;
    if (!actionPlanId) return;
    // The plan's active activity is ended before the new one is registered. If that fails, the new
    // one is registered all the same.
    await this.unregisterActiveActivity(actionPlanId).catch(this.warnOf("Error unregistering activity"));
    if (!taskId) return;
    const request = { actionPlanId, activityId, taskId };
    const { isSuccess } = await this.services.actionPlansService.registerActivity(this.mbrUid, request);
    // A refusal can come as an answer instead of an error. Only an explicit `false` counts; an
    // absent `isSuccess` passes.
    if (isSuccess === false) this.engagement.logger.warn("Error registering activity");
  }

  private async unregisterActiveActivity(actionPlanId: string) {
    const { actionPlansService } = this.services;
    const { actionPlans } = await actionPlansService.getActionPlanData();
    // Looks only at the first task in progress of this plan. An unknown plan, or one with nothing
    // active, ends the method without a request.
    const step = actionPlans.find((plan) => plan.actionPlanId === actionPlanId)?.tasks.find((task) => task.inProgress);
    const activity = step?.activities.find(({ isActive }) => isActive);
    if (!step || !activity) return;
    await actionPlansService.unregisterActivity(this.mbrUid, actionPlanId, step.id, activity.activityId);
  }

  private async markContentAsConsumed() {
    const { contentType, topicId } = this.state;
    // The two enums are matched by their string values. A content type without an equal activity
    // type publishes nothing.
    const activityType = Object.values(ActivityTypeEnum).find((type: string) => type === contentType);
    if (activityType) await this.services.actionPlansService.publishEvent({ activityType, contentId: topicId });
  }

  private store(item: ContentItem2) {
    return this.services.contentHubService.updateContentItem(this.mbrUid, { contents: [item] });
  }

  private setStateOf(topicId: string, changes: Partial<State>) {
    // Guards against late answers: a failed save of topic A mustn't change the bookmark of topic
    // B, opened meanwhile.
    if (topicId === this.state.topicId) this.setState(changes);
  }

  private trackIcon(name: string) {
    this.trackEvent(`My Health News - ${getContentTypeName(this.state.contentType)} - ${name} Icon`);
  }

  /** The reports count recipes and videos under the article's route, too. */
  private trackEvent(action: string, data?: object) {
    this.track(EngagementRoutes.HEALTH_NEWS_DETAIL_ARTICLE, action, data);
  }

  private warnOf(message: string) {
    // Made for `catch`: the failure is logged and the awaiting method carries on without a value.
    return (error: unknown) => this.engagement.logger.warn(message, describeFailure(error));
  }
}
