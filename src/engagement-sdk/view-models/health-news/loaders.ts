/** The view-models of health news and interests, by key. Each is loaded when it is first asked for. */
export const newsViewModels = {
  // Calling an entry returns the class, not an instance. `require` caches modules, so a second
  // call gives the same class.
  aroundWeb: () => (require("./AroundWebViewModel") as typeof import("./AroundWebViewModel")).AroundWebViewModel,
  // The path is written out in each entry, as bundlers look for literal paths; one put together
  // from the key could be missed.
  healthNewsArticle: () =>
    (require("./HealthNewsArticleViewModel") as typeof import("./HealthNewsArticleViewModel"))
      .HealthNewsArticleViewModel,
  healthNewsCard: () =>
    (require("./HealthNewsCardViewModel") as typeof import("./HealthNewsCardViewModel")).HealthNewsCardViewModel,
  healthNewsDetails: () =>
    (require("./HealthNewsDetailsViewModel") as typeof import("./HealthNewsDetailsViewModel"))
      .HealthNewsDetailsViewModel,
  healthNewsFeed: () =>
    (require("./HealthNewsFeedViewModel") as typeof import("./HealthNewsFeedViewModel")).HealthNewsFeedViewModel,
  // Article, recipe and video each have an entry of their own, though they share a base class,
  // which loads along with the first of them.
  healthNewsRecipe: () =>
    (require("./HealthNewsRecipeViewModel") as typeof import("./HealthNewsRecipeViewModel")).HealthNewsRecipeViewModel,
  healthNewsSaved: () =>
    (require("./HealthNewsSavedViewModel") as typeof import("./HealthNewsSavedViewModel")).HealthNewsSavedViewModel,
  healthNewsSearch: () =>
    (require("./HealthNewsSearchViewModel") as typeof import("./HealthNewsSearchViewModel")).HealthNewsSearchViewModel,
  healthNewsSearchResults: () =>
    (require("./HealthNewsSearchResultsViewModel") as typeof import("./HealthNewsSearchResultsViewModel"))
      .HealthNewsSearchResultsViewModel,
  // This key has a prefix that the class and its module lack.
  healthNewsTopicLandingPage: () =>
    (require("./TopicLandingPageViewModel") as typeof import("./TopicLandingPageViewModel")).TopicLandingPageViewModel,
  // The module and class are spelled `HealthNew`, without an "s", unlike the key.
  healthNewsVideo: () =>
    (require("./HealthNewVideoViewModel") as typeof import("./HealthNewVideoViewModel")).HealthNewVideoViewModel,
  interestCards: () =>
    (require("./InterestCardViewModel") as typeof import("./InterestCardViewModel")).InterestCardViewModel,
};
