import type { Page } from "playwright-core";
import { openRelease } from "../app";
import { skipIntroductions } from "../dashboard";
import { visit } from "../visit";
import { Gateway } from "./Gateway";
import { devon, type Member, marisol } from "./members";

/** Each test has a gateway of its own, and one page from `openLoginPage` on. */
export let gateway: Gateway;
export let page: Page;

beforeEach(async () => {
  gateway = new Gateway([marisol, devon]);
  await gateway.start();
});
afterEach(() => gateway.stop());

/** The numbers of the orders that are placed during a test. */
export const NEW_ORDER = /204824\d\d/;

export const press = (name: string | RegExp, role?: "tab") => visit(page).press(name, role);
export const shown = (text: string | RegExp) => page.getByText(text).filter({ visible: true });
export const signIn = ({ password, username }: Member) => visit(page).signIn(username, password);
export const countOrders = ({ username }: Member) =>
  gateway.carriedOut.filter((one) => one === `${username} PLACE_ORDER`).length;

export async function see(...texts: (string | RegExp)[]) {
  for (const text of texts) await shown(text).first().waitFor();
}

export async function openLoginPage() {
  page = await openRelease(gateway);
  await skipIntroductions(page);
}

/** From the list of prescriptions. */
export async function checkOut({ refill }: Member) {
  await press(new RegExp(`^Add .*${refill}`, "i"));
  await press("View Cart");
  await press("Checkout");
}

export async function reportAllergy() {
  await press(/^Allergies/);
  await page.getByRole("switch", { checked: false, name: "Penicillin" }).click();
}

export const seeDashboardCards = () =>
  see("Good food, one meal at a time", "Manage Devices/Apps", "24/7 Nurse Line", "Black Bean Tacos");

export async function chooseInterest() {
  await press("Add your interests");
  await press(/Quit Smoking/);
}

export const saveInterest = () =>
  Promise.all([
    page.waitForResponse((response) => response.request().method() === "PUT" && response.ok()),
    press("Save"),
  ]);

export async function logOut() {
  await visit(page).logOut();
  await page.getByRole("tab", { includeHidden: true }).first().waitFor({ state: "detached" });
}

/** From now on, keeps all that the page holds at any moment, in hidden screens too. */
export async function recordPage() {
  const versions = await page.evaluateHandle(() => {
    const texts = new Set<string>();
    const record = () => {
      const names = [...document.querySelectorAll("[aria-label]")].map(({ ariaLabel }) => ariaLabel);
      const entries = [...document.querySelectorAll("input")].map(({ value }) => value);
      texts.add([document.body.textContent, ...names, ...entries].join(" "));
    };
    new MutationObserver(record).observe(document.body, {
      attributeFilter: ["aria-label"],
      characterData: true,
      childList: true,
      subtree: true,
    });
    record();
    return texts;
  });
  /** The member's words that were on the page since, or are in the browser's storage. */
  return async (member: Member) => {
    const all = await versions.evaluate((texts) =>
      JSON.stringify([...texts, { ...localStorage }, { ...sessionStorage }]),
    );
    return Object.values(member).filter((word) => all.toLowerCase().includes(word.toLowerCase()));
  };
}
