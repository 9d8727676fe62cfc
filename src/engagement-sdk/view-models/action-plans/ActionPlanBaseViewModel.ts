import { AbstractViewModel } from "../../core/AbstractViewModel";
import { describeFailure } from "../../utils/describeFailure";
import { ActionPlanState, type ActionPlanStateData } from "./ActionPlanState";
import { type ActionPlanType, getActionPlanType } from "./ActionPlanType";

export const NO_SUCH_PLAN = "No such action plan";

/** Loads the member's plans. A subclass keeps its own fields in `extra`. */
export class ActionPlanBaseViewModel<Extra = object> extends AbstractViewModel<ActionPlanState<Extra>> {
  private turn = 0;

  getInitialState() {
    return new ActionPlanState<Extra>();
  }

  get service() {
    return this.services.actionPlansService;
  }

  get activeActionPlanType(): ActionPlanType | undefined {
    const plan = this.state.activeActionPlan;
    return plan && getActionPlanType(plan.actionPlanId);
  }

  /** The program that is offered with the active plan. */
  get displayProgram(): string {
    return this.state.activeActionPlan?.displayPrograms[0] ?? "";
  }

  /** A text of the content document; empty until that is loaded. */
  getString(key: string): string {
    return this.state.data?.getStringOrEmpty(key) ?? "";
  }

  setState(changes: Partial<ActionPlanStateData<Extra>>) {
    this.uiState.next(this.state.copy(changes));
  }

  /** Never rejects: a failure goes to `error`, and the last data stay. Without an id no plan is selected. */
  async load(actionPlanId?: string, refresh = false): Promise<void> {
    await this.loadPlans({ actionPlanId, refresh });
  }

  selectActionPlan(actionPlanId: string) {
    this.setState({ actionPlanId });
  }

  /** For a screen that loses the focus: answers still under way then show nothing and open nothing. */
  leave = () => {
    this.turn++;
  };

  protected setExtraState(changes: Partial<Extra>) {
    this.setState({ extra: { ...this.state.extra, ...changes } });
  }

  /** Gives a function that tells whether a later load or `leave` has come since this call. */
  protected watchTurn(): () => boolean {
    const { turn } = this;
    return () => turn !== this.turn;
  }

  /**
   * Loads the plans, and with `loadExtra` what the screen needs besides; both are published together. Resolves with
   * false after a failure, and when the load was overtaken.
   */
  protected async loadPlans({ actionPlanId, loadExtra, refresh = false }: LoadOptions<Extra> = {}): Promise<boolean> {
    this.turn++;
    const isOvertaken = this.watchTurn();
    this.setState({ error: undefined, loading: true });
    try {
      const data = await this.service.getActionPlanData(refresh, this.params.stateLob);
      const loaded = this.state.copy({ actionPlanId, data });
      if (actionPlanId && !loaded.selectedPlan) {
        this.engagement.logger.warn(`${NO_SUCH_PLAN} ${actionPlanId}`);
        if (!isOvertaken()) this.setState({ error: NO_SUCH_PLAN, loading: false });
        return false;
      }
      if (isOvertaken()) return false;
      const extra = await loadExtra?.(loaded);
      if (isOvertaken()) return false;
      this.setState({ actionPlanId, data, extra: { ...this.state.extra, ...extra }, loading: false });
      return true;
    } catch (error) {
      this.engagement.logger.warn("Failed to load action plan ", describeFailure(error));
      if (!isOvertaken()) this.setState({ error, loading: false });
      return false;
    }
  }
}

interface LoadOptions<Extra> {
  actionPlanId?: string;
  loadExtra?: (loaded: ActionPlanState<Extra>) => Promise<Partial<Extra>>;
  refresh?: boolean;
}
