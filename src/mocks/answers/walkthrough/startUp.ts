/*
 * Builds the start-up content once, when the module loads, by laying new `deeplinks` over the
 * fixture. The fixture's own links are replaced as a whole; only its `planSpecificLinks` are
 * carried over, with their addresses converted. Except for `baseUrl` and `voduRewardsSso`, the
 * links pass through `sampleAddress`.
 */
import { MOCK_APP_INIT } from "../fixtures/startUp";
import type { Json, JsonRecord } from "../MockData";
import { sampleAddress } from "../sampleAddress";

/**
 * Without a path this is the root of the site, with its closing slash.
 */
const site = (path = "") => sampleAddress(`https://www.zelbrona.example/${path}`);

/**
 * Keyed by two-letter state code. A state added here gets a website link and a set of directory
 * links, among them one for a plan that isn't known, such as `GA_UNKNOWN`.
 */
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

/**
 * Serves doctors and pharmacies alike; "ALL" takes the place of a plan where none is chosen.
 */
const linkDirectory = (plan: string) =>
  sampleAddress(`https://directory.example/?brand=ZLB&alphaprefix=ZKA&plan=${plan}`);

/**
 * One link per state, with only the first letter of the code kept as a capital: `GA` gives
 * `visitWebsiteGa`.
 */
const websites = Object.fromEntries(
  Object.keys(plans).map((state) => [`visitWebsite${state[0]}${state[1].toLowerCase()}`, site(state)]),
);

/**
 * Pairs of plan and address, which `startUpContent` turns back into an object.
 */
const benefits = Object.entries(MOCK_APP_INIT.deeplinks.planSpecificLinks).map(([plan, address]) => [
  plan,
  sampleAddress(address),
]);

/** The start-up content with an address for every web page. */
export const startUpContent: Json = {
  ...MOCK_APP_INIT,
  deeplinks: {
    ...websites,
    baseUrl: "https://www.zelbrona.example",
    changePcp: site("change-doctor"),
    checkSymptoms: sampleAddress("https://symptoms.example"),
    communityResources: sampleAddress("https://community.example"),
    contactInfoPortal: site("contact-information"),
    familyHealth: site("family-health"),
    findDoctor: linkDirectory("ALL"),
    findDoctorPlanSpecificLinks: linkPlans(linkDirectory),
    findPharmacy: site("pharmacies"),
    findPharmacyPlanSpecificLinks: linkPlans(linkDirectory),
    healthScreener: site("health-screener"),
    managePharmacy: sampleAddress("https://pharmacy.example"),
    messageUs: site("messages"),
    myHealthDashboard: site("health"),
    planSpecificLinks: Object.fromEntries(benefits),
    programs: site("programs"),
    requestCall: site("request-call"),
    visitWebsite: site(),
    voduRewardsSso: "https://gateway.example.com/secure/sso/zizidavuriz",
    wasteFraudAbuse: site("fraud"),
  },
};
