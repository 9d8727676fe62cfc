/*
 * Builds one long address per event from small text fragments and requests it, with the event told
 * wholly by the query. The service holds the ids, the prefix and the user-agent text; they are
 * read at each call, not at construction, because the service creates its reporter within its own
 * constructor and fills in `platform` later. Its `track` waits for that text before it calls
 * `generateRequest` and then `makeRequest`.
 */
import { EnvironmentConfig } from "../config/EnvironmentConfig";
import { AbstractAnalyticsReporter } from "./AbstractAnalyticsReporter";
import type { Page } from "./AnalyticsService";

/** These characters would end a value or start an escape; the rest is encoded when the address is requested. */
const escapeValue = (value: string) => value.replace(/[%&#+]/g, encodeURIComponent);

/** Reports each event as the request of a picture. */
export class AdobeAnalyticsReporter extends AbstractAnalyticsReporter {
  generateRequest(page: Page, action = "") {
    // The order matters: the path parts come before the fragment with the question mark, and the
    // `a.` values stand between `&c.` and `&.c`. Without an action, both action entries are empty
    // strings and leave no trace in the joined text.
    return [
      this.requestURL(),
      this.service.analyticsId,
      this.getVersion(),
      this.generateRandomId(),
      this.getRequestStart(),
      this.cleanName(this.getPageName(this.convertName(page.name))),
      this.getChannel(),
      this.getContextStart(),
      action && this.getPe() + this.getPev1(action),
      this.cleanName(this.getActionName(this.convertName(action))),
      this.getOsVersion(),
      this.getPlatformVersion(),
      this.getBrand(),
      this.service.customGeneralAnalyticsParameters(page, action),
      this.getContextEnd(),
      this.getRequestEnd(),
    ].join("");
  }

  /** A build without a collection host reports nothing. */
  async makeRequest(address: string) {
    if (EnvironmentConfig.analytics.host) await super.makeRequest(address);
  }

  requestURL = () => `https://${EnvironmentConfig.analytics.host}/b/ss`;
  getVersion = () => "/1/JS-2.17.0";
  generateRandomId = () => `/s${Math.floor(Math.random() * 10 ** 14)}`;
  getRequestStart = () => "?AQB=1&ndh=1&pf=1&ce=UTF-8";
  getPageName = (name: string) => `&pageName=${escapeValue(this.service.pageNamePrefix + name)}`;
  getChannel = () => `&ch=${escapeValue(this.service.channelId)}`;
  getContextStart = () => "&c.";
  getPe = () => "&pe=lnk_o";
  getPev1 = (action: string) => `&pev1=${escapeValue(action)}`;
  /**
   * The empty name must yield nothing here, or a plain page view would report a press. "Tips &
   * more" ends as `&a.action=Tips%26morePressed` once `cleanName` has taken out the spaces, while
   * `pev1` keeps them.
   */
  getActionName = (action: string) => (action ? `&a.action=${escapeValue(action)}Pressed` : "");
  getOsVersion = () => `&a.osversion=${escapeValue(this.service.platform)}`;
  getPlatformVersion = () => `&a.platformVersion=${escapeValue(this.service.platformVersion)}`;
  getBrand = () => `&a.brand=${escapeValue(this.service.appId)}`;
  getContextEnd = () => "&.c";
  getRequestEnd = () => "&AQE=1";
  cleanName = (text = "") => text.replace(/[\s,]/g, "");
  /**
   * Has to run before the prefix or "Pressed" is added, since it matches only the whole name.
   */
  convertName = (name: string) => (name === "Dashboard" ? "Home" : name);

  headers() {
    return { Accept: "image/gif", "Content-Type": "image/gif", "User-Agent": this.service.platform };
  }
}
