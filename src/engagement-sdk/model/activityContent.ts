/**
 * Shapes of the content a member can open from an activity: articles and videos, recipes,
 * challenges and meal plans. Articles and recipes extend `ActivityItem`, while challenges and meal
 * plans stand alone. A challenge day doesn't hold its articles, recipes or videos but links of id
 * and title, so the full item has to be looked up by id. Meal plans nest from level to day to slot
 * to the elements that are drawn.
 */
export interface ActivityImage {
  /** Width over height; NaN, like an absent `uri`, when the picture has no wide crop. */
  aspectRatio: number;
  id: string;
  /**
   * Check this before using `aspectRatio`: with NaN both `ratio > 1` and `ratio <= 1` are false,
   * so a choice of layout by ratio alone falls through.
   */
  uri?: string;
}

export interface ActivityContentLink {
  id: string;
  title: string;
}

export interface RecipeBrand {
  logo?: string;
  name?: string;
}

/** What articles and recipes have in common. */
export interface ActivityItem {
  brand?: RecipeBrand;
  byline?: string;
  canonicalUrl?: string;
  categoryId?: string;
  contentType?: string;
  copyright?: string;
  id: string;
  images: ActivityImage[];
  isSaved?: boolean;
  /** "UP", "DOWN" or "NONE". */
  thumbStatus?: string;
  title: string;
}

/** An article or a video. */
export interface ActivityArticle extends ActivityItem {
  imagePath: string;
  /** Video addresses by name. */
  sources?: Record<string, string>;
  subtitle?: string;
  text?: string;
  textWithHtml?: string;
}

export interface RecipeTime {
  displayValue?: string;
  minutes?: number;
}

export interface RecipeServing {
  /**
   * Either end may be missing. Test against undefined, since 0 is falsy too.
   */
  high?: number;
  low?: number;
}

export interface RecipeIngredient {
  displayValue?: string;
  item?: string;
  note?: string;
  /**
   * May be absent, and subtracting undefined gives NaN, so a sort by it needs a fallback.
   */
  ordinal?: number;
  quantity?: RecipeServing;
  unit?: string;
}

export interface RecipeIngredientGroup {
  ingredients: RecipeIngredient[];
  name?: string;
  ordinal?: number;
}

export interface RecipeInstruction {
  displayValue?: string;
  ordinal?: number;
  text?: string;
}

export interface RecipeNutrition {
  amount?: number;
  displayValue?: string;
  name?: string;
  percentDailyValue?: number;
  unit?: string;
}

export interface RecipeTip {
  ordinal?: number;
  text?: string;
  tipType?: string;
}

export interface ActivityRecipe extends ActivityItem {
  activeTime?: RecipeTime;
  description?: string;
  /**
   * Required, like the other lists of a recipe: one with no groups carries an empty array, and
   * screens can loop without a check.
   */
  ingredientGroups: RecipeIngredientGroup[];
  instructions: RecipeInstruction[];
  nutrition: RecipeNutrition[];
  servings?: RecipeServing;
  tips: RecipeTip[];
  totalTime?: RecipeTime;
  videos: ActivityContentLink[];
}

export interface ActivityChallengeDay {
  articles: ActivityContentLink[];
  id: string;
  /** An address, or empty. */
  image: string;
  images: ActivityImage[];
  mealplans: ActivityContentLink[];
  /**
   * A list in spite of its singular name, so a day can link to several recipes or none.
   */
  recipe: ActivityContentLink[];
  text?: string;
  textWithHtml?: string;
  title: string;
  videos: ActivityContentLink[];
}

export interface ActivityChallenge {
  contentType?: string;
  days: ActivityChallengeDay[];
  id?: string;
  image?: string;
  /**
   * `aspectRatio` is text here but a number in `ActivityImage`, so these pictures can't be passed
   * where that type is expected without converting it.
   */
  images: { id?: string; uri?: string; aspectRatio?: string }[];
  subtitle?: string;
  title?: string;
}

export interface MealPlanLevelDaySlotUIElement {
  /** "TextList" (with `items`), "TextBlock" (with `text`) or "Recipe" (with `id` and `title`). */
  fieldName?: string;
  id?: string;
  idx?: number;
  isEm?: boolean;
  isOrdered?: boolean;
  isStrong?: boolean;
  items?: string[];
  text?: string;
  title?: string;
}

export interface MealPlanLevelDaySlot {
  /**
   * Either type may occur, here and in `MealPlanLevel`, so convert before adding: "1200" + 300
   * gives the text "1200300".
   */
  calories?: number | string;
  carbs?: number | string;
  idx?: number;
  timeSlot?: string;
  uiElements: MealPlanLevelDaySlotUIElement[];
}

export interface MealPlanLevelDay {
  /** Counted from 0. */
  idx?: number;
  slots: MealPlanLevelDaySlot[];
}

export interface MealPlanLevel {
  calories?: number | string;
  carbs?: number | string;
  days: MealPlanLevelDay[];
  disclaimer?: string;
  /** `fieldName` is "Photo" or "TextBlock". */
  uiElements: { fieldName?: string; text?: string }[];
}

export interface ActivityMealPlan {
  id?: string;
  /** An address, or empty. */
  image: string;
  levels: MealPlanLevel[];
  title?: string;
}
