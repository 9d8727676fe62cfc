import {
  GET_SECURITY_QUESTIONS_PROFILE,
  GET_SECURITY_QUESTIONS_REGISTRATION,
  type ServiceEndpoint,
  UPDATE_SECURITY_QUESTIONS,
} from "../../network/endpoints";
import type { Languages, SecurityQuestion } from "../../types";
import { AbstractService } from "../AbstractService";
import { ReadCache } from "../ReadCache";

export const SecurityQuestionsAdapter = {
  fromDTO(answer?: { questions?: string[] }): string[] {
    if (Array.isArray(answer?.questions)) return answer.questions;
    console.warn("got an unexpected response from security questions service:");
    return [];
  },

  toDTO(questions: SecurityQuestion[]) {
    return { questionAnswers: questions.map(({ answer, question }) => ({ answer, question })) };
  },
};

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
    await this.send(UPDATE_SECURITY_QUESTIONS, SecurityQuestionsAdapter.toDTO(questions));
    this.profileQuestions.markStale();
  }

  private async askQuestions(endpoint: ServiceEndpoint) {
    return SecurityQuestionsAdapter.fromDTO(await this.ask(endpoint));
  }
}
