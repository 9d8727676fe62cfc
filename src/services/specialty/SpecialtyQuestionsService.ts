import { deepClone } from "../../app/shared/merge";
import { GET_SPECIALTY_QUESTIONS } from "../../network/endpoints";
import type { SpecialtyQuestion, SpecialtyQuestionsRequest } from "../../types";
import { AbstractService } from "../AbstractService";
import { ReadCache } from "../ReadCache";
import { readSpecialtyQuestions } from "./readSpecialtyQuestions";

/** What the specialty pharmacy asks before it fills prescriptions. */
export class SpecialtyQuestionsService extends AbstractService {
  private readonly questions = new ReadCache<SpecialtyQuestion[]>();

  /**
   * Asks once for each language and set of prescriptions. Every caller gets questions of its own to write the answers
   * into.
   */
  async getSpecialtyQuestions(request: SpecialtyQuestionsRequest): Promise<SpecialtyQuestion[]> {
    const uniqueRxIds = [...request].sort();
    const ask = async () => (await this.askList(GET_SPECIALTY_QUESTIONS, { uniqueRxIds })).map(readSpecialtyQuestions);
    const key = [this.middlewareService.language, ...uniqueRxIds].join("\n");
    return deepClone(await this.questions.read(ask, key));
  }
}
