/*
 * Turns answers about articles, recipes, challenges and meal plans into the app's models. Each
 * exported function copies named fields with `pick` and sends nested lists through smaller
 * transformers, so a field that is not named here does not reach the model. Articles and recipes
 * share `transformItem` for their common fields. The context is handed down to wherever a list is
 * read or an image address is built.
 */
import type {
  ArticleAnswer,
  ChallengeAnswer,
  ChallengeDayAnswer,
  ImageAnswer,
  MealPlanAnswer,
  RecipeAnswer,
} from "../../api/tables/activityContentApi";
import type {
  ActivityArticle,
  ActivityChallenge,
  ActivityChallengeDay,
  ActivityContentLink,
  ActivityImage,
  ActivityItem,
  ActivityMealPlan,
  ActivityRecipe,
  MealPlanLevel,
  MealPlanLevelDaySlot,
  RecipeIngredientGroup,
} from "../../model/activityContent";
import { pick, recordsOf, textsOf } from "../../utils/answers";
import { getItemImage, listReader, type TransformContext } from "../transforming";

/**
 * Bound to this module's name once, so a call gives just the list, a label for it and the context.
 */
const list = listReader("ActivityContentTransformer");

/**
 * `imagePath` is made from the article's own id, not from one of its `images`.
 */
export const transformArticleResponse = (article: ArticleAnswer, context: TransformContext): ActivityArticle => ({
  ...transformItem(article, context),
  ...pick(article, "sources", "subtitle", "text", "textWithHtml"),
  imagePath: getItemImage(article.id, context),
});

/**
 * Ingredient groups nest one level deeper than the other lists and so have their own transformer;
 * the rest are flat records.
 */
export const transformRecipeResponse = (recipe: RecipeAnswer, context: TransformContext): ActivityRecipe => ({
  ...transformItem(recipe, context),
  activeTime: pickIfAny(recipe.activeTime, "displayValue", "minutes"),
  description: recipe.description,
  ingredientGroups: list(recipe.ingredientGroups, "dCSRecipeIngredientGroups", context).map((group) =>
    transformIngredientGroup(group, context),
  ),
  instructions: list(recipe.instructions, "dCSRecipeInstructions", context).map((instruction) =>
    pick(instruction, "displayValue", "ordinal", "text"),
  ),
  nutrition: list(recipe.nutrition, "dCSRecipeNutritions", context).map((nutrient) =>
    pick(nutrient, "amount", "displayValue", "name", "percentDailyValue", "unit"),
  ),
  servings: pickIfAny(recipe.servings, "high", "low"),
  tips: list(recipe.tips, "dCSRecipeTips", context).map((tip) => pick(tip, "ordinal", "text", "tipType")),
  totalTime: pickIfAny(recipe.totalTime, "displayValue", "minutes"),
  videos: transformLinks(list(recipe.videos, "dCSRecipeVideos", context)),
});

export function transformChallengeResponse(challenge: ChallengeAnswer, context: TransformContext): ActivityChallenge {
  // These images are passed on as they come, without the crop handling that a day's images get.
  const images = recordsOf(challenge.images);
  return {
    ...pick(challenge, "contentType", "id", "subtitle", "title"),
    days: recordsOf(challenge.days).map((day) => transformChallengeDay(day, context)),
    image: images[0]?.id ? getItemImage(images[0].id, context) : undefined,
    images,
  };
}

/**
 * A plan without an image id gets an empty text here, as a challenge day does, whereas a challenge
 * gets undefined.
 */
export const transformMealPlanResponse = (plan: MealPlanAnswer, context: TransformContext): ActivityMealPlan => ({
  ...pick(plan, "id", "title"),
  image: plan.image?.imageId ? getItemImage(plan.image.imageId, context) : "",
  levels: list(plan.levels, "dCSMealPlanLevels", context).map((level) => transformLevel(level, context)),
});

const transformItem = (item: ArticleAnswer | RecipeAnswer, context: TransformContext): ActivityItem => ({
  ...pick(
    item,
    "byline",
    "canonicalUrl",
    "categoryId",
    "contentType",
    "copyright",
    "id",
    "isSaved",
    "thumbStatus",
    "title",
  ),
  brand: pickIfAny(item.brand, "logo", "name"),
  images: transformImages(item.images, context),
});

const transformImages = (images: ImageAnswer[] | undefined, context: TransformContext): ActivityImage[] =>
  list(images, "dCSContentImages", context).map(({ id, imageCrops }) => {
    // Only the large wide crop is used. A crop of 1600 by 900 gives a ratio of about 1.78. An
    // image without that crop stays in the list with NaN as its ratio and no `uri`, so test the
    // ratio with `Number.isNaN` before laying out by it.
    const crop = imageCrops?.wide?.large;
    return { aspectRatio: crop ? crop.width / crop.height : Number.NaN, id, uri: crop?.uri };
  });

const transformLinks = (links: ActivityContentLink[]) => recordsOf(links).map((link) => pick(link, "id", "title"));

const transformIngredientGroup = (group: RecipeIngredientGroup, context: TransformContext): RecipeIngredientGroup => ({
  ...pick(group, "name", "ordinal"),
  ingredients: list(group.ingredients, "dCSRecipeIngredientGroupsIngredients", context).map((ingredient) => ({
    ...pick(ingredient, "displayValue", "item", "note", "ordinal", "unit"),
    quantity: pickIfAny(ingredient.quantity, "high", "low"),
  })),
});

function transformChallengeDay(day: ChallengeDayAnswer, context: TransformContext): ActivityChallengeDay {
  // Transformed once and used twice: as the day's list, and for the id of the first image, from
  // which the single `image` is built.
  const images = transformImages(day.images, context);
  return {
    ...pick(day, "id", "text", "textWithHtml", "title"),
    articles: transformLinks(day.articles),
    image: images[0]?.id ? getItemImage(images[0].id, context) : "",
    images,
    mealplans: transformLinks(day.mealplans),
    recipe: transformLinks(day.recipe),
    videos: transformLinks(day.videos),
  };
}

/**
 * Walks down from level to days to slots. A level's own `uiElements` are handed on whole, while
 * those of a slot are cut down to named fields.
 */
const transformLevel = (level: MealPlanLevel, context: TransformContext): MealPlanLevel => ({
  ...pick(level, "calories", "carbs", "disclaimer"),
  days: list(level.days, "dCSMealPlanLevelDays", context).map(({ idx, slots }) => ({
    idx,
    slots: list(slots, "dCSMealPlanLevelDaySlots", context).map((slot) => transformSlot(slot, context)),
  })),
  uiElements: recordsOf(level.uiElements),
});

/**
 * `items` stays undefined when the element has none, but an empty list stays an empty list, so the
 * two cases can be told apart.
 */
const transformSlot = (slot: MealPlanLevelDaySlot, context: TransformContext): MealPlanLevelDaySlot => ({
  ...pick(slot, "calories", "carbs", "idx", "timeSlot"),
  uiElements: list(slot.uiElements, "dCSMealPlanLevelDaySlotUIElements", context).map((element) => ({
    ...pick(element, "fieldName", "id", "idx", "isEm", "isOrdered", "isStrong", "text", "title"),
    items: element.items ? textsOf(element.items) : undefined,
  })),
});

/**
 * Keeps an absent record absent: a recipe without `servings` has undefined there, not an object
 * whose `high` and `low` are missing.
 */
const pickIfAny = <T extends object, Name extends keyof T>(record: T | undefined, ...names: Name[]) =>
  record ? pick(record, ...names) : undefined;
