/*
 * Holds the texts and settings of five health themes, from which the challenges and the action
 * plans are built. A theme names its pictures, articles, videos and recipes by key instead of
 * containing them, and the modules that use it look them up. Positions matter throughout: a
 * challenge's place in its list becomes part of its id, and a habit's place decides its day and
 * the reading that goes with it. Calling the function with another translate function gives the
 * same structure with the other language's texts.
 */
import type { Translate } from "../../payloads/localized";
import type { DrawingName } from "../pictures/drawings";
import type { ItemName } from "./library";

/**
 * One day of a challenge. The title follows the day number, as in "Day 1: Start at breakfast". The
 * text is also placed between paragraph tags just as it stands, so write it as plain text: an
 * ampersand or an angle bracket would be read as markup.
 */
export type Habit = [title: string, text: string];

/** What plans are made of: three 3-day challenges, a 5-day one that mixes their habits, and something to read or watch. */
export interface Theme {
  /**
   * Goes into the id of every challenge of the theme, and through it into the ids of the days. It
   * must be unique and a single digit: with theme 11, its challenge 2 would get the same id as a
   * challenge 12 of theme 1.
   */
  number: number;
  /**
   * Challenges and their days pick from this list by remainder, so it may have any length but must
   * not be empty. With the three pictures of the eating theme, challenges 0, 1 and 2 show salad,
   * water and oats, and the five-day one, number 3, starts over with salad. The first day of
   * challenge 1 takes index (1 + 0 + 1) % 3, which is oats.
   */
  pictures: DrawingName[];
  /**
   * Days 1, 2 and 3 of each challenge in the theme link to these items in this order, and the
   * action plans offer all three as one task. The labels are only a reminder: the type accepts the
   * name of any library item, recipes included. Whether a link is listed as an article or a video
   * depends on the item's own content type, and a recipe put here would show up in neither list.
   */
  reading: [article: ItemName, video: ItemName, article: ItemName];
  /**
   * Matched to days by position like the reading, so two recipes cover days 1 and 2 and later days
   * have none. Themes without recipes leave this out, and their days get an empty list. A name
   * that belongs to an article or a video would also give an empty list.
   */
  recipes?: ItemName[];
  /**
   * Title of the mixed challenge. In English the word "Challenge" is added behind it, as it is for
   * the three-day titles, so leave it out here; the Spanish title is used unchanged.
   */
  fiveDayTitle: string;
  /**
   * Keep three challenges of three habits each. A fourth challenge would get number 3 and so the
   * id of the five-day one. The number of habits is also the number of days, and the subtitle
   * counts them. Order matters as well, since the five-day challenge takes the first two habits of
   * the first two challenges and the first habit of the last. For eating these are "Start at
   * breakfast", "Crunch a snack", "Swap one drink", "Add flavor" and "Sit down".
   */
  challenges: { title: string; habits: Habit[] }[];
}

/**
 * Nothing is cached: each call builds all themes anew for one language. Code that needs only ids
 * can therefore use the English themes, because numbers, pictures, reading and recipes do not pass
 * through the translate function.
 */
