import type { EngagementFeatures } from "../model/EngagementFeatures";
import { describeFailure } from "../utils/describeFailure";
import { AbstractViewModel } from "./AbstractViewModel";

export interface LoadState {
  /** What the last request failed with. */
  error?: unknown;
  loading?: boolean;
}

/** Takes an answer only from its newest request, so that a slow one never shows under the next topic, search or program. */
export abstract class LoadingViewModel<State extends LoadState> extends AbstractViewModel<State> {
  /** For the log. */
  protected readonly failureMessage: string = "unable to load a dashboard screen";
  private newest = 0;

  /**
   * Publishes `meanwhile` at once, then the changes that `ask` resolves with or, beside its failure, `afterFailure`.
   * Never rejects; resolves with whether the changes were published.
   */
  protected async request(
    ask: () => Promise<Partial<State>>,
    { afterFailure, meanwhile }: { afterFailure?: Partial<State>; meanwhile?: Partial<State> } = {},
  ): Promise<boolean> {
    const own = ++this.newest;
    this.setState({ ...meanwhile, error: undefined, loading: true } as Partial<State>);
    try {
      const changes = await ask();
      if (own === this.newest) this.setState({ ...changes, loading: false });
      return own === this.newest;
    } catch (error) {
      if (own !== this.newest) return false;
      this.engagement.logger.warn(this.failureMessage, describeFailure(error));
      this.setState({ ...afterFailure, error: error || "Error", loading: false } as Partial<State>);
      return false;
    }
  }

  /** The request that is under way will publish nothing. */
  protected dropRequest() {
    this.newest++;
  }

  protected isOn(feature: EngagementFeatures) {
    return this.engagement.features.value.has(feature);
  }
}
