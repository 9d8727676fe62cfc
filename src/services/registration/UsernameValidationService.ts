import { VALIDATE_USERNAME } from "../../network/endpoints";
import type { ServiceAnswer } from "../../network/MiddlewareService";
import type { UsernameValidationRequest, UsernameValidationResponse } from "../../types";
import { AbstractService } from "../AbstractService";
import { asRecord, asText, ifList } from "../readers";

export class UsernameValidationService extends AbstractService {
  /** Gives free names in place of a taken one. A free name gives an empty list or the bare answer of the status 204. */
  async validateUsernameWithSuggestions(
    model?: UsernameValidationRequest,
  ): Promise<UsernameValidationResponse | ServiceAnswer> {
    const answer = await this.send(VALIDATE_USERNAME, { username: model?.username });
    if (answer.status === 204) return answer;
    return ifList(asRecord(this.parseResponse(answer)).usernameSuggestions, asText) ?? [];
  }
}
