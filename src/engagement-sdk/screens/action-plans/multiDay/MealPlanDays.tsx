// biome-ignore-all lint/suspicious/noArrayIndexKey: the parts of a meal plan have no ids, and never move.
import {
  Accordion,
  AccordionBody,
  AccordionHeader,
  AccordionSection,
  BodyCopy,
  Caption,
  H3,
  HorizontalRule,
} from "../../../../components";
import { sprintf } from "../../../content";
import { useContent, useStyles } from "../../../core/hooks";
import type { MealPlanLevel } from "../../../model/activityContent";
import type { ContentItem } from "../../../view-models/action-plans/contentRoutes";
import { MealSlot } from "./MealSlot";

interface Props {
  /**
   * The days, the slots of each day and uiElements are mapped without a check, so they have to be
   * arrays by now, if only empty ones.
   */
  level: MealPlanLevel;
  /**
   * Passed through to each MealSlot untouched. MealPlan decides there whether the recipe opens.
   */
  onPressRecipe: (recipe: ContentItem) => void;
}

/** A meal plan's introduction, and its days, of which one at a time is open. */
export function MealPlanDays({ level: { days, disclaimer, uiElements }, onPressRecipe }: Props) {
  const texts = useContent().actionPlans.mealPlan;
  const styles = useStyles().actionPlans.mealPlan;
  // Days may come in any order, and one without an idx counts as 0. The indexes 2, none and 1
  // become 0, 1 and 2, shown as Day 1, Day 2 and Day 3, since the heading adds one. The map builds
  // a new array first, so the sort leaves the view model's content as it was; days with equal
  // indexes keep their order.
  const orderedDays = days.map(({ idx, slots }) => ({ idx: idx ?? 0, slots })).sort((a, b) => a.idx - b.idx);
  // Only the TextBlock elements of a level are drawn, and others are passed over. Keys are
  // positions after filtering and sorting, because idx may be missing or repeated and could not
  // serve as a key. The closing rule is left out when there are no days to close off.
  return (
    <>
      {uiElements
        .filter(({ fieldName }) => fieldName === "TextBlock")
        .map(({ text }, index) => (
          <BodyCopy key={index} style={styles.descriptionText}>
            {text}
          </BodyCopy>
        ))}
      {disclaimer ? (
        <Caption maxFontSizeMultiplier={1.4} styleOverrides={{ caption: styles.disclaimerText }}>
          {disclaimer}
        </Caption>
      ) : null}
      <Accordion>
        {orderedDays.map(({ idx, slots }, position) => (
          <AccordionSection key={position} styleOverrides={{ section: styles.accordian }}>
            <AccordionHeader
              horizontalRule
              styleOverrides={{ header: styles.accordianHeader, icon: styles.daySectionHeaderIcon }}
            >
              <H3 maxFontSizeMultiplier={1.5} styleOverrides={{ h3: styles.daySectionHeaderText }}>
                {sprintf(texts.day, idx + 1)}
              </H3>
            </AccordionHeader>
            <AccordionBody styleOverrides={{ body: styles.accordianContent }}>
              {slots.map((slot, index) => (
                <MealSlot key={index} onPressRecipe={onPressRecipe} slot={slot} />
              ))}
            </AccordionBody>
          </AccordionSection>
        ))}
      </Accordion>
      {days.length > 0 && <HorizontalRule styleOverrides={{ horizontalRule: styles.daySectionHeaderSeperator }} />}
    </>
  );
}
