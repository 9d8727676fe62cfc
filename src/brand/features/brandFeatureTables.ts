/*
 * Holds the brand's feature switches as plain data, which `ZelbronaFeatures` applies in the order
 * brand, plan, state. The plan table lists names only: for PLAN_BENEFITS an entry means restricted
 * but still shown, for the dental and vision benefits it means hidden. The other two tables give
 * the new value directly. For a GA member, APPTENTIVE and SUPPORT_CALL thus go from the brand's
 * false to the state's true.
 */
import { FeatureNames } from "../../app/features/FeatureNames";
import { type StateLob, ZelbronaPlanType } from "../../types";

/** The benefit switches that a plan changes. */
export const plansToDisabledBenefits: ReadonlyMap<ZelbronaPlanType, readonly FeatureNames[]> = new Map([
  [ZelbronaPlanType.BEHAVIORAL_HEALTH_SERVICES_ONLY, [FeatureNames.PLAN_BENEFITS]],
  [ZelbronaPlanType.VODU_PERINATE, [FeatureNames.BENEFITS_DENTAL_CARE, FeatureNames.BENEFITS_VISION]],
  [ZelbronaPlanType.DC_HEALTHCARE_ALLIANCE, [FeatureNames.BENEFITS_VISION]],
  [ZelbronaPlanType.DC_UNKNOWN, [FeatureNames.PLAN_BENEFITS]],
  [ZelbronaPlanType.GA_UNKNOWN, [FeatureNames.PLAN_BENEFITS]],
  [ZelbronaPlanType.HAWK_I, [FeatureNames.BENEFITS_DENTAL_CARE]],
  [ZelbronaPlanType.HEALTH_AND_WELLNESS_PLAN, [FeatureNames.BENEFITS_DENTAL_CARE]],
  [ZelbronaPlanType.IA_HEALTH_LINK, [FeatureNames.BENEFITS_DENTAL_CARE]],
  [ZelbronaPlanType.IA_UNKNOWN, [FeatureNames.PLAN_BENEFITS]],
  [ZelbronaPlanType.MD_UNKNOWN, [FeatureNames.PLAN_BENEFITS]],
  [ZelbronaPlanType.NJ_UNKNOWN, [FeatureNames.PLAN_BENEFITS]],
  [ZelbronaPlanType.PLANNING_FOR_HEALTHY_BABIES, [FeatureNames.PLAN_BENEFITS]],
  [ZelbronaPlanType.STAR_KIDS, [FeatureNames.PLAN_BENEFITS]],
  [ZelbronaPlanType.STAR_PLUS, [FeatureNames.PLAN_BENEFITS]],
  [ZelbronaPlanType.TN_UNKNOWN, [FeatureNames.PLAN_BENEFITS]],
  [ZelbronaPlanType.TX_UNKNOWN, [FeatureNames.PLAN_BENEFITS]],
  [ZelbronaPlanType.WA_UNKNOWN, [FeatureNames.PLAN_BENEFITS]],
]);

/**
 * A name that is left out is not the same as false: it keeps the value of the earlier layers. TN
 * hides PHARMACY by listing it as false, whereas MD does not mention it and so leaves it as it
 * was. Keys come from `FeatureNames`, so the compiler rejects a misspelled one.
 */
type Switches = { readonly [name in FeatureNames]?: boolean };

/** Applies to every member. */
export const brandSwitches: Switches = {
  APPTENTIVE: false,
  ENGAGEMENT_DEEPLINK_MHD: false,
  ENGAGEMENT_DEEPLINK_PROGRAMS: false,
  EXPLANATION_OF_BENEFITS: false,
  LIVE_CHAT: true,
  MEMBER_MATERIALS: false,
  MULTI_STATE: true,
  PAY_ACCOUNT_BALANCE: false,
  PHARMACY_DEEPLINKED: false,
  PRIVACY_CORVANTIX_HOME_DELIVERY_NOTICE: true,
  PRIVACY_CORVANTIX_SPECIALTY_NOTICE: true,
  PROFILE_TEXT_NUMBERS: false,
  SUPPORT_CALL: false,
  VOICE_TEXT_PHONE_NUMBER: false,
};

/** What a state changes for its members. */
export const stateSwitches: { readonly [state in StateLob]?: Switches } = {
  DC: { MEMBER_MATERIALS: true },
  GA: { APPTENTIVE: true, STATE_PLAN_URL: true, SUPPORT_CALL: true },
  IA: {
    APPTENTIVE: true,
    EXPLANATION_OF_BENEFITS: true,
    MEMBER_MATERIALS: true,
    STATE_PLAN_URL: true,
    SUPPORT_CALL: true,
  },
  MD: { APPTENTIVE: true, STATE_PLAN_URL: true },
  TN: {
    APPTENTIVE: true,
    COMMUNICATION_PREFERENCES: false,
    FIND_PHARMACY: false,
    PHARMACY: false,
    PHARMACY_DEEPLINKED: false,
    RENEWAL_BENEFITS: false,
    STATE_PLAN_URL: true,
  },
  TX: { APPTENTIVE: true },
  WA: { STATE_PLAN_URL: true },
};
