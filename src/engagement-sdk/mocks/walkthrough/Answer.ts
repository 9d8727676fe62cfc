import type { Localized, Translate } from "../payloads/localized";
import type { RequestPattern } from "../takesRequest";
import type { SampleMember } from "./SampleMember";

export interface SampleRequest<Body> {
  url: string;
  /** The last segment of the path. */
  id: string;
  query: Record<string, string | undefined>;
  body: Body;
  /** Picks by the language of the request. */
  t: Translate;
  member: SampleMember;
}

/** An entry of the walkthrough's list. An answer of undefined is a 404. */
export interface Answer extends RequestPattern {
  respond(request: SampleRequest<never>): unknown;
}

const answering =
  (method: RequestPattern["method"]) =>
  <Body>(path: RequestPattern["path"], respond: (request: SampleRequest<Body>) => unknown): Answer => ({
    method,
    path,
    respond,
  });

export const onGet = answering("GET");
export const onPut = answering("PUT");
export const onPost = answering("POST");
export const onDelete = answering("DELETE");

/** A content document in the language of the request. */
export const contentDocument = (name: string, { EN, ES }: Localized<object>) => onGet(name, ({ t }) => t(EN, ES));
