/*
 * Lists the care options as data for the find-care screen, which filters them by feature, draws
 * them in this order and looks a pressed one up by its action. The optional fields steer what a
 * press sends: providerType leads to an address by state and plan, deeplink alone to a single one.
 */
import { FeatureNames } from "../../../app/features/FeatureNames";
import type { LabelTree } from "../../../labels/types";
import { type ActionParams, FindCareActions } from "../../../navigation/actions";
import { IconNames } from "../../../ui/theme/IconNames";
import type { ProviderType } from "./getUrlWithZipcode";

export interface CareOption {
  /**
   * Has to be unique in the list, since a pressed option is found by it and the first match wins.
   */
  action: FindCareActions & keyof ActionParams;
  /** The key of its web page in the content. */
  deeplink?: string;
  /**
   * The option is left out of the menu unless this feature is rendered.
   */
  feature: FeatureNames;
  iconLeft: IconNames;
  /** For pages of the member's plan: the content has one by state and plan. */
  providerType?: ProviderType;
  /**
   * The key of its title and subtitle in the labels.
   */
  texts: keyof LabelTree["findCare"]["menu"];
}

/**
 * The order here is the order on screen. An option with a deeplink gets the external-link icon;
 * the nurse has none and so no icon on the right.
 */
export const careOptions: CareOption[] = [
  {
    action: FindCareActions.FIND_DOCTOR_HOSPITALS_PRESSED,
    deeplink: "findDoctorPlanSpecificLinks",
    feature: FeatureNames.FIND_A_DOCTOR,
    iconLeft: IconNames.FIND_DOCTOR_HOSPITALS,
    providerType: "P",
    texts: "doctorsHospitals",
  },
  {
    action: FindCareActions.TALK_TO_NURSE_PRESSED,
    feature: FeatureNames.TALK_TO_NURSE,
    iconLeft: IconNames.TALK_TO_NURSE,
    texts: "nurse",
  },
  {
    action: FindCareActions.FIND_PHARMACY_PRESSED,
    deeplink: "findPharmacyPlanSpecificLinks",
    feature: FeatureNames.FIND_PHARMACY,
    iconLeft: IconNames.TOOL_FIND_PHARMACY_ICON,
    providerType: "R",
    texts: "findPharmacy",
  },
  {
    action: FindCareActions.COMMUNITY_RESOURCES_PRESSED,
    deeplink: "communityResources",
    feature: FeatureNames.COMMUNITY_RESOURCES,
    iconLeft: IconNames.COMMUNITY_RESOURCES,
    texts: "communityResources",
  },
  {
    action: FindCareActions.CHECK_SYMPTOMS_PRESSED,
    deeplink: "checkSymptoms",
    feature: FeatureNames.SYMPTOM_CHECKER,
    iconLeft: IconNames.SYMPTOM_CHECK,
    texts: "symptomChecker",
  },
  {
    action: FindCareActions.CHANGE_PCP_PRESSED,
    deeplink: "changePcp",
    feature: FeatureNames.CHANGE_PCP,
    iconLeft: IconNames.FIND_CARE_CHANGE_PCP,
    texts: "changePcp",
  },
  {
    action: FindCareActions.HEALTH_SCREENER_PRESSED,
    deeplink: "healthScreener",
    feature: FeatureNames.HEALTH_RISK_SCREENER,
    iconLeft: IconNames.FIND_CARE_HEALTH_SCREENER,
    texts: "healthScreener",
  },
];
