import { EnvironmentConfig } from "../config/EnvironmentConfig";

const { baseUrl, webDomains } = EnvironmentConfig;
const sessionDomains = [
  new URL(baseUrl).hostname,
  webDomains.corporate,
  ...Object.values(webDomains.portals),
  ...webDomains.session,
];

/** Whether an address is an https page of one of the domains or of a host below it. */
export function isOnDomain(address: string, domains: readonly string[]): boolean {
  try {
    const { hostname, protocol } = new URL(address);
    return (
      protocol === "https:" &&
      domains.some((domain) => domain && (hostname === domain || hostname.endsWith(`.${domain}`)))
    );
  } catch {
    return false; // not a web address
  }
}

/** Whether an address may get the member's session: the gateway, the plan's web sites and the hosts of the settings. */
export const isSessionHost = (address: string) => isOnDomain(address, sessionDomains);
