/*
 * Drives a real screen into a failure while it draws, then checks both ways out: back to where the
 * member came from, and a new start that draws the mended data.
 */
import { screen } from "@testing-library/react-native";
import type { ComponentType } from "react";
import type { EngagementConfig, ScreenProps } from "../../../core/EngagementConfig";
import { EngagementRoutes as Routes } from "../../../core/navigation/EngagementRoutes";
import { getStackNavigator } from "../../../core/navigation/getStackNavigator";
import { openEngagementScreen } from "../../../testing/openEngagementScreen";
import { press } from "../../../testing/press";

test("a screen that can't be drawn says so, and can be left or begun anew", async () => {
  for (const channel of ["error", "warn"] as const) jest.spyOn(console, channel).mockImplementation(() => {});
  // Stands in for the host's navigator: it hands back the badges screen alone, so the test draws
  // what `getStackNavigator` registers for that route.
  const createStackNavigator: EngagementConfig["createStackNavigator"] = (screens) =>
    screens[Routes.BADGES]() as ComponentType;
  const Badges = getStackNavigator({ createStackNavigator } as EngagementConfig) as ComponentType<ScreenProps>;
  // An object is no valid React child, so drawing this title throws.
  const badges = [{ achievementId: "LEARN", title: {} }];
  const badgesService = { getBadges: async () => ({ achievements: badges }) } as never;
  const { moves } = openEngagementScreen(<Badges route={{ key: "1", name: Routes.BADGES }} />, {
    config: { serviceOverrides: { badgesService } },
  });

  await press("Back");
  expect(moves).toEqual([{ type: "pop" }]);
  // The service answers with this same array, so the change reaches the next load after "Reload".
  badges[0].title = "Learner";
  await press("Reload", "link");
  await screen.findByText("Learner");
});
