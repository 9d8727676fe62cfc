import { FeatureNames } from "../../app/features/FeatureNames";
import { ZelbronaPlanType } from "../../types";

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

/** Applies to every member. */
export const brandSwitches: readonly [FeatureNames, isRendered: boolean][] = [
  [FeatureNames.APPTENTIVE, false],
  [FeatureNames.ENGAGEMENT_DEEPLINK_MHD, false],
  [FeatureNames.ENGAGEMENT_DEEPLINK_PROGRAMS, false],
  [FeatureNames.EXPLANATION_OF_BENEFITS, false],
  [FeatureNames.LIVE_CHAT, true],
  [FeatureNames.MEMBER_MATERIALS, false],
  [FeatureNames.MULTI_STATE, true],
  [FeatureNames.PAY_ACCOUNT_BALANCE, false],
  [FeatureNames.PHARMACY_DEEPLINKED, false],
  [FeatureNames.PRIVACY_CORVANTIX_HOME_DELIVERY_NOTICE, true],
  [FeatureNames.PRIVACY_CORVANTIX_SPECIALTY_NOTICE, true],
  [FeatureNames.PROFILE_TEXT_NUMBERS, false],
  [FeatureNames.SUPPORT_CALL, false],
  [FeatureNames.VOICE_TEXT_PHONE_NUMBER, false],
];
