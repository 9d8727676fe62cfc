import { AbstractViewModel } from "../../core/AbstractViewModel";
import { describeFailure } from "../../utils/describeFailure";

export interface MultiDayContent {
  id?: string;
  /** An address. */
  image?: string;
  title?: string;
}

export interface MultiDayContentState<Content> {
  content?: Content;
  error?: unknown;
}

/** Holds the challenge or the meal plan that is on screen, and no other. */
export abstract class MultiDayContentViewModel<Content extends MultiDayContent> extends AbstractViewModel<
  MultiDayContentState<Content>
> {
  private turn = 0;

  protected abstract fetchContent(id: string): Promise<Content>;

  getInitialState(): MultiDayContentState<Content> {
    return {};
  }

  /** Resolves with nothing after a failure, and when a reset or another load has come in between. */
  async load(id: string | undefined): Promise<Content | undefined> {
    this.reset();
    const { turn } = this;
    try {
      if (!id) throw new Error("No content id");
      const content = await this.fetchContent(id);
      if (turn !== this.turn) return;
      this.setState({ content });
      return content;
    } catch (error) {
      this.engagement.logger.warn("Failed to load the activity ", describeFailure(error));
      if (turn === this.turn) this.setState({ error });
    }
  }

  reset() {
    this.turn++;
    this.setState({ content: undefined, error: undefined });
  }
}
