import type { DrawingName } from "../pictures/drawings";

/** Also the ids of the explore document. */
export type CategoryId = "HEALTHY_EATING" | "EXERCISE" | "FAMILY_HEALTH" | "MIND_BODY" | "SLEEP" | "OTHER";

/** An article, recipe or video. */
export interface LibraryItem {
  id: string;
  contentType: "article" | "recipe" | "video";
  categoryId: CategoryId;
  picture: DrawingName;
  title: string;
  /** What the item's own answer holds beyond the members that all kinds share. */
  details: object;
  /** The words by which a search finds it, besides its title. */
  text: string;
}
