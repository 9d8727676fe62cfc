/*
 * Tests the prescriber search and its results page through what the member sees and presses. The
 * first test follows one search from typing to the request, with a place answer held back to
 * arrive too late. The second fills the app state directly, so the results page is checked without
 * a search.
 */
import { fireEvent, screen, waitFor } from "@testing-library/react-native";
import { inTurn, lateAnswer, openScreen } from "../../../../testing/openScreen";
import { bodiesOf, getButton, press } from "../../testing/gateway";
import { PrescriberResults } from "./PrescriberResults";
import { PrescriberSearch } from "./PrescriberSearch";

const PLACE = "City and state, or ZIP code";
/**
 * The id is derived from the description, so the request at the end shows which place was chosen.
 */
const places = (description: string) => ({ predictions: [{ description, placeId: `id of ${description}` }] });
const type = (label: string, text: string) => fireEvent.changeText(screen.getByLabelText(label), text);

test("the search goes to the place that was chosen last", async () => {
  const late = lateAnswer();
  const onFound = jest.fn();
  // "Mac" gets Macon, "Atl" gets the late answer and "Ath" gets Athens. "Ma" must not use up an
  // answer, or the order would shift.
  const { appContext, sent } = openScreen(<PrescriberSearch onPressPrescriberSearch={onFound} />, {
    FIND_PHYSICIAN: [{ firstName: "Ann", lastName: "Reed" }],
    GET_PLACES: inTurn(places("Macon, GA"), late, places("Athens, GA")),
  });
  type("First name (optional)", " Ann ");
  type("Last name", "Reed ");
  type(PLACE, "Ma");
  screen.getByText("Please enter a valid city and state or zip code.");
  expect(sent).toEqual([]);
  type(PLACE, "Mac");
  await press("Macon, GA");
  expect(getButton("Search")).toBeEnabled();

  // Typing after a choice has to drop it, which the disabled button shows.
  type(PLACE, "Atl");
  expect(getButton("Search")).toBeDisabled();
  // The second request must be out before the text changes again, so that the late answer belongs
  // to "Atl".
  await waitFor(() => expect(sent).toHaveLength(2));
  type(PLACE, "Ath");
  await press("Athens, GA");
  // Arrives once Athens is chosen, when no place answer is awaited any more.
  late.arrive(places("Atlanta, GA"));
  await press("Search");
  await waitFor(() => expect(onFound).toHaveBeenCalled());
  expect(screen.queryByText("Atlanta, GA")).toBeNull();
  // The names were typed with spaces around them and must be sent without.
  expect(bodiesOf(sent, "FIND_PHYSICIAN")).toEqual([
    {
      address: { city: "", id: "id of Athens, GA", state: "", streetAddress1: "", zipCode: "" },
      firstName: "Ann",
      lastName: "Reed",
    },
  ]);
  expect(appContext.state.prescribers).toMatchObject([{ lastName: "Reed" }]);

  // A single space counts as an empty last name.
  type("Last name", " ");
  screen.getByText("Please enter a valid last name.");
  expect(getButton("Search")).toBeDisabled();
});

test("the results are numbered, and an empty list says what to do", async () => {
  const onPressResult = jest.fn();
  const { appContext } = openScreen(<PrescriberResults onPressResult={onPressResult} />);
  screen.getByText(/^We couldn't find this prescriber/);
  const address = { city: "Macon", state: "GA", streetAddress1: "1 Elm St", zipCode: "31201" };
  const reed = { address, firstName: "Ann", lastName: "Reed" };
  // Reed is put second to prove that the number follows the position in the list.
  appContext.appStateActions.prescribers.setSearchedPrescribers([{ lastName: "Other" }, reed]);
  await press("Select 2. Dr. Ann Reed");
  screen.getByText("1 Elm St, Macon, GA 31201");
  expect(onPressResult).toHaveBeenCalledWith(reed);
});
