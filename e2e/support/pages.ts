import type { Page } from "playwright-core";
import type { MedicaidAppContext } from "../../src/app/context/MedicaidAppContext";
import type { Navigator } from "../../src/navigation/tree/Navigator";

/** Runs a function with the app's context and a value on the page. */
export const inApp = <V, R>(page: Page, run: (context: MedicaidAppContext, value: V) => R, value: V) =>
  page.evaluate<Awaited<R>>(`(${run})(__bench.context, ${JSON.stringify(value)})`);

// A browser gets these functions as texts, so they use nothing but their arguments.

/** The ways to all pages of one half of the app. A stack that stands in several places is walked in one of them. */
export function listPages(context: MedicaidAppContext, half: string): string[][] {
  const known = new Set<string>();
  const walk = ({ routes }: Navigator, way: string[]): string[][] => {
    const names = Object.keys(routes);
    if (known.has(names.join())) return [];
    known.add(names.join());
    return names.flatMap((name) => {
      const target = routes[name];
      return "routes" in target ? walk(target, [...way, name]) : [[...way, name]];
    });
  };
  return walk(context.getRootNavigator(), []).filter(([first]) => first === half);
}

/** Opens a page as links by route name do, and answers with the way to the page that is then in front. */
export async function openPage(context: MedicaidAppContext, way: string[]): Promise<string[]> {
  const navigator = context.getNavigationHandler().__getNavigator();
  for (const routeName of way) navigator?.dispatch({ params: {}, routeName, type: "NAVIGATE" });
  await new Promise((done) => setTimeout(done, 50));
  const shown: string[] = [];
  let state = navigator?.navigationState;
  while (state) {
    const route = state.routes[state.index];
    shown.push(route.name);
    state = route.state as typeof state | undefined;
  }
  return shown;
}

/** Opens the health dashboard and waits for it: only then does the route tree know its pages. */
export async function loadDashboard(context: MedicaidAppContext): Promise<void> {
  const navigator = context.getNavigationHandler().__getNavigator();
  // Asked for again and again, since the end of the sign-in may still lead elsewhere.
  for (const end = Date.now() + 30_000; !context.engagement; ) {
    if (Date.now() > end) throw new Error("The health dashboard doesn't open");
    navigator?.dispatch({ params: {}, routeName: "Engagement", type: "NAVIGATE" });
    await new Promise((done) => setTimeout(done, 100));
  }
}

/** Pages that stay open beneath the next ones would make each check slower than the last. */
export const closePage = (context: MedicaidAppContext) => void context.getNavigationHandler().navigateBack();
