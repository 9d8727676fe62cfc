import { createRequest } from "./request";
import type { HttpClient } from "./types";

export type * from "./types";

/**
 * A page may send these to another site only after asking it, and sites for beacons and maps refuse. They do without:
 * the browser names itself, and the other two mean nothing in a request without a body.
 */
const forcesPreflight = ([name, value]: [string, string]) =>
  ["strict-transport-security", "user-agent"].includes(name.toLowerCase()) ||
  (name.toLowerCase() === "content-type" && value === "image/gif");

export const http: HttpClient = {
  request: createRequest((url, { headers, ...init }, { isConfidential }) =>
    // A browser checks certificates itself and lets no page see them.
    fetch(url, {
      ...init,
      ...(isConfidential && { cache: "no-store", redirect: "error" }),
      headers: Object.fromEntries(Object.entries(headers).filter((header) => !forcesPreflight(header))),
    }),
  ),

  async resetCookies() {
    for (const cookie of globalThis.document?.cookie.split("; ") ?? []) {
      const name = cookie.split("=")[0];
      // biome-ignore lint/suspicious/noDocumentCookie: not every browser has the cookie store's own interface.
      if (name) document.cookie = `${name}=; expires=Thu, 01 Jan 1970 00:00:00 GMT; path=/`;
    }
  },
};
