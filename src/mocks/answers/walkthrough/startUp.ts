import { MOCK_APP_INIT } from "../fixtures/startUp";
import type { Json, JsonRecord } from "../MockData";

const SITE = "https://www.zelbrona.example";

const plans = {
  GA: [
    "GEORGIA_FAMILIES_MEDICAID",
    "GEORGIA_FAMILIES_MEDICAID_PEACHCARE_FOR_KIDS",
    "GEORGIA_FAMILIES_360",
    "PLANNING_FOR_HEALTHY_BABIES",
    "GEORGIA_SSI_FAMILY_PLANNING",
  ],
  IA: ["IA_HEALTH_LINK", "HAWK_I", "HEALTH_AND_WELLNESS_PLAN"],
  MD: ["HEALTH_CHOICE"],
  NJ: ["NJ_FAMILY_CARE", "MLTSS"],
  TN: ["TENN_CARE_MEDICAID", "TENN_CARE_CHOICES", "EMPLOYMENT_AND_COMMUNITY_FIRST_CHOICES"],
  TX: ["STAR", "STAR_KIDS", "STAR_PLUS", "VODU", "VODU_PERINATE"],
  WA: ["APPLE_HEALTH", "APPLE_HEALTH_BEHAVIORAL_HEALTH", "BEHAVIORAL_HEALTH_SERVICES_ONLY"],
};

/** One page per plan, by state. */
const linkPlans = (getUrl: (plan: string) => string): JsonRecord =>
  Object.fromEntries(
    Object.entries(plans).map(([state, names]) => [
      state,
      Object.fromEntries([...names, `${state}_UNKNOWN`].map((plan) => [plan, getUrl(plan)])),
    ]),
  );

const linkDirectory = (plan: string) => `https://directory.example/?brand=ZLB&alphaprefix=ZKA&plan=${plan}`;

const websites = Object.fromEntries(
  Object.keys(plans).map((state) => [`visitWebsite${state[0]}${state[1].toLowerCase()}`, `${SITE}/${state}`]),
);

const { deeplinks, ...content } = MOCK_APP_INIT;

/** The start-up content with an address for every web page. Nobody answers there: the names are reserved for examples. */
export const startUpContent: Json = {
  ...content,
  deeplinks: {
    ...deeplinks,
    ...websites,
    changePcp: `${SITE}/change-doctor`,
    checkSymptoms: "https://symptoms.example",
    communityResources: "https://community.example",
    contactInfoPortal: `${SITE}/contact-information`,
    familyHealth: `${SITE}/family-health`,
    findDoctor: linkDirectory("ALL"),
    findDoctorPlanSpecificLinks: linkPlans(linkDirectory),
    findPharmacy: `${SITE}/pharmacies`,
    findPharmacyPlanSpecificLinks: linkPlans(linkDirectory),
    healthScreener: `${SITE}/health-screener`,
    managePharmacy: "https://pharmacy.example",
    messageUs: `${SITE}/messages`,
    myHealthDashboard: `${SITE}/health`,
    programs: `${SITE}/programs`,
    requestCall: `${SITE}/request-call`,
    visitWebsite: SITE,
    wasteFraudAbuse: `${SITE}/fraud`,
  },
};
