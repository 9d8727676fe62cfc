/*
 * Renders the dollar screens through `openEngagementScreen`, with a test's own server answers and
 * features where it needs them. The helper records what happens: `moves` for navigation, `opened`
 * for what the host is asked to open, `sentTo` for requests. The view models run for real, so many
 * of the rules checked here, such as the order of programs, lie outside the screens.
 */
import { act, fireEvent, screen } from "@testing-library/react-native";
import { EngagementFeatures } from "../../../model/EngagementFeatures";
import {
  brandFeatures,
  inTurn,
  lateAnswer,
  openEngagementScreen,
  withStatus,
} from "../../../testing/openEngagementScreen";
import { EarnRewards } from "./EarnRewards";
import { EarnRewardsDollarsScreen } from "./EarnRewardsDollarsScreen";
import { RewardDollarsActivitiesScreen } from "./RewardDollarsActivitiesScreen";
import { RewardsCashSummaryScreen } from "./RewardsCashSummaryScreen";

const withGatekeeper = [...brandFeatures, EngagementFeatures.VODU_REWARDS_GATEKEEPER];
/**
 * The first child of every match, in screen order. `getAllByText` throws when nothing matches, so
 * this can't be used to show that a text is absent.
 */
const textsOf = (pattern: RegExp) => screen.getAllByText(pattern).map(({ children }) => children[0]);

// Keeps expected warnings, as from the failing requests, out of the test output.
beforeEach(() => jest.spyOn(console, "warn").mockImplementation(() => {}));

describe("earning dollars", () => {
  const open = (bexincentives: object, features: EngagementFeatures[] = brandFeatures) =>
    openEngagementScreen(<EarnRewardsDollarsScreen />, { answers: { bexincentives }, features });

  test("shows the balance, and the open programs before the completed ones", async () => {
    // Open and completed programs alternate, so that sorting shows: A and C are completed, B and D
    // open. Within each group the server's order stays, which gives B, D, A, C.
    const { moves, opened } = open({
      dollarAmountCap: 100,
      earnedDollarAmount: 25.5,
      programs: [
        { completionDate: "2020-03-04", status: "COMPLETED", title: "Program A" },
        { actionType: "SSO_HR", actionUrl: "/b", description: "<p>Eat &amp; move</p>", title: "Program B" },
        { status: "COMPLETED", title: "Program C" },
        { dollarAmount: 150, frequency: "per year", title: "Program D" },
      ],
      renewalDate: "2021-01-01",
      valueAddedBenefits: [{ actionType: "SSO_PROMOTIONS" }],
    });
    await screen.findByText("$25.5 /$100");
    expect(textsOf(/^Program/)).toEqual(["Program B", "Program D", "Program A", "Program C"]);
    for (const text of ["Eat & move", "$150", "per year", /03\/04\/2020/, /beginning 01\/01\/2021\.$/])
      screen.getByText(text);

    // `getByRole` throws on a second match, so this also proves that Program B, the one with an
    // action, is the only program with a button.
    fireEvent.press(screen.getByRole("button", { name: /: Program/ }));
    fireEvent.press(screen.getByRole("link", { name: /Go to the Zelbrona Rewards Hub/ }));
    fireEvent.press(screen.getByRole("link", { name: /Manage My Rewards/ }));
    // In the order of the presses: the program's action, the hub's link, the manage link.
    expect(opened).toMatchObject([{ additionalParams: { actionUrl: "/b" } }, { ssoType: "sso" }, { ssoType: "sso" }]);
    // The hub's button comes first on the page and asks for "vab"; the balance card's asks for no
    // type.
    for (const button of screen.getAllByRole("button", { name: /^View Activity/ })) fireEvent.press(button);
    expect(moves.map(({ params }) => params)).toEqual([{ benefitType: "vab" }, { benefitType: undefined }]);
  });

  test("a member who isn't enrolled has nothing to earn, and the host answers the link to the hub", async () => {
    // The server still sends amounts and a program, so the zeros and the missing list are due to
    // the enrolment flag.
    const { opened } = open({
      dollarAmountCap: 100,
      earnedDollarAmount: 25,
      programs: [{ title: "A" }],
      vitalPerksEnrolled: false,
    });
    await screen.findByText("$0 /$0");
    expect(screen.queryByText(/^(Collected|Ways to Earn)$/)).toBeNull();
    expect(screen.queryByRole("button", { name: "View Activity: Extra Benefits" })).toBeNull();
    fireEvent.press(screen.getByRole("link", { name: /Go to the Zelbrona Rewards Hub/ }));
    // With no `valueAddedBenefits` in the answer, the host gets an empty object in place of the
    // sign-on seen in the test above.
    expect(opened).toEqual([{}]);
  });

  // A 404 code means that the member has no rewards yet, which is a balance of zero and not an
  // error.
  test.each([
    ["engage.bexincentives.404", "$0 /$0"],
    ["engage.bexincentives.500", /error while retrieving rewards dollars/],
  ])("a failure with the code %s shows %s", async (code, text) => {
    open(() => Promise.reject({ code }));
    await screen.findByText(text);
  });

  test("a pending key activity is offered, and locks the activities", async () => {
    // It has no status, and so counts as pending.
    const keyActivity = { actionType: "SSO_HR", actionUrl: "/key", isGatekeeper: true, title: "Check-up" };
    const { opened, sentTo } = open({ programs: [keyActivity] }, withGatekeeper);
    fireEvent.press(await screen.findByRole("button", { name: /your key activity$/ }));
    expect(opened).toMatchObject([{ additionalParams: { actionUrl: "/key" } }]);
    expect(sentTo("cardtype=GC")).toHaveLength(1);
    screen.getByText(/is required to redeeem your dollars/);
    // The exact label finds the balance card's button; the hub's has a longer name.
    expect(screen.getByLabelText("View Activity")).toBeDisabled();
  });

  // Each row takes away one condition of the lock: the first the pending status, the second the
  // feature.
  test.each([
    ["is done", "COMPLETED", withGatekeeper],
    ["is switched off", "NOT_COMPLETED", brandFeatures],
  ])("a key activity that %s locks nothing", async (_, status, features) => {
    open({ programs: [{ isGatekeeper: true, status, title: "A" }] }, features);
    expect(await screen.findByLabelText("View Activity")).toBeEnabled();
    // Lets outstanding work finish, so that a key activity card arriving late would still be
    // caught by the next line.
    await act(async () => {});
    expect(screen.queryByText(/Your Key Activity/)).toBeNull();
  });
});

