/*
 * Collects the loaders of the areas' screens into one table, keyed by route.
 */
import { EngagementRoutes } from "../core/navigation/EngagementRoutes";
import { actionPlanScreens } from "./action-plans/loaders";
import { clinicalScreens } from "./clinical/loaders";
import { deviceScreens } from "./devices/loaders";
import { newsScreens } from "./health-news/loaders";
import { programScreens } from "./programs/loaders";
import { rewardsScreens } from "./rewards/loaders";
import type { Screens } from "./Screens";

/**
 * Required turns a route without a loader into a type error. The dashboard's require sits inside a
 * function, so its module is not loaded until that function is called.
 */
export const allScreens: Required<Screens> = {
  [EngagementRoutes.DASHBOARD]: () =>
    (require("./dashboard/DashboardScreen") as typeof import("./dashboard/DashboardScreen")).DashboardScreen,
  ...actionPlanScreens,
  ...clinicalScreens,
  ...deviceScreens,
  ...newsScreens,
  ...programScreens,
  ...rewardsScreens,
};
