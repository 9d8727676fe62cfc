/*
 * Checks how rewards, incentives, milestones and badges are turned into display data, mostly by
 * feeding small answers to startServices and comparing what the services return. The two
 * transformers for earning points are called directly instead. Nearly all rewards tests share one
 * content object, so a change to it can affect several tables of cases at once. The badge tests
 * build their own content.
 */
import { Language } from "../../content/Language";
import type { RewardsCmsDocument } from "../../model/rewards/RewardsCmsDocument";
import { startServices } from "../testing/startServices";
import { transformAboutRewards, transformRewardPrograms } from "./rewardProgramsTransformer";

/**
 * The code doubles as the title, and "annually" is the description that the lark summary later
 * shows as its frequency.
 */
const checkIn = (code: string) => ({ code, title: code, description: "annually", ssoLinks: [{ lnkText: "Check in" }] });
/**
 * The image keys differ on purpose: one joins milestone and status, one is a bare status and one
 * joins "default" and the milestone. Each is the expected pick of one milestone case below. The
 * completed text and the link "HR" are likewise shared by several tests.
 */
const content: RewardsCmsDocument = {
  collectRewardsDollars: {
    completed: "Completed {date}",
    sso: [{ code: "HR", lnkText: "Start" }],
    tobaccoFreeActionUrl: "quit",
    viewNow: "View",
  },
  collectRewardsPoints: {
    mainDescription: "",
    completionMessage: "Done",
    milestoneTitle: `{title}: \${reward} {creditType}`,
    points: "{earned}/{total} Points",
    creditType: [
      { code: "default", title: "Gift Card", images: { M1_COMPLETED: "own", LOCKED: "locked", default_M1: "plain" } },
    ],
    milestones: [{ code: "M1", title: "First", body: "", activitiesDisclaimer: "Over {points}" }],
  },
  howToEarnRewardsPoints: {
    completed: "Completed {date}",
    points: "points",
    pointsEarned: "{points} earned",
    programs: [
      checkIn("FRST_LRK_CHKIN"),
      checkIn("Q2"),
      { code: "READ", title: "Read", description: "", pointsPeriod: "[[totalPoints]] a [[frequency]]" },
    ],
  },
};

describe("incentives", () => {
  // Starts new services for each call, so no kept answer leaks from one case into the next, and
  // returns just the rewardData of each program.
  const getItems = async (programs: object[], rewardType?: string) => {
    const { bexService } = startServices({ bexincentives: { programs, rewardType } });
    return (await bexService.getBexIncentives(content)).programs.map(({ rewardData }) => rewardData);
  };

  // The amount has a dollar sign by default and none for "POINTS", and an amount of 0 becomes an
  // empty string. A completed program without a date still gets its "Completed " text, with
  // nothing in place of the date.
  test.each([
    [{ dollarAmount: 25, status: "NOT_COMPLETED" }, undefined, { amount: "$25", status: "INPROGRESS", statusText: "" }],
    [
      { dollarAmount: 25, status: "COMPLETED" },
      "POINTS",
      { amount: "25", status: "COMPLETED", statusText: "Completed " },
    ],
    [
      { dollarAmount: 0, status: "COMPLETED", completionDate: "2021-01-05" },
      undefined,
      { amount: "", statusText: "Completed 01/05/2021" },
    ],
  ])("%j in %s", async (program, rewardType, item) => {
    expect(await getItems([program], rewardType)).toMatchObject([item]);
  });

  // The columns after the title are the accordion mode and whether the task shows its amount. Only
  // "or" with two titled parts gives an accordion, and only then does the first part show its $5.
  // The task's $0 follows the kind alone: shown for "or", even with an untitled second part, and
  // hidden for "and".
  test.each([
    ["or", "B", true, true],
    ["or", "", false, true],
    ["and", "B", false, false],
  ])("of the kind %s with a second part called %j", async (cardType, title, accordionMode, showsTaskAmount) => {
    const tasks = [{ dollarAmount: 0, subTasks: [{ title: "Call" }] }];
    const [item] = await getItems([{ cardType, subPrograms: [{ title: "A", dollarAmount: 5, tasks }, { title }] }]);
    expect(item).toMatchObject({
      accordionMode,
      breakdowns: [
        {
          amount: "$5",
          showAmount: accordionMode,
          breakdowns: [{ amount: "$0", showAmount: showsTaskAmount, breakdowns: [{ title: "Call" }] }],
        },
        { showAmount: false },
      ],
    });
  });

  // All three programs use the one "HR" entry of the content. If its link were changed in place,
  // the "View" label or an actionUrl of one program would turn up in the others; the last one,
  // without a url, would reveal it.
  test("each program has its own copy of a shared link", async () => {
    const items = await getItems([
      { actionType: "HR", actionUrl: "quit", status: "COMPLETED" },
      { actionType: "HR", actionUrl: "walk" },
      { actionType: "HR" },
    ]);
    expect(items.map(({ ssoConfig }) => ssoConfig)).toEqual([
      { code: "HR", lnkText: "View", additionalParams: { actionUrl: "quit" } },
      { code: "HR", lnkText: "Start", additionalParams: { actionUrl: "walk" } },
      { code: "HR", lnkText: "Start" },
    ]);
  });

  // Four calls lead to three requests. The second "GC" call is answered from what was kept. The
  // forced call asks without a card type, yet it also drops the "GC" answer, so the last call has
  // to send its request again. The empty answer shows the defaults as well.
  test("are kept by card type, and a forced refresh drops all of them", async () => {
    const { bexService, sent } = startServices({ bexincentives: {} });
    for (const [type, force] of [
      ["GC", false],
      ["GC", false],
      [undefined, true],
      ["GC", false],
    ] as const) {
      expect(await bexService.getBexIncentives(undefined, type, undefined, force)).toEqual({
        programs: [],
        renewalDate: "",
        manageMyRewards: true,
      });
    }
    expect(sent.map(({ line }) => line.split("/").pop())).toEqual([
      "bexincentives?cardtype=GC",
      "bexincentives",
      "bexincentives?cardtype=GC",
    ]);
  });
});

