/*
 * Draws a header row that folds a table of nutrition facts in and out. The open state lives in
 * this component, so it is lost on unmounting. The rows are built by getNutritionFacts only while
 * the table is open.
 */
import { useState } from "react";
import { View } from "react-native";
import { BodyCopy, closeMenu, FootNote, HorizontalRule, Icon, IconNames, openMenu } from "../../../../components";
import { Touchable } from "../../../../platform/interaction/Touchable";
import { useContent, useStyles } from "../../../core/hooks";
import type { RecipeNutrition } from "../../../model/activityContent";
import { getNutritionFacts } from "./recipeLists";

/** A recipe's nutrition facts, folded away at first. */
export function NutritionInformation({ nutrition }: { nutrition: RecipeNutrition[] }) {
  const texts = useContent().healthNews.recipe;
  const styles = useStyles().healthNews.recipe;
  const [isOpen, setIsOpen] = useState(false);

  // Both branches read the isOpen of the current render: a closed table calls openMenu and then
  // becomes open. The menu call comes before the state change, so it precedes the render that
  // shows or removes the rows.
  function toggle() {
    if (isOpen) closeMenu();
    else openMenu();
    setIsOpen(!isOpen);
  }

  // The position is the key because nothing keeps two nutrients from sharing a title, and the rows
  // hold no state of their own. The accessible flag makes a row one stop for a screen reader, so
  // that "Zinc 2mg" is read together with its "-".
  const renderFact = ({ title, value }: { title: string; value: string }, position: number) => (
    <View key={position}>
      <HorizontalRule styleOverrides={{ horizontalRule: styles.nutritionInformationRowDivider }} />
      <View accessible style={styles.nutritionInformationRowContainer}>
        <FootNote style={styles.nutritionInformationRowTitle}>{title}</FootNote>
        <FootNote style={styles.nutritionInformationRowValue}>{value}</FootNote>
      </View>
    </View>
  );

  return (
    <View style={styles.nutritionInformationContainer}>
      <Touchable
        accessibilityRole="button"
        aria-expanded={isOpen}
        dims={false}
        onPress={toggle}
        style={styles.nutritionInformationRowContainer}
      >
        <BodyCopy style={styles.nutritionInformationTitle}>{texts.nutritionInformationTitle}</BodyCopy>
        <Icon
          name={isOpen ? IconNames.ANGLE_UP : IconNames.ANGLE_DOWN}
          size={20}
          style={styles.nutritionInformationTitleIcon}
        />
      </Touchable>
      {isOpen && (
        <>
          <HorizontalRule styleOverrides={{ horizontalRule: styles.nutritionInformationRowDividerFull }} />
          <View accessible style={styles.nutritionInformationRowContainer}>
            <FootNote style={styles.nutritionInformationCaptionText}>{texts.nutritionInformationSubtitle}</FootNote>
            <FootNote style={styles.nutritionInformationCaptionText}>
              {texts.nutritionInformationSubtitleValue}
            </FootNote>
          </View>
          {getNutritionFacts(nutrition, texts.nutrients).map(renderFact)}
        </>
      )}
    </View>
  );
}
