/*
 * Translates between the app's models for account recovery and the records exchanged with the
 * middleware. The adapters keep no state. A missing contact list, question list or sender text
 * becomes an empty one in the model.
 */
import type { FindMyInfo2faResponse, FupResetTempPassword, SecurityQuestion } from "../../types";
import type { MiddlewareTypes } from "../../types/middleware";
import { isSecondFactorRequired, readContact, readQuestion } from "../signIn/secondFactor";

export const PeloraFUPIdentifyMemberAdapter = {
  fromDTO(answer: MiddlewareTypes.LoginResponse): FindMyInfo2faResponse {
    return {
      memberContacts: (answer.memberContactDetails ?? []).map(readContact),
      multiFactorRequired: isSecondFactorRequired(answer),
      questions: (answer.questions ?? []).map(readQuestion),
      stateLOBEmail: answer.state2faEmailSender ?? "",
    };
  },
};

export const PeloraFUPValidateAnswersAdapter = {
  toDTO({ answer, id }: SecurityQuestion) {
    // The one answer travels in a list. A missing answer stays undefined instead of failing on
    // `trim`.
    return { questions: [{ text: answer?.trim(), id }] };
  },

  fromDTO({ username }: { username: string }): string {
    // A text pattern replaces the first match only, so "~maria" gives "maria".
    return username.replace("~", "");
  },
};

export const PeloraFUPResetPasswordAdapter = {
  toDTO(newPassword: string) {
    return { newPassword };
  },
};

export const FUPResetTempPasswordAdapter = {
  toDTO({ newPassword, tempPassword, username }: FupResetTempPassword) {
    return { newPassword, password: tempPassword, username };
  },
};
