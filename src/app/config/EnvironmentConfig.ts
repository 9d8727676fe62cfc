import { readCertificates } from "../../platform/http/certificates";
import type { LogLevel } from "../shared/Logger";

export interface EnvironmentConfiguration {
  /** Offers the panel that switches the sample answers. */
  adminPanel: boolean;
  analytics: {
    /** Without a host nothing is reported. */
    host: string;
    /** Report-suite ids. */
    production: string;
    development: string;
  };
  /** The member gateway; ends with a slash. */
  baseUrl: string;
  /** Account of the video service. */
  brightCove: { accountId: string; policyKey: string };
  /** Names of the certificates that the gateway may show. */
  certs: readonly string[];
  environment: string;
  headers: { apikey: string; "X-KWEX-Appid": string; "X-KWEX-AppVersion": string };
  /** Gateways of single states, by state code. */
  hotStateBaseUrls?: ReadonlyMap<string, string>;
  /** State codes by the domain that a state's member portal gives its session cookie. */
  cookieDomainStates: ReadonlyMap<string, string>;
  logging: { devMode: boolean; level: `${LogLevel}` };
  /** The sign-on address of the rewards site holds `placeholder`, which stands for the site of the member's state. */
  rewardsSites: { placeholder: string; NY: string; WV: string; other: string };
  /** Where an update is found, unless the start-up content names another place. */
  appStoreUrls: { android: string; ios: string };
  /** Web sites that know the member's session from the gateway. */
  webDomains: {
    /** The domain that the gateway's address is part of. */
    corporate: string;
    /** The member portals of the brand and its two sisters. */
    portals: { bostrel: string; halvik: string; zelbrona: string };
    /** Further hosts that may get the session. */
    session: readonly string[];
  };
  /** Starts the app with the sample answers. Never set for a release build. */
  sampleData: boolean;
  statusIoId: string;
  uver: string;
  /** Version of the start-up content; without one the services ask for their default. */
  version?: string;
}

const appVersion = "1.4.1";

/** Addresses name their host in lower case. */
const toHost = (setting: string) => setting.trim().toLowerCase();

/**
 * What the build decides. Addresses, keys and identifiers come from the settings of the build (EXPO_PUBLIC_...); the
 * bundler writes them in, so each must be read by its full name.
 */
export const EnvironmentConfig: EnvironmentConfiguration = {
  adminPanel: process.env.EXPO_PUBLIC_ADMIN_PANEL === "1",
  analytics: {
    host: process.env.EXPO_PUBLIC_ANALYTICS_HOST ?? "",
    production: process.env.EXPO_PUBLIC_ANALYTICS_SUITE ?? "",
    development: process.env.EXPO_PUBLIC_ANALYTICS_DEV_SUITE ?? "",
  },
  baseUrl: (process.env.EXPO_PUBLIC_GATEWAY_URL ?? "https://gateway.example.com").replace(/\/*$/, "/"),
  brightCove: {
    accountId: process.env.EXPO_PUBLIC_VIDEO_ACCOUNT ?? "",
    policyKey: process.env.EXPO_PUBLIC_VIDEO_POLICY_KEY ?? "",
  },
  certs: Object.keys(readCertificates()),
  environment: process.env.EXPO_PUBLIC_ENVIRONMENT ?? "PROD",
  headers: {
    apikey: process.env.EXPO_PUBLIC_GATEWAY_KEY ?? "",
    "X-KWEX-Appid": "RODIVA",
    "X-KWEX-AppVersion": appVersion,
  },
  cookieDomainStates: new Map([
    [toHost(process.env.EXPO_PUBLIC_COOKIE_DOMAIN_LA ?? "la.example.com"), "LA"],
    [toHost(process.env.EXPO_PUBLIC_COOKIE_DOMAIN_MO ?? "mo.example.com"), "MO"],
    [toHost(process.env.EXPO_PUBLIC_COOKIE_DOMAIN_NC ?? "nc.example.com"), "NC"],
    [toHost(process.env.EXPO_PUBLIC_COOKIE_DOMAIN_NE ?? "ne.example.com"), "NE"],
    [toHost(process.env.EXPO_PUBLIC_COOKIE_DOMAIN_SC ?? "sc.example.com"), "SC"],
  ]),
  logging: { devMode: false, level: "WARN" },
  rewardsSites: {
    placeholder: process.env.EXPO_PUBLIC_REWARDS_SITE_PLACEHOLDER ?? "{site}",
    NY: process.env.EXPO_PUBLIC_REWARDS_SITE_NY ?? "halvik",
    WV: process.env.EXPO_PUBLIC_REWARDS_SITE_WV ?? "bostrel",
    other: process.env.EXPO_PUBLIC_REWARDS_SITE ?? "zelbrona",
  },
  appStoreUrls: {
    android: process.env.EXPO_PUBLIC_PLAY_STORE_URL ?? "https://www.example.com/android",
    ios: process.env.EXPO_PUBLIC_APP_STORE_URL ?? "https://www.example.com/ios",
  },
  webDomains: {
    corporate: toHost(process.env.EXPO_PUBLIC_CORPORATE_DOMAIN ?? "example.com"),
    portals: {
      bostrel: toHost(process.env.EXPO_PUBLIC_PORTAL_DOMAIN_BOSTREL ?? "bostrel.example.com"),
      halvik: toHost(process.env.EXPO_PUBLIC_PORTAL_DOMAIN_HALVIK ?? "halvik.example.com"),
      zelbrona: toHost(process.env.EXPO_PUBLIC_PORTAL_DOMAIN ?? "portal.example.com"),
    },
    session: (process.env.EXPO_PUBLIC_SESSION_HOSTS ?? "").split(",").map(toHost).filter(Boolean),
  },
  sampleData: process.env.EXPO_PUBLIC_SAMPLE_DATA === "1",
  statusIoId: process.env.EXPO_PUBLIC_STATUS_PAGE_ID ?? "",
  uver: appVersion,
};
