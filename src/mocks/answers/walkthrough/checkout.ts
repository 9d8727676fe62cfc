/*
 * Turns a checked-out cart into orders, and reads and saves the medical profile. The cart's
 * selected prescriptions are split into pharmacy and specialty ids, those that were received go to
 * addOrder, and the answer lists the same ids by outcome. The medical profile lives in its
 * fixture, which saving changes in place, so that the next read shows it.
 */
import {
  Languages,
  type PlaceOrderDetails,
  type PrescriptionCart,
  PrescriptionCartCheckout,
  ShippingType,
} from "../../../types";
import { MOCK_GET_MEDICAL_PROFILES } from "../fixtures/medicalProfiles";
import { conditionsEs } from "../fixtures/medicalProfiles.es";
import { orderableIds } from "../fixtures/orderableIds";
import type { AnswerFunction, Json } from "../MockData";
import { addOrder } from "./orders";

/**
 * Takes the second id by its place in the list, so a change of order there would make another
 * prescription fail.
 */
const [, PROZAC] = orderableIds.homeDelivery;

const shippingCodes = {
  [ShippingType.NEXT_DAY_DELIVERY]: "D",
  [ShippingType.STANDARD_DELIVERY]: "B",
  [ShippingType.TWO_DAY_DELIVERY]: "J",
};

function addPharmacyOrder(ids: string[], { deliveryAddress, selectedShippingOption }: PrescriptionCart["pharmacy"]) {
  // The defaults also cover a cart without a shipping option. Number(null) is 0, so a missing cost
  // becomes "0.00" on the order, while the option inside it keeps null.
  const { cost = null, endDate = null, shippingType, startDate = null } = selectedShippingOption ?? {};
  addOrder(ids, {
    lineOfBusiness: "PBM",
    shippingCost: Number(cost).toFixed(2),
    shippingAddress: deliveryAddress as Json,
    shippingOption: {
      estimatedDeliveryDate: endDate,
      estimatedShippingDate: startDate,
      shippingCode: shippingType ? shippingCodes[shippingType] : null,
      shippingCost: cost,
    },
  });
}

function addSpecialtyOrder(ids: string[], { deliveryAddress, pickupAddress, storeId }: PrescriptionCart["specialty"]) {
  addOrder(ids, {
    lineOfBusiness: "SPECIALTY",
    shippedToStoreNumber: deliveryAddress ? null : storeId,
    shippingAddress: (deliveryAddress ?? pickupAddress) as Json,
    shippingOption: null,
  });
}

/** Receives the cart's prescriptions. For testers, Prozac fails when it is ordered with one-day shipping. */
export function placeOrder(body: string): Json {
  const { cart } = (JSON.parse(body) as PlaceOrderDetails).cartCheckout;
  // The parsed cart is plain data; the class works out from it which prescriptions are selected.
  const checkout = new PrescriptionCartCheckout(cart);
  const isOneDay = cart.pharmacy.selectedShippingOption?.shippingType === ShippingType.NEXT_DAY_DELIVERY;
  const pharmacyIds = checkout.selectedPharmacyPrescriptions.map(({ uniqueRxId }) => uniqueRxId);
  const specialtyIds = checkout.selectedSpecialtyPrescriptions.map(({ uniqueRxId }) => uniqueRxId);
  // Both conditions must hold. Prozac and one more by one-day shipping give one failed id and one
  // received; by standard shipping both are received.
  const failedIds = pharmacyIds.filter((id) => isOneDay && id === PROZAC);
  const receivedIds = pharmacyIds.filter((id) => !failedIds.includes(id));
  // addOrder puts its order at the top, so the pharmacy order ends up above the specialty one. It
  // adds nothing for an empty list, so a cart of one kind makes one order.
  addSpecialtyOrder(specialtyIds, cart.specialty);
  addPharmacyOrder(receivedIds, cart.pharmacy);

  const entries = (ids: string[]) => ids.map((uniqueRxId) => ({ uniqueRxId }));
  return {
    failedPharmacyOrders: entries(failedIds),
    failedSpecialtyOrders: [],
    successfulPharmacyOrders: entries(receivedIds),
    successfulSpecialtyOrders: entries(specialtyIds),
  };
}

export const getMedicalProfiles: AnswerFunction = (_body, _provider, _params, language) => {
  const profile = MOCK_GET_MEDICAL_PROFILES;
  if (language !== Languages.ES) return profile;
  // Translates copies, so the fixture stays in English for the next reader. A code without a
  // translation keeps its English name, and the codes themselves don't change, as
  // saveMedicalProfile matches on them.
  return {
    ...profile,
    defaultAllergies: profile.defaultAllergies.map((allergy) => ({
      ...allergy,
      allergyName: conditionsEs[allergy.allergyCode] ?? allergy.allergyName,
    })),
    defaultDiagnoses: profile.defaultDiagnoses.map((diagnosis) => ({
      ...diagnosis,
      diagnosisName: conditionsEs[diagnosis.diagnosisCode] ?? diagnosis.diagnosisName,
    })),
  };
};

export function saveMedicalProfile(body: string): void {
  const { allergyCode, diagnosisCode }: Record<string, Json[]> = JSON.parse(body);
  const profile = MOCK_GET_MEDICAL_PROFILES;
  // The request holds the full selection: a code that it leaves out is switched off, not kept.
  // Both lists must be there, even if empty.
  for (const allergy of profile.defaultAllergies) allergy.allergyIndicator = allergyCode.includes(allergy.allergyCode);
  for (const entry of profile.defaultDiagnoses) entry.diagnosisIndicator = diagnosisCode.includes(entry.diagnosisCode);
  profile.medicalProfileSetup = true;
}
