/** The screens of the tabs Home, ID Card and Find Care, of finding a doctor and of the benefits. Each is loaded on its first visit. */
export const home = {
  // The module belongs to the benefits feature, as that of `ZelbronaBenefits` does. They are two
  // components under two keys, and neither stands in for the other.
  BenefitsWebview: () =>
    (
      require("../../../features/benefits/BenefitsWebview") as typeof import("../../../features/benefits/BenefitsWebview")
    ).BenefitsWebview,
  // This page and the two that select a plan and a state share a folder but not a module. The
  // order in which a member meets them is not fixed here; it follows from the stack that registers
  // them.
  FindADoctor: () =>
    (
      require("../../../features/home/findADoctor/FindADoctor") as typeof import("../../../features/home/findADoctor/FindADoctor")
    ).FindADoctor,
  ViewIdCard: () =>
    (require("../../../features/home/idCard/ViewIdCard") as typeof import("../../../features/home/idCard/ViewIdCard"))
      .ViewIdCard,
  ZelbronaBenefits: () =>
    (
      require("../../../features/benefits/ZelbronaBenefits") as typeof import("../../../features/benefits/ZelbronaBenefits")
    ).ZelbronaBenefits,
  // A rename touches three things: stacks refer to the key, the bundler follows the path, and the
  // call returns the export.
  ZelbronaDashboard: () =>
    (
      require("../../../features/home/dashboard/ZelbronaDashboard") as typeof import("../../../features/home/dashboard/ZelbronaDashboard")
    ).ZelbronaDashboard,
  ZelbronaFindADoctorPlanSelect: () =>
    (
      require("../../../features/home/findADoctor/ZelbronaFindADoctorPlanSelect") as typeof import("../../../features/home/findADoctor/ZelbronaFindADoctorPlanSelect")
    ).ZelbronaFindADoctorPlanSelect,
  ZelbronaFindADoctorStateSelect: () =>
    (
      require("../../../features/home/findADoctor/ZelbronaFindADoctorStateSelect") as typeof import("../../../features/home/findADoctor/ZelbronaFindADoctorStateSelect")
    ).ZelbronaFindADoctorStateSelect,
  ZelbronaFindCare: () =>
    (
      require("../../../features/home/findCare/ZelbronaFindCare") as typeof import("../../../features/home/findCare/ZelbronaFindCare")
    ).ZelbronaFindCare,
};
