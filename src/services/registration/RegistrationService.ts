import { CHECK_REGISTRATION_ELIGIBILITY, REGISTRATION } from "../../network/endpoints";
import type { MiddlewareService } from "../../network/MiddlewareService";
import type { EligibilityRequest, RegistrationData } from "../../types";
import { AbstractRegistrationService } from "./AbstractRegistrationService";
import type { RegistrationAdapter, RegistrationEligibilityAdapter } from "./registrationAdapters";

/** Registration without a second factor. */
export class RegistrationService extends AbstractRegistrationService {
  constructor(
    middlewareService: MiddlewareService,
    private readonly registrationAdapter: RegistrationAdapter,
    private readonly registrationEligibilityAdapter: RegistrationEligibilityAdapter,
  ) {
    super(middlewareService);
  }

  async checkEligibility(model?: EligibilityRequest) {
    const answer = await this.ask(CHECK_REGISTRATION_ELIGIBILITY, this.registrationEligibilityAdapter.toDTO(model));
    return this.registrationEligibilityAdapter.fromDTO(answer);
  }

  async register(model: RegistrationData) {
    await this.send(REGISTRATION, this.registrationAdapter.toDTO(model));
  }
}
