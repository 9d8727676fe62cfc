/*
 * Maps routes, and the name of the dashboard's card, to functions that return the component. A
 * module is evaluated when its function is first called, which keeps unvisited screens out of the
 * start-up work. Both maps are checked against shared types by satisfies, which still keeps their
 * exact keys.
 */
import { EngagementRoutes as Routes } from "../../core/navigation/EngagementRoutes";
import type { Cards, Screens } from "../Screens";

/** The screens of action plans, by route. Each is loaded on its first visit. */
export const actionPlanScreens = {
  // The cast gives the result of require its types and vanishes at run time. TypeScript doesn't
  // compare the two paths, so change them together. Later calls get the cached module and thus the
  // same component.
  [Routes.ACTION_PLAN_ADD_DEVICE]: () =>
    (require("./choice/ActionPlanAddDeviceScreen") as typeof import("./choice/ActionPlanAddDeviceScreen"))
      .ActionPlanAddDeviceScreen,
  [Routes.ACTION_PLAN_CHALLENGE]: () =>
    (require("./multiDay/Challenge") as typeof import("./multiDay/Challenge")).Challenge,
  [Routes.ACTION_PLAN_CHANGE]: () =>
    (require("./choice/ActionPlanChangeScreen") as typeof import("./choice/ActionPlanChangeScreen"))
      .ActionPlanChangeScreen,
  [Routes.ACTION_PLAN_MEALPLAN]: () =>
    (require("./multiDay/MealPlan") as typeof import("./multiDay/MealPlan")).MealPlan,
  [Routes.ACTION_PLAN_PROGRESS]: () =>
    (require("./progress/ActionPlanProgress") as typeof import("./progress/ActionPlanProgress")).ActionPlanProgress,
  [Routes.ACTION_PLAN_RATE]: () =>
    (require("./rating/ActionPlanRateScreen") as typeof import("./rating/ActionPlanRateScreen")).ActionPlanRateScreen,
  [Routes.ACTION_PLAN_SELECT]: () =>
    (require("./choice/ActionPlanSelectScreen") as typeof import("./choice/ActionPlanSelectScreen"))
      .ActionPlanSelectScreen,
  [Routes.ACTION_PLAN_SETUP]: () =>
    (require("./choice/ActionPlanSetup") as typeof import("./choice/ActionPlanSetup")).ActionPlanSetup,
  [Routes.ACTION_PLAN_STEP]: () =>
    (require("./progress/ActionPlanStepScreen") as typeof import("./progress/ActionPlanStepScreen"))
      .ActionPlanStepScreen,
  [Routes.ACTIVITY_RATE]: () =>
    (require("./rating/ActivityRateScreen") as typeof import("./rating/ActivityRateScreen")).ActivityRateScreen,
} satisfies Screens;

/**
 * Keyed by component name, since a card is part of a screen and has no route.
 */
export const actionPlanCards = {
  ActionPlansCarousel: () =>
    (require("./dashboard/ActionPlansCarousel") as typeof import("./dashboard/ActionPlansCarousel"))
      .ActionPlansCarousel,
} satisfies Cards;