export function themes(t: Translate) {
  // Takes the title already translated but the habits in both languages, and picks one whole list.
  // The two lists must have the same length and order, or a day would have different content in
  // each language, and the five-day mix would differ too.
  const challenge = (title: string, english: Habit[], spanish: Habit[]) => ({ title, habits: t(english, spanish) });
  // The check at the end of this object tests every theme against the interface but keeps the
  // exact keys, so the action plans can take out themes by name and a misspelled one fails to
  // compile. The order of the keys is the order in which the challenges are listed. A new theme
  // gets its challenges without further changes, but it joins an action plan only when it is named
  // there.
  return {
    eating: {
      number: 1,
      pictures: ["salad", "water", "oats"],
      reading: ["plate", "labels", "drinks"],
      recipes: ["salad", "oats"],
      fiveDayTitle: t("Five Days of Better Bites", "Cinco días comiendo mejor"),
      challenges: [
        challenge(
          t("More Vegetables", "Más verduras"),
          [
            ["Start at breakfast", "Add spinach, tomato or peppers to your eggs or toast."],
            ["Crunch a snack", "Cut up carrots or cucumber and keep them at the front of the fridge."],
            ["Fill half the plate", "Serve the vegetables first tonight, then the rest."],
          ],
          [
            ["Empiece en el desayuno", "Agregue espinaca, tomate o pimiento a sus huevos o a su pan."],
            ["Una merienda crujiente", "Corte zanahoria o pepino y déjelos a la vista en el refrigerador."],
            ["Llene medio plato", "Esta noche sirva primero las verduras y luego lo demás."],
          ],
        ),
        challenge(
          t("Drink Less Sugar", "Beba menos azúcar"),
          [
            ["Swap one drink", "Have water in place of one soda or juice."],
            ["Add flavor", "Chill a jug of water with lime or mint."],
            ["Halve the sugar", "Take your coffee or tea with half the usual sugar."],
          ],
          [
            ["Cambie una bebida", "Tome agua en lugar de un refresco o un jugo."],
            ["Dele sabor", "Enfríe una jarra de agua con limón o menta."],
            ["La mitad del azúcar", "Tome su café o té con la mitad del azúcar de siempre."],
          ],
        ),
        challenge(
          t("Slow Down at Meals", "Coma con calma"),
          [
            ["Sit down", "Eat one meal at a table, with no screen."],
            ["Rest your fork", "Put it down between bites and taste your food."],
            ["Wait for seconds", "Give it ten minutes. Have more only if you are still hungry."],
          ],
          [
            ["Siéntese", "Haga una comida en la mesa, sin pantallas."],
            ["Suelte el tenedor", "Déjelo entre bocados y saboree la comida."],
            ["Espere para repetir", "Espere diez minutos. Repita solo si aún tiene hambre."],
          ],
        ),
      ],
    },
    cooking: {
      number: 2,
      pictures: ["cooking", "groceries", "soup"],
      reading: ["budget", "roasting", "salt"],
      recipes: ["tacos", "soup"],
      fiveDayTitle: t("Five Days in the Kitchen", "Cinco días en la cocina"),
      challenges: [
        challenge(
          t("Cook at Home", "Cocine en casa"),
          [
            ["Keep it simple", "Make a dinner with five ingredients or fewer."],
            ["Cook once, eat twice", "Make extra and pack it for tomorrow's lunch."],
            ["Try beans", "Use beans or lentils in place of meat."],
          ],
          [
            ["Algo sencillo", "Prepare una cena con cinco ingredientes o menos."],
            ["Cocine una vez, coma dos", "Haga de más y guárdelo para el almuerzo de mañana."],
            ["Pruebe los frijoles", "Use frijoles o lentejas en lugar de carne."],
          ],
        ),
        challenge(
          t("Shop Smart", "Compre con cabeza"),
          [
            ["Look first", "Plan two meals around what you already have."],
            ["Take a list", "Eat before you go, and stick to the list."],
            ["Compare labels", "Of two brands, pick the one with less sugar or salt."],
          ],
          [
            ["Revise primero", "Planee dos comidas con lo que ya tiene."],
            ["Lleve una lista", "Coma antes de ir y siga la lista."],
            ["Compare etiquetas", "De dos marcas, elija la que tenga menos azúcar o sal."],
          ],
        ),
        challenge(
          t("Shake Off the Salt", "Menos sal"),
          [
            ["Hide the shaker", "Leave the salt off the table today."],
            ["Rinse the can", "Rinse canned beans or vegetables before you heat them."],
            ["Spice it up", "Season dinner with garlic, herbs or lime."],
          ],
          [
            ["Guarde el salero", "Hoy no ponga la sal en la mesa."],
            ["Enjuague lo de lata", "Enjuague los frijoles o las verduras antes de calentarlos."],
            ["Dele sazón", "Sazone la cena con ajo, hierbas o limón."],
          ],
        ),
      ],
    },
    moving: {
      number: 3,
      pictures: ["walking", "strength", "stretch"],
      reading: ["walking", "stretching", "strength"],
      fiveDayTitle: t("Five Days on the Move", "Cinco días en movimiento"),
      challenges: [
        challenge(
          t("Walk Every Day", "Camine a diario"),
          [
            ["Around the block", "Walk or roll for ten minutes at an easy pace."],
            ["After a meal", "Take your ten minutes right after lunch or dinner."],
            ["Bring a friend", "Ask someone along and go five minutes farther."],
          ],
          [
            ["Una vuelta a la cuadra", "Camine o ande en su silla diez minutos, sin prisa."],
            ["Después de comer", "Haga sus diez minutos justo después del almuerzo o la cena."],
            ["En compañía", "Invite a alguien y avance cinco minutos más."],
          ],
        ),
        challenge(
          t("Build Strength", "Gane fuerza"),
          [
            ["Legs", "Stand up from a sturdy chair ten times."],
            ["Arms", "Do ten push-ups against a wall."],
            ["Balance", "Hold the counter and stand on each foot for ten seconds."],
          ],
          [
            ["Piernas", "Levántese diez veces de una silla firme."],
            ["Brazos", "Haga diez flexiones contra la pared."],
            ["Equilibrio", "Apóyese en la barra de la cocina y párese diez segundos en cada pie."],
          ],
        ),
        challenge(
          t("Sit Less", "Siéntese menos"),
          [
            ["Once an hour", "Get up or stretch for two minutes every hour."],
            ["Walk and talk", "Move around during each phone call."],
            ["Dance", "Put on three songs that you love and move."],
          ],
          [
            ["Una vez por hora", "Levántese o estírese dos minutos cada hora."],
            ["Camine y hable", "Muévase durante cada llamada."],
            ["Baile", "Ponga tres canciones que le encanten y muévase."],
          ],
        ),
      ],
    },
    calm: {
      number: 4,
      pictures: ["calm", "journal", "family"],
      reading: ["stress", "breathing", "worries"],
      fiveDayTitle: t("Five Calmer Days", "Cinco días más tranquilos"),
      challenges: [
        challenge(
          t("Take a Breather", "Tómese un respiro"),
          [
            ["Five slow breaths", "Breathe in for four counts and out for six."],
            ["Drop your shoulders", "Lift them to your ears, hold, and let them fall."],
            ["Step outside", "Spend five minutes noticing what you see and hear."],
          ],
          [
            ["Cinco respiraciones", "Inhale contando hasta cuatro y exhale hasta seis."],
            ["Suelte los hombros", "Súbalos hasta las orejas, sosténgalos y déjelos caer."],
            ["Salga un momento", "Pase cinco minutos notando lo que ve y oye."],
          ],
        ),
        challenge(
          t("Clear Your Mind", "Despeje su mente"),
          [
            ["Write it down", "List your worries, then put the list away."],
            ["One thing at a time", "Finish one small task before you start the next."],
            ["Three good things", "Tonight, note three things that went well."],
          ],
          [
            ["Escríbalo", "Anote sus preocupaciones y guarde la lista."],
            ["Una cosa a la vez", "Termine una tarea pequeña antes de empezar otra."],
            ["Tres cosas buenas", "Esta noche anote tres cosas que salieron bien."],
          ],
        ),
        challenge(
          t("Stay Connected", "Manténgase en contacto"),
          [
            ["Say hello", "Call or text someone you miss."],
            ["Say thanks", "Tell one person what they mean to you."],
            ["Ask for a hand", "Let someone help with one thing on your list."],
          ],
          [
            ["Salude", "Llame o escriba a alguien que extrañe."],
            ["Dé las gracias", "Dígale a una persona lo que significa para usted."],
            ["Pida una mano", "Deje que alguien le ayude con un pendiente."],
          ],
        ),
      ],
    },
    sleep: {
      number: 5,
      pictures: ["sleep", "night", "home"],
      reading: ["bedtime", "relaxing", "awake"],
      fiveDayTitle: t("Five Restful Nights", "Cinco noches de descanso"),
      challenges: [
        challenge(
          t("Wind Down", "Baje el ritmo"),
          [
            ["Set a bedtime", "Choose a time that leaves you seven hours or more."],
            ["Park the phone", "Put it out of reach half an hour before bed."],
            ["Do something quiet", "Read, pray or stretch for ten minutes."],
          ],
          [
            ["Fije una hora", "Elija una hora de acostarse que le deje siete horas o más."],
            ["Aparte el teléfono", "Déjelo lejos media hora antes de acostarse."],
            ["Haga algo tranquilo", "Lea, rece o estírese diez minutos."],
          ],
        ),
        challenge(
          t("Days That Help You Sleep", "Días que ayudan a dormir"),
          [
            ["Morning light", "Get ten minutes of daylight soon after you wake."],
            ["Early coffee", "Have your last caffeine before noon."],
            ["A short nap at most", "Keep it to 20 minutes, before three o'clock."],
          ],
          [
            ["Luz de la mañana", "Tome diez minutos de luz natural al despertar."],
            ["Café temprano", "Tome su última cafeína antes del mediodía."],
            ["Una siesta corta", "Que dure 20 minutos como mucho, antes de las tres."],
          ],
        ),
        challenge(
          t("Restful Bedroom", "Un cuarto para descansar"),
          [
            ["Make it dark", "Cover windows and small lights, or wear a mask."],
            ["Make it quiet", "Try earplugs or the hum of a fan."],
            ["Make it cool", "Use a lighter blanket or turn the heat down."],
          ],
          [
            ["Oscuro", "Tape las ventanas y las lucecitas, o use un antifaz."],
            ["Silencioso", "Pruebe tapones o el zumbido de un ventilador."],
            ["Fresco", "Use una cobija más ligera o baje la calefacción."],
          ],
        ),
      ],
    },
  } satisfies Record<string, Theme>;
}
