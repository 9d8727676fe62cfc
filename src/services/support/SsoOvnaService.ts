/*
 * Builds the address of a partner's portal from a base and parameters that the gateway supplies.
 */
import { SSO_OVNA } from "../../network/endpoints";
import { AbstractService } from "../AbstractService";
import { asText, required, requireRecord } from "../readers";

/** Single sign-on to a partner's portal. */
export class SsoOvnaService extends AbstractService {
  async getSsoOvnaUrl(): Promise<string> {
    const { samlUrl, ssoParameters } = await this.ask(SSO_OVNA);
    // Values without a text form are dropped; the others are encoded, so "a b" becomes "a%20b".
    const pairs = Object.entries(requireRecord(ssoParameters)).flatMap(([name, value]) => {
      const text = asText(value);
      return text === undefined ? [] : `${name}=${encodeURIComponent(text)}`;
    });
    return `${required(asText(samlUrl))}?${pairs.join("&")}`;
  }
}
