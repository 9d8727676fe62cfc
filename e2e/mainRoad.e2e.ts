/*
 * Takes a member through the main pages by pointer and then by keyboard, and adds a sign-in by
 * link and a carousel. The pointer test also reloads the app midway, to see which settings outlast
 * it. The keyboard test has its own press, reach and isAt, which go by the focused element and not
 * by what is on show.
 */
import { expectAccessible, openApp } from "./support/app";
import { visit } from "./support/visit";

test("a member signs in, looks around, changes the language and logs out", async () => {
  const page = await openApp();
  const { isAt, press, signIn } = visit(page);
  const seeWebPage = (address: string) => page.frameLocator("iframe").getByText(address).waitFor();

  // Ticked before signing in. After the reload the box is still ticked, and after logging out the
  // field holds the name last used.
  await page.getByRole("checkbox").click();
  await signIn();
  await isAt("Welcome to our app!");
  for (const link of ["Next", "Next", "Next", "Close"]) await press(link);

  await isAt("Welcome Marisol,");
  // The digits may vary, but the anchors make the rest of the tab's name fit from start to end,
  // its position included.
  await page.getByRole("tab", { name: /^Pharmacy, \d+ to refill or renew, four of five$/ }).waitFor();
  await press(/^ID Card/);
  await isAt("ID Card");
  await press("Front of your ID card");
  await page.getByRole("dialog", { name: "ID Card" }).locator("img").waitFor();
  await expectAccessible(page);
  await press("Close");

  await press(/^Find Care,/, "tab");
  await page.getByRole("tab", { name: /^Find Care,/, selected: true }).waitFor();
  await isAt("What kind of care do you need?");
  await press(/^Find Doctors/, "link");
  await seeWebPage("https://directory.example/?brand=ZLB&alphaprefix=ZKA&plan=HAWK_I&zipcode=23220&provtype=P");
  await expectAccessible(page);
  await press("Back to app");

  await press(/^Home,/, "tab");
  await press(/^Medical Benefits/);
  await isAt("What you get with Zelbrona");

  await press(/^More,/, "tab");
  await press("About Our App");
  await press("Privacy Policy");
  await press("We Take Your Privacy Seriously");
  await press("Iowa");
  await isAt("Notice of Privacy Practices: Iowa");
  await press("Read the whole notice on our website", "link");
  await seeWebPage("https://www.zelbrona.example/privacy");
  await press("Back to app");

  await press(/^More,/, "tab");
  await press("About Our App");
  await press("App Language");
  await page.getByRole("radio", { name: "Spanish" }).click();
  await isAt("Idioma de la aplicación");
  // Screen readers choose their voice by this attribute, so it has to change along with the texts.
  expect(await page.locator("html").getAttribute("lang")).toBe("es");
  await page.goBack();
  // Going back has to return the focus to the control that opened the page.
  await page.locator(":focus", { hasText: "Idioma de la aplicación" }).waitFor();

  await page.reload();
  await page.getByRole("checkbox", { checked: true }).waitFor();
  // Another name than the first time, so the check at the end can tell the newest name from an
  // older one.
  await signIn("miembro");
  await isAt("Le damos la bienvenida, Marisol:");
  await press(/^Asistencia,/, "tab");
  await isAt("¿Qué tipo de atención necesita?");
  await press(/^Más,/, "tab");
  await press("Cerrar sesión");
  await page.getByRole("button", { name: "Iniciar sesión" }).waitFor();
  // Waits for the value, as the field may be filled after the button has appeared.
  await page.waitForFunction(() => document.querySelector("input")?.value === "miembro");
});

test("the same road can be gone by keyboard alone", async () => {
  const page = await openApp();
  const press = (key: string) => page.keyboard.press(key);
  async function reach(name: RegExp) {
    // Gives up after 40 presses, so a control that can't be reached ends in a clear error and not
    // in an endless loop.
    for (let steps = 0; steps < 40; steps++) {
      await press("Tab");
      const text = await page.evaluate(() => {
        const { activeElement } = document;
        // The label goes before the text, and an empty label isn't replaced, since the operator
        // passes over just null and undefined.
        return activeElement?.getAttribute("aria-label") ?? activeElement?.textContent ?? "";
      });
      if (name.test(text)) return;
    }
    throw new Error(`the keyboard doesn't reach ${name}`);
  }
  const isAt = (name: string) => page.locator(":focus", { hasText: name }).waitFor();

  await page.getByRole("form").waitFor();
  await reach(/^Username$/);
  await page.keyboard.type("member");
  // Enter in the name field has to move on to the password, because the next text is typed without
  // a Tab.
  await press("Enter");
  await page.keyboard.type("secret");
  await press("Enter");
  await isAt("Welcome to our app!");
  await reach(/^Close onboarding$/);
  await press("Enter");
  await isAt("Welcome Marisol,");
  await reach(/^ID Card/);
  await press("Enter");
  await isAt("ID Card");
  await reach(/^Front of your ID card$/);
  await press("Enter");
  await page.getByRole("dialog", { name: "ID Card" }).waitFor();
  // After Escape the Tab key has to reach the tabs again, so the dialog may not keep hold of the
  // focus.
  await press("Escape");
  await reach(/^Find Care,/);
  await press("Enter");
  // Asks for the h1, as the tab just pressed is also called Find Care and could match while it
  // still has the focus.
  await page.locator("h1:focus", { hasText: "Find Care" }).waitFor();
  await reach(/Find Doctors/);
  await press("Enter");
  await page.locator("iframe").waitFor();
  await reach(/^Back to app$/);
  await press("Enter");
  await reach(/^More,/);
  await press("Enter");
  await isAt("More Menu");
  await reach(/Log Out$/);
  await press("Enter");
  await page.getByRole("form").waitFor();
});

test("an associate's link opens a member's account without a password, and only once", async () => {
  const page = await openApp();
  // The sign-in data are added to the app's own address, and the steps below go on without a login
  // form.
  await page.goto(`${page.url()}?smsession=session&varnelUsername=AG1&username=member`);
  const { isAt, press } = visit(page);
  await press("Close onboarding");
  await isAt("Welcome Marisol,");
  await press(/^More,/, "tab");
  await press("Log Out");
  // The link has been used up: after logging out, a fresh load must end at the login page and not
  // in the account.
  await page.reload();
  await isAt("Zelbrona");
  await page.getByRole("button", { name: "Log In" }).waitFor();
});

test("a carousel scrolls to the card that has the focus", async () => {
  const page = await openApp();
  const { press, signIn } = visit(page);
  await signIn();
  await press("Close onboarding");
  await page.getByRole("button", { name: /^Medical Benefits/ }).focus();
  await page.keyboard.press("Tab");
  // The focus must have left the first card, and the new one must lie wholly within the width of
  // the window. A card from 380 to 640 in a window 390 wide keeps waiting until it has scrolled
  // in.
  await page.waitForFunction(() => {
    const card = document.activeElement as HTMLElement;
    const { left, right } = card.getBoundingClientRect();
    return !card.textContent.startsWith("Medical Benefits") && left >= 0 && right <= window.innerWidth;
  });
});
