import { localized } from "../../payloads/localized";
import { articles } from "./articles";
import { recipes } from "./recipes";
import { videos } from "./videos";

/** All articles, recipes and videos by name, the newest first. */
export const library = localized((t) => {
  const { walking, ...otherArticles } = articles(t);
  const { tacos, ...otherRecipes } = recipes(t);
  const { breathing, ...otherVideos } = videos(t);
  // The dashboard shows the first three: one of each kind.
  return { walking, tacos, breathing, ...otherArticles, ...otherRecipes, ...otherVideos };
});

export type ItemName = keyof typeof library.EN;
