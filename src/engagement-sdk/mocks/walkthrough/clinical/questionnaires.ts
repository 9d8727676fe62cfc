/*
 * Serves the questionnaires and records which ones the member has finished or declined. Posting
 * answers and opting out both end in member.closedQuestionnaires, which dueQuestionnaires reads to
 * decide whether the check-in is still offered.
 */
import { type QuestionnaireEligibility, QuestionnaireId } from "../../../model/clinical/questionnaires";
import { dischargeQuestions } from "../../payloads/clinical/dischargeQuestions";
import type { Localized } from "../../payloads/localized";
import { onGet, onPost } from "../Answer";
import type { SampleMember } from "../SampleMember";
import { assessmentQuestions, reviewQuestions } from "./questions";

/** The code of the care plan that follows the check-in. */
export const DISCHARGE_PROGRAM = "PDCP";

const CHECK_IN = QuestionnaireId.Questionnaire_8;
/**
 * Needs one id and then the end or a query, so neither the bare list address nor one that goes on
 * with /optout matches.
 */
const ONE_QUESTIONNAIRE = /\/fed\/clinical\/v1\/questionnaires\/\w+(\?|$)/;

const questions = new Map<string, Localized<object[]>>([
  [CHECK_IN, dischargeQuestions],
  [QuestionnaireId.Questionnaire_18, assessmentQuestions],
  [QuestionnaireId.Questionnaire_22, reviewQuestions],
]);

/**
 * Only the check-in is ever offered here; the other two questionnaires can still be fetched by id.
 */
export const dueQuestionnaires = ({ closedQuestionnaires }: SampleMember): QuestionnaireEligibility[] =>
  closedQuestionnaires.has(CHECK_IN)
    ? []
    : [{ id: CHECK_IN, isRx: false, clinicalInfo: { programCode: DISCHARGE_PROGRAM } }];

export const questionnaireAnswers = [
  onGet(ONE_QUESTIONNAIRE, ({ id, t }) => {
    const items = questions.get(id);
    return items && { resourceType: "Questionnaire", id, item: t(items.EN, items.ES) };
  }),
  onPost(ONE_QUESTIONNAIRE, ({ id, member }) => {
    // The answers themselves are not kept, only the id. It is a set, so posting twice changes
    // nothing.
    member.closedQuestionnaires.add(id);
    return {};
  }),
  onPost(`/questionnaires/${CHECK_IN}/optout`, ({ member }) => {
    member.closedQuestionnaires.add(CHECK_IN);
    return {};
  }),
  onGet(/\/profile\/member\/[^/]+\/email(\?|$)/, () => ({ email: [{ emailAddress: "member@example.org" }] })),
];
