import type { Page } from "playwright-core";
import { expectAccessible } from "./app";

type Role = "button" | "link" | "tab";

/** What a member does and sees on one page of the browser. Where several screens are open, the one in front counts. */
export const visit = (page: Page) => ({
  press: (name: string | RegExp, role: Role = "button") => page.getByRole(role, { exact: true, name }).last().click(),

  /** Waits for the screen with this heading, and checks it. */
  async isAt(heading: string) {
    await page.getByRole("heading", { exact: true, name: heading }).last().waitFor();
    await expectAccessible(page);
  },

  async signIn(username = "member", password = "secret") {
    const fields = page.getByRole("form").getByRole("textbox");
    await fields.first().fill(username);
    await fields.last().fill(password);
    await fields.last().press("Enter");
  },

  async logOut() {
    await page.getByRole("tab", { name: /^More,/ }).click();
    await page.getByRole("button", { name: "Log Out" }).last().click();
  },
});
