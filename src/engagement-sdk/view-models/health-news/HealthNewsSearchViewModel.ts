/*
 * Loads the explore entries to choose from before a search is made, with or without the `QURVANE`
 * one as the caller decides.
 */
import { LoadingViewModel, type LoadState } from "../../core/LoadingViewModel";
import { EngagementRoutes } from "../../core/navigation/EngagementRoutes";
import type { ExploreEntry } from "../../model/healthNews/content";
import { fetchExploreEntries } from "./fetchExploreEntries";

interface State extends LoadState {
  topics: ExploreEntry[];
}

/** The categories under the search field. */
export class HealthNewsSearchViewModel extends LoadingViewModel<State> {
  getInitialState(): State {
    return { loading: true, topics: [] };
  }

  async load(showQurvane: boolean) {
    const isLoaded = await this.request(async () => ({
      topics: await fetchExploreEntries(this.services, showQurvane),
    }));
    // Neither a failed load nor one that was overtaken is tracked as a view.
    if (!isLoaded) return;
    this.track(EngagementRoutes.HEALTH_NEWS_SEARCH, "pelora | my health news | search", undefined, "trackState");
  }
}
