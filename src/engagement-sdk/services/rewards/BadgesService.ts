/*
 * Joins the member's badge progress from the server with the badge texts and pictures from the
 * content. Achievements are transformed first and then arranged by the content's categories, with
 * codes compared regardless of case. Three states decide the picture and the label: completed, in
 * progress and not started.
 */
import type { RequestOptions } from "../../api/EngagementFetch";
import { MalformedAnswerError } from "../../api/errors";
import { BadgesApi } from "../../api/tables/rewardsApi";
import type { Achievement, AchievementProgress, BadgesContent } from "../../model/rewards/badges";
import { equalsIgnoringCase, percentOf, pick, recordsOf, textOf } from "../../utils/answers";
import { restService } from "../RestService";
import type { Pictures } from "../ServiceContext";
import { listReader, resolveImage } from "../transforming";

const list = listReader("BadgesTransformer");

export class BadgesService extends restService(BadgesApi) {
  /** One achievement for each category that has any, in the content's order. Rejects with a 404 without any badges. */
  async getBadges(content: BadgesContent, options?: RequestOptions): Promise<{ achievements: Achievement[] }> {
    const { params, pictures } = this.context;
    // `globalOptions` is spread last, so it wins over the caller's options where both set the same
    // field.
    const answer = await this.api.badgesControllerGetBadges(
      { mbrUid: this.mbrUid },
      { ...options, ...params.globalOptions },
    );
    const achievements = list(answer.achievements, "dCSAchievements", this.context).map((progress) =>
      transformAchievement(progress, content, pictures),
    );
    // A category without progress adds nothing to the list. If two achievements share a category,
    // the first one is used.
    return {
      achievements: recordsOf(content.categories).flatMap(
        ({ code }) => achievements.find(({ achievementId }) => equalsIgnoringCase(achievementId, code)) ?? [],
      ),
    };
  }
}

function transformAchievement(progress: AchievementProgress, content: BadgesContent, pictures: Pictures): Achievement {
  const category = recordsOf(content.categories).find(({ code }) => equalsIgnoringCase(progress.achievementId, code));
  // One achievement without a category in the content makes the whole call reject, even if the
  // others are fine.
  if (!category) throw new MalformedAnswerError("missing content for badge");
  const [earnedBadge, targetBadge] = [progress.earnedBadge, progress.targetBadge].map((wanted) =>
    recordsOf(category.badges).find(({ code }) => equalsIgnoringCase(wanted, code)),
  );
  const [earned, target] = [progress.earnedPoints ?? 0, progress.targetPoints ?? 0];
  // Both numbers must have been received. With the fallbacks alone, two missing numbers would
  // compare as 0 >= 0 and count as completed.
  const completed = progress.earnedPoints != null && progress.targetPoints != null && earned >= target;
  const inProgress = earned > 0;

  const getLevel = () => {
    // Completed is tested first, because such an achievement usually has points and is in progress
    // as well. It shows the badge that was earned, while one in progress shows the badge it leads
    // to: 50 of 200 points give the target's title in capitals.
    if (completed) return { image: earnedBadge?.image, label: content.completed };
    if (inProgress) return { image: targetBadge?.image, label: textOf(targetBadge?.title).toUpperCase() };
    return { label: content.notStarted };
  };
  // Not started yields no image, and a badge may lack one; both fall back to the category's
  // inactive picture.
  const { image, label } = getLevel();
  return {
    ...pick(progress, "achievementId", "earnedBadge", "earnedPoints", "targetBadge", "targetPoints"),
    description: textOf(category.description),
    title: textOf(category.title),
    completed,
    inProgress,
    imageUrl: resolveImage(image || category.imageInactive, pictures.getImage),
    progressLabel: `${earned}/${target} ${textOf(category.tasksNotes)}`,
    nextLevelLabel: textOf(label),
    progressPercentage: percentOf(earned, target),
  };
}
