/*
 * Two lookup tables from the gateway's plan codes to the plan types of the app. New York codes are
 * in the halvik table and the codes of the other states in the zelbrona table, so a code is found
 * in one of them at most. The multifactor adapter asks both and supplies the fallback when a code
 * is missing from them.
 */
import { HalvikPlanType, ZelbronaPlanType } from "../../types";
import { MiddlewareTypes } from "../../types/middleware";

/**
 * Read at run time, so `MiddlewareTypes` can't be imported as a type only.
 */
const { PlanCode } = MiddlewareTypes;

/**
 * The key type admits undefined so that a missing plan code can be looked up without a check.
 * Several general codes are listed with the UNKNOWN type of their state: GAMCD_MEDICAID gives
 * GA_UNKNOWN, the same as the fallback for an unlisted Georgia code, but without needing the
 * state. Maryland differs, as its general code stands for HEALTH_CHOICE.
 */
export const zelbronaPlanTypes: ReadonlyMap<string | undefined, ZelbronaPlanType> = new Map([
  [PlanCode.GAMCD_FAMILIES, ZelbronaPlanType.GEORGIA_FAMILIES_MEDICAID],
  [PlanCode.GAMCD_FAMILIES_360, ZelbronaPlanType.GEORGIA_FAMILIES_360],
  [PlanCode.GAMCD_FAMILIES_PEACHCARE, ZelbronaPlanType.GEORGIA_FAMILIES_MEDICAID_PEACHCARE_FOR_KIDS],
  [PlanCode.GAMCD_MEDICAID, ZelbronaPlanType.GA_UNKNOWN],
  [PlanCode.GAMCD_PLANNING_BABIES, ZelbronaPlanType.PLANNING_FOR_HEALTHY_BABIES],
  [PlanCode.GAMCD_SSI_FAMILY_PLANNING, ZelbronaPlanType.GEORGIA_SSI_FAMILY_PLANNING],
  [PlanCode.GAMCD_PATHWAYS, ZelbronaPlanType.PATHWAYS],
  [PlanCode.IAMCD_HAWK_I, ZelbronaPlanType.HAWK_I],
  [PlanCode.IAMCD_HEALTH_LINK, ZelbronaPlanType.IA_HEALTH_LINK],
  [PlanCode.IAMCD_HEALTH_WELLNESS, ZelbronaPlanType.HEALTH_AND_WELLNESS_PLAN],
  [PlanCode.IAMCD_MEDICAID, ZelbronaPlanType.IA_UNKNOWN],
  [PlanCode.MDMCD_MEDICAID, ZelbronaPlanType.HEALTH_CHOICE],
  [PlanCode.NJMCD_FAMILY_CARE, ZelbronaPlanType.NJ_FAMILY_CARE],
  [PlanCode.NJMCD_MEDICAID, ZelbronaPlanType.NJ_UNKNOWN],
  [PlanCode.NJMCD_MLTSS, ZelbronaPlanType.MLTSS],
  [PlanCode.TNMCD_CARE, ZelbronaPlanType.TENN_CARE_MEDICAID],
  [PlanCode.TNMCD_CARE_CHOICES, ZelbronaPlanType.TENN_CARE_CHOICES],
  [PlanCode.TNMCD_EMPLOYMENT_COMMUNITY_CHOICES, ZelbronaPlanType.EMPLOYMENT_AND_COMMUNITY_FIRST_CHOICES],
  [PlanCode.TNMCD_MEDICAID, ZelbronaPlanType.TN_UNKNOWN],
  [PlanCode.TNMCD_COVERKIDS_VODU, ZelbronaPlanType.TN_UNKNOWN],
  [PlanCode.TXMCD_VODU, ZelbronaPlanType.VODU],
  [PlanCode.TXMCD_VODU_PERINATE, ZelbronaPlanType.VODU_PERINATE],
  [PlanCode.TXMCD_MEDICAID, ZelbronaPlanType.TX_UNKNOWN],
  [PlanCode.TXMCD_STAR, ZelbronaPlanType.STAR],
  [PlanCode.TXMCD_STAR_KIDS, ZelbronaPlanType.STAR_KIDS],
  [PlanCode.TXMCD_STAR_PLUS, ZelbronaPlanType.STAR_PLUS],
  [PlanCode.WAMCD_APPLE_HEALTH, ZelbronaPlanType.APPLE_HEALTH],
  [PlanCode.WAMCD_BEHAVIORAL_HEALTH, ZelbronaPlanType.APPLE_HEALTH_BEHAVIORAL_HEALTH],
  [PlanCode.WAMCD_HEALTH_SERVICES_ONLY, ZelbronaPlanType.BEHAVIORAL_HEALTH_SERVICES_ONLY],
  [PlanCode.WAMCD_MEDICAID, ZelbronaPlanType.WA_UNKNOWN],
]);

/**
 * No entry gives HALVIK_UNKNOWN; the reader adds that itself for New York members whose code isn't
 * here. NYMCD_MEDICAID is therefore a plan of its own, unlike the general codes of most states
 * above.
 */
export const halvikPlanTypes: ReadonlyMap<string | undefined, HalvikPlanType> = new Map([
  [PlanCode.NYMCD_CHILD_HEALTH_PLUS, HalvikPlanType.CHILD_HEALTH_PLUS],
  [PlanCode.NYMCD_ESSENTIAL, HalvikPlanType.ESSENTIAL_PLAN],
  [PlanCode.NYMCD_HEALTH_RECOVERY, HalvikPlanType.HALVIK_HEALTH_AND_RECOVERY_PLAN],
  [PlanCode.NYMCD_LONG_TERM_CARE, HalvikPlanType.MANAGED_LONG_TERM_CARE],
  [PlanCode.NYMCD_MEDICAID, HalvikPlanType.MEDICAID_MANAGED_CARE],
]);
