/*
 * Serves the library content and keeps what the member does with it. Updates change the saved,
 * read and thumbs collections of the member, and item reads saved and thumbs back the next time an
 * article or recipe is opened.
 */
import { onGet, onPut, type SampleRequest } from "./Answer";
import { challenges } from "./library/challenges";
import { library } from "./library/library";
import { mealPlan } from "./library/mealPlan";
import { drawings } from "./pictures/drawings";

export const PUBLISHER = "Goodwell";

function item({ id, member, t }: SampleRequest<unknown>) {
  // The lookup runs in the member's language, and an unknown id gives undefined.
  const found = Object.values(t(library.EN, library.ES)).find((each) => each.id === id);
  if (!found) return undefined;
  // The search words in text are left out on purpose of the answer; an article brings its own text
  // inside details, which is spread last and would win over a shared field of the same name.
  const { contentType, categoryId, title, picture, details } = found;
  return {
    id,
    contentType,
    categoryId,
    title,
    brand: { name: PUBLISHER },
    copyright: `© ${PUBLISHER}. ${t("This does not replace your doctor's advice.", "Esto no reemplaza los consejos de su médico.")}`,
    isSaved: member.saved.has(id),
    thumbStatus: member.thumbs.get(id) ?? "NONE",
    images: [{ id: picture, imageCrops: { wide: { large: { uri: drawings[picture], width: 3, height: 2 } } } }],
    ...details,
  };
}

interface ContentUpdate {
  topicId: string;
  isSaved?: boolean;
  isRead?: boolean;
  thumbStatus?: string;
}

/** Articles, recipes, videos, challenges and the meal plan, and what the member saves, reads and likes. */
export const contentAnswers = [
  onGet(/engage\/(articles|recipes)\//, item),
  onGet("engage/challenges/", ({ id, t }) => t(challenges.EN, challenges.ES).find((each) => each.id === id)),
  onGet(`engage/mealplans/${mealPlan.EN.id}`, ({ t }) => t(mealPlan.EN, mealPlan.ES)),
  // No video has an id at the video host: each brings the bundled clip as its source.
  onGet("ENGAGE_SHARED_VIDEO_CONTENT", () => ({})),
  onPut<{ contents: ContentUpdate[] }>("/contents", ({ member, body }) => {
    for (const { topicId, isSaved, isRead, thumbStatus } of body.contents) {
      // Compared with true and false because a missing isSaved must leave the saved state alone:
      // an update that only sets a thumb must not unsave the item.
      if (isSaved === true) member.saved.add(topicId);
      if (isSaved === false) member.saved.delete(topicId);
      // Reading is one way: false or a missing value does not remove the mark.
      if (isRead) member.read.add(topicId);
      if (thumbStatus) member.thumbs.set(topicId, thumbStatus);
    }
    return {};
  }),
];
