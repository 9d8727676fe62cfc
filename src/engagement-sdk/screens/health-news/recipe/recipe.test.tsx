/*
 * Checks the two pure helpers with tables of cases, then the whole recipe screen against a canned
 * answer in Spanish.
 */
import { screen } from "@testing-library/react-native";
import { Language } from "../../../content/Language";
import { openEngagementScreen } from "../../../testing/openEngagementScreen";
import { press } from "../testing/stories";
import { HealthNewsRecipeScreen } from "./HealthNewsRecipeScreen";
import { parseQuantity } from "./parseQuantity";
import { getDirections } from "./recipeLists";

// With 0.92 the lower bound climbs through 9/10 to 10/11, whose denominator is too large, so the
// upper bound 1 wins. With 0.05 the upper bound sinks to 1/11, which leaves 0.
test.each([
  [0.25, "1/4"],
  [1.5, "1 1/2"],
  [0.333, "1/3"],
  [2.2, "2 1/5"],
  [2, 2],
  [0.92, 1],
  [0.05, 0],
  [undefined, 0],
])("a quantity of %s reads %s", (value, text) => expect(parseQuantity(value)).toBe(text));

// A step without a number counts as -1 and comes first, and "10" follows "2" because they compare
// as numbers. Words in displayValue win over text.
test.each([
  [
    [{ displayValue: "10", text: "Serve" }, { displayValue: "2", text: "Stir" }, { text: "Wash" }],
    ["Wash", "Stir", "Serve"],
  ],
  [
    [{ displayValue: "Wash well", text: "Wash" }, { displayValue: "Boil" }],
    ["Wash well", "Boil"],
  ],
])("the directions %j read %j", (instructions, lines) => expect(getDirections(instructions)).toEqual(lines));

test("a recipe without brand and time shows the rest, with its nutrients in order and in the member's language", async () => {
  // Sent in the reverse of the expected order: Zinc has no place in the sort list, so it goes
  // last.
  const nutrition = [
    { amount: 2, name: "Zinc", unit: "mg" },
    { amount: 10, name: "Total Fat", percentDailyValue: 15, unit: "g" },
    { amount: 250, name: "Calories", unit: "kcal" },
  ];
  const answers = { "recipes/R": { id: "R", nutrition, servings: { high: 1 }, title: "Sopa" } };
  openEngagementScreen(<HealthNewsRecipeScreen />, { answers, language: Language.ES, params: { topicId: "R" } });
  await press("Información nutricional");
  // Zinc's "-" has no digit and isn't matched.
  expect(screen.getAllByText(/\d|^Por|^Tiempo/).map(({ props }) => props.children)).toEqual([
    "Calorías: 250",
    "Rinde 1 porción",
    "Calorías 250",
    "Grasa total 10g",
    "15%",
    "Zinc 2mg",
  ]);
});
