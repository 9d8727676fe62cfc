/*
 * Builds the list of ways to earn points, with texts, links and sort labels.
 * `howToEarnRewardsPoints` first picks a link set by audience, then small local helpers join the
 * activity texts with a link and a period. The basic list goes to both audiences, and the
 * commercial one is appended when the flag is set.
 */
import type { Translate } from "../localized";
import { appLink, type ContentLink, signOnAt, webLink } from "../ssoLinks";
import {
  type ActivityCode,
  checkIns,
  checkInTitles,
  exams,
  maternity,
  moneySkills,
  rewardActivities,
  telehealth,
} from "./rewardActivities";
import { rewardLinks } from "./rewardLinks";

type Links = Record<"news" | "devices" | "plans" | "assessment" | "checkIn", ContentLink>;

const defaultLinks: Links = {
  news: appLink("health-wellness"),
  devices: appLink("device-integration"),
  plans: appLink("action-plans"),
  assessment: signOnAt("WebMDAssessmentSSO", "sso-webmdhra-modal"),
  checkIn: appLink("lark-check-in"),
};

/**
 * `checkIn` comes after the spread, so it is the sign-on link whatever `rewardLinks` holds. The
 * `Links` type makes the compiler check that the other four are there.
 */
const commercialLinks: Links = { ...rewardLinks, checkIn: signOnAt("larkSso", "lark-check-in") };

const telehealthLogin = webLink(`https://telehealth.example.org/loginConsumer.htm?transaction_id=${"d".repeat(30)}`);

/** The texts and links of the ways to earn points. */
export function howToEarnRewardsPoints(t: Translate, isCommercial: boolean) {
  const links = isCommercial ? commercialLinks : defaultLinks;
  const activities = rewardActivities(t);
  // Without a link, `ssoLinks` is undefined rather than an empty list, so readers must allow for
  // that.
  const program = (code: ActivityCode, link?: ContentLink) => ({
    code,
    ...activities[code],
    ssoLinks: link && [{ lnkText: t("Get Started", "Comenzar"), ...link }],
  });
  // `[[frequency]]` stays in the text as a placeholder; it is not filled here.
  const recurring = (code: ActivityCode, link?: ContentLink) => ({
    ...program(code, link),
    pointsPeriod: t("once per [[frequency]]", "una vez por [[frequency]]"),
  });
  // Works by position in the check-in list: index 0 is yearly, index 1 gives "after 15 check-ins",
  // and later ones say 25.
  const checkInPeriod = (index: number) => {
    if (index === 0) return t("once a year", "una vez al año");
    const count = index === 1 ? 15 : 25;
    return t(`after ${count} check-ins`, `después de ${count} registros`);
  };

  // VW_CNT uses `program` because its period also mentions a points total. ENRL_PLN sets its
  // description after the spread, which replaces the plain text with one ending in `[cta]` and the
  // button label.
  const programs = [
    {
      ...program("VW_CNT", links.news),
      pointsPeriod: t(
        "up to [[totalPoints]] points per [[frequency]]",
        "hasta [[totalPoints]] puntos por [[frequency]]",
      ),
    },
    recurring("DVC_CNCTD", links.devices),
    {
      ...recurring("ENRL_PLN", links.plans),
      description: `${activities.ENRL_PLN.description} [cta]${t("Get Started", "Comenzar")}`,
    },
    recurring("CMPLTD_PLN", links.plans),
    recurring("FRST_LGN"),
    recurring("MNTLY_ACT", links.devices),
    recurring("CMPLT_WMD_HLTH_ASMT", links.assessment),
    ...checkInTitles(t).map((title, index) => ({
      code: checkIns[index],
      title,
      description: checkInPeriod(index),
      ssoLinks: [{ lnkText: t("Check In", "Registrarse"), ...links.checkIn }],
    })),
  ];
  // Exams, EXOS, maternity and money skills are passed no link, so their `ssoLinks` is undefined.
  // The list is built on every call but used only for the commercial audience.
  const commercialPrograms = [
    program("NUTRITION", links.devices),
    program("SLEEP", links.devices),
    ...exams.map((code) => program(code)),
    ...telehealth.map((code) => program(code, telehealthLogin)),
    program("VANGUARDCALC", rewardLinks.calculators),
    program("VANGUARDEM", rewardLinks.education),
    program("VANGUARDRR", rewardLinks.retirement),
    program("MYSTRENGTH_VNDR", appLink("")),
    program("EXOS_VNDR"),
    ...[...maternity, ...moneySkills].map((code) => program(code)),
  ];

  return {
    pointsEarned: t("{points} points earned", "{points} puntos ganados"),
    completed: t("Completed {date}", "Completado {date}"),
    points: t("points", "puntos"),
    groups: [
      {
        groupCode: "LARK",
        title: t("Daily Missions", "Misiones diarias"),
        description: t(
          "Check in with your digital coach and do the mission of the day.",
          "Regístrese con su asesor digital y cumpla la misión del día.",
        ),
      },
    ],
    sortOptions: {
      descending: t("Points: High to Low", "Puntos: de mayor a menor"),
      ascending: t("Points: Low to High", "Puntos: de menor a mayor"),
    },
    programs: isCommercial ? [...programs, ...commercialPrograms] : programs,
  };
}
