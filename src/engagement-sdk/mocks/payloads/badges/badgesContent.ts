/*
 * Writes the texts and picture names of all badges, once for the localized content and once for
 * the commercial one. Both go through writeBadgesContent, which takes the translator and the rule
 * for picture names as arguments, so the two differ only in those. Levels and task counts come
 * from badgeLevels and badgeTargets and are matched by position.
 */
import { inEnglish, localized, type Translate } from "../localized";
import { type BadgeCategory, badgeLevels, badgeTargets } from "./badgeLevels";

/** Without a level: the picture of a level that is not reached. */
type ImagePath = (category: BadgeCategory, level?: string) => string;

/**
 * Runs in full for each translator it is given, since t picks the wording at the moment it is
 * called. Texts are passed as an English and Spanish pair, in that order.
 */
function writeBadgesContent(t: Translate, imagePath: ImagePath) {
  // Matched to badgeLevels by index, so the order and the number of titles must be the same there,
  // here and in each row of badgeTargets. For LEARN, index 2 gives code BRONZE, the title "Bronze"
  // and "Read or watch 36 articles or videos".
  const levelTitles = [
    t("Basic", "Básico"),
    t("Novice", "Principiante"),
    t("Bronze", "Bronce"),
    t("Silver", "Plata"),
    t("Gold", "Oro"),
    t("Elite", "Élite"),
  ];

  /** `one` describes the first level, `many` the others. */
  const category = (
    code: BadgeCategory,
    texts: Record<"title" | "description" | "tasksNotes" | "one" | "many", string>,
  ) => ({
    code,
    title: texts.title,
    description: texts.description,
    tasksNotes: texts.tasksNotes,
    imageInactive: imagePath(code),
    badges: badgeLevels.map((level, index) => ({
      code: level,
      title: levelTitles[index],
      description: index === 0 ? texts.one : texts.many.replace("#", String(badgeTargets[code][index])),
      image: imagePath(code, level),
    })),
  });

  // Each "many" text needs exactly one "#", because replace with a string changes only the first.
  // The "one" texts spell out their 1, so the first number of a badgeTargets row is not read here.
  return {
    notStarted: t("NOT STARTED", "SIN EMPEZAR"),
    completed: t("COMPLETE", "COMPLETO"),
    inProgress: t("IN PROGRESS", "EN CURSO"),
    categories: [
      category("LEARN", {
        title: t("Learn", "Aprender"),
        description: t(
          "Level up by reading articles and watching videos.",
          "Suba de nivel leyendo artículos y viendo videos.",
        ),
        tasksNotes: t("articles or videos", "artículos o videos"),
        one: t("Read or watch 1 article or video", "Lea o vea 1 artículo o video"),
        many: t("Read or watch # articles or videos", "Lea o vea # artículos o videos"),
      }),
      category("PARTICIPATE", {
        title: t("Participate", "Participar"),
        description: t("Level up by visiting the app.", "Suba de nivel visitando la app."),
        tasksNotes: t("app visits", "visitas a la app"),
        one: t("Visit the app 1 time", "Visite la app 1 vez"),
        many: t("Visit the app # times", "Visite la app # veces"),
      }),
      category("TAKE_ACTION", {
        title: t("Take Action", "Actuar"),
        description: t("Level up by starting action plans.", "Suba de nivel empezando planes de acción."),
        tasksNotes: t("action plans", "planes de acción"),
        one: t("Start 1 action plan", "Empiece 1 plan de acción"),
        many: t("Start # action plans", "Empiece # planes de acción"),
      }),
      category("ACHIEVE", {
        title: t("Achieve", "Lograr"),
        description: t("Level up by completing action plans.", "Suba de nivel completando planes de acción."),
        tasksNotes: t("action plans", "planes de acción"),
        one: t("Complete 1 action plan", "Complete 1 plan de acción"),
        many: t("Complete # action plans", "Complete # planes de acción"),
      }),
      category("STEP_UP", {
        title: t("Step Up", "Caminar"),
        description: t("Level up by taking 5,000 steps a day.", "Suba de nivel dando 5,000 pasos al día."),
        tasksNotes: t("days", "días"),
        one: t("Take 5,000 steps on 1 day", "Dé 5,000 pasos en 1 día"),
        many: t("Take 5,000 steps on # days", "Dé 5,000 pasos diarios por # días"),
      }),
    ],
  };
}

/** "TAKE_ACTION" becomes "TakeAction". */
const asName = (code: string) => code.toLowerCase().replace(/(?:^|_)(.)/g, (_, letter: string) => letter.toUpperCase());

/**
 * Leaving out the level selects "LOCKED" by default: TAKE_ACTION gives
 * RewardsBadgesTakeActionLocked.png, and with GOLD it gives RewardsBadgesTakeActionGold.png.
 */
export const badgesContent = localized((t) =>
  writeBadgesContent(t, (category, level = "LOCKED") => `RewardsBadges${asName(category)}${asName(level)}.png`),
);

/**
 * One content object, not one per language. Only the first underscore is replaced, which is enough
 * for codes with at most one: TAKE_ACTION with GOLD ends in TAKE-ACTION-GOLD-ACTIVE_V1.png, and
 * without a level in TAKE-ACTION-INACTIVE_V1.png.
 */
export const commercialBadgesContent = writeBadgesContent(
  inEnglish,
  (category, level) =>
    `../mobile/ENGAGE_BADGE-${category.replace("_", "-")}-${level ? `${level}-ACTIVE` : "INACTIVE"}_V1.png`,
);
