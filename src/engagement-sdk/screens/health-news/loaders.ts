/*
 * Maps routes and card names to functions that require a module and return its component. Because
 * require sits inside each arrow function, a module is evaluated only once its function is called,
 * and later calls get the same instance from the module registry. The cast to typeof import gives
 * the result of require the module's own type, so a renamed export fails to compile.
 */
import { EngagementRoutes } from "../../core/navigation/EngagementRoutes";
import type { Cards, Screens } from "../Screens";

/** The screens of health news and interests, by route. Each is loaded on its first visit. */
export const newsScreens = {
  [EngagementRoutes.HEALTH_NEWS_DETAIL_ARTICLE]: () =>
    (require("./item/HealthNewsArticleScreen") as typeof import("./item/HealthNewsArticleScreen"))
      .HealthNewsArticleScreen,
  [EngagementRoutes.HEALTH_NEWS_DETAIL_RECIPE]: () =>
    (require("./recipe/HealthNewsRecipeScreen") as typeof import("./recipe/HealthNewsRecipeScreen"))
      .HealthNewsRecipeScreen,
  [EngagementRoutes.HEALTH_NEWS_DETAIL_VIDEO]: () =>
    (require("./item/HealthNewsVideoScreen") as typeof import("./item/HealthNewsVideoScreen")).HealthNewsVideoScreen,
  [EngagementRoutes.HEALTH_NEWS_FEED]: () =>
    (require("./feed/HealthNewsFeedScreen") as typeof import("./feed/HealthNewsFeedScreen")).HealthNewsFeedScreen,
  [EngagementRoutes.HEALTH_NEWS_SEARCH]: () =>
    (require("./search/HealthNewsSearchScreen") as typeof import("./search/HealthNewsSearchScreen"))
      .HealthNewsSearchScreen,
  [EngagementRoutes.HEALTH_NEWS_SEARCH_RESULTS]: () =>
    (require("./search/HealthNewsSearchResultsScreen") as typeof import("./search/HealthNewsSearchResultsScreen"))
      .HealthNewsSearchResultsScreen,
  [EngagementRoutes.HEALTH_NEWS_TOPIC_LANDING_PAGE]: () =>
    (require("./TopicLandingPage") as typeof import("./TopicLandingPage")).TopicLandingPage,
} satisfies Screens;

/**
 * These keys are plain names instead of routes. As above, satisfies checks the shape but keeps the
 * exact keys for callers.
 */
export const newsCards = {
  HealthNewsCards: () => (require("./HealthNewsCards") as typeof import("./HealthNewsCards")).HealthNewsCards,
  InterestsCards: () =>
    (require("./interests/InterestsCards") as typeof import("./interests/InterestsCards")).InterestsCards,
} satisfies Cards;
