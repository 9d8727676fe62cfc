import type { RedirectCatcher } from "./types";

export type * from "./types";

let endVisit: ((isBack: boolean) => void) | undefined;

/** A page can't listen on a port, so the site opens in a new tab and the member comes back by themselves. */
export const redirectCatcher: RedirectCatcher = {
  visit: (getUrl) =>
    new Promise((resolve) => {
      endVisit?.(false);
      window.open(getUrl(), "_blank", "noopener,noreferrer");

      const listening = new AbortController();
      const end = (isBack: boolean) => {
        listening.abort();
        resolve(isBack);
      };
      endVisit = end;
      // A second window leaves this one visible, and a phone's browser doesn't always report the focus.
      window.addEventListener("focus", () => end(true), { signal: listening.signal });
      document.addEventListener("visibilitychange", () => document.hidden || end(true), { signal: listening.signal });
    }),
};
