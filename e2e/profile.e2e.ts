/*
 * Changes contact details, preferences and allergies in one long visit to the profile, and looks
 * for each change after its save. Small helpers carry the steps: one edits a field key by key, two
 * save in a drawer or on a page, and one goes back and waits for the heading it should reach.
 * Later steps build on earlier ones, as the new email address has to turn up among the
 * preferences.
 */
import { expectAccessible, openApp } from "./support/app";
import { visit } from "./support/visit";

test("a member changes the profile and finds each change at the next visit", async () => {
  const page = await openApp();
  const { isAt, press, signIn } = visit(page);
  const fill = (name: string, text: string) => page.getByRole("textbox", { exact: true, name }).fill(text);
  // Takes the last visible match, where the same text is shown more than once.
  const sees = (text: string | RegExp) => page.getByText(text).filter({ visible: true }).last().waitFor();
  const back = async (heading: string) => {
    await press("Navigates to previous screen");
    await page.getByRole("heading", { exact: true, name: heading }).last().waitFor();
  };
  /** Presses keys in a field from its start on, and answers with its text. */
  const edit = async (name: string, ...keys: string[]) => {
    const field = page.getByRole("textbox", { exact: true, name });
    // Home puts the caret at the start, so the arrows count from there. An arrow sign stands for
    // the right arrow key; the rest are pressed as given.
    for (const key of ["Home", ...keys]) await field.press(key === "→" ? "ArrowRight" : key);
    return field.inputValue();
  };
  const saveSheet = async () => {
    await expectAccessible(page);
    await press("Save");
    // The message is looked for once the drawer has gone; savePage has no drawer to wait for.
    await page.getByRole("button", { name: "Close bottom drawer" }).waitFor({ state: "detached" });
    await sees("Success!");
  };
  const savePage = async () => {
    await press("Save");
    await sees("Success!");
  };
  const CONTACT = "How can Zelbrona reach me?";

  await signIn();
  await press("Close onboarding");
  await press(/^More,/, "tab");
  await press("Profile");
  await press("Contact Information");

  await press("Email Address");
  await press(/^m\.whitaker@example\.org/);
  await fill("Pharmacy Email Address", "refills@example.org");
  await press("Cancel");
  await sees("Changes not saved");
  // This Cancel answers the question and leads back to the form, where the typed address must
  // still be.
  await press("Cancel");
  // The spread gives two arrows and a space, with the caret behind "re". The space must be refused
  // and leave the caret there: then Backspace takes the "e" and typing puts it back. Had the space
  // gone in, Backspace would take that and the result would be "reefills".
  expect(await edit("Pharmacy Email Address", ..."→→ ", "Backspace", "e")).toBe("refills@example.org");
  await fill("Confirm Pharmacy Email Address", "refills@example.org");
  await saveSheet();
  await sees("refills@example.org");
  await back(CONTACT);

  await press("Voice Number");
  await press(/^\(515\) 555-0117/);
  // The caret is behind "(515". Backspace and 9 make the area code 519, then Delete has to reach
  // over the bracket and the space to the next digit, a 5, which 2 replaces.
  expect(await edit("Account Voice Number", ..."→→→→", "Backspace", "9", "Delete", "2")).toBe("(519) 255-0117");
  await fill("Account Voice Number", "5155550120");
  await press("Navigates to previous screen");
  await isAt("Changes not saved");
  await press("Cancel");
  await savePage();
  await back("Your voice number");
  await sees("(515) 555-0120");
  await back(CONTACT);

  await press("Account Recovery Number");
  await press(/^\(515\) 555-0117/);
  await page.getByRole("radio", { name: "Voice Number" }).click();
  await savePage();
  await press("Cancel");
  await isAt("ACCOUNT RECOVERY VOICE NUMBER");
  await back(CONTACT);

  await press("Physical Addresses");
  await press(/^77 Juniper Court/);
  await fill("Street address", "9 Alder Way");
  // The zip code is full, so the 9 typed behind "23" must be refused without moving the caret;
  // Backspace and 3 then restore it.
  expect(await edit("Zip Code", ..."→→9", "Backspace", "3")).toBe("23218");
  await saveSheet();
  // The street and the town may be on separate lines, which the white space in the pattern allows.
  await sees(/^9 Alder Way\sFernbridge, VA/);
  await back(CONTACT);
  await back("Profile");

  await press("Communication Preferences");
  await press("Member Materials Mail");
  await page.getByRole("radio", { name: "Email" }).click();
  await press("Save");
  await press("Yes, Go Paperless");
  await sees("Success!");
  await press("Cancel");
  await page.getByRole("button", { name: "Member Materials Email" }).waitFor();
  await press("Payment Notices Select an Option");
  await page.getByRole("switch", { name: "Email" }).click();
  // The address saved under the contact information is already filled in here.
  expect(await page.getByRole("textbox", { name: "Email address" }).inputValue()).toBe("refills@example.org");
  await savePage();
  await press("Cancel");
  await page.getByRole("button", { name: "Payment Notices Email" }).waitFor();
  await back("Profile");

  await press("Your PCP Information");
  await isAt("ORCHARD STREET FAMILY CLINIC");
  await back("Profile");

  await press("Medical Profile");
  await press(/^Allergies/);
  await page.getByRole("switch", { name: /Codeine/ }).click();
  await savePage();
  await back("Profile");
  // Opens the page anew, so the allergy is read from what was saved and not from the form.
  await press("Medical Profile");
  await sees(/^Codeine$/);
});
