/*
 * Builds the action plan content: widget, screens, dialogs, shared strings and the texts of the
 * plans. Two translators run through the whole tree. Texts given to t follow the language being
 * built, while those given to pending follow whichever translator the caller passes second. Both
 * are handed on to the dialogs and the string resources, but planTexts gets only t, so the plans
 * themselves are fully translated.
 */
import { inEnglish, localized, type Translate } from "../localized";
import { planTexts } from "./planTexts";
import { stringResources } from "./stringResources";

/**
 * With inEnglish as pending, the Spanish content mixes languages on purpose. The switchActionPlan
 * dialog is Spanish throughout, switchActivity is English throughout, and nonMonetary has the
 * title "Gane insignias" above an English text. Moving a text from pending to t makes it Spanish
 * there.
 */
const dialogs = (t: Translate, pending: Translate) => {
  // Both badge dialogs refer to this one object, so changing it in the built content would show in
  // both.
  const basic = { url: "take_action_basic_v1.svg" };
  // Goes through t, so in the Spanish content this label is Spanish even in the monetary dialog,
  // whose other texts stay English.
  const basicLabel = t("Basic badge", "Insignia básica");
  // Under images and labels the keys come in pairs, such as elite with elite, so a new picture
  // needs a label under the same key. In the dialogs with two buttons, the first declines and the
  // second goes ahead.
  return {
    monetary: {
      title: pending("Earn badges and points", "Gane insignias y puntos"),
      text: pending(
        "Each plan that you finish counts toward a badge and earns reward points.",
        "Cada plan que termina cuenta para una insignia y le da puntos de recompensa.",
      ),
      images: { basic, rewards: { url: "take_action_rewards_v1.svg" } },
      labels: { basic: basicLabel, rewards: pending("Reward points", "Puntos de recompensa") },
    },
    nonMonetary: {
      title: t("Earn badges", "Gane insignias"),
      text: pending(
        "Each plan that you finish brings you closer to the Elite badge.",
        "Cada plan que termina le acerca a la insignia Élite.",
      ),
      images: { basic, elite: { url: "take_action_elite_v1.svg" } },
      labels: { basic: basicLabel, elite: pending("Elite badge", "Insignia Élite") },
    },
    switchActivity: {
      title: pending("Switch challenges?", "¿Cambiar de reto?"),
      text: pending(
        "The challenge that you started will end without credit.",
        "El reto que empezó terminará y no contará.",
      ),
      buttonOneText: pending("Never Mind", "Mejor no"),
      buttonTwoText: pending("Switch Now", "Cambiar ahora"),
    },
    startChallenge: {
      title: pending("Start this challenge?", "¿Empezar este reto?"),
      text: pending(
        "Its articles, videos and recipes open once you start.",
        "Sus artículos, videos y recetas se abren al empezar.",
      ),
      buttonOneText: pending("Not Right Now", "Ahora no"),
      buttonTwoText: pending("Start Now", "Empezar ahora"),
    },
    switchActionPlan: {
      title: t("Switch plans?", "¿Cambiar de plan?"),
      text: t(
        "You can follow one plan at a time. If you switch, you lose the progress in your current plan.",
        "Puede seguir un plan a la vez. Si cambia, perderá el avance de su plan actual.",
      ),
      buttonOneText: t("Never Mind", "Mejor no"),
      buttonTwoText: t("Switch Now", "Cambiar ahora"),
    },
  };
};

/** `pending` picks the wording of the 43 texts that the content server has only in English. */
export const writeActionPlansContent = (t: Translate, pending: Translate) => ({
  widget: {
    inactive: {
      title: t("Start an action plan", "Empiece un plan de acción"),
      desc: pending("Pick a goal and get there in five steps.", "Elija una meta y alcáncela en cinco pasos."),
    },
    active: {
      title: t("Your plan: {planName}", "Su plan: {planName}"),
      inProgressButtonText: t("Continue", "Continuar"),
      completedButtonText: t("Rate Your Plan", "Califique su plan"),
      feedbackText: [
        { text: t("Well done!", "¡Muy bien!"), weight: "bold" },
        { text: t("Tell us how it went.", "Cuéntenos cómo le fue."), weight: "plain" },
      ],
      footerText: { text: t("Want a different goal?", "¿Prefiere otra meta?"), weight: "plain" },
      footerCtaText: { text: t("Change Plan", "Cambiar de plan"), weight: "plain" },
      step1title: t("Choose a 3-day challenge", "Elija un reto de 3 días"),
      step2title: pending("Tips for motivation", "Consejos para motivarse"),
      step3title: pending("A 5-day challenge of your choice", "Un reto de 5 días a su elección"),
      step4title: pending("Tips to help you succeed", "Consejos para lograrlo"),
      step5title: pending("Power through your last challenge!", "¡Supere su último reto!"),
    },
  },
  listScreen: {
    title: t("Action Plans", "Planes de acción"),
    description: pending("Choose the goal that matters most to you now.", "Elija la meta que más le importa ahora."),
    buttonText: pending("Get Started", "Comenzar"),
  },
  addDeviceScreen: {
    title: pending("Track your progress", "Siga su avance"),
    image: { url: "actionPlansAddDeviceBg.png" },
    subtitle: pending("Do you use a tracker or a health app?", "¿Usa un monitor de actividad o una app de salud?"),
    description: pending(
      "Link it to see your numbers next to your plan. The plan works without one, too.",
      "Vincúlelo para ver sus datos junto a su plan. El plan también funciona sin él.",
    ),
    bottomButtonText: pending("Skip for Now", "Omitir por ahora"),
  },
  imageResources: { confettiBackground: { url: "confetti_bg_v1.svg" } },
  stringResources: stringResources(t, pending),
  actionPlans: planTexts(t),
  dialogs: dialogs(t, pending),
});

/**
 * The inactive widget shows the effect of inEnglish: in Spanish its title is "Empiece un plan de
 * acción", but its description stays "Pick a goal and get there in five steps." Passing t twice
 * would give Spanish throughout, as each call already holds both wordings.
 */
export const actionPlansContent = localized((t) => writeActionPlansContent(t, inEnglish));
