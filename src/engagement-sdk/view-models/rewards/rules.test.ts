/*
 * Checks the rules for rewards on small inputs: HTML turned into text, badge levels, the
 * self-reported form and the order of incentives. The first three call plain functions with
 * fixtures built here, so they need no SDK. The last one starts an SDK with a prepared answer,
 * because sorting happens in a view-model that has to load first.
 */
import { dayjs } from "../../../platform/dates";
import type { SelfReportingForm } from "../../model/rewards/selfReporting";
import { startSdk } from "../../testing/openEngagementScreen";
import { parseHtmlResponse } from "./parseHtmlResponse";
import { findMissingField, getDateLimits, toReport } from "./reportForm";
import { toBadgeCategories } from "./toBadgeCategories";

// Each piece of text gets a break before it, and top-level nodes are joined by one more. Two
// paragraphs therefore stand four newlines apart, but text nested within one paragraph only two.
// Breaks at the ends are trimmed.
test.each([
  ["<p>A</p><p>B</p>", "A\n\n\n\nB"],
  ["<p>plain<b>bold</b></p>", "plain\n\nbold"],
  ["  Salt &amp; pepper ", "Salt & pepper"],
  ["<p>A<br></p>", "A"],
  ["", ""],
])("the text of %j", (html, text) => {
  expect(parseHtmlResponse(html)).toBe(text);
});

describe("a badge's levels", () => {
  // Image and title repeat the code, so an expected "GOLD done" names both the picture and the
  // status. A level not started shows "grey" and an empty status, hence the space at the end of
  // "grey ".
  const badges = ["BASIC", "BRONZE", "GOLD"].map((code) => ({ code, description: "", image: code, title: code }));
  const category = { badges, code: "LEARN", description: "", imageInactive: "grey", title: "Learn" };
  const content = { categories: [category], completed: "done", inProgress: "busy" };

  test.each([
    ["nothing begun", { inProgress: false, targetBadge: "BASIC" }, ["grey ", "grey ", "grey "]],
    ["none earned yet", { targetBadge: "BASIC" }, ["BASIC busy", "grey ", "grey "]],
    ["codes in another case", { earnedBadge: "Basic", targetBadge: "bronze" }, ["BASIC done", "BRONZE busy", "grey "]],
    ["an unknown code", { earnedBadge: "DIAMOND" }, ["grey ", "grey ", "grey "]],
    ["the last one", { earnedBadge: "GOLD", targetBadge: "GOLD" }, ["BASIC done", "BRONZE done", "GOLD done"]],
  ])("%s", (_, progress, levels) => {
    // The row's progress is spread last, so "nothing begun" can override `inProgress`. `String`
    // stands in for the image lookup and returns the name unchanged.
    const [shown] = toBadgeCategories(content, [{ achievementId: "learn", inProgress: true, ...progress }], String);
    expect(shown.badges.map(({ imageUrl, status }) => `${imageUrl} ${status}`)).toEqual(levels);
  });
});

describe("a report", () => {
  const form = { activity: "Class", activityDate: "", activityId: "CLASS" } as SelfReportingForm;
  // Months count from 0, so this is 10 March.
  const today = dayjs(new Date(2025, 2, 10));

  test("needs only the fields that are shown, and without a date is of today", () => {
    const withHours = { ...form, activityHours: "Hours", programName: "" };
    expect(findMissingField(withHours, { hours: "" })).toBe("hours");
    expect(findMissingField(withHours, { hours: "2" })).toBeUndefined();
    expect(toReport(withHours, { hours: "2" }, "m1", today).activityCompletionDate).toBe("2025-03-10");
  });

  // 29 days before 10 March 2025 is 9 February, as that February has 28 days. "0" is a range of
  // its own that allows only today, while undefined parses to NaN and falls back to 1 January.
  test.each([
    ["29", "2025-02-09"],
    ["0", "2025-03-10"],
    [undefined, "2025-01-01"],
  ])("with a range of %s days goes back to %s", (activityDateRange, minDate) => {
    expect(getDateLimits({ ...form, activityDateRange }, today)).toEqual({ maxDate: "2025-03-10", minDate });
  });
});

test("the list of incentives sorts by dollars, not by their text", async () => {
  // As text "$50" would rank above "$150". The empty program has no amount, shows a bare "$" and
  // ranks lowest.
  const programs = [{ dollarAmount: 50, completionDate: "01.05.2021", status: "COMPLETED" }, {}, { dollarAmount: 150 }];
  const viewModel = startSdk({ answers: { bexincentives: { programs } } }).sdk.getViewModel("aboutIncentives");
  const amounts = () => viewModel.state.rewardItems.map(({ rewardData }) => rewardData.amount);
  await viewModel.load();
  expect(amounts()).toEqual(["$150", "$50", "$"]);
  expect(viewModel.state.rewardItems[1].rewardData.alreadyEarned).toBe("Completed 01/05/2021");
  viewModel.onSelectSortOption(viewModel.LOW_SORT_VALUE);
  expect(amounts()).toEqual(["$", "$50", "$150"]);
});
