/*
 * Loads the selected plan, finds out whether a tracker is missing for it, and starts it on
 * request. A press opens a plan that is already active, asks first when another one is, and
 * otherwise starts at once. Starting gives up the old plan before registering the new one, and a
 * failure in between leads to a reload that shows what really became of both. The requiresDevice
 * flag from the load decides which screen follows.
 */
import { EngagementRoutes } from "../../core/navigation/EngagementRoutes";
import { Screen } from "../../core/Screen";
import type { ActionPlan } from "../../model/actionPlans/ActionPlan";
import { describeFailure } from "../../utils/describeFailure";
import { ActionPlanBaseViewModel } from "./ActionPlanBaseViewModel";
import type { ActionPlanState } from "./ActionPlanState";
import { accepted } from "./accepted";
import { getTrackedPlanName } from "./getTrackedPlanName";

interface Extra {
  /** Asks before the active plan is given up. */
  isShowingModal: boolean;
  /** The plan measures something for which the member has chosen no tracker. */
  requiresDevice: boolean;
  /** Why the last start failed. */
  updateError: unknown;
}

/** One plan, and starting it. */
export class ActionPlanSetupViewModel extends ActionPlanBaseViewModel<Extra> {
  async load(actionPlanId?: string, refresh = false) {
    this.setState({ extra: {} });
    const isLoaded = await this.loadPlans({
      actionPlanId,
      // Worked out as part of the load, because openStartedPlan picks its route by this flag.
      loadExtra: async ({ selectedPlan }) => ({ requiresDevice: await this.lacksDeviceFor(selectedPlan) }),
      refresh,
    });
    const name = this.state.selectedPlan?.planName;
    const trackedName = getTrackedPlanName(name)?.toLowerCase();
    // Needs the loaded plan's name, so it comes after the load, and a failed load isn't tracked as
    // a view.
    if (isLoaded && trackedName) {
      this.track(Screen.actionPlanSetup, `pelora | action plans | detail | ${trackedName}`, { name }, "trackState");
    }
  }

  async onPressActionButton() {
    // A load or a start is under way, and a second press must not begin another.
    if (this.state.loading) return;
    const name = getTrackedPlanName(this.state.selectedPlan?.planName);
    if (name) this.track(Screen.actionPlanSetup, `Action Plans - ${name} - Start Now Button`);
    if (this.isStarted(this.state)) this.openStartedPlan();
    else if (this.state.hasActivePlan) this.setExtraState({ isShowingModal: true });
    else await this.startActionPlan();
  }

  async changeActionPlanDialog(confirmed: boolean) {
    const button = confirmed ? "Yes, Switch Plans" : "Not Right Now";
    this.track(Screen.actionPlanSetup, `Action Plans - Switch Plans Modal - ${button} Button`);
    // Closed before the start, so the question is gone while the plans are being switched.
    this.hideModal();
    if (confirmed) await this.startActionPlan();
  }

  hideModal() {
    this.setExtraState({ isShowingModal: false });
  }

  private async startActionPlan() {
    const { actionPlanId, extra } = this.state;
    if (!actionPlanId || this.state.loading) return;
    const isOvertaken = this.watchTurn();
    // The other extra fields are kept, because openStartedPlan still needs requiresDevice. Setting
    // loading makes the check above turn away a second start.
    this.setState({ extra: { ...extra, updateError: undefined }, loading: true });
    try {
      await this.switchTo(actionPlanId);
      if (!isOvertaken()) this.openStartedPlan();
    } catch (updateError) {
      this.engagement.logger.warn("Failed to start the action plan ", describeFailure(updateError));
      if (isOvertaken()) return;
      // The switch is two writes, so the state may be out of date after a failure. If plan A was
      // unregistered but registering B failed, the reload finds no active plan and keeps
      // updateError. If B was registered and only the answer was lost, B is active, the error is
      // dropped and the plan opens below.
      const isLoaded = await this.loadPlans({
        actionPlanId,
        loadExtra: async (loaded) => ({ updateError: this.isStarted(loaded) ? undefined : updateError }),
      });
      if (isLoaded && this.isStarted(this.state)) this.openStartedPlan();
    }
  }

  /** True also after a start whose answer was lost. */
  private isStarted({ actionPlanId, activeActionPlan }: ActionPlanState<Extra>) {
    // The first check matters when both ids are undefined, which would otherwise compare as equal.
    return activeActionPlan !== undefined && activeActionPlan.actionPlanId === actionPlanId;
  }

  private openStartedPlan() {
    const { actionPlanId = "", extra } = this.state;
    this.setState({ loading: true }); // the screen is on its way out, and must not take another press
    this.navigateReplace(
      extra.requiresDevice
        ? { params: { actionPlanId }, routeName: EngagementRoutes.ACTION_PLAN_ADD_DEVICE }
        : { routeName: EngagementRoutes.ACTION_PLAN_PROGRESS },
    );
  }

  private async switchTo(actionPlanId: string) {
    const { mbrUid, service } = this;
    const { activeActionPlan } = this.state;
    if (activeActionPlan) {
      const { isSuccess } = await service.unregisterActionPlan(mbrUid, activeActionPlan.actionPlanId);
      // Stops before the new plan is registered, so a failed removal never leads to a second
      // registration.
      if (!isSuccess) throw new Error("unable to unregister existing action plan");
    }
    const { earnedBadge, earnedPoints } = await accepted(service.registerActionPlan(actionPlanId));
    if (earnedBadge || earnedPoints) this.engagement.logger.warn("Instant gratification not implemented yet.");
  }

  private async lacksDeviceFor(plan: ActionPlan | undefined): Promise<boolean> {
    // A plan that measures nothing needs no tracker, so the summary isn't loaded for it.
    if (!plan?.metricType) return false;
    const summary = await this.services.deviceIntegrationService.loadSummary(false);
    // The summary can arrive as an Error value instead of a rejection. Throwing it keeps it from
    // being read as an answer about devices.
    if (summary instanceof Error) throw summary;
    return !summary.hasDeviceForMetric(plan.metricType);
  }
}
