import { SSO_OVNA } from "../../network/endpoints";
import { AbstractService } from "../AbstractService";

interface SingleSignOn {
  samlUrl: string;
  ssoParameters: Record<string, string>;
}

export const SsoOvnaAdapter = {
  fromDTO({ samlUrl, ssoParameters }: SingleSignOn): string {
    const pairs = Object.entries(ssoParameters).map(([name, value]) => `${name}=${encodeURIComponent(value)}`);
    return `${samlUrl}?${pairs.join("&")}`;
  },
};

/** Single sign-on to a partner's portal. */
export class SsoOvnaService extends AbstractService {
  async getSsoOvnaUrl(): Promise<string> {
    return SsoOvnaAdapter.fromDTO(await this.ask(SSO_OVNA));
  }
}
