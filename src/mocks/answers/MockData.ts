import type { ServiceEndpoint } from "../../network/endpoints";

export type Json = string | number | boolean | null | Json[] | JsonRecord;

export interface JsonRecord {
  [key: string]: Json;
}

/**
 * Gives the answer to one request, now or later. Takes the request's body (empty text when there is none), the sample
 * data that the request edits, its path parameters and the language that its headers ask for.
 */
export type AnswerFunction = (
  body: string,
  provider: never,
  params?: ReadonlyMap<string, unknown>,
  language?: string,
) => unknown;

/** Answers by request. Two requests of the same name in different catalogues are different keys. */
export type MockData = Map<ServiceEndpoint, AnswerFunction>;
