/*
 * Lays out a recipe from top to bottom: description, time and calories, byline, ingredients,
 * directions and nutrition. The values are picked from the recipe first, and the markup then tests
 * each optional one. Quantities, directions and nutrients are brought into readable form by the
 * helpers of this folder.
 */
import { View } from "react-native";
import { BodyCopy, FootNote, H3 } from "../../../../components";
import { sprintf } from "../../../content";
import { useContent, useStyles } from "../../../core/hooks";
import type { ActivityRecipe, RecipeIngredient } from "../../../model/activityContent";
import { Byline } from "../item/Byline";
import { NutritionInformation } from "./NutritionInformation";
import { parseQuantity } from "./parseQuantity";
import { getDirections } from "./recipeLists";

/** What a recipe doesn't state is left out. */
export function RecipeBody({ recipe }: { recipe: ActivityRecipe }) {
  const texts = useContent().healthNews.recipe;
  const styles = useStyles().healthNews.recipe;
  const { brand, description, ingredientGroups, instructions, nutrition } = recipe;
  // Undefined when the recipe states no time. The test below is for truth, so 0 minutes hides the
  // text as well.
  const minutes = recipe.totalTime?.minutes;
  // Missing or 0 hides the line, and 1 takes the text for a single serving.
  const servings = recipe.servings?.high;
  // Compares with the untranslated name, so it works in each language. An amount of 0 is still
  // shown, as the test below is against null.
  const calories = nutrition.find(({ name }) => name === "Calories")?.amount;

  // A missing quantity parses to 0, which becomes an empty text, so the row keeps its first
  // column. A quantity of 1.5 reads "1 1/2". Without a unit, the filter drops it and the item gets
  // no leading blank. Positions are unique because the groups are flattened before the rows are
  // made.
  const renderIngredient = ({ item, quantity, unit }: RecipeIngredient, position: number) => (
    <View accessible key={position} style={styles.ingredientRowContainer}>
      <FootNote style={styles.ingredientRowQuantityText}>{parseQuantity(quantity?.high) || ""}</FootNote>
      <FootNote>{[unit, item].filter(Boolean).join(" ")}</FootNote>
    </View>
  );

  const renderDirection = (text: string, position: number) => (
    <BodyCopy key={position} style={styles.directionsRowText}>
      {text}
    </BodyCopy>
  );

  return (
    <>
      {description ? <BodyCopy style={styles.descriptionText}>{description}</BodyCopy> : null}
      <View style={styles.recipeInformationContainer}>
        {minutes ? <FootNote style={styles.recipeInformationText}>{sprintf(texts.duration, minutes)}</FootNote> : null}
        {calories != null && (
          <FootNote style={styles.recipeInformationText}>{sprintf(texts.calories, calories)}</FootNote>
        )}
      </View>
      <Byline brand={brand} style={styles.byLineText} />
      <H3 maxFontSizeMultiplier={1.4} styleOverrides={{ h3: styles.contentSectionHeader }}>
        {texts.ingredientsHeader}
      </H3>
      {servings ? (
        <FootNote style={styles.servingInformationText}>
          {servings === 1 ? texts.oneServing : sprintf(texts.servings, servings)}
        </FootNote>
      ) : null}
      {ingredientGroups.flatMap(({ ingredients }) => ingredients).map(renderIngredient)}
      <H3 maxFontSizeMultiplier={1.4} styleOverrides={{ h3: styles.directionsHeaderText }}>
        {texts.directionsHeader}
      </H3>
      {getDirections(instructions).map(renderDirection)}
      {nutrition.length > 0 && <NutritionInformation nutrition={nutrition} />}
    </>
  );
}
