/*
 * Reads the questionnaires due, their details and the member's email addresses, and sends in
 * answers and opt-outs. The request tables for questionnaires and email are merged into one `api`,
 * which the methods share. The reads reshape what comes back, while the two writes return it
 * unchanged.
 */
import { expectList } from "../../api/errors";
import { EmailApi, QuestionnaireApi } from "../../api/tables/clinicalApi";
import type {
  Questionnaire,
  QuestionnaireEligibility,
  QuestionnaireResponse,
} from "../../model/clinical/questionnaires";
import { recordsOf, textOf } from "../../utils/answers";
import { restService } from "../RestService";

/** Questionnaires. Keeps nothing. */
export class ClinicalService extends restService({ ...QuestionnaireApi, ...EmailApi }) {
  /** The first questionnaire due that is not a pharmacy's; an empty record when there is none. */
  async getEligibility(): Promise<QuestionnaireEligibility> {
    const { questionnaires } = await this.api.questionnaireControllerEligibleQuestionnaires({});
    // The comparison is strict, so a questionnaire that doesn't say whether it is `isRx` is passed
    // over too.
    return recordsOf(expectList(questionnaires, "questionnaires")).find(({ isRx }) => isRx === false) ?? {};
  }

  async getQuestionDetail(qId: string, isRx?: boolean): Promise<Questionnaire> {
    const { item } = await this.api.questionnaireControllerQuestionnaireDetail({ qId, isRx });
    // Undefined means that the answer held no list of items; an empty list means that it held one
    // with nothing in it.
    return { item: Array.isArray(item) ? recordsOf(item) : undefined };
  }

  async callQuestionSubmit(qId: string, body: QuestionnaireResponse, isRx?: boolean) {
    return this.api.questionnaireControllerQuestionnaireSave({ qId, body, isRx });
  }

  async callOptout(qId: string, body?: object) {
    return this.api.questionnaireControllerQuestionnaireOptout({ qId, body });
  }

  /** The addresses on file, joined by commas. */
  async getEmailAddress(): Promise<string | undefined> {
    const { email } = await this.api.emailControllerGetPrimaryEmail({ mbrUid: this.mbrUid });
    return Array.isArray(email) ? email.map((entry) => textOf(entry?.emailAddress)).join(",") : undefined;
  }
}
