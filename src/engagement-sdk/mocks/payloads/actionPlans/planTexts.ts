/*
 * Writes the texts, pictures and steps of the plans in the language of the translator it is given.
 * planTexts calls describe once for each plan, and describe joins that plan's own texts with the
 * parts that follow a pattern: the picture names and the steps. The step wording is shared by the
 * plans, and only the step ids differ. Those ids come from taskIdOf, so they agree with the ids in
 * the plan lists and in the task details.
 */
import type { Translate } from "../localized";
import { type Plan, plans, taskIdOf } from "./plans";

/**
 * One text for each task, in the order of taskDurations: 3, 0, 5, 0, 3 reads as a 3-day challenge,
 * something to read or watch, a 5-day challenge, and so on. The days are written out by hand, so a
 * change to the durations needs a change here too. The number of texts also decides how many steps
 * each plan shows.
 */
const stepDescriptions = (t: Translate) => [
  t("Choose one of three 3-day challenges.", "Elija uno de tres retos de 3 días."),
  t("Read an article or watch a video.", "Lea un artículo o vea un video."),
  t("Take on a 5-day challenge.", "Haga un reto de 5 días."),
  t("Learn more with an article or a video.", "Aprenda más con un artículo o un video."),
  t("Finish with one last 3-day challenge.", "Termine con un último reto de 3 días."),
];

/** Names, descriptions, pictures and steps of the six plans. Analytics events hang on the English names. */
export function planTexts(t: Translate) {
  // The word serves only the picture names and need not match the one in the plan id: Sleep Better
  // uses "sleepbetter", while its id contains "sle". The type parameter keeps the exact keys of
  // the texts in the result. They are spread after id and deviceRequired, so a text with either
  // name would replace that value.
  const describe = <T>(plan: Plan, word: string, deviceRequired: boolean, detailsBGColor: string, texts: T) => {
    // For Eat Healthy, the slot "card" gives actionplans-eathealthy-card.png.
    const image = (slot: string) => ({ url: `actionplans-${word}-${slot}.png` });
    // A plan that requires a device has the bare word "metric" as its progress url instead of a
    // picture name. The step index starts at 0 but ids and titles count from 1, so the first step
    // of Get Active has the id ap3tk1kvovr1 and the title "Step 1:", or "Paso 1:" in Spanish.
    return {
      id: plan.actionPlanId,
      deviceRequired,
      ...texts,
      images: {
        card: image("card"),
        details: image("details"),
        inactive: image("inactive"),
        progress: deviceRequired ? { url: "metric" } : image("progress"),
        current: image("current"),
      },
      detailsBGColor,
      steps: stepDescriptions(t).map((description, index) => ({
        id: taskIdOf(plan, index + 1),
        stepTitle: `${t("Step", "Paso")} ${index + 1}:`,
        description,
        rateActivityTitle: t("Step complete!", "¡Paso completado!"),
      })),
    };
  };

  // These run from plan 1 to plan 6, while the plan lists run from last to first, so match the two
  // by id and not by position.
  return [
    describe(plans.eatHealthy, "eathealthy", true, "#3c0d72", {
      planName: t("Eat Healthy", "Comer sano"),
      widgetSubtitle: t("Good food, one meal at a time", "Buena comida, plato a plato"),
      planListSubtitle: t(
        "Build meals that fit your day and your budget.",
        "Prepare comidas que se ajusten a su día y a su bolsillo.",
      ),
      planDetailTitle: t("Eat well without the fuss", "Coma bien sin complicarse"),
      planDetailDesc: t(
        "In five steps you will add more vegetables, drink less sugar and try a few easy recipes. No food is off limits.",
        "En cinco pasos comerá más verduras, tomará menos azúcar y probará recetas fáciles. Ningún alimento está prohibido.",
      ),
    }),
    describe(plans.loseWeight, "achieveahealthyweight", true, "#00465f", {
      planName: t("Achieve a Healthy Weight", "Lograr un peso saludable"),
      widgetSubtitle: t("Small changes that last", "Pequeños cambios que duran"),
      planListSubtitle: t("Find habits that you can keep for good.", "Encuentre hábitos que pueda mantener."),
      planDetailTitle: t("Go at your own pace", "Avance a su ritmo"),
      planDetailDesc: t(
        "Losing even a little weight can help your heart and your joints. This plan pairs simple meals with more movement.",
        "Bajar aunque sea un poco de peso ayuda al corazón y a las articulaciones. Este plan combina comidas sencillas con más movimiento.",
      ),
    }),
    describe(plans.getActive, "getactive", true, "#b91414", {
      planName: t("Get Active", "Moverse más"),
      widgetSubtitle: t("Every step counts", "Cada paso cuenta"),
      planListSubtitle: t("Move more, with no gym and no gear.", "Muévase más, sin gimnasio ni equipo."),
      planDetailTitle: t("Start where you are", "Empiece desde donde está"),
      planDetailDesc: t(
        "Begin with ten minutes a day and build from there. If you have a health condition, ask your doctor which activities suit you.",
        "Comience con diez minutos al día y aumente poco a poco. Si tiene un problema de salud, pregunte a su médico qué actividades le convienen.",
      ),
    }),
    describe(plans.increaseEnergy, "increaseenergy", false, "#00465f", {
      planName: t("Increase Energy", "Tener más energía"),
      widgetSubtitle: t("Feel fresh all day", "Con ánimo todo el día"),
      planListSubtitle: t("Get past the afternoon slump.", "Supere el cansancio de la tarde."),
      planDetailTitle: t("Recharge your days", "Recargue sus días"),
      planDetailDesc: t(
        "How you move, eat and rest decides how you feel. Try a few small changes and keep the ones that give you a lift.",
        "La forma en que se mueve, come y descansa influye en cómo se siente. Pruebe algunos cambios y quédese con los que le den ánimo.",
      ),
    }),
    describe(plans.reduceStress, "reducestress", false, "#00465f", {
      planName: t("Reduce Stress", "Reducir el estrés"),
      widgetSubtitle: t("A calmer day starts here", "Un día más tranquilo"),
      planListSubtitle: t("Learn quick ways to calm body and mind.", "Aprenda a calmar el cuerpo y la mente."),
      planDetailTitle: t("Make room to breathe", "Dese un respiro"),
      planDetailDesc: t(
        "You can't avoid all stress, but you can change how you meet it. Each step teaches a skill that takes only minutes.",
        "No se puede evitar todo el estrés, pero sí cambiar cómo se enfrenta. Cada paso enseña una técnica que toma solo unos minutos.",
      ),
    }),
    describe(plans.sleepWell, "sleepbetter", true, "#00465f", {
      planName: t("Sleep Better", "Dormir mejor"),
      widgetSubtitle: t("Wake up rested", "Despierte con energía"),
      planListSubtitle: t("Fall asleep sooner and stay asleep.", "Duérmase antes y descanse toda la noche."),
      planDetailTitle: t("Good nights, better days", "Buenas noches, mejores días"),
      planDetailDesc: t(
        "Most adults need seven or more hours of sleep. This plan helps you set up an evening and a bedroom that invite it.",
        "La mayoría de los adultos necesita dormir siete horas o más. Este plan le ayuda a preparar su noche y su cuarto para lograrlo.",
      ),
    }),
  ];
}
