import { createRequest } from "./request";
import type { HttpClient } from "./types";

export type * from "./types";

export const http: HttpClient = {
  // A browser checks certificates itself and lets no page see them.
  request: createRequest(async () => {}),

  async resetCookies() {
    for (const cookie of globalThis.document?.cookie.split("; ") ?? []) {
      const name = cookie.split("=")[0];
      // biome-ignore lint/suspicious/noDocumentCookie: not every browser has the cookie store's own interface.
      if (name) document.cookie = `${name}=; expires=Thu, 01 Jan 1970 00:00:00 GMT; path=/`;
    }
  },
};
