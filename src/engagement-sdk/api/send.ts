import { isWebPage } from "../../platform/http/isWebPage";
import type { Reader } from "../utils/readers";
import { type QueryValue, toQueryText, urlParams } from "../utils/urls";
import type { EngagementFetch, EngagementRequest, RequestOptions } from "./EngagementFetch";
import { expectPart } from "./errors";

export interface Connection {
  basePath: string;
  fetch: EngagementFetch;
}

export interface Request extends EngagementRequest {
  /** May hold a query of its own. */
  path: string;
  query?: Record<string, QueryValue>;
}

/** Sends a request with the caller's options over it. Any status outside 200 to 299 rejects with the response. */
export async function send(
  { basePath, fetch }: Connection,
  { path, query: ownQuery, ...request }: Request,
  { query, ...options }: RequestOptions = {},
): Promise<Response> {
  const queryText = toQueryText({ ...urlParams(path), ...ownQuery, ...query });
  const url = basePath + path.split("?")[0] + (queryText && `?${queryText}`);
  const response = await fetch(url, { ...request, ...options, headers: { ...request.headers, ...options.headers } });
  if (response.status >= 200 && response.status < 300) return response;
  throw response;
}

/** Reads the record of an answer by type. */
export const json =
  <Answer extends object>(read: Reader<Answer>) =>
  async (response: Response): Promise<Answer> =>
    expectPart(read(await response.json()), "record");

/** For writes whose answer nobody needs. It may be empty, but a page in its place, such as a proxy's, is no success. */
export async function jsonIfAny(response: Response): Promise<unknown> {
  const text = await response.text();
  return text.trim() ? JSON.parse(text) : undefined;
}

/** Hands the response on unread. A web page is no success here either. */
export async function raw(response: Response): Promise<Response> {
  if (isWebPage(await response.clone().text())) throw new Error("A web page came in place of the answer");
  return response;
}
