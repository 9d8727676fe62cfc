import { onGet } from "../Answer";
import { appointmentAnswers, dueCalls } from "./appointments";
import { carePlanAnswers } from "./carePlans";
import { dueQuestionnaires, questionnaireAnswers } from "./questionnaires";

/** Questionnaires, care plans and calls with a pharmacist. */
export const clinicalAnswers = [
  // One list names both the questionnaires and the calls that the member is due for.
  onGet(/\/fed\/clinical\/v1\/questionnaires(\?|$)/, ({ member }) => ({
    questionnaires: [...dueQuestionnaires(member), ...dueCalls(member)],
  })),
  ...questionnaireAnswers,
  ...carePlanAnswers,
  ...appointmentAnswers,
];
