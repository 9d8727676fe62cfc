/*
 * Pins how server codes and texts become the app's own values. The cases mix known keys with
 * awkward ones: inherited property names, non-breaking spaces and repeated types. Each test calls
 * the exports directly and renders nothing.
 */
import {
  createServiceError,
  EnrollmentStatus,
  getRestriction,
  isPharmacyType,
  MemberPreferences,
  MemberPreferenceTypes,
  mapRefillStatus,
  mapRenewStatus,
  PaymentIndicator,
  RelationshipCode,
  StateCodes,
} from ".";

// A code without an entry comes back unchanged, and case counts: "RVAC" is mapped, "rvac" is not.
// "constructor" catches a lookup that would find members inherited from Object.prototype.
test.each([
  ["RVAC", "notAllowedYourCarePlan"],
  ["MNE", "nonEligibleMember"],
  ["rvac", "rvac"],
  ["constructor", "constructor"],
])("restriction %s", (code, restriction) => expect(getRestriction(code)).toBe(restriction));

test("values that the server spells in its own way", () => {
  // The separator is U+00A0; a value written with an ordinary space would look the same and fail
  // to match.
  expect(MemberPreferenceTypes.FULL_DRUG_NAME.split("\u00a0")).toEqual(["FULL", "DRUG", "NAME"]);
  expect(EnrollmentStatus.NOT_ENROLLED).toBe("NOT\u00a0ENROLLED");
  expect(EnrollmentStatus.NOT_AVAILABLE).toBe("NOT\u00a0AVAILABLE");
  expect([PaymentIndicator[0], RelationshipCode[9999]]).toEqual(["FULL_AMOUNT", "UNKNOW_RELATIONSHIP_CODE"]);
  expect(Object.values(StateCodes)).toHaveLength(51);
  expect(createServiceError("auth.401.06")).toEqual({ code: "auth.401.06" });
});

test("of two preferences of one type the later one counts", () => {
  const [first, second] = ["first", "second"].map((lineOfBusiness) => ({ type: "EOB", methods: [], lineOfBusiness }));
  const preferences = new MemberPreferences([first, second]);
  expect(preferences.getMemberPreference("EOB")).toBe(second);
  expect(preferences.memberPreferences).toEqual([first, second]);
  expect(preferences.commercialSettings.emailAddress).toBeUndefined();
  expect(["EOB", "PHARMACY_REFILL_REMINDERS", "anything"].map(isPharmacyType)).toEqual([false, true, true]);
});

test("status texts", () => {
  const refill = mapRefillStatus();
  expect(refill.size).toBe(16);
  expect([...refill.keys()].slice(-2)).toEqual(["Shipped to Prescriber", "Shipped to Other"]);
  // Each call has to build its own map, or this change would reach the next caller.
  refill.set("Canceled", "changed");
  expect(mapRefillStatus().get("Canceled")).toBe("Canceled");
  expect(["Available now", "Future Fill", ""].map((status) => mapRenewStatus().get(status))).toEqual([
    "Requires renewal",
    "Future Fill",
    "",
  ]);
});
