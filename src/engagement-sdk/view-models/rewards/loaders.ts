/** The view-models of badges and rewards, by key. Each is loaded when it is first asked for. */
export const rewardsViewModels = {
  // The require runs inside the function, so the module is evaluated at the first call, and later
  // calls get the same class from the module cache. The `typeof import` cast has no effect at run
  // time; it gives the result of require its type. The two paths must be changed together, as the
  // cast would hide a mismatch.
  aboutBadges: () =>
    (require("./AboutBadgesViewModel") as typeof import("./AboutBadgesViewModel")).AboutBadgesViewModel,
  aboutIncentives: () =>
    (require("./AboutIncentivesViewModel") as typeof import("./AboutIncentivesViewModel")).AboutIncentivesViewModel,
  badges: () => (require("./BadgesViewModel") as typeof import("./BadgesViewModel")).BadgesViewModel,
  cashIncentives: () =>
    (require("./CashIncentivesViewModel") as typeof import("./CashIncentivesViewModel")).CashIncentivesViewModel,
  // The path has to stay a literal string, since a bundler such as Metro can't resolve a computed
  // one.
  collectRewardsPoints: () =>
    (require("./CollectRewardsPointsViewModel") as typeof import("./CollectRewardsPointsViewModel"))
      .CollectRewardsPointsViewModel,
  earnRewards: () =>
    (require("./EarnRewardsViewModel") as typeof import("./EarnRewardsViewModel")).EarnRewardsViewModel,
  earnRewardsDollars: () =>
    (require("./EarnRewardsDollarsViewModel") as typeof import("./EarnRewardsDollarsViewModel"))
      .EarnRewardsDollarsViewModel,
  gatekeeper: () => (require("./GatekeeperViewModel") as typeof import("./GatekeeperViewModel")).GatekeeperViewModel,
  howToEarnRewardsPoints: () =>
    (require("./HowToEarnRewardsPointsViewModel") as typeof import("./HowToEarnRewardsPointsViewModel"))
      .HowToEarnRewardsPointsViewModel,
  rewardPointsActivities: () =>
    (require("./RewardPointsActivitiesViewModel") as typeof import("./RewardPointsActivitiesViewModel"))
      .RewardPointsActivitiesViewModel,
  rewardsDollarsActivities: () =>
    (require("./RewardDollarsActivitiesViewModel") as typeof import("./RewardDollarsActivitiesViewModel"))
      .RewardDollarsActivitiesViewModel,
  // Module and class both end in "ViewModal", so the path can't be derived from the pattern of the
  // other entries.
  selfReported: () =>
    (require("./SelfReportedViewModal") as typeof import("./SelfReportedViewModal")).SelfReportedViewModal,
};
