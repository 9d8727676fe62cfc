/*
 * Runs the two badge screens against prepared answers, following the path from a card to the
 * levels of its kind, and the recovery from a failed load.
 */
import { fireEvent, screen } from "@testing-library/react-native";
import { inTurn, openEngagementScreen, withStatus } from "../../../testing/openEngagementScreen";
import { AboutBadgesScreen } from "./AboutBadgesScreen";
import { BadgesScreen } from "./BadgesScreen";

test("a badge's card opens the levels of its kind", async () => {
  const { moves, show, tracked } = openEngagementScreen(<BadgesScreen />);
  screen.getByText("Loading badges...");
  fireEvent.press(await screen.findByRole("button", { name: /^Participate/ }));
  expect(moves).toMatchObject([
    { params: { achievementId: "PARTICIPATE" }, routeName: "engagement/aboutBadgesScreen" },
  ]);

  // Takes the id that the press has just passed on, as the navigation would. Both screens report
  // to the same `tracked` list, which is why it ends with two views.
  show(<AboutBadgesScreen />, { achievementId: "PARTICIPATE" });
  // `findByRole` fails on more than one match, so this also proves that a single section is open.
  expect(await screen.findByRole("button", { expanded: true })).toHaveAccessibleName("Participate");
  expect(screen.getByText("IN PROGRESS")).toHaveStyle({ color: "#4e7c31" });
  expect(screen.queryByRole("button", { name: /Visit the app/ })).toBeNull();
  expect(tracked).toEqual([
    ["engagement/badgesScreen", "view"],
    ["engagement/aboutBadgesScreen", "view"],
  ]);
});

test.each([
  [404, "No rewards found. Please try again later."],
  [500, /error while retrieving badges/],
])("after a %s the member can load again", async (status, text) => {
  jest.spyOn(console, "warn").mockImplementation(() => {});
  // The first request gets the failing status. The second must succeed, since the last line waits
  // for a button of the loaded page.
  openEngagementScreen(<BadgesScreen />, { answers: { "/badges": inTurn(withStatus(status), undefined) } });
  await screen.findByText(text);
  fireEvent.press(screen.getByRole("link", { name: /Reload/ }));
  await screen.findByRole("button", { name: "View Badge Details" });
});