// Each row overrides parts of a milestone with 30 of 200 points, which is 15 percent. A completed
// one prefers its own image, a locked one uses the image of the status, and one in progress falls
// back to the default. Without a reward the title keeps two spaces, a total of 0 gives 0 percent
// instead of a division by zero, and an unknown code leaves title and image empty.
test.each([
  [
    { status: "COMPLETED", rewardAmount: "50" },
    { title: "First: $50 Gift Card", imageUrl: "image/own", completionMessage: "Done" },
  ],
  [{ status: "LOCKED" }, { title: "First:  Gift Card", imageUrl: "image/locked", activityDisclaimer: "Over 200" }],
  [{ status: "INPROGRESS" }, { imageUrl: "image/plain", pointsPercentage: 15, earnedPointsLabel: "30/200 Points" }],
  [{ totalPoints: 0 }, { pointsPercentage: 0 }],
  [{ milestoneCd: "M9" }, { title: "", imageUrl: "", pointsEarned: 30 }],
])("the milestone %j", async (progress, milestone) => {
  const milestones = [{ milestoneCd: "M1", pointsEarned: 30, totalPoints: 200, ...progress }];
  // The creditType is null, and the "default" entry of the content supplies "Gift Card".
  const { rewardsService } = startServices({ milestones: { milestones, creditType: null } });
  expect((await rewardsService.getRewardsMilestones(content)).milestones).toMatchObject([milestone]);
});

