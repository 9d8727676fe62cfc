/*
 * Follows static content from the request, or from a document passed in, to what is drawn and what
 * happens on a press. `openScreen` takes the component, the answers by request and a function that
 * prepares the app state. The answers stand in for the content service, and the navigation moves
 * or opened addresses show where a press leads. Spacing is tested directly, without a screen.
 */
import { fireEvent, screen, waitFor } from "@testing-library/react-native";
import { Linking } from "react-native";
import { openScreen, Refusal } from "../../../testing/openScreen";
import { ContentType, FontWeight, Languages, Spacing, StateLob, type StaticContentElement } from "../../../types";
import { StaticContent } from ".";
import { getSpacing } from "./getSpacing";

/**
 * The address ends in the link's text, so an expectation can tell which link was pressed.
 */
const link = (content: string): StaticContentElement => ({
  action: `https://www.example.com/${content}`,
  content,
  type: ContentType.LINK,
});

/**
 * Builds the key under which an answer is found, so it must match the request to the letter. The
 * fallback file depends on the language but not on the state.
 */
const requestFor = (state: string, language: string) =>
  `GET public/content/RODIVA/${state}/${language}/nurse.care?extension=null&fallbackFile=RODIVA/RODIVA/${language}/nurse.care&isJson=true`;

test("a document comes once for the member's language and state, and odd parts of it are left out", async () => {
  // Both parts come from the app state set below: Iowa's content in Spanish.
  const request = requestFor("IA", "ES");
  const { sent } = openScreen(
    <StaticContent contentId="nurse.care" />,
    {
      [request]: [
        { content: "Enfermeras", type: "HEADER" },
        { content: "a", type: "LIST" },
        null,
        {
          children: ["Fiebre", { content: "Tos", type: "PARAGRAPH" }],
          content: "Llame si tiene:",
          type: "BULLET_GROUP",
        },
      ],
    },
    (appContext) => {
      const memberContext = { memberInfo: { firstName: "" }, stateLob: StateLob.IA };
      // The document is requested when the component mounts, with the language and state of that
      // moment, so both must be in place by then.
      appContext.state = { ...appContext.state, memberContext, selectedLanguage: Languages.ES };
    },
  );
  await waitFor(() => screen.getByRole("header", { name: "Enfermeras" }));
  // A child may be a plain text or an element of its own, and both kinds must be drawn.
  for (const text of ["Llame si tiene:", "Fiebre", "Tos"]) screen.getByText(text);
  // The whole list is compared, so a second request for the same document would fail the test.
  expect(sent.map((one) => one.request)).toEqual([request]);
  expect(console.warn).toHaveBeenCalledWith(expect.stringContaining("defined for type: LIST"));
});

// An answer that isn't a list and a refused request end alike: the content becomes an empty list,
// and the page shows its message. Without a state the request names RODIVA in its place.
test.each([{}, new Refusal("500")])("a document that doesn't come says so", async (answer) => {
  openScreen(<StaticContent contentId="nurse.care" />, { [requestFor("RODIVA", "EN")]: answer });
  await screen.findByText(/isn’t available right now/);
});

// Signed-in members get the action that carries their session; for others the parameters say
// outright that no cookie is used.
test.each([
  [
    false,
    {
      navigationAction: "ExternalUrlPressed",
      navigationParams: { externalUrl: "https://www.example.com/Plan", useSMCookie: false },
    },
  ],
  [
    true,
    { navigationAction: "ExternalUrlPressedHot", navigationParams: { externalUrl: "https://www.example.com/Plan" } },
  ],
])("a web link opens in the app; signed in: %s", (isLoggedIn, move) => {
  const { appContext } = openScreen(<StaticContent content={[link("Plan")]} />, {}, (context) => {
    context.state = { ...context.state, isLoggedIn };
  });
  fireEvent.press(screen.getByRole("link", { name: "Plan" }));
  expect(appContext.getNavigationHandler().navigate).toHaveBeenCalledWith(move);
});

// The target is the `action` if there is one, else the content: the mail address stands only in
// the content, while "Form" opens its action and not its text.
test.each<[StaticContentElement, string]>([
  [{ action: "800-555-0142", content: "Nurse", type: ContentType.PHONE_NUMBER }, "tel:800-555-0142"],
  [{ content: "help@plan.example", type: ContentType.EMAIL }, "mailto:help@plan.example"],
  [{ ...link("Form"), type: ContentType.EXTERNAL_BROWSER_LINK }, "https://www.example.com/Form"],
])("%j leaves the app", (element, address) => {
  const openURL = jest.spyOn(Linking, "openURL").mockResolvedValue(true);
  openScreen(<StaticContent content={[element]} />);
  fireEvent.press(screen.getByText(element.content as string));
  expect(openURL).toHaveBeenLastCalledWith(address);
});

// The first entry of `content` is the pattern, and the links after it fill %1 and %2. With one
// link the whole paragraph can be pressed; with two, each needs a button of its own, or a screen
// reader couldn't choose between them.
test.each([
  [["Help"], "Read this: Help.", []],
  [["Help", "Plan"], "Read this: Help or Plan.", ["Help", "Plan"]],
])("a screen reader follows the links %j of a paragraph", (links, text, extraButtons) => {
  const format = links.length > 1 ? "Read this: %1 or %2." : "Read this: %1.";
  const paragraph: StaticContentElement = { content: [format, ...links.map(link)], type: ContentType.PARAGRAPH };
  const { moves } = openScreen(<StaticContent content={[paragraph]} />, {}, (context) => {
    context.state = { ...context.state, isScreenReaderEnabled: true };
  });
  const buttons = extraButtons.map((name) => screen.getByRole("button", { name }));
  for (const target of buttons.length > 0 ? buttons : [screen.getByText(text)]) fireEvent.press(target);
  // One move for each link, in the signed-out form, proves that no press was lost or counted
  // twice.
  expect(moves).toEqual(links.map(() => "ExternalUrlPressed"));
});

// Where two values concern the same side, one prevails: LESS_ABOVE gives 5 although EXTRA_ABOVE
// alone would give 20. Normal or missing spacing sets no margins, so those of the style remain.
test.each([
  [Spacing.EXTRA_ABOVE, { marginTop: 20 }],
  [[Spacing.LESS_ABOVE, Spacing.EXTRA_ABOVE, Spacing.NONE_BELOW], { marginBottom: 0, marginTop: 5 }],
  [Spacing.NORMAL, {}],
  [undefined, {}],
])("spacing %j", (spacing, margins) => {
  expect(getSpacing({ spacing, type: ContentType.PARAGRAPH, weight: FontWeight.BOLD })).toEqual(margins);
});
