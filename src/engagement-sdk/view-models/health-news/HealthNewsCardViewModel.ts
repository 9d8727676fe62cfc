/*
 * Asks for the new topics, filters them by the caller's and the feature's switches, and holds the
 * first few for a card.
 */
import { LoadingViewModel, type LoadState } from "../../core/LoadingViewModel";
import { EngagementFeatures } from "../../model/EngagementFeatures";
import type { Topic } from "../../model/healthNews/topics";
import { filterTopics, markSaved } from "./topicLists";

interface State extends LoadState {
  /** At most three; absent before the first answer and after a failure. */
  topics?: Topic[];
}

/** The newest topics, for the dashboard. */
export class HealthNewsCardViewModel extends LoadingViewModel<State> {
  getInitialState(): State {
    return { loading: true };
  }

  async load(showCovid: boolean) {
    const ask = async () => {
      const { topics } = await this.services.healthNewsService.getNewContentTopics();
      const showQurvane = this.isOn(EngagementFeatures.SHOW_QURVANE);
      // The filter comes before the cut: if the first of five topics is dropped, the card shows
      // the second to the fourth, not just two.
      return { topics: filterTopics(topics, { showCovid, showQurvane }).slice(0, 3) };
    };
    await this.request(ask, { afterFailure: { topics: undefined } });
  }

  update(topicId: string, isSaved: boolean) {
    const { topics } = this.state;
    // Without topics there is nothing to mark, and `topics` stays absent rather than turning into
    // an empty list.
    if (topics) this.setState({ topics: markSaved(topics, topicId, isSaved) });
  }
}
