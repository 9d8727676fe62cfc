/*
 * Supplies `MiddlewareService` with headers, base address, member id and the emulation flag. The
 * certificates and addresses are taken from the build when the object is made; of these fields,
 * `defaultUrl` alone can be replaced later.
 */
import type { AppContextInterface } from "../app/base/AppContextInterface";
import { EnvironmentConfig } from "../app/config/EnvironmentConfig";
import type { Headers, ServiceConfig } from "./ServiceConfig";
import type { SessionHandler } from "./SessionHandler";

/** Joins the build configuration, the app state and the session, each read when a request is sent. */
export class MedicaidServiceConfig implements ServiceConfig {
  readonly certs = [...EnvironmentConfig.certs];
  readonly hotStateBaseUrls = EnvironmentConfig.hotStateBaseUrls;
  /**
   * `MiddlewareService.updateBaseUrl` replaces it when a session cookie names a domain that has a
   * gateway of its own.
   */
  defaultUrl = EnvironmentConfig.baseUrl;

  constructor(
    private readonly context: Pick<AppContextInterface, "state">,
    private readonly sessionHandler: SessionHandler,
  ) {}

  get headers(): Headers {
    const { memberContext, selectedLanguage, userData } = this.context.state;
    const { cookie, token } = this.sessionHandler;
    const { headers } = EnvironmentConfig;
    return {
      "Content-Type": "application/json",
      Cookie: cookie,
      "zuv-smsession": cookie,
      SMUSER: userData?.userName,
      "x-kwex-appversion": headers["X-KWEX-AppVersion"],
      "x-kwex-appid": headers["X-KWEX-Appid"],
      "x-kwex-language": selectedLanguage,
      "x-kwex-state": memberContext?.stateLob || headers["X-KWEX-Appid"],
      "x-kwex-token": token,
      "x-routing-key": "4",
      apikey: headers.apikey,
    };
  }

  baseUrl() {
    const { isLoggedIn, memberContext } = this.context.state;
    // A logged-in member's state wins over `defaultUrl`; without a login, a state or an entry in
    // the map, `defaultUrl` serves.
    const stateUrl = isLoggedIn && memberContext?.stateLob && this.hotStateBaseUrls?.get(memberContext.stateLob);
    return stateUrl || this.defaultUrl;
  }

  isEmulation() {
    return this.context.state.isEmulation === true;
  }

  /**
   * Undefined while there is no member context; `MiddlewareService.getUrl` then throws for a path
   * that holds `{memberUid}`.
   */
  memberUid() {
    return this.context.state.memberContext?.mbrUid;
  }
}
