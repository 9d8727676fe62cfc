/*
 * Describes how articles, recipes, challenges and meal plans are fetched by id and how their JSON
 * is read. The answer types are the model's types with the image fields, and a challenge's days,
 * exchanged for the shapes that arrive, so code that fills the model must first turn these into
 * the model's images. The readers mirror that nesting, and each row pairs one of them with a path.
 */
import type {
  ActivityArticle,
  ActivityChallenge,
  ActivityChallengeDay,
  ActivityContentLink,
  ActivityMealPlan,
  ActivityRecipe,
} from "../../model/activityContent";
import { asFlag, asNumber, asText, asTexts, listOf, recordOf } from "../../utils/readers";
import type { Operations } from "../createClient";
import { json } from "../send";
import { ENGAGE } from "./paths";

/**
 * Each level down to `large` is optional, so an image may come without a usable address; check the
 * whole chain before reading `uri`.
 */
export interface ImageAnswer {
  id: string;
  imageCrops?: { wide?: { large?: { height: number; uri: string; width: number } } };
}

/**
 * Takes out the model's three ways of holding an image and puts the list of crops in their place.
 * `Omit` accepts names a type lacks, so one helper serves several models. The type parameter hides
 * the built-in `Record` within this line.
 */
type WithImages<Record> = Omit<Record, "image" | "imagePath" | "images"> & { images?: ImageAnswer[] };

export type ArticleAnswer = WithImages<ActivityArticle>;
export type RecipeAnswer = WithImages<ActivityRecipe>;
export type ChallengeDayAnswer = WithImages<ActivityChallengeDay>;
export type ChallengeAnswer = Omit<ActivityChallenge, "days" | "image"> & { days?: ChallengeDayAnswer[] };
/**
 * A meal plan's image comes as an id only, without the crops and addresses that the other answers
 * carry.
 */
export type MealPlanAnswer = Omit<ActivityMealPlan, "image"> & { image?: { imageId?: string } };

const asLinks = listOf(recordOf<ActivityContentLink>({}));

/**
 * Follows the crops down to `large`, where width and height are read as numbers.
 */
const asImages = listOf(
  recordOf<ImageAnswer>({
    imageCrops: recordOf({ wide: recordOf({ large: recordOf({ height: asNumber, width: asNumber }) }) }),
  }),
);

const asArticle = recordOf<ArticleAnswer>({
  brand: recordOf({}),
  images: asImages,
  isSaved: asFlag,
  sources: recordOf({}),
});

/**
 * Quantities and servings are ranges with a `low` and a `high`. Groups, ingredients, instructions
 * and tips each carry an `ordinal`, read as a number so that sorting puts 10 after 9.
 */
const asRecipe = recordOf<RecipeAnswer>({
  activeTime: recordOf({ minutes: asNumber }),
  brand: recordOf({}),
  images: asImages,
  ingredientGroups: listOf(
    recordOf({
      ingredients: listOf(recordOf({ ordinal: asNumber, quantity: recordOf({ high: asNumber, low: asNumber }) })),
      ordinal: asNumber,
    }),
  ),
  instructions: listOf(recordOf({ ordinal: asNumber })),
  isSaved: asFlag,
  nutrition: listOf(recordOf({ amount: asNumber, percentDailyValue: asNumber })),
  servings: recordOf({ high: asNumber, low: asNumber }),
  tips: listOf(recordOf({ ordinal: asNumber })),
  totalTime: recordOf({ minutes: asNumber }),
  videos: asLinks,
});

/**
 * In a day, `recipe` is a list of links like its neighbours, despite the singular name.
 */
const asChallenge = recordOf<ChallengeAnswer>({
  days: listOf(recordOf({ articles: asLinks, images: asImages, mealplans: asLinks, recipe: asLinks, videos: asLinks })),
  images: listOf(recordOf({})),
});

/**
 * Nests levels, days, slots and their elements. Calories and carbs are read as text here, unlike a
 * recipe's nutrition amounts, so they cannot be added up without parsing. The elements of a slot
 * have flags and numbers to read; those directly under a level name no field readers.
 */
const asMealPlan = recordOf<MealPlanAnswer>({
  image: recordOf({}),
  levels: listOf(
    recordOf({
      calories: asText,
      carbs: asText,
      days: listOf(
        recordOf({
          idx: asNumber,
          slots: listOf(
            recordOf({
              calories: asText,
              carbs: asText,
              idx: asNumber,
              uiElements: listOf(
                recordOf({ idx: asNumber, isEm: asFlag, isOrdered: asFlag, isStrong: asFlag, items: asTexts }),
              ),
            }),
          ),
        }),
      ),
      uiElements: listOf(recordOf({})),
    }),
  ),
});

/**
 * Each row requires the one id in its path, and only articles take a further, optional parameter.
 * An id is encoded on its way in: an `articleId` of "a/b" is sent as "a%2Fb".
 */
export const ActivityContentApi = {
  activityContentControllerGetArticle: {
    method: "GET",
    path: `${ENGAGE}/articles/{articleId}`,
    query: ["author"],
    read: json(asArticle),
  },
  activityContentControllerGetChallenge: {
    method: "GET",
    path: `${ENGAGE}/challenges/{challengeId}`,
    read: json(asChallenge),
  },
  activityContentControllerGetMealPlan: {
    method: "GET",
    path: `${ENGAGE}/mealplans/{mealplanId}`,
    read: json(asMealPlan),
  },
  activityContentControllerGetRecipe: { method: "GET", path: `${ENGAGE}/recipes/{recipeId}`, read: json(asRecipe) },
} as const satisfies Operations;
