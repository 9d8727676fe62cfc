/*
 * Finds a member, checks a security answer or a passcode, and sets a new password, all through the
 * gateway. Most steps exist twice: the plain method takes an endpoint with a default, and its 2FA
 * twin calls it with another endpoint, so a change to the plain method reaches both. The class
 * keeps nothing between steps; callers carry names, codes and cookies from one to the next.
 */
import {
  FUP_IDENTIFY_MEMBER,
  FUP_IDENTIFY_MEMBER_2FA,
  FUP_OTP,
  FUP_RESET_PASSWORD,
  FUP_RESET_PASSWORD_2FA,
  FUP_RESET_TEMP_PASSWORD,
  FUP_RESET_TEMP_PASSWORD_2FA,
  FUP_VALIDATE_ANSWERS,
  FUP_VALIDATE_ANSWERS_2FA,
  FUP_VALIDATE_OTP,
  type ServiceEndpoint,
  VALIDATE_MEMBER_INFO,
} from "../../network/endpoints";
import type {
  EligibilityRequest,
  FindMyInfo2faResponse,
  FupResetTempPassword,
  OtpRequest,
  SecurityQuestion,
  ServerRecord,
  ValidateOtpRequest,
} from "../../types";
import { AbstractService } from "../AbstractService";
import { asRecords, asText } from "../readers";
import { OtpAdapter } from "../signIn/OtpAdapter";
import { PeloraValidateOtpAdapter } from "../signIn/PeloraValidateOtpAdapter";
import { isSecondFactorRequired, readContact, readQuestion, readUsername } from "../signIn/secondFactor";

/** The way back for members who forgot their user name or password. */
export class PeloraFUPService extends AbstractService {
  async identifyMember(
    model: EligibilityRequest,
    endpoint: ServiceEndpoint = FUP_IDENTIFY_MEMBER,
  ): Promise<FindMyInfo2faResponse> {
    // A refusal rejects here. After that nothing is required of the answer: missing lists become
    // empty and a missing sender becomes an empty text.
    const answer = await this.ask(endpoint, model);
    return {
      memberContacts: asRecords(answer.memberContactDetails).map(readContact),
      multiFactorRequired: isSecondFactorRequired(answer),
      questions: asRecords(answer.questions).map(readQuestion),
      stateLOBEmail: asText(answer.state2faEmailSender) ?? "",
    };
  }

  identifyMember2Fa(model: EligibilityRequest) {
    return this.identifyMember(model, FUP_IDENTIFY_MEMBER_2FA);
  }

  /** Gives the member's user name. */
  async validateAnswers({ answer, id }: SecurityQuestion, endpoint: ServiceEndpoint = FUP_VALIDATE_ANSWERS) {
    // The gateway expects a list, though only one answer is checked at a time. A missing answer
    // stays undefined instead of throwing on trim.
    const questions = [{ text: answer?.trim(), id }];
    return readUsername(await this.ask(endpoint, { questions }));
  }

  validateAnswers2Fa(model: SecurityQuestion) {
    return this.validateAnswers(model, FUP_VALIDATE_ANSWERS_2FA);
  }

  /**
   * Whatever the gateway answers is dropped, so callers learn only whether the request succeeded.
   */
  async otp(model: OtpRequest) {
    await this.send(FUP_OTP, OtpAdapter.toDTO(model));
  }

  /**
   * The adapter converts in both directions, from the model to the request and from the answer to
   * the result.
   */
  async validateOtp(model: ValidateOtpRequest) {
    const answer = await this.ask(FUP_VALIDATE_OTP, PeloraValidateOtpAdapter.validateOtpToDto(model));
    return PeloraValidateOtpAdapter.validateOtpFromDto(answer);
  }

  /**
   * The body holds nothing but the new password; whose it is isn't stated here.
   */
  async resetPassword(newPassword: string, endpoint: ServiceEndpoint = FUP_RESET_PASSWORD) {
    await this.send(endpoint, { newPassword });
  }

  resetPassword2fa(newPassword: string) {
    return this.resetPassword(newPassword, FUP_RESET_PASSWORD_2FA);
  }

  /**
   * Unlike `resetPassword`, this names the user and sends the temporary password along as
   * `password`.
   */
  async resetTempPassword(
    { newPassword, tempPassword, username }: FupResetTempPassword,
    endpoint: ServiceEndpoint = FUP_RESET_TEMP_PASSWORD,
  ) {
    await this.send(endpoint, { newPassword, password: tempPassword, username });
  }

  resetTempPassword2Fa(model: FupResetTempPassword) {
    return this.resetTempPassword(model, FUP_RESET_TEMP_PASSWORD_2FA);
  }

  /**
   * The answer is passed on without being converted, so callers must expect any field to be
   * absent.
   */
  validateMemberInfo(record: ServerRecord): Promise<ServerRecord> {
    return this.ask(VALIDATE_MEMBER_INFO, record);
  }
}
