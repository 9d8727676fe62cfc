/** What the provider directory looks for. */
export type ProviderType = "P" | "R";

/** Addresses of the plans' own provider directory take the member's ZIP code; others stay as they are. */
export function getUrlWithZipcode(url: string | undefined, zipCode: string | undefined, providerType: ProviderType) {
  const isDirectory = url?.includes("alphaprefix=") && (url.includes("client=") || url.includes("brand="));
  if (!isDirectory || !zipCode) return url;
  return `${url}&zipcode=${encodeURIComponent(zipCode)}&provtype=${providerType}`;
}
