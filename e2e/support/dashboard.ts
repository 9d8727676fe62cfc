import type { Page } from "playwright-core";
import type { EngagementFeatures } from "../../src/engagement-sdk";
import type { Languages } from "../../src/types";
import { openApp, openGallery } from "./app";
import { inApp, loadDashboard } from "./pages";
import { visit } from "./visit";

export type HomeOptions = Parameters<typeof openApp>[0] & { language?: `${Languages}` };

const words = {
  EN: { dashboard: "My Health Dashboard", locale: "en-US" },
  ES: { dashboard: "Mi panel de salud", locale: "es-US" },
};

/** The stack drops a move made while it mounts, which is over once a card has loaded. */
const waitForDashboard = (page: Page) =>
  page
    .getByText(/^(Eat Healthy|Comer sano)$/)
    .filter({ visible: true })
    .first()
    .waitFor();

/** Call it before signing in. */
export const skipIntroductions = (page: Page) =>
  page.evaluate(() => {
    const seen = { SHOW_ONBOARD: "false", SHOW_PHARMACY_ONBOARDING: "false" };
    for (const [key, value] of Object.entries(seen)) localStorage.setItem(key, value);
  });

/** Signs the sample member in to the app, past its introductions, and stops at Home. */
export async function openHome({ language = "EN", ...options }: HomeOptions = {}): Promise<Page> {
  const page = await openApp({ locale: words[language].locale, ...options });
  await page.getByRole("form").waitFor();
  await skipIntroductions(page);
  await visit(page).signIn();
  await page.getByRole("tablist").waitFor();
  return page;
}

/** The health dashboard as this brand has it, opened from Home. */
export async function openDashboard(options: HomeOptions = {}): Promise<Page> {
  const page = await openHome(options);
  await page.getByText(words[options.language ?? "EN"].dashboard).click();
  await waitForDashboard(page);
  return page;
}

/**
 * The dashboard of the gallery, with all features but `PROGRAMS_V2` and those named in `without`. The in-app message
 * about plans would cover it, so it is off unless it is asked for.
 */
export async function openFullDashboard({
  language = "EN",
  without = [],
  withPlanMessage = false,
  ...options
}: HomeOptions & { without?: (keyof typeof EngagementFeatures)[]; withPlanMessage?: boolean } = {}): Promise<Page> {
  const page = await openGallery({ flow: "engagement", language: language as Languages }, options);
  const off = new Set(withPlanMessage ? without : [...without, "ACTIONPLAN_INAPP_MODAL"]);
  for (const name of off) await page.getByRole("switch", { exact: true, name: name.replaceAll("_", " ") }).click();
  await visit(page).press("DASHBOARD", "link");
  await waitForDashboard(page);
  return page;
}

/** Makes the dashboard's routes known, without a press. */
export async function mountDashboard(page: Page) {
  await inApp(page, loadDashboard, null);
  await waitForDashboard(page);
}

/** Goes straight to a route of an open dashboard, as a link would. */
export const openRoute = (page: Page, routeName: string, params: Record<string, unknown> = {}) =>
  page.evaluate(
    (move) => {
      __bench.context
        .getNavigationHandler()
        .__getNavigator()
        ?.dispatch({ ...move, type: "NAVIGATE" });
    },
    { params, routeName },
  );
