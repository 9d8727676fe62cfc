/*
 * Reads the security questions on offer and stores the member's choice. Each list is fetched
 * through a cache keyed by language, and saving new answers makes the profile's list be fetched
 * again. The language serves as key alone and is not passed to the request.
 */
import {
  GET_SECURITY_QUESTIONS_PROFILE,
  GET_SECURITY_QUESTIONS_REGISTRATION,
  type ServiceEndpoint,
  UPDATE_SECURITY_QUESTIONS,
} from "../../network/endpoints";
import type { Languages, SecurityQuestion } from "../../types";
import { AbstractService } from "../AbstractService";
import { ReadCache } from "../ReadCache";
import { asRecord, asText, ifList } from "../readers";

/** The questions that a member may choose from. They come in the app's language, which is the key of the caches. */
export class SecurityQuestionsService extends AbstractService {
  private readonly profileQuestions = new ReadCache<string[]>();
  private readonly registrationQuestions = new ReadCache<string[]>();

  getSecurityQuestionsProfile(language: Languages) {
    return this.profileQuestions.read(() => this.askQuestions(GET_SECURITY_QUESTIONS_PROFILE), language);
  }

  getSecurityQuestionsRegistration(language: Languages) {
    return this.registrationQuestions.read(() => this.askQuestions(GET_SECURITY_QUESTIONS_REGISTRATION), language);
  }

  async updateSecurityQuestions(questions: SecurityQuestion[]) {
    // The `id` of a question is left out; the server gets its text with the answer, which is not
    // trimmed here.
    const questionAnswers = questions.map(({ answer, question }) => ({ answer, question }));
    // Only the profile's list goes stale, as the choice does not touch the list offered during
    // registration.
    await this.write(this.send(UPDATE_SECURITY_QUESTIONS, { questionAnswers }), () =>
      this.profileQuestions.markStale(),
    );
  }

  private async askQuestions(endpoint: ServiceEndpoint): Promise<string[]> {
    const questions = ifList(asRecord(await this.askValue(endpoint)).questions, asText);
    // An answer without a list of questions ends in a warning and an empty list, not in an error.
    if (questions) return questions;
    console.warn("got an unexpected response from security questions service:");
    return [];
  }
}
