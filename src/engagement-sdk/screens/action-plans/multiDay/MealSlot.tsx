// biome-ignore-all lint/suspicious/noArrayIndexKey: the parts of a meal have no ids, and never move.
import { Text, View } from "react-native";
import { BodyCopy, BodyLink, Caption, H3, IconNames } from "../../../../components";
import { useContent, useStyles } from "../../../core/hooks";
import type { MealPlanLevelDaySlot, MealPlanLevelDaySlotUIElement } from "../../../model/activityContent";
import { textOf, textsOf } from "../../../utils/answers";
import { type ContentItem, contentRoutes } from "../../../view-models/action-plans/contentRoutes";

interface Props {
  /**
   * Gets a content item built from the slot's element, with the type fixed to "recipe".
   */
  onPressRecipe: (recipe: ContentItem) => void;
  slot: MealPlanLevelDaySlot;
}

/** The server writes "AMSnack". */
const translateDaySlotTitle = (timeSlot?: string) => textOf(timeSlot).replace("Snack", " Snack");

/** One meal of a day. Elements of an unknown kind are left out. */
export function MealSlot({ onPressRecipe, slot: { calories, carbs, timeSlot, uiElements } }: Props) {
  const { actionPlans, screenTitles } = useContent();
  const texts = actionPlans.mealPlan;
  const styles = useStyles().actionPlans.mealPlan;

  // Turns one element into what is drawn, picked by its fieldName. The key is the element's
  // position in the slot, as map passes it in below.
  const renderElement = (element: MealPlanLevelDaySlotUIElement, key: number) => {
    // A recipe's id and title may be missing, but a content item is built from them, so both fall
    // back to an empty string.
    const { fieldName, id = "", isStrong, items, text, title = "" } = element;
    switch (fieldName) {
      case "TextList":
        // One element gives several rows here, so each key joins the element's position and the
        // item's: the first item of the third element is "2 0".
        return textsOf(items).map((item, index) => (
          <View key={`${key} ${index}`} style={styles.ingredientContainer}>
            <BodyCopy>{item}</BodyCopy>
          </View>
        ));
      case "TextBlock":
        return (
          <BodyCopy key={key} style={isStrong ? styles.slotTextBlockBold : styles.slotTextBlock}>
            {text}
          </BodyCopy>
        );
      // A recipe without a title is still a link, named after the recipe screen.
      case "Recipe":
        return (
          <BodyLink
            iconName={IconNames.CIRCLED_RIGHT}
            key={key}
            onPress={() => onPressRecipe({ id, title, type: "recipe" })}
            styleOverrides={{ rootContainer: styles.slotBodyLink }}
          >
            {title || screenTitles[contentRoutes.recipe]}
          </BodyLink>
        );
      default:
        // React draws nothing for null, so an element such as "Chart" leaves no gap and the rest
        // of the meal still shows.
        return null;
    }
  };

  // The value is nested in the caption's text, so the two flow and wrap as one line of text. Carbs
  // of "30" read "CARBS: 30G".
  const renderAmount = (title: string, value: string) => (
    <View style={styles.daySectionInformationValueContainer}>
      <Caption maxFontSizeMultiplier={1.4} styleOverrides={{ caption: { flexShrink: 1, ...styles.calorieCarbTitle } }}>
        {title}
        <Text style={styles.calorieCarbValue}>{value}</Text>
      </Caption>
    </View>
  );
  // The heading goes through translateDaySlotTitle, which turns "PMSnack" into "PM Snack" and
  // leaves "Lunch" as it is. An amount that is missing, empty or the number 0 is left out, title
  // included.
  return (
    <View style={styles.slot}>
      <H3 maxFontSizeMultiplier={1.5} styleOverrides={{ h3: styles.daySectionHeader }}>
        {translateDaySlotTitle(timeSlot)}
      </H3>
      <View style={styles.daySectionInformationContainer}>
        {calories ? renderAmount(texts.calories, `${calories}`) : null}
        {carbs ? renderAmount(texts.carbs, `${carbs}G`) : null}
      </View>
      {uiElements.map(renderElement)}
    </View>
  );
}
