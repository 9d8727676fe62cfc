/*
 * Fetches the content behind an activity from the service for its type, and reduces it to a title
 * and perhaps a picture. A failed fetch isn't caught here, so it fails the caller's load.
 */
import { type Activity, ActivityType } from "../../model/actionPlans/Activity";
import type { Services } from "../../services/defaultServices";
import { textOf } from "../../utils/answers";

interface ActivityPreview {
  /** An address. A video has none. */
  image?: string;
  /** Empty when the content has none. */
  title: string;
}

/**
 * A missing title goes through textOf and is trimmed, so callers get a string in either case.
 */
const preview = (title?: string, image?: string): ActivityPreview => ({ image, title: textOf(title).trim() });

/** Title and picture of the content that an activity shows. */
export async function fetchActivityPreview(
  { actionPlansService, activityContentService }: Services,
  { activityType, referenceId }: Activity,
): Promise<ActivityPreview> {
  switch (activityType) {
    case ActivityType.ARTICLE: {
      const { images, title } = await activityContentService.getArticle(referenceId);
      // Only the first picture is used, and content with an empty list has none.
      return preview(title, images[0]?.uri);
    }
    case ActivityType.CHALLENGE: {
      const { images, title } = await activityContentService.getChallenge(referenceId);
      return preview(title, images[0]?.uri);
    }
    case ActivityType.MEALPLAN: {
      const { image, title } = await activityContentService.getMealPlan(referenceId);
      return preview(title, image);
    }
    case ActivityType.VIDEO:
      // The video may be missing, which gives an empty title rather than a failure.
      return preview((await actionPlansService.getVideo(referenceId))?.title);
  }
}
