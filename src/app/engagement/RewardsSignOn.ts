/*
 * Turns a path on the rewards site into a complete sign-on address. The gateway's document
 * supplies an address template and query parameters; these are kept after the first success, so a
 * later call only adds its own path and encodes the pairs.
 */
import { EnvironmentConfig } from "../config/EnvironmentConfig";
import type { EngagementHost } from "./EngagementHost";
import { getSwaggerFetchAPI } from "./getSwaggerFetchAPI";

interface SignOn {
  baseUrl: string;
  queryParams: Record<string, unknown>;
}

/** Builds addresses that sign the member in to the rewards site. It asks the gateway once per configuration. */
export class RewardsSignOn {
  private signOn?: SignOn;

  constructor(private readonly host: EngagementHost) {}

  /** The address holds the member's sign-on: never log it. */
  async getVoduRewardsSamlUrl(path: string): Promise<string> {
    this.signOn ??= await this.fetchSignOn();
    const { baseUrl, queryParams } = this.signOn;
    const pairs = Object.entries(queryParams).map(([name, value]) =>
      [name, name === "RelayState" ? value + path.replace(/^\//, "") : String(value)].map(encodeURIComponent).join("="),
    );
    return `${baseUrl}?${pairs.join("&")}`;
  }

  private async fetchSignOn(): Promise<SignOn> {
    const { voduRewardsSso } = this.host.content.deeplinks;
    if (typeof voduRewardsSso !== "string") throw new Error("The content names no sign-on document");
    const response = await getSwaggerFetchAPI(this.host)(voduRewardsSso, { method: "GET" });
    const { samlUrl, ssoParameters } = await response.json();
    if (typeof samlUrl !== "string") throw new Error("The sign-on document has no samlUrl");

    const { NY, other, placeholder, WV } = EnvironmentConfig.rewardsSites;
    const sites: Record<string, string | undefined> = { NY, WV };
    const site = sites[this.host.state.memberContext.stateLob?.toUpperCase() ?? ""] ?? other;
    // The replacement is a function so that a `$` in the site is taken literally.
    return { baseUrl: samlUrl.replace(placeholder, () => site), queryParams: { ...ssoParameters } };
  }
}
