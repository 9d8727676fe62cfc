import { useEngagementSdk, useGeneration } from "../../core/hooks";
import type { Topic } from "../../model/healthNews/topics";

const lists = ["healthNewsCard", "healthNewsFeed", "healthNewsTopicLandingPage", "aroundWeb"] as const;

/** The one way to save or unsave an item: every list shows the change at once, and drops it if it can't be stored. */
export function useHealthNewsCache() {
  const sdk = useEngagementSdk();
  const generation = useGeneration();

  function mark(topicId: string, isSaved: boolean) {
    for (const key of lists) sdk.getViewModel(key).update(topicId, isSaved);
  }

  async function save({ contentType, topicId }: Pick<Topic, "contentType" | "topicId">, isSaved: boolean) {
    mark(topicId, isSaved);
    const isStored = await sdk
      .getViewModel("healthNewsDetails")
      .save({ contentType, topicId }, isSaved)
      .then(
        () => true,
        () => false,
      );
    // The lists may be another member's by now.
    if (generation !== sdk.viewModelCache.generation.value) return;
    // Also when it is stored: a list that loaded meanwhile still got the old flag.
    mark(topicId, isStored ? isSaved : !isSaved);
    void sdk.getViewModel("healthNewsSaved").reload();
  }

  return { save };
}
