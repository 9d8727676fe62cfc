import { LoadingViewModel, type LoadState } from "../../core/LoadingViewModel";
import { EngagementFeatures } from "../../model/EngagementFeatures";
import type { TopicList } from "../../model/healthNews/topics";
import { filterTopics, markSaved, PAGE_SIZE, QURVANE } from "./topicLists";

/** A category or, without one, an author. */
export interface TopicSource {
  author?: string;
  categoryId?: string;
}

interface State extends LoadState {
  /** Its topics are those of all pages so far. */
  category?: TopicList;
  source?: TopicSource;
}

/** Holds the topics of one source at a time. */
export class TopicLandingPageViewModel extends LoadingViewModel<State> {
  getInitialState(): State {
    return {};
  }

  get canLoadMore() {
    return !this.state.loading && Boolean(this.state.category?.pagination.nextPage);
  }

  /** Whether the state is about this source. */
  isAbout({ author, categoryId }: TopicSource) {
    const { source } = this.state;
    return (
      source !== undefined && source.categoryId === categoryId && (Boolean(categoryId) || source.author === author)
    );
  }

  /** The first page of another source, or the next page of the one that is held. */
  async load(source: TopicSource) {
    const held = this.isAbout(source) ? this.state.category : undefined;
    const ask = async () => {
      const answer = (await this.fetchPage(source, held?.pagination.nextPage)) ?? { pagination: {}, topics: [] };
      const added = filterTopics(answer.topics, {
        showCovid: this.isOn(EngagementFeatures.SHOW_COVID),
        showQurvane: this.isOn(EngagementFeatures.SHOW_QURVANE),
      });
      // Not those of `held`: the member may have saved one meanwhile.
      return { category: { ...answer, topics: [...(this.state.category?.topics ?? []), ...added] } };
    };
    await this.request(ask, { meanwhile: { category: held, source } });
  }

  update(topicId: string, isSaved: boolean) {
    const { category } = this.state;
    if (category) this.setState({ category: { ...category, topics: markSaved(category.topics, topicId, isSaved) } });
  }

  private async fetchPage({ author, categoryId }: TopicSource, page?: number): Promise<TopicList | undefined> {
    const service = this.services.healthNewsService;
    if (categoryId === "Trending") return service.getTrendingTopics(PAGE_SIZE, page);
    if (categoryId === QURVANE) return service.getProviderTopics(PAGE_SIZE, page ?? 1, QURVANE);
    if (categoryId) return (await service.getHealthNewsTopics(PAGE_SIZE, page, undefined, categoryId)).categories[0];
    return author ? service.getProviderTopics(PAGE_SIZE, page ?? 1, author) : undefined;
  }
}