describe("ways to earn points", () => {
  const first = { programCd: "FRST_LRK_CHKIN", groupCode: "LARK", programPoints: 10 };
  // The counter is above its maximum to show the cap, and the group code is written differently
  // from the one in first to show that case is ignored.
  const quarter = {
    programCd: "Q2",
    groupCode: "Lark",
    programPoints: 25,
    counter: 20,
    maxCounter: 15,
    quarterStart: "2021-04-01",
    quarterEnd: "2021-06-30",
  };
  const read = { programCd: "READ", totalPoints: 25, frequency: "year", achievedDate: "2021-01-05" };
  const texts = { frequency: "25 a year", statusText: "Completed 01/05/2021" };

  // Puts the real clock back, since the last test of this group replaces it and later tests would
  // otherwise run on a fixed date.
  afterEach(() => jest.useRealTimers());

  test("check-ins are gathered, and what the content doesn't describe is left out", () => {
    // "Q9" is a lark program without content. Its 25 points must not enter the sum, which stays at
    // 25 + 10 = 35.
    const programs = [read, quarter, { ...quarter, programCd: "Q9" }, first];
    expect(transformAboutRewards({ programs }, content, Language.ES)).toMatchObject({
      programs: [{ ...texts, isComplete: true, pointsEarned: 0, alreadyEarnedString: "0 earned" }],
      lark: {
        programPoints: 35,
        pointsText: " points annually",
        programs: [{ checkinsCompleted: "15/15 registros completados" }, { checkinsCompleted: undefined }],
      },
    });
  });

  test("as a flat list they leave nothing out", () => {
    expect(
      transformRewardPrograms({ programs: [read, { programCd: "Q9" }] }, content, startServices({}).context),
    ).toMatchObject([
      { rewardData: { ...texts, status: "COMPLETED" } },
      { programContent: undefined, rewardData: { status: "INPROGRESS", frequency: "" } },
    ]);
  });

  // The buttons are listed as quarter, then first. Until the first check-in is achieved only that
  // one has a button, even on a day within the quarter. Afterwards the quarterly one has it from
  // the start of 1 April to the end of 30 June. Months count from 0 in Date, so 3 is April.
  test.each([
    [undefined, new Date(2021, 4, 1), [false, true]],
    ["2021-01-05", new Date(2021, 2, 31, 23, 59), [false, false]],
    ["2021-01-05", new Date(2021, 3, 1), [true, false]],
    ["2021-01-05", new Date(2021, 5, 30, 23, 59), [true, false]],
    ["2021-01-05", new Date(2021, 6, 1), [false, false]],
  ])("with the first check-in on %s, listed last, the buttons on %s", (achievedDate, now, buttons) => {
    // The clock must be set before the buttons are read, because they depend on the current date.
    jest.useFakeTimers({ now });
    const { lark } = transformAboutRewards({ programs: [quarter, { ...first, achievedDate }] }, content, Language.EN);
    expect(lark?.programs.map((program) => program.shouldShowActionButton)).toEqual(buttons);
  });
});

describe("badges", () => {
  const badges = [
    { code: "GOLD", title: "Gold", description: "", image: "gold" },
    { code: "ELITE", title: "Elite", description: "", image: "elite" },
  ];
  const categories = ["LEARN", "PARTICIPATE", "TAKE_ACTION"].map((code) => ({
    code,
    title: code,
    description: "",
    imageInactive: "off",
    tasksNotes: "days",
    badges,
  }));
  // The categories are passed in directly, so only the achievements vary between cases.
  const getBadges = async (...achievements: object[]) =>
    (
      await startServices({ badges: { achievements } }).badgesService.getBadges({
        categories,
        completed: "Complete",
        notStarted: "Not Started",
      })
    ).achievements;

  // Gold at 12 of 12 points shows its own image, while a badge the content doesn't list falls back
  // to the inactive one. At 3 of 12 the image and label are those of the target, Elite. Points of
  // null count as no progress, giving 0 percent.
  test.each([
    [12, 12, "gold", { completed: true, imageUrl: "image/gold", nextLevelLabel: "Complete", progressPercentage: 100 }],
    [12, 12, "tin", { imageUrl: "image/off" }],
    [3, 12, "gold", { completed: false, imageUrl: "image/elite", nextLevelLabel: "ELITE", progressLabel: "3/12 days" }],
    [0, 12, undefined, { inProgress: false, imageUrl: "image/off", nextLevelLabel: "Not Started" }],
    [null, null, undefined, { completed: false, progressPercentage: 0 }],
  ])("%s of %s points with %s", async (earnedPoints, targetPoints, earnedBadge, achievement) => {
    expect(
      await getBadges({ achievementId: "learn", earnedPoints, targetPoints, earnedBadge, targetBadge: "Elite" }),
    ).toMatchObject([achievement]);
  });

  // The answer lists the two in reverse, and the ids may differ from the content's codes in case.
  test("follow the order of the content, which must know them", async () => {
    expect(await getBadges({ achievementId: "take_action" }, { achievementId: "LEARN" })).toMatchObject([
      { title: "LEARN" },
      { title: "TAKE_ACTION" },
    ]);
    await expect(getBadges({ achievementId: "STEPS" })).rejects.toThrow("missing content for badge");
  });
});
