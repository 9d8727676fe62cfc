/** A link of a content document. */
export interface ContentLink {
  lnkText?: string;
  ssoType: string;
  ssoSubType?: string;
  url?: string;
  additionalParams?: Record<string, string | number>;
  accessibilityLabel?: string;
  /** In tables of links: what the link is looked up by. */
  code?: string;
  title?: string;
  description?: string;
  stateUrls?: Record<string, string>;
}

export const appLink = (url: string): ContentLink => ({ ssoType: "app-link", url });

export const webLink = (url: string): ContentLink => ({ ssoType: "static-link", ssoSubType: "web", url });

/** A sign-on whose address the host works out from a word or a route. */
export const signOnAt = (ssoSubType: string, url: string): ContentLink => ({ ssoType: "sso", ssoSubType, url });

/** A sign-on that names the program for which it is asked. */
export const signOnFor = (
  ssoSubType: string,
  displayProgId: string,
  more?: Record<string, string | number>,
): ContentLink => ({
  ssoType: "sso",
  ssoSubType,
  additionalParams: { displayProgId, ...more },
});
