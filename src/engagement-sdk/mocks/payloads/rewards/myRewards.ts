/*
 * Builds the content of the My Rewards screen: labels, error texts, key activity texts, tracker
 * entries and a list of activities with their buttons. `incentivesPrograms` makes that list from
 * activity codes and links, and `myRewards` calls it once, using the result both as content and as
 * the source of the analytics tags. Codes are the thread through all of it, looking up titles for
 * spoken labels and for tags.
 */
import { inEnglish, type Translate } from "../localized";
import { appLink, type ContentLink, signOnFor, webLink } from "../ssoLinks";
import { type ActivityCode, exams, maternity, moneySkills, rewardActivities, telehealth } from "./rewardActivities";
import { rewardLinks } from "./rewardLinks";

/**
 * Three helpers build on one another: `linked` adds a start button to a code, while `logged` and
 * `partner` extend it for tracked activities and vendor sign-on.
 */
function incentivesPrograms(t: Translate) {
  const activities = rewardActivities(t);
  // Puts the visible button text before the activity title, so that a screen reader can tell apart
  // buttons with the same wording. The button text must already be translated.
  const spoken = (button: string, code: ActivityCode) => `${button}: ${activities[code].title}`;
  const start = t("Start Now", "Empezar ahora");
  // `accessibilityLabel` follows the spread so that it always names this activity, even if the
  // shared link carries a label. `lnkText` precedes it, so a link with its own text keeps that
  // text.
  const linked = (code: ActivityCode, link: ContentLink) => ({
    code,
    ssoLinks: [{ lnkText: start, ...link, accessibilityLabel: spoken(start, code) }],
  });
  // Adds a second button text and label at the top level. The link inside keeps its "Start Now"
  // label, so for SLEEP the outer label begins with "Log Hours" and the inner one with "Start
  // Now".
  const logged = (code: ActivityCode, buttonText: string) => ({
    ...linked(code, rewardLinks.devices),
    buttonText,
    accessibilityLabel: spoken(buttonText, code),
  });
  // All partners share one sign-on type and differ only in the `vendorName` passed along.
  const partner = (code: ActivityCode, vendorName: string) =>
    linked(code, signOnFor("peloraHealthSSO", "PARTNER", { vendorName }));

  // Exams have no `ssoLinks` at all, just a spoken "Confirm Now" label, so readers must not assume
  // a link. The maternity codes all open the same program, QOLVN, and the money skills codes all
  // use one vendor name. MNTLY_ACT alone carries its own `frequency` text.
  return [
    {
      ...logged("MNTLY_ACT", t("Log Minutes", "Registrar minutos")),
      frequency: t("per 50,000 steps", "por cada 50,000 pasos"),
    },
    logged("NUTRITION", t("Log Calories", "Registrar calorías")),
    logged("SLEEP", t("Log Hours", "Registrar horas")),
    linked("DVC_CNCTD", rewardLinks.devices),
    linked("WWCOMP", webLink("https://weight.example.org/us/varnel")),
    partner("NSCOMP", "Naturally Slim"),
    partner("MYSTRENGTH_VNDR", "myStrength"),
    partner("EXOS_VNDR", "EXOS"),
    ...moneySkills.map((code) => partner(code, "Financial Fitness")),
    ...telehealth.map((code) => linked(code, appLink("/virtualVisit"))),
    linked("VANGUARDCALC", rewardLinks.calculators),
    linked("VANGUARDEM", rewardLinks.education),
    linked("VANGUARDRR", rewardLinks.retirement),
    ...maternity.map((code) =>
      linked(code, { ...appLink("engagement/programDetail"), additionalParams: { programId: "QOLVN" } }),
    ),
    linked("CMPLT_WMD_HLTH_ASMT", rewardLinks.assessment),
    linked("VW_CNT", rewardLinks.news),
    linked("ENRL_PLN", rewardLinks.plans),
    linked("CMPLTD_PLN", rewardLinks.plans),
    ...exams.map((code) => ({ code, accessibilityLabel: spoken(t("Confirm Now", "Confirmar ahora"), code) })),
  ];
}

