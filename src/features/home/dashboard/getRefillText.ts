/*
 * Splits the prescriptions by isSpecialty, picks one of six label texts by kind and number, and
 * fills in the counts. An empty list gets no case of its own: it ends in the pharmacy plural with
 * 0, so a caller who wants no such sentence must check first.
 */
import { formatText } from "../../../app/base/formatLabel";
import type { LabelTree } from "../../../labels/types";
import type { PrescriptionInfo } from "../../../types";

/** How many prescriptions are ready, by the pharmacy that fills them. With both kinds the specialty count decides the form. */
export function getRefillText(
  texts: LabelTree["dashboard"]["pharmacy"],
  prescriptions: Pick<PrescriptionInfo, "isSpecialty">[],
): string {
  const specialty = prescriptions.filter(({ isSpecialty }) => isSpecialty).length;
  const pharmacy = prescriptions.length - specialty;
  const pick = (count: number, singular: string, plural: string) => (count === 1 ? singular : plural);

  if (!specialty) {
    const { refillContentPharmacyPlural, refillContentPharmacySingular } = texts;
    return formatText(pick(pharmacy, refillContentPharmacySingular, refillContentPharmacyPlural), pharmacy);
  }
  if (!pharmacy) {
    const { refillContentSpecialtyPlural, refillContentSpecialtySingular } = texts;
    return formatText(pick(specialty, refillContentSpecialtySingular, refillContentSpecialtyPlural), specialty);
  }
  const { refillContentBothPlural, refillContentBothSingular } = texts;
  // The counts fill the text by position, pharmacy first: 3 and 1 give the singular text with 3,
  // then 1.
  return formatText(pick(specialty, refillContentBothSingular, refillContentBothPlural), pharmacy, specialty);
}
