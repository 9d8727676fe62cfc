/*
 * Walks the app along fixed roads, to reach pages that depend on what an earlier page or a
 * parameter gives them. Each road starts on a home of its own, and its steps share that one
 * browser page, so a step relies on where the step before it left the app. Plain steps only lead
 * on; pairs also wait for their route, then check the page in the asked language. Faults are
 * gathered and returned, while a step that throws ends the walk.
 */
import type { Page } from "playwright-core";
import type { Languages } from "../../src/types";
import { checkPage } from "./checkPage";
import { type HomeOptions, mountDashboard, openHome, openRoute } from "./dashboard";
import { inApp } from "./pages";

/** On the way: a route, a control to press or an entry. To check: a route, after the control or parameters for it. */
type Step = string | RegExp | ((page: Page) => Promise<void>) | [RegExp | Record<string, unknown>, string];

const dashboard = "engagement/dashboardScreen";
const plans = "engagement/actionPlans";
const news = "engagment/healthNewsDetail";

/**
 * Handed to the edit pages as `editablePaymentMethod`, in place of a card chosen on the page
 * before.
 */
const card = { accountName: "Amex 6012", accountNumber: "6012", expirationDate: "09/2040", paymentType: "CREDIT_CARD" };
const address = {
  addressType: "ALTERNATE_ADDRESS",
  city: "Fernbridge",
  state: "VA",
  streetAddress1: "77 Juniper Court",
  zipCode: "23218",
};

/** The pages that show what the page before hands them. */
const roads: Record<string, Step[]> = {
  "orders and claims": [
    "CheckOrderStatus",
    [/^Filter$/, "MedicaidFilters"],
    "CheckOrderStatus",
    [/^Sort$/, "MedicaidSorters"],
    "CheckOrderStatus",
    [/Order Number: 20482291/, "OrderDetails"],
    "CheckOrderStatus",
    [/Order Number: 20482047/, "OrderDetails"],
    [/^View Store Details$/, "StoreDetails"],
    "MyPharmacyClaims",
    [/^Filter$/, "ClaimFilters"],
    "MyPharmacyClaims",
    [/^Sort$/, "ClaimSorters"],
    "MyPharmacyClaims",
    [/^ZOD Pharmacy/, "ClaimDetails"],
    "MyMedicalClaims",
    [/^Desmond Okafor/, "ClaimDetails"],
    [{ clientPayAmount: "$1,180.00", totalClaimValue: "$1,225.50", userPayAmount: "$45.50" }, "TotalClaimsCovered"],
  ],
  checkout: [
    "ActionablePrescriptions",
    /^Add .*celebrex/,
    [/^View Cart$/, "PrescriptionsCartLandingPage"],
    [/^Checkout$/, "ReviewOrder"],
    [/^Edit Shipping Address$/, "ReviewOrderAddressListing"],
    "ReviewOrder",
    [/^Edit Delivery Date$/, "ShippingOptions"],
    "ReviewOrder",
    [/^Edit Payment Method$/, "ChangeReviewOrderPaymentMethod"],
    [{ editablePaymentMethod: card }, "EditReviewOrderPaymentMethod"],
    [{ addressToEdit: address }, "ReviewOrderEditAddress"],
    "ReviewOrder",
    [/^Next$/, "ReviewOrder"],
    /^Allergies/,
    /Penicillin/,
    [/^Next$/, "ReviewOrder"],
    [/^Submit Order$/, "Confirmation"],
  ],
  "a pickup": [
    "ActionablePrescriptions",
    /^Add .*zetia/,
    /^View Cart$/,
    /^Checkout$/,
    [/^Store Pickup/, "ReviewOrder"],
    /^Select a Store$/,
    (page) => page.getByRole("textbox", { name: /^Search by/ }).fill("Fern"),
    /^Fernbridge, VA/,
    [/^Search$/, "ReviewOrderPharmacySearchResults"],
    [/^Show Map$/, "ReviewOrderPharmacySearchResults"],
  ],
  profile: [
    "ContactInfoAccountRecovery",
    [/^\(515\) 555-0117/, "ContactInfoEditAccountRecovery"],
    "CommunicationPreferences",
    [/^Payment Notices/, "PaymentNotifications"],
    [{ editablePaymentMethod: card }, "ProfileEditCreditCard"],
    "FindCare",
    [/^Find Doctors/, "DoctorsHospitals"],
  ],
  "news, rewards and programmes": [
    "engagment/healthNewsSearchScreen",
    [/^Trending/, "engagement/HealthNewsTopicLandingPage"],
    [/^Ten Minutes Is a Real Walk/, `${news}/article`],
    /^Back$/,
    [/^(Mind.*)?Breathe Along With Us/i, `${news}/video`],
    [{ topicId: "REC0040301" }, `${news}/recipe`],
    [{ query: "lentil" }, "engagment/healthNewsSearchResultsScreen"],
    "engagement/badgesScreen",
    [/^Participate/, "engagement/aboutBadgesScreen"],
    "engagement/earnRewardsDollars",
    [/^View Activity/, "engagement/rewardsDollarsActivities"],
    "programs/dashboard",
    [/^Well-Being Coach/i, "engagement/programDetail"],
    "engagement/phgProgram",
    [/^View Results$/, "engagement/phgProgram/guidelines"],
    [/^Steps to Safer Care/, "engagement/phgProgram/patientSafety"],
  ],
  "questionnaires, care plans and calls": [
    [{ questionnaireId: "Questionnaire_8" }, "engagement/welcomeViewScreen"],
    [{ index: 0, questionnaireId: "Questionnaire_18" }, "engagement/digitalQuestionnaire"],
    "engagement/carePlanStart",
    [/^View Plan/, "engagement/carePlanGoals"],
    [/^Book your follow-up visit/, "engagement/carePlanGoalDetails"],
    [{ id: "CPCC_GIT" }, "/pharmacy/cpcc"],
  ],
  "action plans and trackers": [
    dashboard,
    [/^Steps [\d,]+$/i, "healthDashboard/manageDeviceSource/landing"],
    `${plans}/select`,
    [/Eat Healthy/, `${plans}/setup`],
    [/^Start Now$/, "actionPlans/progress"],
    [/Step 1:/, `${plans}/step`],
    [/More Vegetables/, `${plans}/challenge`],
    [{ mealPlanId: "SimpleMeals-5day" }, `${plans}/mealplan`],
    [{}, `${plans}/change`],
    [{}, dashboard],
    "healthDashboard/manageDeviceSource/add",
    [/^Garmin Connect/, "healthDashboard/manageDeviceSource/conflict"],
  ],
};

