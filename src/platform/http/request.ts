import type { HttpAnswer, HttpClient, HttpRequest } from "./types";

const DEFAULT_TIMEOUT = 45000;
const NOT_IN_HEADERS = /[^ -~\xa0-\xff]/g; // a browser refuses the whole request for one such character
const PIECE = 8192; // more arguments than this overflow the stack of some engines

function base64(bytes: Uint8Array): string {
  let text = "";
  for (let at = 0; at < bytes.length; at += PIECE) text += String.fromCharCode(...bytes.subarray(at, at + PIECE));
  return btoa(text);
}

/** A platform's own way to `fetch`. */
export type Send = (
  url: string,
  init: RequestInit & { headers: Record<string, string> },
  request: HttpRequest,
) => Promise<Response>;

/** The part of the client that all platforms share. */
export function createRequest(send: Send): HttpClient["request"] {
  return async (url: string, request: HttpRequest = {}) => {
    const stop = new AbortController();
    const timer = setTimeout(() => stop.abort(), request.timeoutInterval ?? DEFAULT_TIMEOUT);
    try {
      const sent = Object.entries(request.headers ?? {}).flatMap(([name, value]) =>
        value == null ? [] : [[name, value.replace(NOT_IN_HEADERS, "?")]],
      );
      const init = {
        method: request.method,
        headers: Object.fromEntries(sent),
        body: request.body,
        credentials: "omit" as const, // the caller writes the "Cookie" header itself
        signal: stop.signal,
      };
      const response = await send(url, init, request);

      const headers: Record<string, string> = {};
      response.headers.forEach((value, name) => {
        headers[name] = name in headers ? `${headers[name]}, ${value}` : value;
      });
      const content =
        request.responseType === "base64" && response.ok // an error comes as text
          ? { data: base64(new Uint8Array(await response.arrayBuffer())) }
          : { bodyString: await response.text() };
      const answer: HttpAnswer = { status: response.status, statusText: response.statusText, headers, ...content };
      if (!response.ok) throw answer;
      return answer;
    } finally {
      clearTimeout(timer);
    }
  };
}
