/*
 * Tables of sample prescriptions pin down which ones can be ordered in the app, refilled by
 * themselves or marked as needing renewal, and how their names read. Each sample holds just the
 * fields that its rule reads, and undefined stands for a missing prescription, which every rule
 * tested with it must survive without throwing. The cart helpers come through the same module, so
 * they are tested here too.
 */
import { initialCart, type PrescriptionInfo } from "../../../types";
import * as rules from "./eligibility";

type Prescription = Partial<PrescriptionInfo>;

const refill = { refill: true };

// A refused digital refill counts for specialty prescriptions alone: the first row has
// `acceptDigitalRefill: false` and is still eligible. Accepting the app isn't enough either, since
// a refill or renewal must be due.
test.each<[string, Prescription | undefined, boolean]>([
  ["home delivery", { eligibility: { acceptDigitalRefill: false, refill: true } }, true],
  ["home delivery, to renew", { eligibility: { renew: true } }, true],
  ["specialty, by phone only", { eligibility: refill, isSpecialty: true }, false],
  ["specialty, by phone only, to renew", { eligibility: { renew: true }, isSpecialty: true }, false],
  ["specialty, in the app", { eligibility: { ...refill, acceptDigitalRefill: true }, isSpecialty: true }, true],
  ["nothing due", { eligibility: { acceptDigitalRefill: true } }, false],
  ["no prescription", undefined, false],
])("refill or renewal in the app: %s", (_name, prescription, isEligible) => {
  expect(rules.isEligibleForRefillOrRenew(prescription)).toBe(isEligible);
});

test.each<[Prescription | undefined, boolean]>([
  [{ autoPrescriptionPreferences: { isAutoRenewEligible: true } }, true],
  [{ autoPrescriptionPreferences: { isAutoRefillEligible: true }, isSpecialty: true }, false],
  [{ autoPrescriptionPreferences: { isAutoRefillEnrolled: true } }, false],
  [undefined, false],
])("automatic refill or renewal of %j", (prescription, isEligible) => {
  expect(rules.isEligibleForAutoRefillOrAutoRenew(prescription)).toBe(isEligible);
});

// The refill status wins whenever it isn't empty. "Available now" stays as it is for a refill, but
// as a renewal status it turns into "Requires renewal".
test.each([
  ["Future Fill", "Available now", "Future Fill"],
  ["Available now", "", "Available now"],
  ["", "Available now", "Requires renewal"],
  ["", "Waiting for your doctor", "Waiting for your doctor"],
  ["", "", ""],
])("refill status %j and renew status %j show %j", (refillStatus, renewStatus, shown) => {
  const prescription = { refillStatus, renewStatus };
  expect(rules.getPrescriptionRefillRenewStatus(prescription)).toBe(shown);
  expect(rules.isPrescriptionRequiringRenewal(prescription)).toBe(shown === "Requires renewal");
});

test("names of a prescription and of none", () => {
  const prescription = { drugInfo: { dosage: "20 MG", form: "film-coated TABLET", name: "Lipitor" } };
  expect(rules.getPrescriptionNameWithDosage(prescription)).toBe("Lipitor 20 mg Film-coated TABLET ");
  expect(rules.getDrugName(prescription)).toBe("Lipitor 20 MG film-coated TABLET");
  // Three blanks remain, because the separators are written even when name, dosage and form are
  // all empty.
  expect(rules.getPrescriptionNameWithDosage(undefined)).toBe("   ");
  expect(rules.getDrugName({})).toBe("");
});

test("the cart is searched by the prescription's id, and a half may be missing", () => {
  const inCart = { uniqueRxId: "1" } as PrescriptionInfo;
  const { pharmacy } = initialCart;
  const cart = { pharmacy: { ...pharmacy, prescriptionRenewals: [inCart] } };
  expect(rules.prescriptionInCart(cart, { uniqueRxId: "1" })).toBe(true);
  expect(rules.prescriptionInCart(cart, { uniqueRxId: "2" })).toBe(false);
  expect(rules.prescriptionsCount(cart)).toBe(1);
  expect(rules.prescriptionsCount(initialCart)).toBe(0);
});
