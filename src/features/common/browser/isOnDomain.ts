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
