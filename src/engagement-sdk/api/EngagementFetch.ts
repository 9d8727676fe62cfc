import type { QueryValue } from "../utils/urls";

export interface EngagementRequest {
  method?: string;
  headers?: Record<string, string>;
  body?: string;
}

/** The transport of every engagement request; the host supplies it. */
export type EngagementFetch = (url: string, request?: EngagementRequest) => Promise<Response>;

/** What a caller may lay over a request. */
export interface RequestOptions extends Omit<EngagementRequest, "body"> {
  query?: Record<string, QueryValue>;
}
