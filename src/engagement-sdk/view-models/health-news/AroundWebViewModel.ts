/*
 * Holds the first page of topics from the `QURVANE` provider, and marks one as saved or not when
 * told to by `update`.
 */
import { LoadingViewModel, type LoadState } from "../../core/LoadingViewModel";
import type { Topic } from "../../model/healthNews/topics";
import { markSaved, PAGE_SIZE, QURVANE } from "./topicLists";

interface State extends LoadState {
  topics: Topic[];
}

export class AroundWebViewModel extends LoadingViewModel<State> {
  getInitialState(): State {
    return { loading: true, topics: [] };
  }

  async load() {
    const ask = async () => {
      const { topics } = await this.services.healthNewsService.getProviderTopics(PAGE_SIZE, "1", QURVANE);
      return { topics };
    };
    // A failure empties the list, so topics of an earlier load don't stay on screen.
    await this.request(ask, { afterFailure: { topics: [] } });
  }

  update(topicId: string, isSaved: boolean) {
    this.setState({ topics: markSaved(this.state.topics, topicId, isSaved) });
  }
}
