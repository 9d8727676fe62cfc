/*
 * Checks the header from three sides: the title chosen from route and parameters, the title that
 * view-models publish while screens open and close, and the search button. The first calls
 * `getTitle` directly; the others render `EngagementHeader` in an engagement screen and read what
 * it shows, announces, tracks and navigates to.
 */
import { act, fireEvent, screen } from "@testing-library/react-native";
import { accessibility } from "../../../platform/accessibility";
import { BehaviorSubject } from "../../../platform/streams";
import { useBehaviorSubject } from "../../../platform/streams/useBehaviorSubject";
import { createContent, Language } from "../../content";
import { openEngagementScreen } from "../../testing/openEngagementScreen";
import { EngagementHeader } from "./EngagementHeader";
import { EngagementRoutes as Routes } from "./EngagementRoutes";
import { getRightButton, getTitle } from "./headerRules";

afterEach(() => jest.restoreAllMocks());

// "Other" is ignored because the badges route never reads a title from its parameters. The key
// "constructor" finds an inherited function instead of a text, so the screen's own title is used.
test.each([
  [Routes.BADGES, { title: "Other" }, "Badges"],
  [Routes.ACTION_PLAN_STEP, {}, ""],
  [Routes.ACTION_PLAN_MEALPLAN, { title: "Simple Meals" }, "Simple Meals"],
  [Routes.HEALTH_NEWS_TOPIC_LANDING_PAGE, { categoryName: "Sleep" }, "Sleep"],
  [Routes.DIGITAL_QUESTIONNAIRE, { questionnaireId: "Questionnaire_8" }, "Post-Discharge Questionnaire"],
  [Routes.DIGITAL_QUESTIONNAIRE, { questionnaireId: "constructor" }, "Questionnaire"],
  [Routes.QUESTIONNAIRE_WELCOME_VIEW, { id: "Questionnaire_18" }, "Health Risk Assessment"],
])("the title of %s with %j", (route, params, title) => {
  expect(getTitle(route, params, createContent(Language.EN))).toBe(title);
});

test("a published title goes to the screen on top, is spoken, and is still there after the way back", async () => {
  jest.spyOn(accessibility, "isScreenReaderEnabled").mockResolvedValue(true);
  const announce = jest.spyOn(accessibility, "announce");
  const open = new BehaviorSubject(false);
  const { sdk } = openEngagementScreen(<Headers open={open} />);
  const titles = () => screen.getAllByRole("header").map(({ props }) => props.children);

  // The async `act` lets the awaited screen-reader check settle, since the announcement is made
  // only after it.
  await act(async () => sdk.headerListener.next("Step 3"));
  expect(announce.mock.calls).toEqual([["Step 3"]]);
  act(() => open.next(true));
  // The second header skips the value it receives on subscribing, "Step 3", and so keeps its own
  // title.
  expect(titles()).toEqual(["Step 3", "Meal plan"]);
  await act(async () => sdk.headerListener.next("Five Days"));
  // The lower header isn't on top now, so it ignores "Five Days".
  expect(titles()).toEqual(["Step 3", "Five Days"]);
  act(() => open.next(false));
  expect(titles()).toEqual(["Step 3"]);
});

/**
 * `isOnTop` reads `open.value` at the moment a title is published, not at render.
 */
const Headers = ({ open }: { open: BehaviorSubject<boolean> }) => (
  <>
    <EngagementHeader isOnTop={() => !open.value} title="" />
    {useBehaviorSubject(open)[0] && <EngagementHeader title="Meal plan" />}
  </>
);

test.each([
  [Routes.HEALTH_NEWS_FEED, [[Routes.HEALTH_NEWS_SEARCH, "My Health News - For You - Search Icon"]]],
  [Routes.HEALTH_NEWS_TOPIC_LANDING_PAGE, []],
])("the search button of %s", (route, events) => {
  const { moves, tracked } = openEngagementScreen(
    <EngagementHeader
      isBackButtonHidden
      onPressBackButton={() => {}}
      rightButton={getRightButton(route, "Search")}
      title="News"
    />,
  );
  // A back handler is passed as well, so this shows that the hidden flag wins over it.
  expect(screen.queryByRole("button", { name: "Back" })).toBeNull();
  fireEvent.press(screen.getByRole("button", { name: "Search" }));
  // Without an `analyticTag` the press navigates but tracks nothing, hence the empty list for the
  // topic page.
  expect(tracked).toEqual(events);
  expect(moves).toEqual([{ routeName: Routes.HEALTH_NEWS_SEARCH, type: "navigate" }]);
});
