/*
 * Checks the map's region and the hour texts as plain functions, then renders the map to follow a
 * selection from marker to card and back. The map tests call the handlers passed to `MapView`
 * directly, so they depend on its props and not on how it draws.
 */
import { act, fireEvent, screen } from "@testing-library/react-native";
import { MapView } from "../../../platform/map";
import { renderInApp } from "../../../testing/renderInApp";
import { PharmacySearchResultsMap } from ".";
import { getMapRegion } from "./mapRegion";
import { hoursOfOperationFormat } from "./storeHours";

const at = (latitude: number, longitude: number) => ({ latitude, longitude });

// Expected values are latitude, longitude and their two deltas. Latitudes 37 and 37.1 give the
// middle 37.05 and 0.1 + 0.02 = 0.12. In the empty case 1000 / 111320 is 0.008983, and the
// longitude delta doubles because the cosine of 60 degrees is 0.5.
test.each([
  [[at(37.8, -122.3)], [37.8, -122.3, 0.02, 0.02]],
  [
    [at(37.1, -122.2), at(37, -122)],
    [37.05, -122.1, 0.12, 0.22],
  ],
  [
    [at(1, 30), at(1.2, 30.4)],
    [1.1, 30.2, 0.22, 0.42],
  ],
  [[], [60, 10, 0.008983, 0.017966]],
])("the region of %j is %j", (items, expected) => {
  const { latitude, latitudeDelta, longitude, longitudeDelta } = getMapRegion(items, { ...at(60, 10), accuracy: 1000 });
  // Floating-point sums such as 37.1 - 37 are not exact, hence the tolerance.
  expect([latitude, longitude, latitudeDelta, longitudeDelta]).toEqual(
    expected.map((value) => expect.closeTo(value, 5)),
  );
});

// Hour 24 reads as midnight: 24 % 12 is 0, which becomes 12, and 24 % 24 is below 12, so "am".
test.each([
  ["0920", "09:00am - 08:00pm"],
  ["1224", "12:00pm - 12:00am"],
  ["0000", "12:00am - 12:00am"],
  ["9 to 5", "9 to 5"],
  [undefined, ""],
])("the hours %s read %s", (code, expected) => expect(hoursOfOperationFormat(code)).toBe(expected));

test("a marker opens its card, which can be pressed; a press on the map closes it", () => {
  const items = [
    { ...at(1, 1), name: "North" },
    { ...at(0, 1), address: { city: "Macon", state: "GA", streetAddress1: "2 Oak Rd" }, name: "South" },
  ];
  const onPress = jest.fn();
  renderInApp(<PharmacySearchResultsMap centerPoint={at(0, 0)} mapItems={items} onPressActiveMarker={onPress} />);
  // Reads the props anew on each call, since every render builds new markers.
  const map = () => screen.UNSAFE_getByType(MapView).props;
  expect(screen.queryByRole("button")).toBeNull();
  act(() => map().markers[1].onPress());
  expect(screen.getByText("2 Oak Rd, Macon, GA")).toBeTruthy();
  fireEvent.press(screen.getByRole("button", { name: "2. South" }));
  expect(onPress).toHaveBeenCalledWith(items[1]);
  act(() => map().onPress());
  expect(screen.queryByRole("button")).toBeNull();
});

test("an empty map says so", () => {
  renderInApp(<PharmacySearchResultsMap centerPoint={at(0, 0)} mapItems={[]} />);
  expect(screen.getByText("No Pharmacies Found")).toBeTruthy();
});
