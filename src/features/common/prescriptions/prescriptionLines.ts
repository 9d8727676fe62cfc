/*
 * Turns a prescription into the texts that its row and its detail views show, taking the wording
 * from the label tree and the values from the prescription. The summary and cost functions give
 * plain lines, the detail functions give pairs of title and value. Dates go through `formatDate`,
 * so one that can't be read becomes an empty text. The functions keep no state, and a changed
 * prescription or language shows only after they are called again.
 */
import { formatText } from "../../../app/base/formatLabel";
import { formatCurrency } from "../../../app/shared/texts";
import type { LabelTree } from "../../../labels/types";
import type { PrescriptionInfo } from "../../../types";
import { formatDate } from "./dateTexts";
import { getFullName } from "./getFullName";

export interface DetailRow {
  title: string;
  value: string;
}

/** For whom a prescription is, what it costs and who fills it. */
export function getSummaryLines({ pharmacy }: LabelTree, prescription: PrescriptionInfo, isFulfilledBy = true) {
  // The copay appears for specialty prescriptions only; the others get the "not available" text in
  // its place. With `isFulfilledBy` false the last line is left out altogether, while an unknown
  // pharmacy keeps the line with its label alone.
  const texts = pharmacy.prescriptionItem.content;
  const { estimatedCopay, fulfilledBy, isSpecialty, prescribedTo } = prescription;
  return [
    `${texts.for} ${getFullName(prescribedTo)}`,
    `${texts.dateOfBirth} ${formatDate(prescribedTo?.dob)}`,
    isSpecialty ? `${texts.costSpecialty} ${formatCurrency(estimatedCopay)}` : `${texts.costPbm} ${texts.notAvailable}`,
    ...(isFulfilledBy ? [`${texts.fulfilledBy} ${fulfilledBy ?? ""}`] : []),
  ];
}

/** The copay and the refills that remain, as a shorter `subText` of `PrescriptionItem`. */
export function getCostLines({ pharmacy }: LabelTree, prescription: PrescriptionInfo) {
  // Unlike the summary, this gives the copay for both kinds of prescription, and only the label
  // differs. No blank is added before the number of refills, so any gap has to come from the label
  // itself.
  const { costPbm, costSpecialty } = pharmacy.prescriptionItem.content;
  return [
    `${prescription.isSpecialty ? costSpecialty : costPbm} ${formatCurrency(prescription.estimatedCopay)}`,
    `${pharmacy.rapidRefill.details.refillsRemaining}${prescription.remainingRefills}`,
  ];
}

/**
 * Cuts the decimals off without rounding: "90.0" gives "90". A missing amount gives the empty
 * text, which `getSupply` takes as unknown.
 */
const wholePart = (amount = "") => amount.split(".")[0];

function getSupply({ pharmacy }: LabelTree, { supply }: PrescriptionInfo) {
  const { daysOnlyValue, value } = pharmacy.prescriptionDetails.supplyDetail;
  const [quantity, duration] = [wholePart(supply.quantity), wholePart(supply.duration)];
  // The duration decides: a quantity of "9" without days gives the empty text. With both, "90.0"
  // and "90" fill the longer label, and with days alone the shorter one.
  if (!duration) return "";
  return quantity ? formatText(value, quantity, duration) : formatText(daysOnlyValue, duration);
}

/** The rows of `PrescriptionDetails`. */
export function getPrescriptionDetailsData(labels: LabelTree, prescription: PrescriptionInfo): DetailRow[] {
  const texts = labels.pharmacy.prescriptionDetails;
  const { drugInfo, expirationDate, lastFilled, prescriber, remainingRefills, rxNumber } = prescription;
  const expiry = formatDate(expirationDate);
  // The label with a date is used only if the date can be read. Otherwise the bare number is
  // shown, so 2 refills without an expiry give "2".
  const refills = expiry ? formatText(texts.refillDetails.value, remainingRefills, expiry) : String(remainingRefills);
  // All six rows are returned even when a value is empty, so their order and number don't depend
  // on the prescription.
  return [
    { title: texts.rxDetail.title, value: rxNumber ?? "" },
    { title: texts.ndcDetail.title, value: drugInfo.ndcNumber ?? "" },
    { title: texts.supplyDetail.title, value: getSupply(labels, prescription) },
    { title: texts.refillDetails.title, value: refills },
    { title: texts.lastFilledDetail.title, value: formatDate(lastFilled) },
    { title: texts.prescriberDetail.title, value: getFullName(prescriber) },
  ];
}

/** The rows of `MedicaidPrescriptionDetails`: only those that have a value. */
export function getMedicaidDetailsData({ pharmacy }: LabelTree, prescription: PrescriptionInfo): DetailRow[] {
  const texts = pharmacy.prescriptionDetails;
  const { drugInfo, expirationDate, lastFilled, prescriber, rxNumber, supply } = prescription;
  // The amount is shown as sent, without `wholePart`, and a missing one gives an empty text
  // instead of a unit without a number. The filter below then drops that row.
  const withUnit = (label: string, amount?: string) => (amount ? formatText(label, amount) : "");
  return [
    { title: texts.rxDetail.title, value: rxNumber ?? "" },
    { title: texts.prescribedBy.title, value: getFullName(prescriber) },
    { title: texts.supplyDetail.title, value: withUnit(texts.supplyDetail.daysOnlyValue, supply.duration) },
    { title: texts.medicaidQuantity.title, value: withUnit(texts.medicaidQuantity.value, supply.quantity) },
    { title: texts.medicaidNdcDetail.title, value: drugInfo.ndcNumber ?? "" },
    { title: texts.medicaidLastFiledDate.title, value: formatDate(lastFilled) },
    { title: texts.medicaidExpirationDate.title, value: formatDate(expirationDate) },
  ].filter(({ value }) => value);
}
