import { SSO_OVNA } from "../../network/endpoints";
import { AbstractService } from "../AbstractService";

interface SingleSignOn {
  samlUrl: string;
  ssoParameters: Record<string, string>;
}

export class SsoOvnaAdapter {
  fromDTO({ samlUrl, ssoParameters }: SingleSignOn): string {
    const pairs = Object.entries(ssoParameters).map(([name, value]) => `${name}=${encodeURIComponent(value)}`);
    return `${samlUrl}?${pairs.join("&")}`;
  }
}

/** Single sign-on to a partner's portal. */
export class SsoOvnaService extends AbstractService {
  private readonly adapter = new SsoOvnaAdapter();

  async getSsoOvnaUrl(): Promise<string> {
    return this.adapter.fromDTO(await this.ask(SSO_OVNA));
  }
}
