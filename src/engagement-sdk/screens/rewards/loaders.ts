/*
 * Maps routes to functions that require a screen's module when called, which keeps its code from
 * running at startup. `typeof import` is a type alone and loads nothing, and `satisfies` checks
 * the maps while keeping the exact type of each entry.
 */
import { EngagementRoutes as Routes } from "../../core/navigation/EngagementRoutes";
import type { Cards, Screens } from "../Screens";

/** The screens of badges and rewards, by route. Each is loaded on its first visit. */
export const rewardsScreens = {
  // The path stands twice in each entry, and the cast isn't checked against the `require`, so both
  // must be changed together. The bundler needs the path as a plain string.
  [Routes.BADGES]: () => (require("./badges/BadgesScreen") as typeof import("./badges/BadgesScreen")).BadgesScreen,
  [Routes.BADGES_ABOUT]: () =>
    (require("./badges/AboutBadgesScreen") as typeof import("./badges/AboutBadgesScreen")).AboutBadgesScreen,
  [Routes.MY_REWARDS]: () =>
    (require("./myRewards/MyRewardsScreen") as typeof import("./myRewards/MyRewardsScreen")).MyRewardsScreen,
  // Reached from the preview's balance card.
  [Routes.REWARDS_CASH_SUMMARY]: () =>
    (require("./dollars/RewardsCashSummaryScreen") as typeof import("./dollars/RewardsCashSummaryScreen"))
      .RewardsCashSummaryScreen,
  [Routes.REWARDS_DOLLARS_ACTIVITIES]: () =>
    (require("./dollars/RewardDollarsActivitiesScreen") as typeof import("./dollars/RewardDollarsActivitiesScreen"))
      .RewardDollarsActivitiesScreen,
  // The live screen; the preview `EarnRewards` has no route here.
  [Routes.REWARDS_DOLLARS_EARN]: () =>
    (require("./dollars/EarnRewardsDollarsScreen") as typeof import("./dollars/EarnRewardsDollarsScreen"))
      .EarnRewardsDollarsScreen,
  [Routes.REWARDS_POINTS_ACTIVITIES]: () =>
    (require("./points/RewardPointsActivitiesScreen") as typeof import("./points/RewardPointsActivitiesScreen"))
      .RewardPointsActivitiesScreen,
  [Routes.REWARDS_POINTS_COLLECT]: () =>
    (require("./points/CollectRewardsPointsScreen") as typeof import("./points/CollectRewardsPointsScreen"))
      .CollectRewardsPointsScreen,
  [Routes.REWARDS_POINTS_HOW]: () =>
    (require("./points/HowToEarnRewardsPointsScreen") as typeof import("./points/HowToEarnRewardsPointsScreen"))
      .HowToEarnRewardsPointsScreen,
  [Routes.SELF_REPORTED]: () =>
    (require("./myRewards/SelfReportedActivities") as typeof import("./myRewards/SelfReportedActivities"))
      .SelfReportedActivities,
} satisfies Screens;

/**
 * Keyed by the card's name instead of a route, but loaded in the same way.
 */
export const rewardsCards = {
  YourHealth: () => (require("./YourHealth") as typeof import("./YourHealth")).YourHealth,
} satisfies Cards;
