/*
 * Checks the help screens as a member would use them. `openScreen` renders one screen and returns
 * `moves`, the navigation actions that presses have led to, so a test presses what is visible and
 * then compares `moves` or the drawn elements. The last group needs no screen and calls
 * `getBenefitsLink` directly.
 */
import { fireEvent, screen, waitFor } from "@testing-library/react-native";
import { getSelectedLanguage } from "../../app/shared/deviceSettings";
import { openScreen } from "../../testing/openScreen";
import { FAQuestions } from "../../types/FAQuestions";
import { HorizontalRule } from "../../ui";
import { FrequentQuestions } from "./frequentQuestions/FrequentQuestions";
import { AppLanguages } from "./languages/AppLanguages";
import { PrivacyPolicy } from "./legal/PrivacyPolicy";
import { TermsOfUse } from "./legal/TermsOfUse";
import { getBenefitsLink } from "./webPages/getBenefitsLink";

// The new language appears asynchronously, so the test waits for the Spanish header before it
// reads the stored language and looks up the login button by its Spanish name.
test("the app changes its language and remembers it", async () => {
  const { moves } = openScreen(<AppLanguages />);
  fireEvent.press(screen.getAllByRole("radio")[1]);
  await waitFor(() => screen.getByRole("header", { name: "Idioma de la aplicación" }));
  expect(await getSelectedLanguage()).toBe("ES");
  fireEvent.press(screen.getByRole("button", { name: "inicie sesión" }));
  expect(moves).toEqual(["returnLoginColdPressed"]);
});

// `queryByText` gives null for a missing text where `getByText` would throw, which makes it the
// one to use for absence.
test("a member who is signed in isn't asked to log in", () => {
  openScreen(<AppLanguages />, {}, (context) => {
    context.state = { ...context.state, isLoggedIn: true };
  });
  expect(screen.queryByText("log in")).toBeNull();
});

test("answers lead on", () => {
  const { moves } = openScreen(<FrequentQuestions />);
  fireEvent.press(screen.getByText("register here"));
  fireEvent.press(screen.getByText("full website."));
  expect(moves).toEqual(["registerColdPressedMoreMenu", "faqVisitWebsiteColdPressedMultiState"]);
});

test("each list shows its own questions, with the number of the member's plan", () => {
  openScreen(<FrequentQuestions questions={[FAQuestions.CONTACT_US_NUMBER]} />);
  screen.getByText(/Call Member Services at .*\d{3}-\d{4} \(TTY 711\)/);
  expect(screen.queryByText("register here")).toBeNull();
});

// The undefined row shows that the screen draws the bottom rule unless it is told not to.
test.each([
  [undefined, 4],
  [false, 3],
])("with showBottomHorizontalRule %p the four questions have %i dividers", (isShown, dividers) => {
  openScreen(<FrequentQuestions showBottomHorizontalRule={isShown} />);
  expect(screen.UNSAFE_getAllByType(HorizontalRule)).toHaveLength(dividers);
});

// The counts follow the menus: adding or removing a visible section changes 12 or 21. The terms
// menu lists 22 entries, so not all of them are drawn under the features of this test.
test("the legal pages list their sections", () => {
  openScreen(<PrivacyPolicy />);
  expect(screen.getAllByRole("button")).toHaveLength(12);
  screen.unmount();
  openScreen(<TermsOfUse />);
  expect(screen.getAllByRole("button")).toHaveLength(21);
});

// Each row fails one step earlier in the lookup than the next: "9" contains neither class key, so
// the plan decides; without class and plan ids the type STAR decides; VODU has no entry and ends
// at the default.
test.each([
  [{ classId: "GAMD1", planId: "P-77" }, "class"],
  [{ classId: "9", planId: "P-77" }, "plan"],
  [{ planCode: "STAR" }, "type"],
  [{ planCode: "VODU" }, "default"],
])("benefits of %j on the web", (member, link) => {
  // Both "MD" and "AMD" are part of "GAMD1", and the first key in the object wins, so the row
  // expects "class" and not "later".
  const links = {
    benefitsDefault: "default",
    combinedClassLink: { MD: "class", AMD: "later" },
    combinedPlansLink: { 77: "plan" },
    planSpecificLinks: { STAR: "type" },
  };
  expect(getBenefitsLink(links, { memberInfo: { firstName: "" }, ...member })).toBe(link);
});
