/*
 * Plays a member's way through the search form, from typing to the navigation, with a places
 * service whose answers are held back. Since a test settles them by hand, it can choose their
 * order and check the form while one is outstanding. The phone's position is mocked only in the
 * last test.
 */
import { act, fireEvent, screen, waitFor } from "@testing-library/react-native";
import { ReviewOrderActions } from "../../../../navigation/actions";
import { accessibility } from "../../../../platform/accessibility";
import { location } from "../../../../platform/location";
import { GooglePlacesService } from "../../../../services/places/GooglePlacesService";
import { openScreen } from "../../../../testing/openScreen";
import { MedicaidPharmacySearch } from "./MedicaidPharmacySearch";

const point = { latitude: 32.8, longitude: -83.6 };
const macon = { ...point, city: "Macon", state: "Georgia" };

/** The places service answers only when the test says so. */
function open() {
  // Keyed by the first argument of the call: the typed text for suggestions, the place id for
  // coordinates. The keys also show which requests were made.
  const pending = new Map<string, (answer: never) => void>();
  const wait = (key: string) => new Promise<never>((resolve) => pending.set(key, resolve));
  jest.spyOn(GooglePlacesService.prototype, "getAutocomplete").mockImplementation(wait);
  jest.spyOn(GooglePlacesService.prototype, "getPlace").mockImplementation(wait);
  const pharmacyDetailsList = [1.9, undefined, 0.4, 12.5, 1.1, 0.2].map((distance) => ({ distance }));
  return {
    ...openScreen(<MedicaidPharmacySearch />, { GET_PHARMACIES: [{ pharmacyDetailsList }] }),
    pending,
    async answer(key: string, value: unknown) {
      // The request may start later than the input that causes it, so the answer waits until it is
      // pending.
      await waitFor(() => expect(pending.has(key)).toBe(true));
      await act(async () => pending.get(key)?.(value as never));
    },
  };
}

/**
 * The pattern matches even an empty value, so this finds the field whatever it holds, as long as
 * it is the only one on the screen.
 */
const field = () => screen.getByDisplayValue(/.*/);
const type = (text: string) => fireEvent.changeText(field(), text);
const button = (name: string | RegExp) => screen.getByRole("button", { name });
const suggest = (city: string) => [{ label: `${city}, GA, USA`, placeId: `id-${city}` }];

test("a member picks a place and a radius, gets the stores by whole miles, and starts over", async () => {
  const { answer, appContext, moves, paramsOf, pending, sent } = open();
  // Two characters are too few for a request, which the keys checked below prove.
  type("Ma");
  type("Mac");
  await answer("Mac", suggest("Macon"));
  fireEvent.press(button("Macon, GA"));
  // The text is there, but its coordinates aren't yet.
  expect(button("Search")).toBeDisabled();
  await answer("id-Macon", macon);
  fireEvent.press(screen.getByRole("combobox", { name: /5 Miles/ }));
  fireEvent.press(button(/^20 Miles/));
  fireEvent.press(button("Search"));
  await waitFor(() => expect(moves).toHaveLength(1));

  expect([...pending.keys()]).toEqual(["Mac", "id-Macon"]);
  expect(sent.map(({ record }) => record)).toEqual([{ address: point, distance: 20, pharmacyName: "ZOD" }]);
  const distances = appContext.state.pharmacies.map(({ distance }) => distance);
  // Whole miles are compared: 0.4 and 0.2 both count as 0 and keep the order they came in, as do
  // 1.9 and 1.1, which count as 1. The missing distance goes last.
  expect(distances).toEqual(["0.4", "0.2", "1.9", "1.1", "12.5", undefined]);
  const params = paramsOf(ReviewOrderActions.PHARMACY_SEARCH_BUTTON_PRESSED);
  expect(params).toMatchObject({ centerPoint: point, distance: "20", location: "Macon" });

  act(() => params?.onPressSearchAgain());
  expect([field().props.value, moves.at(-1)]).toEqual(["", "back"]);
  expect(screen.getByText("5 Miles")).toBeTruthy();
  expect(button("Search")).toBeDisabled();
});

test("late answers about an earlier text or place are dropped", async () => {
  const { answer } = open();
  type("Ath");
  type("Mac");
  await answer("Mac", suggest("Macon"));
  // The answer for Ath comes after the one for Mac. Were it used, the Macon button pressed next
  // would be gone.
  await answer("Ath", suggest("Athens"));
  fireEvent.press(button("Macon, GA"));
  // The typing comes after the choice but before its coordinates, which then must not enable
  // Search.
  type("Nowhere");
  await answer("id-Macon", macon);
  expect(button("Search")).toBeDisabled();
  await answer("Nowhere", []);
  expect(screen.getByText(/no such place/)).toBeTruthy();
});

test("a screen reader hears of the suggestions, and finds only them and the field until that is left", async () => {
  const announce = jest.spyOn(accessibility, "announce");
  const { answer, appContext } = open();
  // Set before typing, since the view reads the flag when it renders the suggestions.
  appContext.state = { ...appContext.state, isScreenReaderEnabled: true };
  type("Mac");
  await answer("Mac", suggest("Macon"));
  expect(announce.mock.calls).toEqual([["1 place found"]]);
  // The location link and the form buttons are gone, not just covered.
  expect(screen.getAllByRole("button")).toEqual([button("Macon, GA")]);
  fireEvent(field(), "blur");
  expect(screen.queryByText("Macon, GA")).toBeNull();
  expect(button("Cancel")).toBeTruthy();
});

test("the phone's position is a place until the field is entered; a refusal is told", async () => {
  jest
    .spyOn(location, "getPosition")
    .mockRejectedValueOnce(new Error("refused"))
    .mockResolvedValueOnce({ ...point, accuracy: 5 });
  open();
  fireEvent.press(button("Use My Current Location"));
  await screen.findByText(/couldn’t find your location/);
  fireEvent.press(button("Use My Current Location"));
  // This is itself a check, since getByText throws when nothing matches. The position hasn't
  // arrived yet, so the waiting line must show.
  screen.getByText("Finding your location…");
  await screen.findByDisplayValue("Current Location");
  expect(screen.queryByText("Finding your location…")).toBeNull();
  expect(button("Search")).toBeEnabled();
  fireEvent(field(), "focus");
  expect(field().props.value).toBe("");
  expect(button("Search")).toBeDisabled();
});
