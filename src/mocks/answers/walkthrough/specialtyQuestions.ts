import { getMockSpecialtyQuestions } from "../fixtures/specialtyQuestions";
import type { JsonRecord } from "../MockData";
import { prescriptions } from "./prescriptions";

/** Asks about the prescriptions that the request names. A delivery of more than one needs a signature. */
export function getSpecialtyQuestions(body: string) {
  const { uniqueRxIds = [] }: { uniqueRxIds?: string[] } = JSON.parse(body || "{}");
  const drugs = (prescriptions.actionablePrescriptions as JsonRecord[])
    .filter(({ uniqueRxId }) => uniqueRxIds.includes(uniqueRxId as string))
    .map(({ drugInfo }) => {
      const { dosage, form, name, ndcNumber } = drugInfo as JsonRecord;
      return { dosage, form, name, ndcNumber };
    });
  return getMockSpecialtyQuestions(uniqueRxIds, drugs, drugs.length > 1);
}