/**
 * Joins the four roles into one locator, so a road can name a control without telling its role. If
 * several match, the first in the document is clicked, which makes the order on the page matter
 * for loose patterns.
 */
function press(page: Page, name: RegExp) {
  const roles = ["button", "link", "radio", "switch"] as const;
  const controls = roles.map((role) => page.getByRole(role, { name })).reduce((all, one) => all.or(one));
  return controls.first().click();
}

/**
 * Follows the chosen route of each nested navigator down to the innermost one and compares only
 * that name. For a tab that holds a stack, the stack's current screen counts, not the tab. While
 * there is no navigator or state yet, the name stays empty and the wait goes on. The function runs
 * in the browser, so the wanted name has to be passed in as an argument.
 */
const isAt = (page: Page, name: string) =>
  page.waitForFunction((name) => {
    let route = { name: "", state: __bench.context.getNavigationHandler().__getNavigator()?.navigationState };
    while (route.state) route = route.state.routes[route.state.index] as typeof route;
    return route.name === name;
  }, name);

const switchTo = (page: Page, language: `${Languages}`) =>
  inApp(page, (context, next) => context.appStateActions.languages.updateSelectedLanguage(next as Languages), language);

export const roadNames = Object.keys(roads);

/** Lists what is wrong with the pages of a road. */
export async function walkWithParams(road: string, { language = "EN", ...options }: HomeOptions = {}) {
  // The language is held back from the home, since the patterns of the roads match English names.
  const page = await openHome(options);
  await mountDashboard(page);
  const faults: string[] = [];
  // The index counts the steps that only lead on as well, so a fault's number is the step's place
  // in its road, from 0.
  for (const [index, step] of roads[road].entries()) {
    if (typeof step === "string") await openRoute(page, step);
    else if (step instanceof RegExp) await press(page, step);
    else if (typeof step === "function") await step(page);
    else {
      const [way, route] = step;
      // A pattern presses a control of the current page, and the route is then what the press
      // should lead to. Anything else is the parameters with which the route is opened directly;
      // `{}` opens it with none set.
      await (way instanceof RegExp ? press(page, way) : openRoute(page, route, way));
      // The route must be in front before the language changes, or the check could run on the page
      // before it.
      await isAt(page, route);
      await switchTo(page, language); // the road is walked in English
      // Faults carry the road, the step and the route: `checkout 2, PrescriptionsCartLandingPage`
      // is the third step of that road.
      faults.push(...(await checkPage(page, `${road} ${index}, ${route}`)));
      // Back to English before the next step, whose pattern would otherwise miss the translated
      // controls.
      await switchTo(page, "EN");
    }
  }
  return faults;
}
