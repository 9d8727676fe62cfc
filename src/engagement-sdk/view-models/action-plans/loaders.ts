/** The view-models of action plans, by key. Each is loaded when it is first asked for. */
export const actionPlanViewModels = {
  // The `require` inside the function runs on the call, so listing a view-model here doesn't
  // evaluate its module; later calls get the same class from the module cache. The `typeof
  // import(...)` part is a type only and is gone at run time. The path therefore stands twice, and
  // both have to change together: the first decides what is loaded, the second what the compiler
  // believes was loaded, and the cast hides a difference. The bundler also needs the path as a
  // literal, so a helper can't build it from the key.
  actionPlanActivity: () =>
    (require("./ActionPlanActivityViewModel") as typeof import("./ActionPlanActivityViewModel"))
      .ActionPlanActivityViewModel,
  actionPlanAddDevice: () =>
    (require("./ActionPlanAddDeviceViewModel") as typeof import("./ActionPlanAddDeviceViewModel"))
      .ActionPlanAddDeviceViewModel,
  // Here the module and its class lack the `ActionPlan` prefix that the key has.
  actionPlanChallenge: () =>
    (require("./ChallengeViewModel") as typeof import("./ChallengeViewModel")).ChallengeViewModel,
  actionPlanHeaderCard: () =>
    (require("./ActionPlanHeaderCardViewModel") as typeof import("./ActionPlanHeaderCardViewModel"))
      .ActionPlanHeaderCardViewModel,
  actionPlanInApp: () =>
    (require("./ActionPlanInAppViewModel") as typeof import("./ActionPlanInAppViewModel")).ActionPlanInAppViewModel,
  actionPlanMealPlan: () =>
    (require("./ActionPlanMealPlanViewModel") as typeof import("./ActionPlanMealPlanViewModel"))
      .ActionPlanMealPlanViewModel,
  actionPlanProgress: () =>
    (require("./ActionPlanProgressViewModel") as typeof import("./ActionPlanProgressViewModel"))
      .ActionPlanProgressViewModel,
  actionPlanRate: () =>
    (require("./ActionPlanRateViewModel") as typeof import("./ActionPlanRateViewModel")).ActionPlanRateViewModel,
  // This key hands out the base view-model, so a search for a class named after the carousel finds
  // nothing.
  actionPlansCarousel: () =>
    (require("./ActionPlanBaseViewModel") as typeof import("./ActionPlanBaseViewModel")).ActionPlanBaseViewModel,
  actionPlansChange: () =>
    (require("./ActionPlanChangeViewModel") as typeof import("./ActionPlanChangeViewModel")).ActionPlanChangeViewModel,
  actionPlanSetup: () =>
    (require("./ActionPlanSetupViewModel") as typeof import("./ActionPlanSetupViewModel")).ActionPlanSetupViewModel,
  actionPlansSelect: () =>
    (require("./ActionPlanSelectViewModel") as typeof import("./ActionPlanSelectViewModel")).ActionPlanSelectViewModel,
  actionPlanStep: () =>
    (require("./ActionPlanStepViewModel") as typeof import("./ActionPlanStepViewModel")).ActionPlanStepViewModel,
  activityRate: () =>
    (require("./ActivityRateViewModel") as typeof import("./ActivityRateViewModel")).ActivityRateViewModel,
};
