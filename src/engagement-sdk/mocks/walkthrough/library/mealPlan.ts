/*
 * Builds a five-day meal plan in each language from a small set of meals that the days reuse.
 * Recipe meals take their id and title from the library, while the others carry their own text.
 * The table of days is then turned into numbered slots, where a meal's position in its row decides
 * its time of day.
 */
import { localized } from "../../payloads/localized";
import { type ItemName, library } from "./library";

export const mealPlan = localized((t) => {
  const items = t(library.EN, library.ES);
  // Calories and carbs repeat the recipe's own per-serving figures, such as 300 and 52 for oats,
  // so change both places together.
  const cooked = (name: ItemName, calories: number, carbs: number) => ({
    calories,
    carbs,
    uiElements: [{ fieldName: "Recipe", id: items[name].id, title: items[name].title }],
  });
  // These meals have no library item behind them, hence no id: a strong line names the dish and a
  // one-item list gives the side.
  const served = (text: string, side: string, calories: number, carbs: number) => ({
    calories,
    carbs,
    uiElements: [
      { fieldName: "TextBlock", text, isStrong: true },
      { fieldName: "TextList", items: [side] },
    ],
  });

  // Names and calls are matched by position, so keep both lists in the same order.
  const [oats, salad, tacos, soup] = [
    cooked("oats", 300, 52),
    cooked("salad", 280, 38),
    cooked("tacos", 340, 60),
    cooked("soup", 220, 38),
  ];
  const eggs = served(
    t("Two scrambled eggs", "Dos huevos revueltos"),
    t("With spinach and a slice of whole-wheat toast", "Con espinaca y una rebanada de pan integral"),
    290,
    16,
  );
  const tuna = served(
    t("Tuna sandwich", "Sándwich de atún"),
    t("With lettuce, tomato and an orange", "Con lechuga, tomate y una naranja"),
    410,
    48,
  );
  const chicken = served(
    t("Baked chicken", "Pollo al horno"),
    t("With brown rice and green beans", "Con arroz integral y ejotes"),
    520,
    55,
  );
  const apple = served(
    t("An apple", "Una manzana"),
    t("With a spoonful of peanut butter", "Con una cucharada de crema de cacahuate"),
    190,
    28,
  );
  const yogurt = served(
    t("Plain yogurt", "Yogur natural"),
    t("With a sliced banana", "Con un plátano en rodajas"),
    250,
    44,
  );

  const timeSlots = [t("Breakfast", "Desayuno"), t("Lunch", "Almuerzo"), t("PMSnack", "Merienda"), t("Dinner", "Cena")];
  // One row per day, in the order of timeSlots: the first row is oats for breakfast, tuna for
  // lunch, an apple as the snack and tacos for dinner.
  const days = [
    [oats, tuna, apple, tacos],
    [eggs, salad, yogurt, chicken],
    [oats, tuna, yogurt, soup],
    [eggs, soup, apple, chicken],
    [oats, salad, yogurt, tacos],
  ];

  return {
    id: "SimpleMeals-5day",
    title: t("Five-Day Simple Meals Plan", "Cinco días de comidas sencillas"),
    image: { imageId: "tacos" },
    levels: [
      {
        uiElements: [
          { fieldName: "Photo" },
          {
            fieldName: "TextBlock",
            text: t(
              "Low-cost meals from everyday foods. The numbers are for one serving: add more until you feel satisfied.",
              "Comidas económicas con alimentos de todos los días. Las cifras son de una porción: sírvase más si le queda hambre.",
            ),
          },
        ],
        disclaimer: t(
          "If you are pregnant or have diabetes, kidney disease or a food allergy, talk to your doctor first.",
          "Si está embarazada o tiene diabetes, enfermedad renal o alergia a algún alimento, hable primero con su médico.",
        ),
        days: days.map((meals, idx) => ({
          idx,
          slots: meals.map((meal, slot) => ({ idx: slot, timeSlot: timeSlots[slot], ...meal })),
        })),
      },
    ],
  };
});
