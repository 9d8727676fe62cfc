/*
 * Builds the specialty questions for an order: it picks the named prescriptions from the sample
 * list, cuts each down to four drug fields, chooses the texts by language and hands it all to
 * `getMockSpecialtyQuestions`.
 */
import { Languages } from "../../../types";
import { getMockSpecialtyQuestions } from "../fixtures/specialtyQuestions";
import { specialtyTextsEn } from "../fixtures/specialtyTexts.en";
import { specialtyTextsEs } from "../fixtures/specialtyTexts.es";
import type { AnswerFunction, JsonRecord } from "../MockData";
import { prescriptions } from "./prescriptions";

/** Asks about the prescriptions that the request names. A delivery of more than one needs a signature. */
export const getSpecialtyQuestions: AnswerFunction = (body, _provider, _params, language) => {
  // Without a body or ids the list is empty and no drug matches.
  const { uniqueRxIds = [] }: { uniqueRxIds?: string[] } = JSON.parse(body || "{}");
  const drugs = (prescriptions.actionablePrescriptions as JsonRecord[])
    .filter(({ uniqueRxId }) => uniqueRxIds.includes(uniqueRxId as string))
    .map(({ drugInfo }) => {
      const { dosage, form, name, ndcNumber } = drugInfo as JsonRecord;
      return { dosage, form, name, ndcNumber };
    });
  const texts = language === Languages.ES ? specialtyTextsEs : specialtyTextsEn;
  // The signature depends on the prescriptions found, not on the ids sent: two ids with one match
  // give false.
  return getMockSpecialtyQuestions(texts, uniqueRxIds, drugs, drugs.length > 1);
};
