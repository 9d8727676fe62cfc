/** The screens of the tabs Home, ID Card and Find Care, of finding a doctor and of the benefits. Each is loaded on its first visit. */
export const home = {
  BenefitsWebview: () => require("../../../features/benefits/BenefitsWebview").BenefitsWebview,
  FindADoctor: () => require("../../../features/home/findADoctor/FindADoctor").FindADoctor,
  ViewIdCard: () => require("../../../features/home/idCard/ViewIdCard").ViewIdCard,
  ZelbronaBenefits: () => require("../../../features/benefits/ZelbronaBenefits").ZelbronaBenefits,
  ZelbronaDashboard: () => require("../../../features/home/dashboard/ZelbronaDashboard").ZelbronaDashboard,
  ZelbronaFindADoctorPlanSelect: () =>
    require("../../../features/home/findADoctor/ZelbronaFindADoctorPlanSelect").ZelbronaFindADoctorPlanSelect,
  ZelbronaFindADoctorStateSelect: () =>
    require("../../../features/home/findADoctor/ZelbronaFindADoctorStateSelect").ZelbronaFindADoctorStateSelect,
  ZelbronaFindCare: () => require("../../../features/home/findCare/ZelbronaFindCare").ZelbronaFindCare,
};
