/*
 * Fills the tab from three requests and holds it as new topics, categories and labels. `load`
 * filters and shortens the lists before they reach the state, so `update` works on what is shown
 * and needs no new request.
 */
import { LoadingViewModel, type LoadState } from "../../core/LoadingViewModel";
import { Screen } from "../../core/Screen";
import { EngagementFeatures } from "../../model/EngagementFeatures";
import type { WhatsNewLabels } from "../../model/healthNews/content";
import type { Topic, TopicList } from "../../model/healthNews/topics";
import { filterTopics, markSaved } from "./topicLists";

interface State extends LoadState {
  forYouContent: WhatsNewLabels;
  newTopics: Topic[];
  otherCategories: TopicList[];
}

/** The For You tab: the first three topics of what is new, and of each category. */
export class HealthNewsFeedViewModel extends LoadingViewModel<State> {
  getInitialState(): State {
    return { forYouContent: {}, loading: true, newTopics: [], otherCategories: [] };
  }

  async load() {
    const isLoaded = await this.request(async () => {
      const { healthNewsContentService, healthNewsService } = this.services;
      // The requests run together, and one failure fails them all: the tab is never filled in
      // part.
      const [newContent, { categories }, forYouContent] = await Promise.all([
        healthNewsService.getNewContentTopics(),
        healthNewsService.getHealthNewsTopics(),
        healthNewsContentService.getWhatsNew(),
      ]);
      const showQurvane = this.isOn(EngagementFeatures.SHOW_QURVANE);
      // Filters before it cuts, so a dropped topic is replaced by the next one, if there is one. A
      // category left without topics stays in the list.
      const firstOf = ({ topics }: TopicList) => filterTopics(topics, { showQurvane }).slice(0, 3);
      return {
        forYouContent,
        newTopics: firstOf(newContent),
        otherCategories: categories.map((category) => ({ ...category, topics: firstOf(category) })),
      };
    });
    // A load that failed isn't counted as a view.
    if (isLoaded) this.track(Screen.dashboard, "pelora | my health news | for you", undefined, "trackState");
  }

  update(topicId: string, isSaved: boolean) {
    const { newTopics, otherCategories } = this.state;
    // A topic can be both new and in a category, so each list is marked.
    this.setState({
      newTopics: markSaved(newTopics, topicId, isSaved),
      otherCategories: otherCategories.map((each) => ({ ...each, topics: markSaved(each.topics, topicId, isSaved) })),
    });
  }
}
