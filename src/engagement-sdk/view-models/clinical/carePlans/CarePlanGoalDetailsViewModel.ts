import { Platform } from "react-native";
import { getToday } from "../../../../platform/calendar/days";
import { mayHaveArrived } from "../../../../platform/http/mayHaveArrived";
import { LoadingViewModel, type LoadState } from "../../../core/LoadingViewModel";
import { EngagementRoutes } from "../../../core/navigation/EngagementRoutes";
import { type CarePlanIntervention, GoalStatus, StatusReason } from "../../../model/clinical/carePlans";
import { recordsOf, textOf } from "../../../utils/answers";
import { describeFailure } from "../../../utils/describeFailure";

const UPDATE_FAILED = "Error in getting update CarePlan Response Content";

const reasons = {
  [GoalStatus.CLOSE]: StatusReason.STATUS_REASON_DONE,
  [GoalStatus.OPEN]: StatusReason.STATUS_REASON_OPEN,
};

/** The publisher's sidebar holds videos, which can't be played here. */
const hideSidebar = (html: string) =>
  html.replace('<div class="HwColumn" id="HwColumnSidebar2">', ' <div class="hideVideos" id="HwColumnSidebar2">');

/** `error` and `loading` are those of the last article asked for: the goal's own, or a linked one. */
interface State extends LoadState {
  /** Undefined until it has arrived. */
  articleHtml?: string;
  isSaving?: boolean;
  linkContent?: string;
  saveError?: unknown;
  showLinkModal?: boolean;
}

/** One intervention of the open care plan: its article, the articles that this links to, and its status. */
export class CarePlanGoalDetailsViewModel extends LoadingViewModel<State> {
  protected override readonly failureMessage = "Error in getting CarePlanArticle Response Content";
  private shown?: CarePlanIntervention;
  private lastUpdate: Promise<unknown> = Promise.resolve();
  /** The ids of the interventions that may be closed although that failed. */
  private readonly maybeClosed = new Set<string>();

  getInitialState(): State {
    return {};
  }

  /** Loads the article, and tells the care team that the member has begun. */
  open(intervention: CarePlanIntervention, topicId = "") {
    this.shown = intervention;
    void this.loadArticle(topicId, "articleHtml");
    this.update(intervention, GoalStatus.OPEN).catch((error) => this.logUpdateFailure(error));
  }

  /** The screen has closed: late responses no longer move the member. An article's `error` stays for the list of goals. */
  close() {
    this.shown = undefined;
    this.dropRequest();
    this.uiState.next({ error: this.state.error });
  }

  clearError() {
    this.setState({ error: undefined });
  }

  getLinkContent(articleId: string) {
    this.setState({ showLinkModal: true });
    return this.loadArticle(articleId, "linkContent");
  }

  closeLinkModal() {
    this.dropRequest();
    this.setState({ loading: false, showLinkModal: false });
  }

  async complete() {
    const intervention = this.shown;
    if (!intervention || this.state.isSaving) return;
    this.setState({ isSaving: true, saveError: undefined });
    try {
      await this.update(intervention, GoalStatus.CLOSE);
      if (this.shown !== intervention) return;
      this.setState({ isSaving: false });
      this.navigate(EngagementRoutes.CAREPLAN_COMPLETED);
    } catch (error) {
      this.logUpdateFailure(error);
      if (this.shown === intervention) this.setState({ isSaving: false, saveError: error || "Error" });
    }
  }

  private async loadArticle(id: string, into: "articleHtml" | "linkContent") {
    const hasArrived = await this.request(async () => {
      const { data } = await this.services.carePlanService.getArticlesDetails(id);
      return { [into]: hideSidebar(textOf(data?.pageHtml?.bodyHtml)) };
    });
    if (hasArrived || !this.shown || !this.state.error) return;
    this.setState({ showLinkModal: false });
    this.navigate(EngagementRoutes.CAREPLAN_GOALS);
  }

  /**
   * Updates go out one after the other, and none for a closed intervention: a late "OPEN" would reopen it, and a second
   * "CLOSED" would overwrite its date.
   */
  private update(intervention: CarePlanIntervention, interventionStatus: GoalStatus) {
    const plans = this.engagement.getViewModel("carePlanDashboard");
    const { carePlanService } = this.services;
    const { goalCode, programCode } = plans.state;
    const update = this.lastUpdate.then(async () => {
      if (this.maybeClosed.has(intervention.interventionId)) await this.checkClosed(intervention, programCode);
      if (plans.isClosed(intervention)) return;
      const change = {
        interventionId: intervention.interventionId,
        interventionStatus,
        interventionStatusReason: reasons[interventionStatus],
        dateCompleted: getToday(),
      };
      const isClosing = interventionStatus === GoalStatus.CLOSE;
      try {
        const goal = [{ goalCode, intervention: [change] }];
        await carePlanService.updateCarePlansDetails(Platform.OS, { programCode, goal });
      } catch (failure) {
        if (isClosing && mayHaveArrived(failure)) this.maybeClosed.add(intervention.interventionId);
        throw failure;
      }
      if (isClosing) plans.markClosed(intervention);
    });
    this.lastUpdate = update.catch(() => {});
    return update;
  }

  private async checkClosed(intervention: CarePlanIntervention, programCode: string) {
    const { programList } = await this.services.carePlanService.getCarePlanDetails(programCode);
    const plan = recordsOf(programList).find((each) => each.programCode === programCode);
    const stored = recordsOf(plan?.goal)
      .flatMap((goal) => recordsOf(goal.intervention))
      .find(({ interventionId }) => interventionId === intervention.interventionId);
    if (stored?.interventionStatus === GoalStatus.CLOSE) {
      this.engagement.getViewModel("carePlanDashboard").markClosed(intervention);
    }
    this.maybeClosed.delete(intervention.interventionId);
  }

  private logUpdateFailure(error: unknown) {
    this.engagement.logger.warn(UPDATE_FAILED, describeFailure(error));
  }
}
