/*
 * Builds the four recipes in one language, as library items with the full details of a recipe
 * screen. Each recipe is written in a compact form, with tuples for ingredients and nutrition, and
 * a local helper expands it into numbered ingredients, numbered steps and nutrient rows. The
 * language is fixed by the translate function passed in, so the helper receives texts that are
 * already translated.
 */
import type { Translate } from "../../payloads/localized";
import type { DrawingName } from "../pictures/drawings";
import type { LibraryItem } from "./LibraryItem";

interface Recipe {
  title: string;
  description: string;
  /**
   * One figure serves as both the active and the total time, so it has to include simmering and
   * other waiting.
   */
  minutes: number;
  servings: number;
  /**
   * The unit is an empty string for things that are counted, such as 8 corn tortillas. Quantities
   * are plain numbers, so half a cup is 0.5.
   */
  ingredients: [quantity: number, unit: string, item: string][];
  steps: string[];
  /** Per serving. */
  nutrition: [calories: number, fat: number, sodium: number, carbohydrates: number, fiber: number, protein: number];
}

/**
 * The nutrient rows are matched by index with a recipe's nutrition tuple, so a nutrient added,
 * removed or moved in one must change in the other too. Where a daily amount is given, the row
 * also gets a rounded percentage: 480 mg of sodium in the tacos is 100 * 480 / 2300, or 21.
 * Calories have no daily amount, so their percentage stays undefined.
 */
