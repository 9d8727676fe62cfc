import { formatText } from "../../../app/base/formatLabel";
import type { LabelTree } from "../../../labels/types";
import type { PrescriptionInfo } from "../../../types";
import { isEligibleForRefill, isEligibleForRefillOrRenew } from "../../common/prescriptions";

type CartTexts = LabelTree["cartPage"]["subheading"];
type Texts = LabelTree["pharmacy"]["prescriptions"]["prescriptionsCount"];

/** The lines above a list that say how much it holds. */
export interface CountTexts {
  headings: string[];
  line?: string;
}

export const nounFor = (texts: Texts, count: number) => (count === 1 ? texts.prescription : texts.prescriptions);

/** "6 months" wants "last" before it; "last 30 days" and "past year" don't. */
const needsLast = (dateRange: string) => /^\d/.test(dateRange);

/** Such as "4 total in the last 6 months." */
export const describeInRange = (texts: Texts, count: number, noun: string, dateRange: string) =>
  formatText(needsLast(dateRange) ? texts.prescriptionsInTheLast : texts.prescriptionsInThe, count, noun, dateRange);

export const describeNone = (texts: Texts, dateRange: string) =>
  formatText(texts.youHave0Prescriptions, needsLast(dateRange) ? `${texts.last} ${dateRange}`.trim() : dateRange);

/** Refills and renewals together are what the landing page and the tab's badge count. */
function describeReady(texts: Texts, prescriptions: PrescriptionInfo[]) {
  const describe = ({ length }: PrescriptionInfo[], one: string, several: string) =>
    length ? [formatText(length === 1 ? one : several, length, nounFor(texts, length))] : [];
  const renewals = prescriptions.filter((item) => isEligibleForRefillOrRenew(item) && !isEligibleForRefill(item));
  return [
    ...describe(prescriptions.filter(isEligibleForRefill), texts.readyForRefillSingle, texts.readyForRefill),
    ...describe(renewals, texts.readyForRenewalSingle, texts.readyForRenewal),
  ];
}

/** How many prescriptions are in the cart; "%1" stands for the number. */
export function getCartCount({ manyPrescriptions, singularPrescription, zeroPrescription }: CartTexts, count: number) {
  return [zeroPrescription, singularPrescription][count] ?? manyPrescriptions;
}

export function getActionableCount(texts: Texts, prescriptions: PrescriptionInfo[], dateRange?: string): CountTexts {
  const { length } = prescriptions;
  const headings = describeReady(texts, prescriptions);
  if (!dateRange) return { headings };
  if (!length) return { headings: [texts.noRefillsAvailable], line: describeNone(texts, dateRange) };
  return { headings, line: describeInRange(texts, length, texts.total, dateRange) };
}

export function getNonActionableCount(texts: Texts, { length }: PrescriptionInfo[], dateRange?: string): CountTexts {
  if (!dateRange) return { headings: [] };
  const last = needsLast(dateRange) ? texts.last : "";
  const text = formatText(texts.nonActionableCount, length, nounFor(texts, length), last, dateRange);
  return { headings: [text.replace("  ", " ")] };
}