/** The texts, links and analytics tags of the My Rewards screen. */
export function myRewards(t: Translate) {
  const incentivesprograms = incentivesPrograms(t);
  // Tags are looked up in English whatever `t` is, so analytics names stay the same when the
  // screen is shown in Spanish.
  const englishNames = rewardActivities(inEnglish);
  // `tags` is derived from `incentivesprograms`, so an activity added there gets its tag without
  // further work, in the same order. In `activityTracker`, `activityId` holds the activity code,
  // and `activityCode` a separate lower-case name: MNTLY_ACT goes with "steps". `[[date]]` in the
  // reset message is left for the reader to fill, and its `<b>` tags mean the text has to be
  // rendered as markup.
  return {
    labels: {
      title: t("My Rewards", "Mis recompensas"),
      description: t(
        "Do something good for your health and get rewarded for it.",
        "Haga algo bueno por su salud y reciba una recompensa.",
      ),
      viewActivity: t("View Activity", "Ver actividad"),
      confirmNow: t("Confirm Now", "Confirmar ahora"),
      logMinutes: t("Log Minutes", "Registrar minutos"),
      dollarCollected: t("Dollars Collected", "Dólares acumulados"),
      pointsCollected: t("Points Collected", "Puntos acumulados"),
      waysToEarn: t("Ways to Earn", "Formas de ganar"),
      ajaxRewardDollars: t("Loading your rewards", "Cargando sus recompensas"),
      completed: t("Completed", "Completado"),
      startNow: t("Start Now", "Empezar ahora"),
      points: t("points", "puntos"),
      frequency: {
        Annually: t("per year", "por año"),
        Weekly: t("per week", "por semana"),
        Monthly: t("per month", "por mes"),
        Daily: t("per day", "por día"),
        Quarterly: t("per quarter", "por trimestre"),
      },
      creditResetMessage: t(
        "Your rewards start over on <b>[[date]]</b>.",
        "Sus recompensas se reinician el <b>[[date]]</b>.",
      ),
      manageRewardsLink: t("Manage My Rewards", "Administrar mis recompensas"),
      sortOptions: {
        descending: t("Value: High to Low", "Valor: de mayor a menor"),
        ascending: t("Value: Low to High", "Valor: de menor a mayor"),
      },
      logActivity: ["MNTLY_ACT"],
    },
    tags: incentivesprograms.map(({ code }) => ({ code, tag: englishNames[code].title })),
    errors: {
      apiErrors: {
        uknGet: t(
          "We couldn't load your rewards. Please try again.",
          "No pudimos cargar sus recompensas. Inténtelo de nuevo.",
        ),
      },
    },
    keyActivity: {
      title: t("Your Key Activity", "Su actividad clave"),
      description: t("This activity unlocks your rewards.", "Esta actividad desbloquea sus recompensas."),
      milestoneDescription: t("is needed before you can use your dollars.", "es necesaria para usar sus dólares."),
      myRewardsMileStoneDescription: t(
        "is needed before you can use your rewards.",
        "es necesaria para usar sus recompensas.",
      ),
      activityStartButtonText: t("Start Now", "Empezar ahora"),
      accessibilityLabel: t("Start Now: your key activity", "Empezar ahora: su actividad clave"),
    },
    incentivesprograms,
    activityTracker: [
      {
        activityCode: "sleep",
        activityId: "SLEEP",
        isSmartRewardsActivity: false,
        link: t("Log your sleep", "Registre su sueño"),
      },
      {
        activityCode: "nutrition",
        activityId: "NUTRITION",
        isSmartRewardsActivity: false,
        link: t("Log your calories", "Registre sus calorías"),
      },
      {
        activityCode: "steps",
        activityId: "MNTLY_ACT",
        isSmartRewardsActivity: true,
        link: t("Log active minutes", "Registre minutos activos"),
      },
    ],
  };
}
