/*
 * Names the states and, within each, the plans that a person can pick when looking for a doctor.
 * Both tables share one set of state codes, and the find-a-doctor labels take them over unchanged,
 * so a name edited here changes there too.
 */
import type { KeyedTexts } from "../KeyedTexts";

/**
 * Both tables must have an entry for each code, so adding a state here fails to compile until its
 * plans and its name are filled in. TN belongs to this set although the renewal texts have no
 * block for it.
 */
type State = "DC" | "GA" | "IA" | "MD" | "NJ" | "TN" | "TX" | "WA";

// Plans and states have the same names in both languages.

/** By state, then by the key of the plan's find-a-doctor link. */
export const planNames: Record<State, KeyedTexts> = {
  DC: {
    DC_HEALTHY_FAMILIES: "DC Healthy Families",
    DC_HEALTHCARE_ALLIANCE: "DC Healthcare Alliance",
    IMMIGRANT_CHILDRENS_PROGRAM: "Immigrant Children's Program",
  },
  GA: {
    GEORGIA_FAMILIES_MEDICAID: "Georgia Families Medicaid",
    GEORGIA_FAMILIES_MEDICAID_PEACHCARE_FOR_KIDS: "Georgia Families PeachCare for Kids",
    GEORGIA_FAMILIES_360: "Georgia Families 360",
    PLANNING_FOR_HEALTHY_BABIES: "Planning for Healthy Babies",
    GEORGIA_SSI_FAMILY_PLANNING: "Georgia SSI Family Planning",
  },
  IA: {
    IA_HEALTH_LINK: "IA Health Link",
    HAWK_I: "Hawk-i",
    HEALTH_AND_WELLNESS_PLAN: "Iowa Health and Wellness Plan",
  },
  MD: {
    HEALTH_CHOICE: "HealthChoice",
  },
  NJ: {
    NJ_FAMILY_CARE: "NJ FamilyCare",
    MLTSS: "Managed Long Term Services and Supports (MLTSS)",
  },
  TN: {
    TENN_CARE_MEDICAID: "TennCare Medicaid",
    TENN_CARE_CHOICES: "TennCare CHOICES",
    EMPLOYMENT_AND_COMMUNITY_FIRST_CHOICES: "Employment and Community First CHOICES",
  },
  TX: {
    STAR: "STAR",
    STAR_KIDS: "STAR Kids",
    STAR_PLUS: "STAR+PLUS",
    VODU: "VODU",
    VODU_PERINATE: "VODU Perinate",
  },
  WA: {
    APPLE_HEALTH: "Apple Health",
    APPLE_HEALTH_BEHAVIORAL_HEALTH: "Apple Health with Behavioral Health",
    BEHAVIORAL_HEALTH_SERVICES_ONLY: "Behavioral Health Services Only",
  },
};

/**
 * DC and WA would both read "Washington" without the "D.C.", so keep the two apart.
 */
export const stateNames: Record<State, string> = {
  DC: "Washington, D.C.",
  GA: "Georgia",
  IA: "Iowa",
  MD: "Maryland",
  NJ: "New Jersey",
  TN: "Tennessee",
  TX: "Texas",
  WA: "Washington",
};