describe("the activities", () => {
  // The second amount is 0 to check that it shows no value.
  const activities = [
    { dollarAmount: 50, title: "Exam" },
    { dollarAmount: 0, title: "Class" },
  ];
  const open = (bexactivities: object, benefitType?: string) =>
    openEngagementScreen(<RewardDollarsActivitiesScreen />, { answers: { bexactivities }, params: { benefitType } });

  test.each([
    ["POINTS", "50"],
    ["vab", "$50"],
  ])("of the type %s are worth %s", async (benefitType, value) => {
    const { sentTo } = open({ activities }, benefitType);
    await screen.findByText("Exam");
    // The pattern would also match "0" and "$0", so a single hit proves that the class has a blank
    // value.
    expect(textsOf(/0/)).toEqual([value]);
    expect(sentTo(`benefitType=${benefitType}`)).toHaveLength(1);
  });

  // A bare 404 status, an error with a 404 code and an empty list must all end in the same
  // message, with no offer to reload.
  test.each([withStatus(404), () => Promise.reject({ code: "engage.bexactivities.404" }), { activities: [] }])(
    "say so when there are none (%#)",
    async (answer) => {
      open(answer);
      await screen.findByText("No activities available");
      expect(screen.queryByText("Reload")).toBeNull();
    },
  );

  test("never show a late answer for another type", async () => {
    const late = lateAnswer({ activities });
    // The first request gets the held answer, the second the flu shot.
    const { show } = open(inTurn(late, { activities: [{ title: "Flu shot" }] }), "vab");
    // Showing the screen again sends the second request while the first is still open.
    show(<RewardDollarsActivitiesScreen />);
    await screen.findByText("Flu shot");
    // The older answer arrives last and must not replace the newer list.
    await act(async () => late.arrive());
    expect(screen.queryByText("Exam")).toBeNull();
  });
});

test("the preview leads to the finished tasks, also those of open programs", async () => {
  const { moves, show } = openEngagementScreen(<EarnRewards />);
  screen.getByText("$50 - Achieve 10,000 points on Healthy Lifestyles");
  fireEvent.press(screen.getByLabelText("View Activity"));
  expect(moves).toMatchObject([{ routeName: "engagement/cashSummary" }]);

  show(<RewardsCashSummaryScreen />);
  await screen.findByText("Get an A1c test");
  // The amounts on the summary come to one, so the tasks without one stay blank.
  expect(textsOf(/\$/)).toEqual(["$10"]);
});
