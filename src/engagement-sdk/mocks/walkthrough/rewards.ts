/*
 * Answers the requests of two reward schemes, one in dollars and one with milestones and points.
 * The dollar side is computed per request from a fixed list of offers, two programs with steps and
 * the activities the member has reported; the earned sum and the list of completed activities
 * share `completed`, so they agree. Reporting an activity stores its date on the member, and the
 * next request counts it. The points side takes fixed payloads and moves their dates close to
 * today.
 */
import { dayjs, readDay } from "../../../platform/dates";
import { ISO_DATE } from "../payloads/devices/summaries";
import type { Translate } from "../payloads/localized";
import { milestones } from "../payloads/rewards/milestones";
import { myRewards } from "../payloads/rewards/myRewards";
import { pointsActivities } from "../payloads/rewards/pointsActivities";
import { type ActivityCode, rewardActivities } from "../payloads/rewards/rewardActivities";
import { rewardPrograms } from "../payloads/rewards/rewardPrograms";
import { rewardsContent } from "../payloads/rewards/rewardsContent";
import { selfReportingContent } from "../payloads/rewards/selfReportingContent";
import { contentDocument, onGet, onPost } from "./Answer";
import type { SampleMember } from "./SampleMember";

/**
 * Counts back from the moment of the call, so the sample dates never grow old. The points
 * activities use it with a step of three days: a list of four would get 12, 9, 6 and 3 days ago,
 * the oldest first.
 */
const daysAgo = (days: number) => dayjs().subtract(days, "day").format(ISO_DATE);
/**
 * The first of January that comes next: from any day in 2024 this gives 2025-01-01.
 */
const renewalDate = () => dayjs().add(1, "year").startOf("year").format(ISO_DATE);

/**
 * The one activity that acts as gatekeeper: it can't be self-reported and opens through a sign-on
 * action instead.
 */
const KEY_ACTIVITY = "CMPLT_WMD_HLTH_ASMT";

/**
 * An offer without the third value is open until the member reports it. The order is the order of
 * the programs in the answer.
 */
const offers: [code: ActivityCode, dollars: number, doneDaysAgo?: number][] = [
  [KEY_ACTIVITY, 20],
  ["ADLTWELNS", 25, 41],
  ["FLUSHOT", 10, 12],
  ["DENTALEXAM", 20],
  ["MMOGRM", 25],
  ["CHOLESTRLEXAM", 15],
  ["MNTLY_ACT", 10],
  ["SLEEP", 5],
  ["NUTRITION", 5],
];

function programs(member: SampleMember, t: Translate) {
  const texts = rewardActivities(t);
  return offers.map(([activityCode, dollarAmount, doneDaysAgo]) => {
    // A date fixed in the offers wins over a reported one, so reporting a flu shot leaves it at 12
    // days ago. Without either, the date is undefined and the status stays open.
    const completionDate = doneDaysAgo ? daysAgo(doneDaysAgo) : member.reportedActivities.get(activityCode);
    const isGatekeeper = activityCode === KEY_ACTIVITY;
    return {
      id: activityCode,
      activityCode,
      ...texts[activityCode],
      cardType: "ss",
      dollarAmount,
      frequency: t("per year", "por año"),
      status: completionDate ? "COMPLETED" : "NOT_COMPLETED",
      completionDate,
      isGatekeeper,
      isSelfReported: !isGatekeeper,
      actionType: isGatekeeper ? "SSO_HR" : undefined,
    };
  });
}

/** Two programs with steps: one whose steps all count, and one that offers a choice. */
function programsWithSteps(t: Translate) {
  // Spreading undefined adds nothing, so an open step has neither status nor completion date, and
  // `completed` passes over it.
  const task = (title: string, dollarAmount: number, doneDaysAgo?: number) => ({
    title,
    dollarAmount,
    ...(doneDaysAgo && { status: "COMPLETED", completionDate: daysAgo(doneDaysAgo) }),
    subTasks: [],
  });
  // The programs themselves stay open even when one of their steps is done; the dollars are earned
  // by the steps.
  const open = { frequency: t("per year", "por año"), status: "NOT_COMPLETED", completionDate: undefined };
  const diabetesTasks = [
    task(t("Get an A1c test", "Hágase la prueba de A1c"), 10, 30),
    task(t("Get an eye exam", "Hágase un examen de la vista"), 10),
  ];
  // In the "ss" program the amounts of the steps add up, 10 + 10 = 20. In the "or" program one
  // choice is enough, so its amount is 15 and not the 30 of both choices.
  return [
    {
      ...open,
      id: "DIABETES_CARE",
      title: t("Diabetes Care", "Cuidado de la diabetes"),
      description: t(
        "<p>Two checks a year catch problems early.</p>",
        "<p>Dos revisiones al año detectan problemas a tiempo.</p>",
      ),
      cardType: "ss",
      dollarAmount: 20,
      subPrograms: [{ tasks: diabetesTasks }],
    },
    {
      ...open,
      id: "HEALTHY_HABIT",
      title: t("Build a Healthy Habit", "Forme un hábito saludable"),
      description: t("Choose one of these.", "Elija una de estas opciones."),
      cardType: "or",
      dollarAmount: 15,
      subPrograms: [
        {
          title: t("Stop smoking", "Deje de fumar"),
          dollarAmount: 15,
          tasks: [task(t("Talk to a coach three times", "Hable tres veces con un asesor"), 15)],
        },
        {
          title: t("Eat well", "Coma bien"),
          dollarAmount: 15,
          tasks: [task(t("Take a cooking class", "Tome una clase de cocina"), 15)],
        },
      ],
    },
  ];
}

