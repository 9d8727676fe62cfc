/*
 * Assembles the texts and pictures of the milestone screens for one language and one of two
 * audiences. `collectRewardsPoints` combines reward types, milestone texts and activity titles.
 * The two code lists tie the first two together: pictures are keyed by milestone code, and texts
 * are matched to codes by position. Placeholders in braces are left in the strings for the reader
 * of this data to fill.
 */
import type { Translate } from "../localized";
import { checkIns, checkInTitles } from "./rewardActivities";

const CODES = ["KVO100", "KVO200", "KVO300"];
const COMMERCIAL_CODES = ["MHRWD1", "MHRWD2", "MHRWD3"];

/**
 * Lists the reward types with a picture for each milestone code. The commercial variant looks one
 * folder higher and adds pictures for the commercial codes.
 */
function creditTypes(t: Translate, isCommercial: boolean) {
  const folder = isCommercial ? "../mobile/" : "mobile/";
  // The modulus maps the commercial codes back to the files of the first three. MHRWD1 has index
  // 3, and 3 % 3 is 0, so `default_MHRWD1` points to a KVO100 file, such as
  // `../mobile/ENGAGE_MHR-KVO100_V1.png`.
  const images = (fileOf: (milestone: string) => string, locked: string) => ({
    ...Object.fromEntries(
      [...CODES, ...(isCommercial ? COMMERCIAL_CODES : [])].map((code, index) => [
        `default_${code}`,
        `${folder}ENGAGE_MHR${fileOf(CODES[index % CODES.length])}.png`,
      ]),
    ),
    LOCKED: `${folder}ENGAGE_MHR${locked}.png`,
  });
  // Ignores the milestone, so the KVO100 picture of that reward type stands for all milestones.
  const sameForAll = (code: string) => images(() => `_KVO100_${code}_COMPLETED`, `_KVO100_${code}_LOCKED`);
  // The Spanish titles start in lower case because they continue the amount in `milestoneTitle`,
  // as in "$50 en tarjeta de regalo".
  return [
    {
      code: "default",
      title: t("Gift Card", "en tarjeta de regalo"),
      images: images((milestone) => `-${milestone}_V1`, "-INACTIVE_V1"),
    },
    {
      code: "GC",
      title: t("Rewards Card", "en tarjeta de recompensas"),
      images: images((milestone) => `_${milestone}_GC_COMPLETED`, "_KVO100_GC_LOCKED"),
      mainDescription: t(
        "Each milestone that you reach adds money to your rewards card.",
        "Cada meta que alcanza agrega dinero a su tarjeta de recompensas.",
      ),
    },
    { code: "PC", title: t("Premium Reduction", "menos en su prima"), images: sameForAll("PC") },
    { code: "AD", title: t("Account Reimbursement", "de reembolso a su cuenta"), images: sameForAll("AD") },
  ];
}

function milestoneTexts(t: Translate, isCommercial: boolean) {
  const activitiesDisclaimer = t(
    "Points beyond {points} count toward your next milestone.",
    "Los puntos que pasen de {points} cuentan para su próxima meta.",
  );
  const lockedDisclaimer = t(
    "Finish the milestone before this one to open it.",
    "Termine la meta anterior para abrir esta.",
  );
  // The first milestone has no locked text and the third no text about surplus points.
  // `screenTitle` repeats the title for the commercial variant and is otherwise present but
  // undefined.
  const [first, second, third] = [
    {
      title: t("First Milestone", "Primera meta"),
      body: t("Every healthy choice gets you closer.", "Cada decisión sana le acerca más."),
      activitiesDisclaimer,
    },
    {
      title: t("Second Milestone", "Segunda meta"),
      body: t("Your good habits are adding up.", "Sus buenos hábitos van sumando."),
      activitiesDisclaimer,
      lockedDisclaimer,
    },
    {
      title: t("Third Milestone", "Tercera meta"),
      body: t("The finish line is in sight.", "Ya casi llega al final."),
      lockedDisclaimer,
    },
  ].map((texts) => ({ ...texts, screenTitle: isCommercial ? texts.title : undefined }));
  // Positions must match the six codes joined below: 0 to 2 are KVO100 to KVO300, 3 to 5 are
  // MHRWD1 to MHRWD3. Only KVO100 gets the two blank texts.
  const texts = [{ ...first, lockedDisclaimer: "", completionMessage: "" }, second, third, first, second, third];
  // Returns all six codes for both audiences, unlike the pictures, which cover the commercial
  // codes only when `isCommercial` is true.
  return [...CODES, ...COMMERCIAL_CODES].map((code, index) => ({ code, ...texts[index] }));
}

/**
 * The check-in entries pair `checkInTitles` with `checkIns` by index, so both lists must keep the
 * same order. The first one, at index 0, gets blank popover texts.
 */
const activityTitles = (t: Translate) => [
  { code: "steps", title: t("Walked your steps", "Caminó sus pasos") },
  { code: "video", title: t("Watched a video", "Vio un video") },
  { code: "article", title: t("Read an article", "Leyó un artículo") },
  { code: "ENRL_PLN", title: t("Started an action plan", "Empezó un plan de acción") },
  { code: "MNTLY_ACT", title: t("Tracked your steps", "Registró sus pasos") },
  { code: "CMPLTD_PLN", title: t("Completed an action plan", "Completó un plan de acción") },
  { code: "FRST_LGN", title: t("Signed in for the first time", "Inició sesión por primera vez") },
  { code: "DVC_CNCTD", title: t("Linked a device", "Vinculó un dispositivo") },
  { code: "CMPLT_WMD_HLTH_ASMT", title: t("Took the health assessment", "Hizo la evaluación de salud") },
  { code: "VW_CNT", title: t("Read or watched health news", "Leyó o vio noticias de salud") },
  ...checkInTitles(t).map((title, index) => ({
    code: checkIns[index],
    title: `${t("Completed", "Completó")}: ${title}`,
    popoverTitle: index ? title : "",
    popoverDescription: index
      ? t("You checked in with your coach all quarter.", "Se registró con su asesor todo el trimestre.")
      : "",
  })),
];

/** The texts and pictures of the milestone screens. */
export const collectRewardsPoints = (t: Translate, isCommercial: boolean) => ({
  mainDescription: t(
    "Earn points for healthy activities. Each milestone brings a reward.",
    "Gane puntos con actividades saludables. Cada meta trae una recompensa.",
  ),
  completionMessage: t("You reached this milestone!", "¡Alcanzó esta meta!"),
  // biome-ignore lint/suspicious/noTemplateCurlyInString: a dollar sign before a placeholder
  milestoneTitle: "{title}: ${reward} {creditType}",
  points: t("{earned}/{total} Points", "{earned}/{total} puntos"),
  creditType: creditTypes(t, isCommercial),
  milestones: milestoneTexts(t, isCommercial),
  activities: activityTitles(t),
});
