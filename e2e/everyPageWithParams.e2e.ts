import type { Page } from "playwright-core";
import type { Languages } from "../src/types";
import { LARGE_TEXT } from "./support/app";
import { checkPage } from "./support/checkPage";
import { openHome } from "./support/dashboard";
import { inApp, loadDashboard, openPage } from "./support/pages";

/** A route to open, a control to press, or a control and the route that it leads to, which is then checked. */
type Step = string | RegExp | [RegExp, string];

const dashboard = "engagement/dashboardScreen";
const plans = "engagement/actionPlans";
const news = "engagment/healthNewsDetail";

/** Pages that show what the page before hands them get it as they do from a member. */
const roads: Record<string, Step[]> = {
  "orders and claims": [
    "CheckOrderStatus",
    [/^Filter$/, "MedicaidFilters"],
    "CheckOrderStatus",
    [/^Sort$/, "MedicaidSorters"],
    "CheckOrderStatus",
    [/Prescription: CELEBREX/, "OrderDetails"],
    "CheckOrderStatus",
    /Order Number: 20482047/,
    [/^View Store Details$/, "StoreDetails"],
    "MyPharmacyClaims",
    [/^Filter$/, "ClaimFilters"],
    "MyPharmacyClaims",
    [/^Sort$/, "ClaimSorters"],
    "MyPharmacyClaims",
    [/^ZOD Pharmacy/, "ClaimDetails"],
    "MyMedicalClaims",
    [/^Desmond Okafor/, "ClaimDetails"],
    "ClaimsLandingPage",
    [/Total Claims Covered.*\$\d{3}/i, "TotalClaimsCovered"],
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
    [/^Edit payment method, Amex/, "EditReviewOrderPaymentMethod"],
    "ReviewOrder",
    [/^Next$/, "ReviewOrder"],
    /^Allergies/,
    /^Penicillin$/,
    [/^Next$/, "ReviewOrder"],
    [/^Submit Order$/, "Confirmation"],
  ],
  profile: [
    "ContactInfoAccountRecovery",
    [/^\(515\) 555-0117/, "ContactInfoEditAccountRecovery"],
    "CommunicationPreferences",
    [/^Payment Notices/, "PaymentNotifications"],
    "ProfilePharmacyPaymentMethod",
    [/^Edit payment method, Amex/, "ProfileEditCreditCard"],
    "FindCare",
    [/^Doctors/, "DoctorsHospitals"],
  ],
  "news, rewards and programmes": [
    "engagment/healthNewsSearchScreen",
    [/^Trending/, "engagement/HealthNewsTopicLandingPage"],
    [/^Ten Minutes Is a Real Walk/, `${news}/article`],
    /^Back$/,
    [/^(Mind.*)?Breathe Along With Us/i, `${news}/video`],
    /^Back$/,
    [/^(?!save).*(Soup|Tacos)/, `${news}/recipe`],
    "engagement/badgesScreen",
    [/^Participate/, "engagement/aboutBadgesScreen"],
    "engagement/earnRewardsDollars",
    [/^Eat/, "engagement/rewardsDollarsActivities"],
    "programs/dashboard",
    [/^Well-Being Coach/i, "engagement/programDetail"],
  ],
  "action plans and trackers": [
    dashboard,
    [/^Steps [\d,]+$/i, "healthDashboard/manageDeviceSource/landing"],
    `${plans}/select`,
    [/Eat Healthy/, `${plans}/setup`],
    [/^Start Now$/, "actionPlans/progress"],
    [/Step 1:/, `${plans}/step`],
    [/More Vegetables/, `${plans}/challenge`],
    "healthDashboard/manageDeviceSource/add",
    [/^Garmin Connect/, "healthDashboard/manageDeviceSource/conflict"],
  ],
};

function press(page: Page, name: RegExp) {
  const roles = ["button", "link", "radio", "switch"] as const;
  const controls = roles.map((role) => page.getByRole(role, { name })).reduce((all, one) => all.or(one));
  return controls.first().click();
}

const isAt = (page: Page, name: string) =>
  page.waitForFunction((name) => {
    let route = { name: "", state: __bench.context.getNavigationHandler().__getNavigator()?.navigationState };
    while (route.state) route = route.state.routes[route.state.index] as typeof route;
    return route.name === name;
  }, name);

const switchTo = (page: Page, language: `${Languages}`) =>
  inApp(page, (context, next) => context.appStateActions.languages.updateSelectedLanguage(next as Languages), language);

describe.each([
  ["in English", {}, "EN"],
  ["in Spanish, at 200 % text on a narrow phone", LARGE_TEXT, "ES"],
] as const)("%s", (_title, options, language) => {
  test.each(Object.keys(roads))("the pages of %s are accessible and cut off no word", async (road) => {
    const page = await openHome(options);
    await inApp(page, loadDashboard, null);
    const faults: string[] = [];
    for (const [index, step] of roads[road].entries()) {
      if (typeof step === "string") await inApp(page, openPage, [step]);
      else if (step instanceof RegExp) await press(page, step);
      else {
        const [control, route] = step;
        await press(page, control);
        await isAt(page, route);
        await switchTo(page, language); // the road is walked in English
        faults.push(...(await checkPage(page, `${road} ${index}, ${route}`)));
        await switchTo(page, "EN");
      }
    }
    expect(faults).toEqual([]);
  });
});
