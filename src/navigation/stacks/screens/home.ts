import { placeholder } from "../placeholder";

/** The screens of the tabs Home, ID Card and Find Care, of finding a doctor and of the benefits. Each is loaded on its first visit. */
export const home = {
  BenefitsWebview: placeholder("BenefitsWebview"),
  FindADoctor: placeholder("FindADoctor"),
  ViewIdCard: () => require("../../../features/home/idCard").ViewIdCard,
  ZelbronaBenefits: () => require("../../../features/benefits").ZelbronaBenefits,
  ZelbronaDashboard: () => require("../../../features/home/dashboard").ZelbronaDashboard,
  ZelbronaFindADoctorPlanSelect: () => require("../../../features/home/findADoctor").ZelbronaFindADoctorPlanSelect,
  ZelbronaFindADoctorStateSelect: () => require("../../../features/home/findADoctor").ZelbronaFindADoctorStateSelect,
  ZelbronaFindCare: () => require("../../../features/home/findCare").ZelbronaFindCare,
};
