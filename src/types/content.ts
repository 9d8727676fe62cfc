import type { ServerRecord } from "./ServerRecord";
import type { ErrorRecord } from "./serviceErrors";

export enum ContentType {
  BULLET_GROUP = "BULLET_GROUP",
  DISCLAIMER = "DISCLAIMER",
  EMAIL = "EMAIL",
  EXTERNAL_BROWSER_LINK = "EXTERNAL_BROWSER_LINK",
  HEADER = "HEADER",
  INTERNAL_LINK = "INTERNAL_LINK",
  LINK = "LINK",
  LIST = "LIST",
  MENU_ITEM_EXTERNAL = "MENU_ITEM_EXTERNAL",
  MENU_ITEM_INTERNAL = "MENU_ITEM_INTERNAL",
  PARAGRAPH = "PARAGRAPH",
  PHONE_NUMBER = "PHONE_NUMBER",
  SECTION_HEADER = "SECTION_HEADER",
  SUB_HEADER = "SUB_HEADER",
}

export enum FontWeight {
  BOLD = "BOLD",
  LIGHT = "LIGHT",
  NORMAL = "NORMAL",
}

export enum Spacing {
  EXTRA_ABOVE = "EXTRA_ABOVE",
  EXTRA_BELOW = "EXTRA_BELOW",
  LESS_ABOVE = "LESS_ABOVE",
  LESS_BELOW = "LESS_BELOW",
  NONE_BELOW = "NONE_BELOW",
  NORMAL = "NORMAL",
}

export interface StaticContentElement {
  /** A navigation action, web address, phone number or e-mail address, by `type`. */
  action?: string;
  /** Sub-bullets. */
  children?: (string | StaticContentElement)[];
  /** A text, or a format text followed by the elements that take the places of "%1", "%2" and so on. */
  content?: string | [string, ...StaticContentElement[]];
  spacing?: Spacing | Spacing[];
  type: ContentType;
  weight?: FontWeight;
}

export type TextBlock = StaticContentElement;

/** The start-up content of one language. Any field may be missing. */
export interface AppData {
  deeplinks?: ServerRecord;
  endpoints?: Record<string, string>;
  errors?: ErrorRecord[];
  featureFlags?: { featureName: string; enabled?: boolean }[];
  labels?: ServerRecord;
  supportedVersions?: string[];
}

export type EndpointType = ServerRecord;
export type EndpointTypeUI = ServerRecord;

export interface StatusPageIoResponseDto {
  incidents?: {
    components?: { id?: string }[];
    incident_updates?: { body?: string }[];
    name?: string;
  }[];
}

/** A notice of the service-status page; `body` is an HTML fragment. */
export interface StatusPageIoResponse {
  body?: string;
  title?: string;
}

export type EventDetails = ServerRecord;
export type Events = ServerRecord;
export type EventsRequest = ServerRecord;
export type EventsResponse = ServerRecord;

/** The events that screens raise are those of `app/surveys`. */
export enum SurveyEvents {
  ON_LOGIN = "login",
  ON_PURCHASE = "purchase",
}