/**
 * Flattens twice, through sub-programs to their tasks: two diabetes checks and one task for each
 * of the two habits make four steps.
 */
const steps = (t: Translate) =>
  programsWithSteps(t).flatMap(({ subPrograms }) => subPrograms.flatMap(({ tasks }) => tasks));

/**
 * Takes the steps in place of their programs, which would count the same dollars twice. At first
 * this holds the 25 and 10 dollar offers and the A1c step.
 */
const completed = (member: SampleMember, t: Translate) =>
  [...programs(member, t), ...steps(t)].filter(({ completionDate }) => completionDate);
/**
 * The earned sum starts at 25 + 10 + 10 = 45. The cap adds up whole programs, not steps: 135 for
 * the offers plus 20 and 15 gives 170.
 */
const total = (list: { dollarAmount: number }[]) => list.reduce((sum, { dollarAmount }) => sum + dollarAmount, 0);

/**
 * Listed on request as activities of their own type; their amounts are not part of the earned
 * dollars.
 */
const extraBenefits = (t: Translate) => [
  {
    id: "produce",
    title: t("Box of Fruit and Vegetables", "Caja de frutas y verduras"),
    dollarAmount: 30,
    completionDate: daysAgo(20),
  },
  {
    id: "firstAid",
    title: t("First Aid Kit", "Botiquín de primeros auxilios"),
    dollarAmount: 15,
    completionDate: daysAgo(65),
  },
];

/**
 * Keyed by the English period found in the payload, so a new period there needs an entry here or
 * its Spanish text is undefined.
 */
const spanishPeriods: Record<string, string> = { year: "año", quarter: "trimestre", month: "mes", daily: "día" };

/** The member earns dollars; an activity that they report counts at once. */
export const rewardAnswers = [
  onGet("bexincentives", ({ member, t }) => ({
    earnedDollarAmount: total(completed(member, t)),
    dollarAmountCap: total([...programs(member, t), ...programsWithSteps(t)]),
    renewalDate: renewalDate(),
    rewardType: "DOLLARS",
    vitalPerksEnrolled: true,
    valueAddedBenefits: [{ cardType: "vab", actionType: "SSO_PROMOTIONS" }],
    programs: [...programs(member, t), ...programsWithSteps(t)],
  })),
  onGet("bexactivities", ({ member, query, t }) => ({
    activities: query.benefitType === "vab" ? extraBenefits(t) : completed(member, t),
  })),
  onPost<{ activityCode: string; activityCompletionDate: string }>("selfreportedactvity", ({ member, body }) => {
    // The request writes the day as month, day, year, while the rest of the rewards use the ISO
    // form, so "03/05/2024" is stored as 2024-03-05.
    const day = readDay(body.activityCompletionDate, "MM/DD/YYYY");
    // A day that can't be read stores nothing and answers "failure". Reporting the same activity
    // again replaces its date.
    if (day) member.reportedActivities.set(body.activityCode, day.format(ISO_DATE));
    return { status: day ? "success" : "failure" };
  }),

  onGet(/milestones\/\w+\/activities/, () => ({
    activities: pointsActivities.activities.map((each, index, all) => ({
      ...each,
      achievedDate: daysAgo(3 * (all.length - index)),
    })),
  })),
  onGet("rewards/milestones", () => ({ ...milestones, renewalDate: renewalDate() })),
  onGet("rewards/programs", ({ t }) => ({
    programs: rewardPrograms.programs.map((each) => ({
      ...each,
      frequency: t(each.frequency, spanishPeriods[each.frequency]),
      achievedDate: "achievedDate" in each ? daysAgo(6) : undefined,
    })),
  })),

  onGet("ENGAGE_REWARDS_V1", ({ t }) => {
    const content = t(rewardsContent.EN, rewardsContent.ES);
    const waysToEarn = content.howToEarnRewardsPoints;
    // Cuts each description at the marker, along with the space before it and the rest of that
    // line: "Walk daily [cta] Start" becomes "Walk daily". The programs are copied, so the payload
    // keeps its markers.
    const withoutMarker = waysToEarn.programs.map((each) => ({
      ...each,
      description: each.description.replace(/ \[cta\].*/, ""),
    }));
    return { ...content, howToEarnRewardsPoints: { ...waysToEarn, programs: withoutMarker }, myRewards: myRewards(t) };
  }),
  contentDocument("ENGAGE_SELF_REPORTING_V1", selfReportingContent),
  // What the host asks for before it opens the rewards site.
  onGet("sso/zizidavuriz", () => ({
    samlUrl: "https://rewards.example.org/saml",
    ssoParameters: { RelayState: "https://rewards.example.org/" },
  })),
];
