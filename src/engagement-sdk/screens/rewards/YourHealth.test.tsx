/*
 * Renders the dashboard card with chosen features, presses its tiles and compares what was tracked
 * and where each press led. A shared helper turns every press into one row, so a test can state
 * tile order, analytics text and destination together.
 */
import { fireEvent, screen } from "@testing-library/react-native";
import { EngagementFeatures as F } from "../../model/EngagementFeatures";
import { openEngagementScreen } from "../../testing/openEngagementScreen";
import { YourHealth } from "./YourHealth";

/**
 * `queryAllByRole` gives an empty list when there are no buttons, where `getAllByRole` would
 * throw; the last test depends on that.
 */
function pressAllTiles(features: F[]) {
  const { moves, tracked } = openEngagementScreen(<YourHealth />, { features });
  for (const tile of screen.queryAllByRole("button")) fireEvent.press(tile);
  // Pairs by position, which holds as long as a press tracks one event and makes one move.
  return moves.map(({ params, routeName }, position) => [...tracked[position], routeName, params]);
}

test("each feature has its tile, in a fixed order", () => {
  // CHALLENGES comes last here but its tile is expected first, so the order of the features does
  // not decide that of the tiles.
  const all = [F.NON_MONETARY_REWARDS, F.MONETARY_REWARDS, F.BADGES, F.STOREFRONT, F.MYREWARDS, F.CHALLENGES];
  const mine = "engagement/myRewards";
  expect(pressAllTiles(all)).toEqual([
    ["INCENTIVES", "My Health Dashboard - Challenges Tile", "INCENTIVES", { path: "CHALLENGES" }],
    [mine, "My Health Dashboard - My Rewards Link", mine, undefined],
    ["INCENTIVES", "My Health Dashboard - Redeem Rewards Tile", "INCENTIVES", { path: "REEDEM_REWARDS" }],
    ["engagement/badgesScreen", "My Health Dashboard - Badges Link", "engagement/badgesScreen", undefined],
    [mine, "My Health Dashboard - Collect Rewards", "engagement/collectRewardsPoints", undefined],
    [mine, "My Health Dashboard - Earn Rewards", "engagement/earnRewardsDollars", undefined],
  ]);
});

test("smart rewards change the heading and the tiles", () => {
  const [first] = pressAllTiles([F.SMART_REWARDS, F.BADGES]);
  expect(first).toEqual(["INCENTIVES", "My Health Dashboard - My Rewards Tile", "INCENTIVES", { path: "MY_REWARDS" }]);
  screen.getByRole("header", { name: "Incentives" });
  screen.getByText(/Diamond Level/);
});

test("smart rewards alone bring no card", () => {
  pressAllTiles([F.SMART_REWARDS]);
  expect(screen.toJSON()).toBeNull();
});
