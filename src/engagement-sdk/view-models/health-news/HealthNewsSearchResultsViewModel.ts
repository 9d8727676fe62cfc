import { LoadingViewModel, type LoadState } from "../../core/LoadingViewModel";
import type { ExploreEntry } from "../../model/healthNews/content";
import type { SearchItem } from "../../model/healthNews/contentHub";
import { fetchExploreEntries } from "./fetchExploreEntries";
import { PAGE_SIZE } from "./topicLists";

interface State extends LoadState {
  /** Only while the last search has found nothing. */
  exploreTopics?: ExploreEntry[];
  /** The query of the hits that are held. */
  searchQuery?: string;
  searchTopics: SearchItem[];
  /** The number of all hits, held or not. */
  total?: number;
}

const nothingHeld = { exploreTopics: undefined, searchQuery: undefined, searchTopics: [], total: undefined };

export class HealthNewsSearchResultsViewModel extends LoadingViewModel<State> {
  getInitialState(): State {
    return { loading: true, searchTopics: [] };
  }

  get canLoadMore() {
    const { loading, searchTopics, total = 0 } = this.state;
    return !loading && searchTopics.length < total;
  }

  /** A new search. An empty query finds nothing. */
  async load(showQurvane: boolean, query: string) {
    const ask = async () => {
      const { items, pagination } = query ? await this.search(query, 0) : { items: [], pagination: undefined };
      if (items.length) return { searchQuery: query, searchTopics: items, total: pagination?.count };
      return { exploreTopics: await fetchExploreEntries(this.services, showQurvane) };
    };
    await this.request(ask, { meanwhile: nothingHeld });
  }

  async loadMore() {
    const { searchQuery, searchTopics } = this.state;
    if (!searchQuery) return;
    await this.request(async () => {
      const { items, pagination } = await this.search(searchQuery, searchTopics.length);
      // Fewer hits than were promised: there are no more.
      if (!items.length) return { total: searchTopics.length };
      return { searchTopics: [...searchTopics, ...items], total: pagination?.count };
    });
  }

  private search(query: string, skip: number) {
    return this.services.contentHubService.searchContentFeed(this.mbrUid, query, PAGE_SIZE, String(skip));
  }
}
