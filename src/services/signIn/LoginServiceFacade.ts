/*
 * Passes sign-in calls on to one service. Only `login` makes a choice: a flag fixed at
 * construction selects the sign-in with or without a second factor.
 */
import type {
  LoginData,
  LoginSecurityQuestionsRequest,
  OtpRequest,
  ServerRecord,
  ValidateOtpRequest,
} from "../../types";
import type { MedicaidLoginService } from "./MedicaidLoginService";

/** Chooses how members sign in, whichever request the screen sends. */
export class LoginServiceFacade {
  constructor(
    private readonly isTwoFAEnabled: boolean,
    private readonly loginService: MedicaidLoginService,
  ) {}

  login(model: LoginData) {
    return this.isTwoFAEnabled ? this.loginService.multifactorLogin(model) : this.loginService.login(model);
  }

  otp(model: OtpRequest) {
    // The flag is not consulted here or in the methods below, so these calls reach the service in
    // either setting.
    return this.loginService.otp(model);
  }

  securityQuestions(model: LoginSecurityQuestionsRequest) {
    return this.loginService.securityQuestions(model);
  }

  validateOtp(model: ValidateOtpRequest) {
    return this.loginService.validateOtp(model);
  }

  emulate(record: ServerRecord, headers?: Record<string, string>) {
    return this.loginService.emulate(record, headers);
  }
}
