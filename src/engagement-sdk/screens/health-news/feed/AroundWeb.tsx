import { useContent, useNavFocusEffect } from "../../../core/hooks";
import { useViewModel } from "../../../core/useViewModel";
import { QURVANE } from "../../../view-models/health-news/topicLists";
import { NewsFeedSectionContainer } from "./NewsFeedSectionContainer";

/** Topics of other sites. The feed does without them while there are none, and when they fail to load. */
export function AroundWeb() {
  const [viewModel, { topics }] = useViewModel("aroundWeb");
  const { aroundWebTitle, moreAroundWeb } = useContent().healthNews.healthNews;
  useNavFocusEffect(() => void viewModel.load());
  if (!topics.length) return null;
  return (
    <NewsFeedSectionContainer author={QURVANE} headerText={aroundWebTitle} linkText={moreAroundWeb} topics={topics} />
  );
}
