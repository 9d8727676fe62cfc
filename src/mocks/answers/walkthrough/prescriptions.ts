/*
 * Builds the sample member's prescriptions from two fixtures and holds them as the shared list
 * that orders, claims and enrollments read and change. Over each fixture entry go the member's own
 * details and then, for the actionable ones, the changes for its drug, so the later layer wins.
 * The others get their index added to their id and, for the first few, a saving. The lists are
 * built once on import; later changes are made in place.
 */
import { OpportunityType } from "../../../types";
import { nonActionablePrescriptions } from "../fixtures/nonActionablePrescriptions";
import { MOCK_GET_PRESCRIPTIONS } from "../fixtures/prescriptions";
import type { Json } from "../MockData";
import { writtenOn } from "../writtenOn";

type Fields = Record<string, Json>;

const actionable = MOCK_GET_PRESCRIPTIONS.actionablePrescriptions as Fields[];
/**
 * The first prescription decides who the sample member is; the rest take over these three fields.
 */
const { memberUid, patientName, prescribedTo } = actionable[0];
const ofMember = { memberUid, patientName, prescribedTo };

/**
 * The last fill stands both at the top and inside fillDetails, so this sets the two together to
 * keep them alike.
 */
const filledOn = (lastFilled: string, remainingRefills: number) => ({
  expirationDate: "2020-12-31",
  fillDetails: { acceptDigitalRefill: true, lastFilled, remainingRefills },
  lastFilled,
});

/**
 * Eligible but not yet enrolled, which leaves the enrollment for the member to make;
 * saveEnrollment then replaces the inner object.
 */
const canBeAutomatic = {
  autoPrescriptionPreferences: {
    isAutoRefillEligible: true,
    isAutoRefillEnrolled: false,
    isAutoRenewEligible: true,
    isAutoRenewEnrolled: false,
  },
};

/** By drug. All that can be ordered is recent, so that the list opens with as much as the quick refill counts. */
const changes = writtenOn<Record<string, Fields>>("2020-03-20", {
  ZETIA: { ...filledOn("2019-12-30", 3), prescriptionStatus: "Ready for refill", renewEligible: false },
  ASPRIN: { dosageDirections: "Take as directed.", prescriptionStatus: "Ready for refill", renewEligible: false },
  TYLENOL: { ...filledOn("2020-03-04", 0), prescriptionStatus: "Requires renewal", refillEligible: false },
  BUPROPION: { prescriptionStatus: "In process", refillStatus: "In process" },
  CITALOPRAM: {
    fillDetails: { acceptDigitalRefill: false, lastFilled: "2019-11-18", remainingRefills: 2 },
    fulfilledBy: "CorvantixRx Specialty Pharmacy",
    prescriptionStatus: "Active",
    refillStatus: "Please call for refill",
    specialty: true,
  },
  ADDERALL: { prescriptionStatus: "Inactive" },
  MADDERALL: { prescriptionStatus: "Inactive" },
  CELEBREX: {
    ...filledOn("2020-02-21", 2),
    ...canBeAutomatic,
    prescriptionStatus: "Ready for refill",
    refillEligible: true,
    renewEligible: false,
  },
  PROZAC: { ...filledOn("2020-01-17", 0), ...canBeAutomatic, prescriptionStatus: "Requires renewal" },
});

const { CHANNEL_CHOICE, CHOICE, COMPLETE, RXM90 } = OpportunityType;

/** The first four of the other prescriptions have one each. */
const opportunityTypes = [CHOICE, COMPLETE, RXM90, CHANNEL_CHOICE];

function getOpportunity(index: number): Json {
  // The first fixture entry serves as the pattern for every saving; only the id and the type
  // differ.
  const [{ opportunity }] = nonActionablePrescriptions as { opportunity: Fields }[];
  const opportunityType = opportunityTypes[index];
  // Index 1 gives the id "70416" and the second type. From index 4 on there is no type, so the
  // prescription has no saving.
  return opportunityType ? { ...opportunity, opportunityId: String(70415 + index), opportunityType } : null;
}

/** All are the sample member's own. */
export const prescriptions = {
  actionablePrescriptions: actionable.map((item) => ({
    ...item,
    ...ofMember,
    ...changes[(item.drugInfo as { name: string }).name],
  })),
  // Moved by a year more, these are recent too.
  nonActionablePrescriptions: writtenOn("2019-03-20", nonActionablePrescriptions as Fields[]).map((item, index) => ({
    ...item,
    ...ofMember,
    fulfilledBy: "ZOD Pharmacy",
    opportunity: getOpportunity(index),
    uniqueRxId: `${item.uniqueRxId}${index}`,
  })),
};

/** The pharmacy works on them: they can't be ordered again. */
export function putOnOrder(...uniqueRxIds: unknown[]) {
  const onOrder = {
    prescriptionStatus: "In process",
    refillEligible: false,
    refillStatus: "In process",
    renewEligible: false,
    renewStatus: "",
  };
  // Goes through both lists, since an order can come from the cart or from a saving. The objects
  // are changed in place, so whoever holds one sees the new state; an unknown id changes nothing.
  for (const item of Object.values(prescriptions).flat() as Fields[]) {
    if (uniqueRxIds.includes(item.uniqueRxId)) Object.assign(item, onOrder);
  }
}

/** For the orders and claims that tell of it. */
export function findPrescription(drug: string): Fields {
  const all: Fields[] = prescriptions.actionablePrescriptions;
  // Looks by name among the actionable ones only, and returns the shared object itself, so callers
  // copy what they need.
  const found = all.find(({ drugInfo }) => (drugInfo as Fields).name === drug);
  // Orders and claims call this while they load, so a drug missing from the fixture shows at once
  // and not as an empty row.
  if (!found) throw new Error(`The sample member has no ${drug}`);
  return found;
}
