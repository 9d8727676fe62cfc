import { asFlag, asItIs, asNumber, asText, recordOf } from "../utils/readers";

/** How the host opens a link. */
export enum SsoType {
  AppLink = "app-link",
  SSO = "sso",
  StaticLink = "static-link",
  ChatLink = "chat-link",
  EmailLink = "email-link",
  CallLink = "call-link",
  ExternalLink = "external-link",
}

export interface SsoAdditionalParams {
  actionUrl?: string;
  apiParams?: { staticUrl?: string; sso?: unknown; hrsProgramCd?: string; hasLark?: boolean; topic?: string };
  /** Set when the link is drawn as the picture `customImage`. */
  customButton?: string | boolean;
  customImage?: string;
  displayProgId?: string;
  email?: string;
  imageHeight?: number;
  imageWidth?: number;
  phone?: string;
  programId?: string;
  url?: string;
  vendorName?: string;
}

/** What the host needs to open a link. */
export interface SsoPayload {
  ssoType?: `${SsoType}`;
  ssoSubType?: string;
  /** A route, a sign-on path or a web address, which may hold "{secure_host}". */
  url?: string;
  additionalParams?: SsoAdditionalParams;
}

/** A link in a content document. */
export interface SsoLink extends SsoPayload {
  accessibilityLabel?: string;
  /** Only in tables of links: what the link is looked up by. */
  code?: string;
  description?: string;
  /** The name of an icon beside the link. */
  fileIcon?: string;
  lnkText?: string;
  title?: string;
}

export const asAdditionalParams = recordOf<SsoAdditionalParams>({
  apiParams: recordOf({ hasLark: asFlag, sso: asItIs }),
  customButton: (value) => asFlag(value) ?? asText(value),
  imageHeight: asNumber,
  imageWidth: asNumber,
});

export const asSsoLink = recordOf<SsoLink>({ additionalParams: asAdditionalParams });
