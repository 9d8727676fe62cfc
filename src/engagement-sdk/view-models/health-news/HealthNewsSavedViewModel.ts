/*
 * Pages through the member's saved topics, adding each further page to those held, and removes
 * topics on request. A first page replaces the list, and a deletion starts again from there.
 */
import { expectPart } from "../../api/errors";
import { LoadingViewModel, type LoadState } from "../../core/LoadingViewModel";
import { EngagementRoutes } from "../../core/navigation/EngagementRoutes";
import type { SavedListLabels } from "../../model/healthNews/content";
import type { Topic, TopicList } from "../../model/healthNews/topics";
import { describeFailure } from "../../utils/describeFailure";

interface State extends LoadState {
  /** Its topics are those of all pages so far. */
  category?: TopicList;
  labels?: SavedListLabels;
}

export class HealthNewsSavedViewModel extends LoadingViewModel<State> {
  getInitialState(): State {
    return { loading: true };
  }

  get canLoadMore() {
    // False during a load, so that the same page isn't asked for twice.
    return !this.state.loading && Boolean(this.state.category?.pagination.nextPage);
  }

  /** The first page, which replaces all that are held. */
  reload() {
    return this.loadPage();
  }

  loadMore() {
    // Without a next page this asks for the first one again, so check `canLoadMore` before.
    return this.loadPage(this.state.category?.pagination.nextPage);
  }

  /** Rejects when the server keeps the topic. */
  async deleteTopic({ contentType, topicId }: Topic) {
    const contents = [{ contentType, isSaved: false, topicId }];
    await this.services.contentHubService.updateContentItem(this.mbrUid, { contents });
    const { category } = this.state;
    const topics = category?.topics.filter((topic) => topic.topicId !== topicId) ?? [];
    // Deleting shifts the later topics forward: the first of page 2 moves to page 1, and the old
    // next page would skip it. With empty pagination nothing more can be loaded until the reload
    // has answered.
    this.setState({ category: { pagination: {}, topics } });
    void this.reload();
  }

  private async loadPage(page?: number) {
    const isLoaded = await this.request(async () => {
      // Labels are fetched until a load has succeeded, then reused.
      const [labels, answer] = await Promise.all([this.state.labels ?? this.fetchLabels(), this.fetchPage(page)]);
      // Read after the answer, so a topic deleted meanwhile doesn't return. With 20 held, a next
      // page of 5 makes 25; without a page number nothing is kept.
      const held = (page && this.state.category?.topics) || [];
      return { category: { ...answer, topics: [...held, ...answer.topics] }, labels };
    });
    if (!isLoaded) return;
    const route = EngagementRoutes.HEALTH_NEWS_TOPIC_LANDING_PAGE;
    this.track(route, "pelora | my health news | saved", undefined, "trackState");
  }

  private async fetchLabels() {
    const { MHN_SAVEDLIST } = await this.services.healthNewsContentService.getSavedList();
    return expectPart(MHN_SAVEDLIST?.labels, "labels");
  }

  /** The server answers "not found" for a page without topics. */
  private async fetchPage(page?: number): Promise<TopicList> {
    try {
      // The `await` is needed: without it a rejection would bypass the `catch`.
      return await this.services.healthNewsService.getSavedTopics(undefined, page);
    } catch (error) {
      const { code, status } = describeFailure(error);
      if (status === 404 || code === "engage.healthnews.404") return { pagination: {}, topics: [] };
      throw error;
    }
  }
}
