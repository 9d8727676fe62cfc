/*
 * Tests the three points screens against canned answers: the milestones, the activities of one of
 * them, and the ways to earn. The answers are keyed by a part of the request or by the name of a
 * content block, and the milestone code KVO100 ties the two together. Presses are checked by the
 * moves and links they leave behind.
 */
import { act, fireEvent, screen, waitFor } from "@testing-library/react-native";
import { lateAnswer, openEngagementScreen, withStatus } from "../../../testing/openEngagementScreen";
import { CollectRewardsPointsScreen } from "./CollectRewardsPointsScreen";
import { HowToEarnRewardsPointsScreen } from "./HowToEarnRewardsPointsScreen";
import { RewardPointsActivitiesScreen } from "./RewardPointsActivitiesScreen";

/**
 * Earned points exceed the total on purpose, so the screens also meet a milestone that is more
 * than full.
 */
const done = { milestoneCd: "KVO100", pointsEarned: 120, status: "COMPLETED", totalPoints: 100 };

test("every milestone but the locked one leads to its activities", async () => {
  const { moves } = openEngagementScreen(<CollectRewardsPointsScreen />);
  await screen.findByText("Locked:");
  for (const button of screen.getAllByRole("button", { name: /^View Activity/ })) fireEvent.press(button);
  // The locked milestone has no such button, so the loop cannot press it and no third move
  // appears.
  expect(moves.map(({ params }) => params)).toEqual([{ milestoneCd: "KVO100" }, { milestoneCd: "KVO200" }]);
  expect(screen.queryByText(/You completed all/)).toBeNull();
});

test.each([
  [[done], /You completed all the milestones .* renew on 01\/20\/2020\.$/],
  [[], "There are no rewards for you at this time."],
])("only completed milestones earn the praise (%#)", async (milestones, text) => {
  const answers = { "rewards/milestones": { milestones, renewalDate: "2020-01-20" } };
  openEngagementScreen(<CollectRewardsPointsScreen />, { answers });
  await screen.findByText(text);
  // The length of the list doubles as the expected count: one completed milestone gives one
  // message, and an empty list gives none.
  expect(screen.queryAllByText(/You completed all/)).toHaveLength(milestones.length);
});

describe("a milestone's activities", () => {
  // The variable's name is also the answer's key, through the shorthand in open. Its code must
  // equal the milestoneCd for the title to be found.
  const ENGAGE_REWARDS_V1 = {
    collectRewardsPoints: {
      creditType: [{ code: "default" }],
      milestones: [{ code: "KVO100", screenTitle: "Milestone 1 Activity" }],
    },
  };
  const open = (answer: object) =>
    openEngagementScreen(<RewardPointsActivitiesScreen />, {
      answers: { "KVO100/activities": answer, ENGAGE_REWARDS_V1, "rewards/milestones": { milestones: [done] } },
      params: { milestoneCd: "KVO100" },
    });

  test("show their points under the milestone's own title", async () => {
    const { sdk } = open({ activities: [{ pointsEarned: 20 }, { pointsEarned: 1 }] });
    await screen.findByText("20 points");
    screen.getByText("1 point");
    expect(sdk.headerListener.value).toBe("Milestone 1 Activity");
  });

  test("give no title to the screen that the member has gone back to", async () => {
    const late = lateAnswer({ activities: [] });
    const { close, sdk, sentTo } = open(() => late);
    // Waits until the request is out, so that the screen closes while the answer is still on its
    // way.
    await waitFor(() => expect(sentTo("/activities")).toHaveLength(1));
    close();
    late.arrive();
    // Lets the late answer be handled before the title is checked, or the test could pass too
    // early.
    await act(() => new Promise((resolve) => setTimeout(resolve)));
    expect(sdk.headerListener.value).toBe("");
  });

  test("may be none", async () => {
    // A 404 counts as an empty list here, not as an error.
    open(withStatus(404));
    await screen.findByText("No activities available");
  });
});

test("the ways to earn begin with the most points, and can be turned round", async () => {
  // A and C tie, and B has no points at all, to pin down where such programs go.
  const points = { A: 10, B: undefined, C: 10, D: 200 };
  const codes = Object.keys(points);
  const { opened } = openEngagementScreen(<HowToEarnRewardsPointsScreen />, {
    answers: {
      ENGAGE_REWARDS_V1: {
        howToEarnRewardsPoints: {
          programs: codes.map((code) => ({ code, ssoLinks: [{ lnkText: "Go", url: code }], title: code })),
          sortOptions: { ascending: "Up", descending: "Down" },
        },
      },
      "rewards/programs": {
        programs: Object.entries(points).map(([programCd, totalPoints]) => ({ programCd, totalPoints })),
      },
    },
  });
  const order = () => screen.getAllByText(/^[A-D]$/).map(({ children }) => children[0]);
  fireEvent.press(await screen.findByRole("button", { name: "Go: C" }));
  expect(opened).toMatchObject([{ url: "C" }]);
  // Most points first: 200, then the tie, then the program without points.
  expect(order()).toEqual(["D", "C", "A", "B"]);
  fireEvent(screen.getByLabelText(/Down/), "change", "Up");
  // Not a plain reversal, which would give B, A, C, D: the tied pair keeps C before A in both
  // directions.
  expect(order()).toEqual(["B", "C", "A", "D"]);
});
