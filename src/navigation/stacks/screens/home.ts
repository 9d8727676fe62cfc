import { placeholder } from "../placeholder";

/** The screens of the tabs Home, ID Card and Find Care, of finding a doctor and of the benefits. Each is loaded on its first visit. */
export const home = {
  BenefitsWebview: placeholder("BenefitsWebview"),
  FindADoctor: placeholder("FindADoctor"),
  ViewIdCard: placeholder("ViewIdCard"),
  ZelbronaBenefits: placeholder("ZelbronaBenefits"),
  ZelbronaDashboard: placeholder("ZelbronaDashboard"),
  ZelbronaFindADoctorPlanSelect: placeholder("ZelbronaFindADoctorPlanSelect"),
  ZelbronaFindADoctorStateSelect: placeholder("ZelbronaFindADoctorStateSelect"),
  ZelbronaFindCare: placeholder("ZelbronaFindCare"),
};
