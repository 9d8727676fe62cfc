/*
 * Checks the dashboard's own work: which cards it places and in what order, when the clinical
 * heading stands, and how long its scroll ref is filled. The cards themselves are replaced, so
 * nothing they load plays a part.
 */
import { act, screen } from "@testing-library/react-native";
import { allFeatures, EngagementFeatures as Features } from "../../model/EngagementFeatures";
import { openEngagementScreen } from "../../testing/openEngagementScreen";
import { CardType } from "../../view-models/dashboard/ManageMyHealthHeaderViewModel";
import { DashboardCard } from "./DashboardCard";
import { DashboardScreen } from "./DashboardScreen";

// Jest lifts this above the imports, so the `DashboardCard` imported here is the same fake that
// the screen draws, and the search by type finds it.
jest.mock("./DashboardCard", () => ({ DashboardCard: () => null }));

const cards = () => screen.UNSAFE_queryAllByType(DashboardCard).map(({ props }) => props.name);

test("the cards follow the features, each at its place", () => {
  const { sdk } = openEngagementScreen(<DashboardScreen />, { features: [] });
  screen.getByRole("header", { name: "My Health Dashboard" });
  expect(cards()).toEqual([]);

  // The mounted screen must follow a change of config. Interests are named first yet come last, as
  // the screen sets the order, and one kind of scheduling is enough for "CpccDashboard".
  act(() => sdk.updateConfig({ features: [Features.INTERESTS, Features.CLINICALQUESTIONNAIRE_GIT_SCHEDULING] }));
  expect(cards()).toEqual(["CpccDashboard", "InterestsCards"]);

  act(() => sdk.updateConfig({ features: allFeatures }));
  // "CpccDashboard" appears once, although either of two features can call for it.
  expect(cards()).toEqual([
    "QuestionnaireDashboard",
    "CpccDashboard",
    "CarePlanDashboard",
    "ActionPlansCarousel",
    "DeviceSourceCard",
    "YourHealth",
    "FeaturedPrograms",
    "HealthNewsCards",
    "InterestsCards",
  ]);
});

test('"Manage My Health" stands while one clinical card shows', () => {
  const { sdk } = openEngagementScreen(<DashboardScreen />);
  const isShownAfter = (card: CardType, isVisible: boolean) => {
    act(() => sdk.getViewModel("manageMyHealthHeader").setHeaderVisibilityFor(card, isVisible));
    return screen.queryByText("Manage My Health") !== null;
  };
  const { CMR, PDQ } = CardType;
  // The calls run from left to right on one shared state: PDQ brings the heading, a hidden CMR
  // leaves it, and it goes once PDQ is hidden too.
  expect([isShownAfter(PDQ, true), isShownAfter(CMR, false), isShownAfter(PDQ, false)]).toEqual([true, true, false]);
});

test("other screens can scroll the dashboard while it is open", () => {
  const { close, sdk } = openEngagementScreen(<DashboardScreen />);
  // The ref object is taken before closing, since the test needs the same one afterwards to see
  // that React has emptied it.
  const { dashboardScrollViewRef } = sdk.getViewModel("dashboard");
  expect(dashboardScrollViewRef?.current).toHaveProperty("scrollToEnd");
  close();
  expect(dashboardScrollViewRef?.current).toBeNull();
});
