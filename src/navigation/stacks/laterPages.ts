/*
 * Lets the route tree name pages before their code is there. Screens and navigators handed out
 * here look up the real page when they are used, and share one set of pages.
 */
import { createElement } from "react";
import type { AppContextInterface } from "../../app/base/AppContextInterface";
import type { LaterCode } from "../../app/context/LaterCode";
import type { Navigator, Screen } from "../tree/Navigator";

type Pages = ReturnType<LaterCode["createOtherPages"]>;

/** Stands in the route tree for pages that are fetched later: wait for `fetchLaterCode` before you open one. */
export function laterPages(context: AppContextInterface) {
  let pages: Pages | undefined;
  const getPages = () => {
    // Built on first use and then kept, so every lookup finds the same navigators. The cast checks
    // nothing: without `laterCode` this call throws.
    pages ??= (context.laterCode as LaterCode).createOtherPages(context);
    return pages;
  };
  return {
    screen:
      (name: keyof Pages["screens"]): Screen =>
      () =>
        getPages().screens[name](),
    navigator(name: keyof Pages["navigators"], kind: Navigator["kind"] = "stack"): Navigator {
      const find = () => getPages().navigators[name];
      // `first` and `routes` are getters because reading them needs the fetched code. `kind` is a
      // plain value, so it can be read earlier and must match the real navigator.
      return Object.defineProperties(() => createElement(find()), {
        first: { get: () => find().first },
        kind: { value: kind },
        routes: { get: () => find().routes },
      }) as unknown as Navigator;
    },
  };
}
