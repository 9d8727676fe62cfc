import type { Topic } from "../../model/healthNews/topics";
import { equalsIgnoringCase, textOf } from "../../utils/answers";

/** The author of the topics from around the web, and the id of their entry in the explore list. */
export const QURVANE = "Qurvane";
export const PAGE_SIZE = "10";

export const filterTopics = (topics: Topic[], { showCovid = true, showQurvane = true }) =>
  topics.filter(
    ({ author, title }) =>
      (showCovid || !textOf(title).toLowerCase().includes("covid")) &&
      (showQurvane || !equalsIgnoringCase(author, QURVANE)),
  );

export const markSaved = (topics: Topic[], topicId: string, isSaved: boolean) =>
  topics.map((topic) => (topic.topicId === topicId ? { ...topic, isSaved } : topic));
