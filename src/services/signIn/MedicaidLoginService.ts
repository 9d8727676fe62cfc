/*
 * Carries a member through the steps of a sign-in and turns each gateway answer into a member
 * context. Sign-in, the two second-factor checks and emulation share one path: the request goes
 * out, the token is handed on, the member is read, and LOGIN_COMPLETE is published with the
 * result. With two-factor sign-in, `onLogin` on the middleware runs between reading and
 * publishing, but only once no further factor is asked for. A failure at any step rejects before
 * anything is published.
 */
import {
  EMULATE,
  LOGIN,
  LOGIN_SECURITY_QUESTIONS,
  MULTIFACTOR_LOGIN,
  PELORA_OTP_LOGIN,
  type ServiceEndpoint,
  VALIDATE_OTP_LOGIN,
} from "../../network/endpoints";
import type { MiddlewareService } from "../../network/MiddlewareService";
import type {
  LoginData,
  LoginSecurityQuestionsRequest,
  MemberContext,
  OtpRequest,
  ServerRecord,
  ValidateOtpRequest,
} from "../../types";
import { AbstractService } from "../AbstractService";
import { asText, requireRecord } from "../readers";
import { type EventBus, ServiceActions } from "../ServiceActions";
import { LoginAdapter } from "./LoginAdapter";
import { MultifactorLoginAdapter } from "./MultifactorLoginAdapter";
import { OtpAdapter } from "./OtpAdapter";
import { PeloraValidateOtpAdapter } from "./PeloraValidateOtpAdapter";

/**
 * Hides the global `Headers` class of the fetch API inside this module; here headers are a plain
 * record of names and values.
 */
type Headers = Record<string, string>;

/** The steps of a sign-in. Each that succeeds tells the other services who the member is. */
export class MedicaidLoginService extends AbstractService {
  constructor(
    middlewareService: MiddlewareService,
    private readonly eventBus: EventBus,
    private readonly isTwoFactorEnabled: boolean,
    private readonly handleYvuToken: (token?: string) => void,
  ) {
    super(middlewareService);
  }

  /** The switch chooses how members sign in, whichever request the screen sends. */
  login(model: LoginData) {
    // Both branches end in `announceLogin`, but they use different endpoints and adapters, so the
    // two contexts don't hold the same fields.
    return this.isTwoFactorEnabled ? this.multifactorLogin(model) : this.passwordLogin(model);
  }

  private async passwordLogin(model: LoginData) {
    // `LoginAdapter.fromDTO` replaces the default reader of `signIn`, and `onLogin` is not called
    // on this path.
    return this.announceLogin(await this.signIn(LOGIN, LoginAdapter.toDTO(model), LoginAdapter.fromDTO));
  }

  private async multifactorLogin(model: LoginData) {
    const memberContext = await this.signIn(MULTIFACTOR_LOGIN, MultifactorLoginAdapter.toDTO(model));
    // When a second factor is still due, `onLogin` waits for `passSecondFactor`. The event below
    // goes out in both cases, so a listener must look at `multifactorRequired` to know whether the
    // member is really in.
    if (!memberContext.multifactorRequired) this.middlewareService.onLogin();
    return this.announceLogin(memberContext);
  }

  async otp(model: OtpRequest) {
    // Only asks for a code to be sent: no member is read, no token handed on and no event
    // published.
    await this.send(PELORA_OTP_LOGIN, OtpAdapter.toDTO(model));
  }

  async securityQuestions(model: LoginSecurityQuestionsRequest) {
    return this.passSecondFactor(LOGIN_SECURITY_QUESTIONS, PeloraValidateOtpAdapter.securityQuestionToDTO(model));
  }

  async validateOtp(model: ValidateOtpRequest) {
    return this.passSecondFactor(VALIDATE_OTP_LOGIN, PeloraValidateOtpAdapter.toDTO(model));
  }

  /** Signs an associate in as a member. */
  async emulate(record: ServerRecord, headers?: Headers) {
    return this.announceLogin(await this.signIn(EMULATE, record, MultifactorLoginAdapter.fromDTO, headers));
  }

  private async passSecondFactor(endpoint: ServiceEndpoint, record: object) {
    const memberContext = await this.signIn(endpoint, record);
    // Reached only if the check was accepted, since a rejected `signIn` leaves the method first.
    // It comes before the event so that listeners run after the middleware has been told.
    this.middlewareService.onLogin();
    return this.announceLogin(memberContext);
  }

  /** The token counts even when the answer is refused. */
  private signIn(
    endpoint: ServiceEndpoint,
    record: object,
    readMember: (answer: ServerRecord) => MemberContext = MultifactorLoginAdapter.fromDTO,
    headers?: Headers,
  ): Promise<MemberContext> {
    return this.middlewareService.callService(
      endpoint,
      (answer) => {
        const member = requireRecord(this.parseResponse(answer));
        // Must stay ahead of `readMember`, which can throw, for instance on a temporary password.
        // An answer without a token still calls the handler, with undefined.
        this.handleYvuToken(asText(member.yvuToken));
        return readMember(member);
      },
      this.stringify(record),
      headers,
    );
  }

  private announceLogin(memberContext: MemberContext): MemberContext {
    // The listeners and the caller receive the same object, so a change made by one is seen by the
    // other.
    this.eventBus.next({ action: ServiceActions.LOGIN_COMPLETE, payload: memberContext });
    return memberContext;
  }
}
