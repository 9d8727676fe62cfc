/*
 * Registers members who confirm themselves by a passcode as well. An adapter builds each request
 * body, and the inherited request methods send it. The steps that need no adapter come from the
 * base class.
 */
import { CHECK_REGISTRATION_ELIGIBILITY_V2, OTP, REGISTRATION_V2, VALIDATE_OTP } from "../../network/endpoints";
import type { EligibilityRequest, OtpRequest, RegistrationData, ValidateOtpRequest } from "../../types";
import { pickTexts, requireRecord } from "../readers";
import { OtpAdapter } from "../signIn/OtpAdapter";
import { PeloraValidateOtpAdapter } from "../signIn/PeloraValidateOtpAdapter";
import { AbstractRegistrationService } from "./AbstractRegistrationService";
import { PeloraRegistrationAdapter, PeloraRegistrationEligibilityAdapter } from "./registrationAdapters";

/** Registration with a second factor. */
export class PeloraRegistrationService extends AbstractRegistrationService {
  async checkEligibility(model?: EligibilityRequest) {
    const record = PeloraRegistrationEligibilityAdapter.eligibilityToDTO({ ...model });
    // An answer of null is read as an empty record, which yields a result without contacts and
    // without a second factor.
    return PeloraRegistrationEligibilityAdapter.eligibilityFromDTO(
      requireRecord((await this.askValue(CHECK_REGISTRATION_ELIGIBILITY_V2, record)) ?? {}),
    );
  }

  /** The answer may hold the value by which the device is remembered. */
  async register(model: RegistrationData) {
    const answer = await this.send(REGISTRATION_V2, PeloraRegistrationAdapter.submitRegistration(model));
    // An empty body is not parsed, and the result is then an object without the cookie.
    return pickTexts(answer.bodyString && this.parseResponse(answer), "pingCookie");
  }

  async otp(model: OtpRequest & { memberUid?: string }) {
    // `memberUid` fills a parameter of the endpoint and is not part of the body.
    await this.send(OTP.applyParams([["memberUid", model.memberUid]]), OtpAdapter.toDTO(model));
  }

  validateOtp(model: ValidateOtpRequest) {
    // The answer is handed on unparsed, so a body that is no JSON does not fail here.
    return this.send(VALIDATE_OTP, PeloraValidateOtpAdapter.validateOtpToDto(model));
  }
}
