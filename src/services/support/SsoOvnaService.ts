import { SSO_OVNA } from "../../network/endpoints";
import { AbstractService } from "../AbstractService";

interface SingleSignOn {
  samlUrl: string;
  ssoParameters: Record<string, string>;
}

/** Single sign-on to a partner's portal. */
export class SsoOvnaService extends AbstractService {
  async getSsoOvnaUrl(): Promise<string> {
    const { samlUrl, ssoParameters } = await this.ask<SingleSignOn>(SSO_OVNA);
    const pairs = Object.entries(ssoParameters).map(([name, value]) => `${name}=${encodeURIComponent(value)}`);
    return `${samlUrl}?${pairs.join("&")}`;
  }
}
