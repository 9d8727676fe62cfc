import { http } from "../../platform/http";
import { EnvironmentConfig } from "../config/EnvironmentConfig";
import type { AnalyticsService, Page } from "./AnalyticsService";

const PAGE_PREFIX = "medicaid app |";
const CHANNEL = "ZelbronaApp";

/** By the route reached, the routes from which reaching it is not reported. */
const excludedPages: ReadonlyMap<string, readonly string[]> = new Map([
  ["Dashboard", ["Login"]],
  ["Login", ["Eligibility", "EmailAddress", "ReviewInformation", "SecurityQuestions", "UsernamePassword"]],
  ["ContactInfoEmailAddresses", ["ContactInfoEditEmailAddress"]],
  ["ContactInfoVoiceNumbers", ["ContactInfoEditVoiceNumbers"]],
]);

/** These characters would end a value or start an escape; the rest is encoded when the address is requested. */
const escapeValue = (value: string) => value.replace(/[%&#+]/g, encodeURIComponent);

/** A name as the reports know it. */
const toReportName = (name: string) => escapeValue(name).replace(/[\s,]/g, "");
const toTitle = (name: string) => (name === "Dashboard" ? "Home" : name);

interface Sender {
  appId: string;
  /** Report-suite id. */
  suite: string;
  systemVersion: string;
  /** The device's web user-agent text. Without it nothing is reported. */
  getUserAgent(): Promise<string>;
}

/** Reports each event as the request of a picture, whose address tells of it. */
export class MedicaidAnalyticsService implements AnalyticsService {
  /** No report carries it. */
  clientId = "";
  private stateLob = "";
  private userAgent?: Promise<string>;

  constructor(private readonly sender: Sender) {}

  setClientId(clientId: string) {
    this.clientId = clientId;
  }

  /** The state of the member who signed in last; it stays after logout. */
  setStateLob(stateLob: string) {
    this.stateLob = stateLob;
  }

  shouldTrack(from: string, to: string) {
    return from !== to && !excludedPages.get(to)?.includes(from);
  }

  track(page: Page, action?: string) {
    this.report(page, action).catch(() => {}); // answer and failure don't matter
  }

  /** A build without a collection host reports nothing. */
  private async report(page: Page, action?: string) {
    if (!EnvironmentConfig.analytics.host) return;
    this.userAgent ??= this.sender.getUserAgent(); // an old phone takes its time for it
    const userAgent = await this.userAgent;
    const headers = { Accept: "image/gif", "Content-Type": "image/gif", "User-Agent": userAgent };
    await http.request(this.getAddress(userAgent, page, action), { headers, method: "GET" });
  }

  private getAddress(userAgent: string, page: Page, action?: string) {
    const { appId, suite, systemVersion } = this.sender;
    const event = Math.floor(Math.random() * 10 ** 14);
    return [
      `https://${EnvironmentConfig.analytics.host}/b/ss/${suite}/1/JS-2.17.0/s${event}`,
      "?AQB=1&ndh=1&pf=1&ce=UTF-8",
      `&pageName=${toReportName(PAGE_PREFIX + toTitle(page.name))}&ch=${CHANNEL}`,
      "&c.",
      action && `&pe=lnk_o&pev1=${escapeValue(action)}&a.action=${toReportName(toTitle(action))}Pressed`,
      `&a.osversion=${escapeValue(userAgent)}&a.platformVersion=${escapeValue(systemVersion)}`,
      `&a.brand=${escapeValue(appId)}&a.state=${this.stateLob}`,
      "&.c&AQE=1",
    ].join("");
  }
}
