/*
 * Fetches a challenge for the base class to load and hold, and flattens a day's links into one
 * list.
 */
import type { ActivityChallenge, ActivityChallengeDay, ActivityContentLink } from "../../model/activityContent";
import type { ContentItem } from "./contentRoutes";
import { MultiDayContentViewModel } from "./MultiDayContentViewModel";

export class ChallengeViewModel extends MultiDayContentViewModel<ActivityChallenge> {
  protected fetchContent(id: string) {
    return this.services.activityContentService.getChallenge(id);
  }

  extractLinkContent({ articles, recipe, videos }: ActivityChallengeDay): ContentItem[] {
    // Adds the type that the links lack, which is the key into contentRoutes. Articles come first,
    // then videos, then recipes.
    const as = (type: ContentItem["type"]) => (link: ActivityContentLink) => ({ ...link, type });
    return [...articles.map(as("article")), ...videos.map(as("video")), ...recipe.map(as("recipe"))];
  }
}
