import type { RecipeInstruction, RecipeNutrition } from "../../../model/activityContent";

const nutritionFactsSortOrder = [
  "Calories",
  "Calories from Fat",
  "Total Fat",
  "Fat",
  "Saturated Fat",
  "Mono Saturated Fat",
  "Cholesterol",
  "Sodium",
  "Potassium",
  "Carbohydrate Total",
  "Carbohydrates",
  "Fiber",
  "Total Sugars",
  "Added Sugars",
  "Sugar",
  "Protein",
];

const nutritionFactsWithoutUnits = ["Calories", "Calories from Fat"];

/** `displayValue` is either the step's number or its words. Words keep the order in which they came. */
export function getDirections(instructions: RecipeInstruction[]): string[] {
  const numberOf = ({ displayValue }: RecipeInstruction) => Number(displayValue ?? -1);
  return [...instructions]
    .sort((a, b) => numberOf(a) - numberOf(b) || 0)
    .map((step) => (Number.isNaN(numberOf(step)) ? step.displayValue : step.text || step.displayValue) ?? "")
    .filter(Boolean);
}

/** In the order of a food label. `names` translates the nutrients that it knows. */
export function getNutritionFacts(nutrition: RecipeNutrition[], names: Record<string, string>) {
  const placeOf = ({ name = "" }: RecipeNutrition) => nutritionFactsSortOrder.indexOf(name) + 1 || Number.MAX_VALUE;
  return [...nutrition]
    .sort((a, b) => placeOf(a) - placeOf(b))
    .map(({ amount, name, percentDailyValue, unit }) => {
      const key = name ?? "";
      const measure = amount == null ? "" : `${amount}${nutritionFactsWithoutUnits.includes(key) ? "" : (unit ?? "")}`;
      return {
        title: `${Object.hasOwn(names, key) ? names[key] : key} ${measure}`.trim(),
        value: percentDailyValue ? `${percentDailyValue}%` : "-",
      };
    });
}
