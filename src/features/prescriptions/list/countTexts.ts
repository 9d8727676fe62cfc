import { formatText } from "../../../app/base/formatLabel";
import type { LabelTree } from "../../../labels/types";
import type { PrescriptionInfo } from "../../../types";
import { isEligibleForRefill } from "../../common/prescriptions";

type Texts = LabelTree["pharmacy"]["prescriptions"]["prescriptionsCount"];

/** The lines above a list that say how much it holds. */
export interface CountTexts {
  heading?: string;
  line?: string;
}

export const nounFor = (texts: Texts, count: number) => (count === 1 ? texts.prescription : texts.prescriptions);

/** "6 months" wants "last" before it; "last 30 days" and "past year" don't. */
const needsLast = (dateRange: string) => /^\d/.test(dateRange);

/** Such as "4 total in the last 6 months." */
export const describeInRange = (texts: Texts, count: number, noun: string, dateRange: string) =>
  formatText(needsLast(dateRange) ? texts.prescriptionsInTheLast : texts.prescriptionsInThe, count, noun, dateRange);

export function getActionableCount(texts: Texts, prescriptions: PrescriptionInfo[], dateRange?: string): CountTexts {
  if (!prescriptions.length) {
    return dateRange
      ? { heading: texts.noRefillsAvailable, line: formatText(texts.youHave0Prescriptions, dateRange) }
      : {};
  }
  const ready = prescriptions.filter(isEligibleForRefill).length;
  return {
    heading: ready ? formatText(texts.readyForRefill, ready, nounFor(texts, ready)) : undefined,
    line: dateRange && describeInRange(texts, prescriptions.length, texts.total, dateRange),
  };
}

export function getNonActionableCount(texts: Texts, { length }: PrescriptionInfo[], dateRange?: string): CountTexts {
  if (!dateRange) return {};
  const noun = length > 1 ? texts.prescriptions : texts.prescription;
  const text = formatText(texts.nonActionableCount, length, noun, needsLast(dateRange) ? texts.last : "", dateRange);
  return { heading: text.replace("  ", " ") };
}
