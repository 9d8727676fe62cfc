/*
 * Merges the badge content with a member's achievements into levels that are ready to show. Each
 * category finds its achievement by code, ignoring case, and the position of the earned badge then
 * decides which levels are completed. The order of the levels in the content therefore carries
 * meaning: it must run from lowest to highest.
 */
import type { Achievement, BadgesContent } from "../../model/rewards/badges";
import { equalsIgnoringCase, recordsOf, textOf } from "../../utils/answers";

export interface BadgeLevel {
  code: string;
  completed: boolean;
  description: string;
  imageUrl: string;
  inProgress: boolean;
  notStarted: boolean;
  /** Empty when it is not started. */
  status: string;
  title: string;
}

export interface BadgeLevels {
  badges: BadgeLevel[];
  code: string;
  /** That of the first level. */
  imageUrl: string;
  title: string;
}

type Progress = Pick<Achievement, "achievementId" | "earnedBadge" | "inProgress" | "targetBadge">;

/** Every level of every category, with where the member stands. An earned code that is unknown completes nothing. */
export const toBadgeCategories = (
  content: BadgesContent,
  achievements: Progress[],
  getImage: (name: string) => string,
): BadgeLevels[] =>
  recordsOf(content.categories).map((category) => {
    const progress = achievements.find(({ achievementId }) => equalsIgnoringCase(achievementId, category.code));
    const levels = recordsOf(category.badges);
    // Stays -1 when nothing matches, so that no position is completed. With BASIC, BRONZE, GOLD
    // and an earned "bronze" it is 1, which completes the first two.
    const lastEarned = levels.findIndex(({ code }) => equalsIgnoringCase(progress?.earnedBadge, code));

    const badges = levels.map(({ code, description, image, title }, position) => {
      const completed = position <= lastEarned;
      // A level can be completed and in progress at once, when the target is already earned. The
      // status text then is that of completion.
      const inProgress = Boolean(progress?.inProgress) && equalsIgnoringCase(progress?.targetBadge, code);
      const notStarted = !completed && !inProgress;
      const picture = notStarted ? category.imageInactive : image;
      const status = notStarted ? "" : textOf(completed ? content.completed : content.inProgress);
      const imageUrl = picture ? getImage(picture) : "";
      return { code, completed, description, imageUrl, inProgress, notStarted, status, title };
    });
    return { badges, code: category.code, imageUrl: badges[0]?.imageUrl ?? "", title: category.title };
  });
