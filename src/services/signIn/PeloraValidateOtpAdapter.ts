import type { LoginSecurityQuestionsRequest, ServerRecord, ValidateOtpRequest } from "../../types";
import { pick } from "../pick";
import { asText } from "../readers";
import { readUsername } from "./secondFactor";

/** Answers of the member to the second factor. */
export const PeloraValidateOtpAdapter = {
  /** A code that ends a sign-in. */
  toDTO(model: ValidateOtpRequest) {
    return {
      answer: model.answer?.trim(),
      ...pick(model, "deviceFingerprint", "endUserIPAddress", "zuvsmc", "passcode", "password", "questionId"),
      ...pick(model, "saveCookie", "username"),
    };
  },

  securityQuestionToDTO({ answer, questionId, ...model }: LoginSecurityQuestionsRequest) {
    return {
      ...pick(model, "deviceFingerprint", "endUserIPAddress"),
      questionAnswers: [{ answer: answer?.trim(), questionId: Number(questionId) }],
      saveCookie: model.saveCookie,
    };
  },

  /** A code of the steps before a sign-in: registration and forgotten names and passwords. */
  validateOtpToDto({ passcode, pingCookie, saveCookie }: ValidateOtpRequest) {
    return { otp: passcode, pingCookie, saveCookie };
  },

  validateOtpFromDto(answer: ServerRecord) {
    return { pingCookie: asText(answer.pingCookie), username: readUsername(answer) };
  },
};
