import type { EndpointPaths } from "../endpoints";

/** Addresses by plan type, state code or part of an id. */
export interface LinkMap {
  readonly [key: string]: string | LinkMap | undefined;
}

/** The web addresses that the start-up content names; any of them may be missing. */
export interface Deeplinks {
  readonly appStore?: string;
  readonly playStore?: string;
  readonly [name: string]: string | LinkMap | undefined;
}

export interface AppContent {
  /** The links of the selected language. */
  readonly deeplinks: Deeplinks;
  /** The request paths of the selected language. */
  readonly endpoints: EndpointPaths;
  /** None before an answer named them. */
  readonly supportedVersions?: readonly string[];
}
