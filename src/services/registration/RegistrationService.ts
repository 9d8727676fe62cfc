/*
 * Checks eligibility and registers an account without any passcode. Both steps translate through
 * adapters, while the shared steps, and the refusal of `otp` and `validateOtp`, are inherited.
 */
import { CHECK_REGISTRATION_ELIGIBILITY, REGISTRATION } from "../../network/endpoints";
import type { EligibilityRequest, RegistrationData } from "../../types";
import { AbstractRegistrationService } from "./AbstractRegistrationService";
import { RegistrationAdapter, RegistrationEligibilityAdapter } from "./registrationAdapters";

/** Registration without a second factor. */
export class RegistrationService extends AbstractRegistrationService {
  async checkEligibility(model?: EligibilityRequest) {
    const answer = await this.ask(CHECK_REGISTRATION_ELIGIBILITY, RegistrationEligibilityAdapter.toDTO(model));
    return RegistrationEligibilityAdapter.fromDTO(answer);
  }

  /**
   * The answer is dropped: this way of registering gives the caller no cookie to keep.
   */
  async register(model: RegistrationData): Promise<undefined> {
    await this.send(REGISTRATION, RegistrationAdapter.toDTO(model));
  }
}