export function recipes(t: Translate) {
  // The recipe screen looks for "Calories" by its English name.
  const nutrients = [
    { name: "Calories", unit: "kcal" },
    { name: t("Total Fat", "Grasa total"), unit: "g", daily: 78 },
    { name: t("Sodium", "Sodio"), unit: "mg", daily: 2300 },
    { name: t("Carbohydrates", "Carbohidratos"), unit: "g", daily: 275 },
    { name: t("Fiber", "Fibra"), unit: "g", daily: 28 },
    { name: t("Protein", "Proteína"), unit: "g", daily: 50 },
  ];

  // The serial alone decides the id: 1 becomes REC0040301. Give a new recipe an unused serial and
  // leave the others as they are, since the meal plan and the challenge days point to recipes by
  // id.
  function recipe(
    serial: number,
    picture: DrawingName,
    { title, description, minutes, servings, ingredients, steps, nutrition }: Recipe,
  ): LibraryItem {
    const time = { displayValue: `${minutes} min`, minutes };
    // Quantities and servings are ranges in this format, so a single figure is written as both low
    // and high. Ordinals count from 1, and all ingredients go into one group.
    const details = {
      description,
      activeTime: time,
      totalTime: time,
      servings: { low: servings, high: servings },
      ingredientGroups: [
        {
          ordinal: 1,
          ingredients: ingredients.map(([amount, unit, item], index) => ({
            ordinal: index + 1,
            quantity: { low: amount, high: amount },
            unit,
            item,
          })),
        },
      ],
      instructions: steps.map((text, index) => ({ ordinal: index + 1, displayValue: text, text })),
      nutrition: nutrients.map(({ name, unit, daily }, index) => ({
        name,
        unit,
        amount: nutrition[index],
        percentDailyValue: daily && Math.round((100 * nutrition[index]) / daily),
      })),
      tips: [],
      videos: [],
    };
    // Joins the word for recipe, the description and the ingredient names, without quantities or
    // units. The title is not part of it.
    const text = [t("recipe", "receta"), description, ...ingredients.map(([, , item]) => item)].join(" ");
    return {
      id: `REC00${40300 + serial}`,
      contentType: "recipe",
      categoryId: "HEALTHY_EATING",
      picture,
      title,
      details,
      text,
    };
  }

  // The caller picks singular or plural by the amount: up to one is "cup", and 1.5 is "cups". The
  // Spanish units end in "de" because the ingredient's name follows directly, as in "tazas de" and
  // "agua".
  const [cup, cups] = [t("cup", "taza de"), t("cups", "tazas de")];
  const [can, cans] = [t("can", "lata de"), t("cans", "latas de")];
  const teaspoon = t("teaspoon", "cucharadita de");
  // Three recipes share this tuple. That does no harm, because the helper only reads it and builds
  // a new ingredient object each time.
  const oil: Recipe["ingredients"][number] = [1, t("tablespoon", "cucharada de"), t("oil", "aceite")];

  // The keys are the names by which themes and the meal plan refer to recipes. The library spreads
  // them into one object with the articles and videos, so a key used by two kinds would keep only
  // one of the items.
  return {
    tacos: recipe(1, "tacos", {
      title: t("Black Bean Tacos", "Tacos de frijoles negros"),
      description: t("A quick dinner from the pantry.", "Una cena rápida con lo que hay en la despensa."),
      minutes: 20,
      servings: 4,
      ingredients: [
        oil,
        [1, "", t("onion, chopped", "cebolla picada")],
        [2, cans, t("black beans, rinsed", "frijoles negros enjuagados")],
        [0.5, teaspoon, t("cumin", "comino")],
        [8, "", t("corn tortillas", "tortillas de maíz")],
        [1.5, cups, t("shredded cabbage", "repollo rallado")],
        [0.5, cup, "salsa"],
      ],
      steps: [
        t("Cook the onion in the oil until it is soft.", "Sofría la cebolla en el aceite hasta que se ablande."),
        t(
          "Add the beans, the cumin and a splash of water. Simmer for 5 minutes and mash lightly.",
          "Agregue los frijoles, el comino y un chorrito de agua. Cocine 5 minutos y machaque un poco.",
        ),
        t(
          "Warm the tortillas and fill them with beans, cabbage and salsa.",
          "Caliente las tortillas y rellénelas con frijoles, repollo y salsa.",
        ),
      ],
      nutrition: [340, 6, 480, 60, 16, 15],
    }),
    oats: recipe(2, "oats", {
      title: t("Apple Cinnamon Oatmeal", "Avena con manzana y canela"),
      description: t(
        "A warm breakfast that keeps you full until lunch.",
        "Un desayuno caliente que llena hasta el almuerzo.",
      ),
      minutes: 10,
      servings: 2,
      ingredients: [
        [1, cup, t("rolled oats", "avena")],
        [2, cups, t("low-fat milk", "leche baja en grasa")],
        [1, "", t("apple, diced", "manzana en cubitos")],
        [0.5, teaspoon, t("cinnamon", "canela")],
      ],
      steps: [
        t(
          "Bring the milk, the oats and the apple to a simmer.",
          "Caliente la leche con la avena y la manzana hasta que empiece a hervir.",
        ),
        t("Stir for 5 minutes, then sprinkle with cinnamon.", "Revuelva 5 minutos y espolvoree la canela."),
      ],
      nutrition: [300, 5, 110, 52, 7, 14],
    }),
    soup: recipe(3, "soup", {
      title: t("Lentil and Carrot Soup", "Sopa de lentejas y zanahoria"),
      description: t("One pot makes dinner for two nights.", "Una olla alcanza para dos cenas."),
      minutes: 45,
      servings: 6,
      ingredients: [
        oil,
        [1, "", t("onion, chopped", "cebolla picada")],
        [3, "", t("carrots, sliced", "zanahorias en rodajas")],
        [1.5, cups, t("dry lentils", "lentejas secas")],
        [1, can, t("diced tomatoes", "tomate picado")],
        [6, cups, t("water", "agua")],
        [0.75, teaspoon, t("salt", "sal")],
      ],
      steps: [
        t(
          "Cook the onion and the carrots in the oil for 5 minutes.",
          "Sofría la cebolla y las zanahorias en el aceite 5 minutos.",
        ),
        t(
          "Add all the rest and simmer for 30 minutes, until the lentils are soft.",
          "Agregue lo demás y cocine a fuego lento 30 minutos, hasta que las lentejas estén suaves.",
        ),
        t("Put leftovers in the fridge within two hours.", "Refrigere lo que sobre antes de dos horas."),
      ],
      nutrition: [220, 3, 410, 38, 8, 13],
    }),
    salad: recipe(4, "salad", {
      title: t("Chickpea Salad", "Ensalada de garbanzos"),
      description: t("A crunchy lunch with no cooking.", "Un almuerzo crujiente que no se cocina."),
      minutes: 15,
      servings: 2,
      ingredients: [
        [1, can, t("chickpeas, rinsed", "garbanzos enjuagados")],
        [1, "", t("cucumber, diced", "pepino en cubitos")],
        [2, "", t("tomatoes, diced", "tomates en cubitos")],
        oil,
        [0.5, "", t("lemon", "limón")],
      ],
      steps: [
        t("Mix the chickpeas and the vegetables in a bowl.", "Mezcle los garbanzos y las verduras en un tazón."),
        t("Add the oil and the juice of the lemon, and toss.", "Agregue el aceite y el jugo del limón, y revuelva."),
      ],
      nutrition: [280, 10, 280, 38, 11, 11],
    }),
  };
}
