/*
 * Runs the interests block and the selection page against canned answers of the server and checks
 * what the member sees and what is sent. The cases for the block cover editing, cancelling, a
 * failed save, a missing record and a failed load. Chosen tiles are read through their
 * accessibility state, so the tests also depend on the labels a screen reader gets.
 */
import { screen } from "@testing-library/react-native";
import { EngagementRoutes } from "../../../core/navigation/EngagementRoutes";
import { inTurn, lostConnection, openEngagementScreen, withStatus } from "../../../testing/openEngagementScreen";
import { APOLOGY, press, pressLabel, records, settle } from "../testing/stories";
import { InterestSelection } from "./InterestSelection";
import { InterestsCards } from "./InterestsCards";

const GET = "GET api/member/secure/api/tcp/engage/member/m1/interests";
/**
 * Eat Healthy is P2 and chosen, Get Active is P3 and not. The other interests are absent, which
 * lets a test see how one without a stored group is sent.
 */
const stored = { interestTypes: [{ interests: [{ code: "P2", isSelected: true }, { code: "P3" }], type: "Physical" }] };

/**
 * Returns the names of the selected tiles in the order in which they are shown.
 */
const chosen = () =>
  screen.queryAllByRole("button", { selected: true }).map(({ props }) => props.accessibilityValue.text);

test("edits survive a return to the dashboard, and are stored by group", async () => {
  const { comeBack, sentTo } = openEngagementScreen(<InterestsCards />, { answers: { PUT: {}, [GET]: stored } });
  await pressLabel("Edit interests");
  // Eat Healthy was chosen already, so this press drops it, while the other two are added.
  for (const name of ["Eat Healthy", "Get Active", "Sleep Better"]) await press(name);
  comeBack();
  await settle();
  await press("Save");
  await settle();
  expect(chosen()).toEqual(["Get Active", "Sleep Better"]);
  // P5 has no group in the stored answer and goes out with an empty type, while P3 keeps its
  // group. P2 was dropped and isn't sent at all.
  const interestTypes = [
    { interests: [{ code: "P5" }], type: "" },
    { interests: [{ code: "P3" }], type: "Physical" },
  ];
  expect(records(sentTo("PUT"))).toEqual([{ hasAnswered: true, interestTypes }]);
});

test("the old choice is back after cancelling, and a failed save is told and keeps the new one to save again", async () => {
  // Loading works and saving loses the connection, so the apology can only come from the save.
  openEngagementScreen(<InterestsCards />, { answers: { PUT: lostConnection, [GET]: stored } });
  await pressLabel("Edit interests");
  await press("Get Active");
  await pressLabel("Cancel editing interests");
  expect(chosen()).toEqual(["Eat Healthy"]);

  await pressLabel("Edit interests");
  await press("Get Active");
  await press("Save");
  await screen.findByText(APOLOGY);
  expect(chosen()).toEqual(["Eat Healthy", "Get Active"]);
  // Without a reload link, the edits can't be replaced by the stored choice at this point.
  expect(screen.queryByText("Reload")).toBeNull();
  await pressLabel("Cancel editing interests");
  expect(chosen()).toEqual(["Eat Healthy"]);
  expect(screen.queryByText(APOLOGY)).toBeNull();
});

test("a member without a record can choose from all interests", async () => {
  // A 404 means that there is no record yet. It must lead to the invitation and not to an apology.
  openEngagementScreen(<InterestsCards />, { answers: { [GET]: withStatus(404) } });
  await press("Add your interests");
  await press("Quit Smoking");
  expect(chosen()).toEqual(["Quit Smoking"]);
  expect(screen.queryByText(APOLOGY)).toBeNull();
});

test("a choice that failed to load can't be saved over", async () => {
  // The first request fails and the second one, made by Reload, brings the stored choice.
  openEngagementScreen(<InterestsCards />, { answers: { [GET]: inTurn(lostConnection, stored) } });
  await press("Add your interests");
  // Edit mode is on but there are no tiles, and Save must stay away until the list has loaded.
  expect(screen.queryByText("Save")).toBeNull();
  await press("Reload");
  await screen.findByText("Save");
  expect(chosen()).toEqual(["Eat Healthy"]);
});

test("the page for a host toggles its areas and sends nothing", async () => {
  const { moves, sent } = openEngagementScreen(<InterestSelection />);
  // Get Active is pressed twice and ends up unchecked, so Less Stress is the only box left
  // checked. The query below would throw if there were two.
  for (const text of ["Get Active", "Less Stress", "Get Active", "Next"]) await press(text);
  expect(screen.getByRole("checkbox", { checked: true })).toHaveTextContent("Less Stress");
  expect([moves[0].routeName, sent]).toEqual([EngagementRoutes.REWARDS_DOLLARS_EARN, []]);
});
