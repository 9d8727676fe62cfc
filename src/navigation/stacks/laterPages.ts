import { createElement } from "react";
import type { AppContextInterface } from "../../app/base/AppContextInterface";
import type { Navigator, Screen } from "../tree/Navigator";

type CreatePages = typeof import("./otherPages").createOtherPages;
type Pages = ReturnType<CreatePages>;

let createPages: CreatePages | undefined;

export const hasOtherPages = () => createPages !== undefined;

/**
 * Only the login page comes with the start. In a browser the others are a file of their own: wait for it before you
 * open one of them. Fails without a connection; the next call tries again.
 */
export async function fetchOtherPages(): Promise<void> {
  createPages ??= (await import("./otherPages")).createOtherPages;
}

/** Stands in the route tree for pages that are fetched later. */
export function laterPages(context: AppContextInterface) {
  let pages: Pages | undefined;
  const getPages = () => {
    pages ??= (createPages as CreatePages)(context);
    return pages;
  };
  return {
    screen:
      (name: keyof Pages["screens"]): Screen =>
      () =>
        getPages().screens[name](),
    navigator(name: keyof Pages["navigators"], kind: Navigator["kind"] = "stack"): Navigator {
      const find = () => getPages().navigators[name];
      return Object.defineProperties(() => createElement(find()), {
        first: { get: () => find().first },
        kind: { value: kind },
        routes: { get: () => find().routes },
      }) as unknown as Navigator;
    },
  };
}
