import type { RequestOptions } from "../api/EngagementFetch";

/** Where requests go, and for whom. */
export interface ServiceParams {
  /** Base URL of REST and GraphQL requests. */
  basePath: string;
  /** Base URL of content documents. */
  contentPath: string;
  damImageBasePath: string;
  /** Base URL of public pictures. */
  imagePath: string;
  semImageBasePath: string;
  /** Absent before sign-in. */
  mbrUid?: string;
  mockData: boolean;
  /** The member's state followed by "MCD"; empty before sign-in. */
  stateLob: string;
  /** Relative to `basePath`. */
  serviceEndpointPaths: { engageMessageGraphql: string; programsGraphql: string };
  /** Laid over the options of requests for badges, programs and in-app messages. */
  globalOptions?: RequestOptions;
}

export const defaultServiceParams: ServiceParams = {
  basePath: "",
  contentPath: "",
  damImageBasePath: "",
  imagePath: "",
  semImageBasePath: "",
  mbrUid: "",
  mockData: true,
  stateLob: "",
  serviceEndpointPaths: {
    engageMessageGraphql: "/member/secure/api/tcp/engage/pelora/query",
    programsGraphql: "/member/secure/api/tcp/engage/graphql",
  },
};
