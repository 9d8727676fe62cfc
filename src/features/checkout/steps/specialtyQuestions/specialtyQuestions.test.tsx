/*
 * Plays the questions step through the rendered checkout, from the shipping choice to the Next
 * button, with canned answers for the network requests. `openQuestions` brings each test to the
 * step; from there the tests act as a member would and look at messages, at the Next button and at
 * the cart. Together they cover when a field reports an error, when typed text is stored, and when
 * answers are kept or thrown away.
 */
import { act, fireEvent, screen, waitFor } from "@testing-library/react-native";
import type { Answers } from "../../../../testing/answers";
import { inTurn, lostConnection } from "../../../../testing/openScreen";
import { Languages } from "../../../../types";
import { findEnabled, press } from "../../testing/openCheckout";
import {
  allergies,
  askAbout,
  at,
  choose,
  dosesLeft,
  dosesOf,
  enbrel,
  humira,
  isNextDisabled,
  openSpecialtyCheckout,
  recordOf,
  toggleDrug,
  type,
} from "../../testing/specialtyOrder";

/**
 * These are the spoken names that MedicaidTextQuestion builds: the question, the date form for a
 * date, then the drug.
 */
const COUNT = "Doses left? HUMIRA";
const DATE = "Next dose? (MM/DD/YYYY) HUMIRA";

/**
 * `getQuestions` reads the cart at the time of the call, so a test can call it after its last step
 * and see the stored answers.
 */
async function openQuestions(prescriptions = [humira], answers: Answers = {}) {
  const opened = openSpecialtyCheckout(prescriptions, answers);
  await choose("Ship to Address");
  opened.deliverTo(at("1 Home St"));
  await press("Next");
  await screen.findByText("Specialty questions");
  return { ...opened, getQuestions: () => opened.getCart().specialty.specialtyQuestions };
}

test("a field tells what is wrong when the member leaves it, and until they leave it corrected", async () => {
  await openQuestions();
  await choose("No");
  expect(screen.getAllByRole("radio")).toHaveLength(2);
  await toggleDrug("HUMIRA");
  type(DATE, "").leave();
  screen.getByText("Field must not be empty");
  type(DATE, "1/5/2001").leave();
  screen.getByText("Must be a valid future date (MM/DD/YYYY)");
  type(COUNT, "12a").leave();
  // The message is about the stored "12a", so typing "0" leaves it standing until the field is
  // left.
  const count = type(COUNT, "0");
  screen.getByText("Must be a valid number");
  count.leave();
  // A count of 0 makes the date optional, which allows an empty date but not the past one still
  // stored. Clearing that date is what enables Next below.
  expect(isNextDisabled()).toBe(true);
  type(DATE, "").leave();
  expect(screen.queryByText(/^(Must|Field must)/)).toBeNull();
  expect(isNextDisabled()).toBe(false);
});

test("what stands in a field counts, and is kept, though the member never leaves the field", async () => {
  const { getQuestions } = await openQuestions();
  await toggleDrug("HUMIRA");
  type(COUNT, "0");
  // Closing the section unmounts the focused field without a blur, and the "0" has to be stored on
  // the way out.
  await toggleDrug("HUMIRA");
  await choose("Yes");
  type("Which?", "Nuts").leave();
  expect(isNextDisabled()).toBe(false);
  // No blur here either: the draft sent through `onType` must be enough to disable Next.
  type("Which?", "");
  expect(isNextDisabled()).toBe(true);
  type("Which?", "Latex");
  await press("Next");
  await screen.findByText("Submit your order");
  expect(getQuestions()).toEqual([
    recordOf(["HUMIRA"], dosesLeft(dosesOf("HUMIRA", 0, "0")), allergies("Yes", "Latex")),
  ]);
});

test("the answers for two members outlast a way back, until a prescription is removed", async () => {
  const forMember = (memberUid: string, firstName: string, rxId: string) => ({
    ...recordOf([rxId], allergies()),
    memberUid,
    personInfo: { firstName },
  });
  // The two-member response is meant for the first request alone. If going back and forth asked
  // again, "For Ben" would be gone.
  const { getQuestions } = await openQuestions([humira, enbrel], {
    GET_SPECIALTY_QUESTIONS: inTurn([forMember("1", "Ana", "HUMIRA"), forMember("2", "Ben", "ENBREL")], askAbout),
  });
  await screen.findByText("For Ben");
  // The pattern leaves out the start of the word, so it finds each member's "No" whether or not it
  // is selected.
  const [ana, ben] = screen.getAllByRole("radio", { name: /elected. No$/ });
  fireEvent.press(ana);
  expect(isNextDisabled()).toBe(true);
  fireEvent.press(ben);
  await press("Back");
  await press("Next");
  await screen.findByText("For Ben");
  await findEnabled("Next");

  // Removing a drug changes the set of prescription numbers, so the questions are fetched anew and
  // the answer about the remaining drug is dropped as well.
  await press("Back");
  await press("Tap to remove enbrel");
  await press("Yes, Remove");
  await press("Next");
  await screen.findByText("HUMIRA");
  expect(getQuestions()).toEqual([recordOf(["HUMIRA"], dosesLeft(dosesOf("HUMIRA", 0)), allergies())]);
  expect(isNextDisabled()).toBe(true);
});

// The prescriptions stay the same, so the second request has to come from the change of language.
// Next was enabled before it and is disabled after, which shows that the old answers are gone.
test("in another language the questions are asked anew", async () => {
  const { appContext, bodiesOf } = await openQuestions();
  await choose("No");
  await toggleDrug("HUMIRA");
  type(COUNT, "0").leave();
  await findEnabled("Next");
  act(() => void appContext.appStateActions.languages.updateSelectedLanguage(Languages.ES));
  await waitFor(() => expect(bodiesOf("GET_SPECIALTY_QUESTIONS")).toHaveLength(2));
  expect(await screen.findAllByRole("radio", { name: /^no está seleccionado/ })).toHaveLength(2);
  expect(screen.getByRole("button", { name: "Siguiente" })).toBeDisabled();
});

test("without its questions the order goes no further, also when those of an earlier cart were answered", async () => {
  // The handler reads this variable at every request, so assigning to it changes what the next
  // request gets.
  let answer: Answers[string] = [recordOf(["ENBREL", "HUMIRA"], allergies())];
  await openQuestions([humira, enbrel], { GET_SPECIALTY_QUESTIONS: () => answer });
  await choose("No");
  await press("Back");
  answer = lostConnection;
  await press("Tap to remove enbrel");
  await press("Yes, Remove");
  await press("OK");
  await press("Next");
  await screen.findByText(/trouble showing you the Specialty Questions/);
  await press("OK");
  await waitFor(() => expect(isNextDisabled()).toBe(true));
  // The allergy question was answered for the cart with both drugs. It must not stand in for the
  // questions that failed to load.
  expect(screen.queryByText("New allergies?")).toBeNull();

  // An empty list is a successful load with nothing to ask, and `every` is true for no records, so
  // Next becomes available.
  answer = [];
  fireEvent.press(screen.getByText("Try again"));
  await findEnabled("Next");
});
