import type { SpecialtyAnswer, SpecialtyPrescriptionQuestion } from "../../types";

/** Whether the member has picked this option of a specialty question. The ids 0 and null stand for no option. */
export const isOptionChosen = (
  { id }: SpecialtyAnswer,
  { answerId, answersSelected = [] }: SpecialtyPrescriptionQuestion,
) => Boolean(id && (id === answerId || answersSelected.includes(id)));
