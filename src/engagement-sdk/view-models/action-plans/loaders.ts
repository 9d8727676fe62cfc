/** The view-models of action plans, by key. Each is loaded when it is first asked for. */
export const actionPlanViewModels = {
  actionPlanActivity: () =>
    (require("./ActionPlanActivityViewModel") as typeof import("./ActionPlanActivityViewModel"))
      .ActionPlanActivityViewModel,
  actionPlansCarousel: () =>
    (require("./ActionPlanBaseViewModel") as typeof import("./ActionPlanBaseViewModel")).ActionPlanBaseViewModel,
};
