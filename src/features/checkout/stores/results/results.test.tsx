/*
 * Drives the results screen through its list and its map, with stores put into the app state
 * beforehand instead of a search. The fourteen stores lie one degree further north with each
 * index, so the list's order and the map's order are exact opposites and a test can tell which is
 * in use. Markers are pressed through the props of the map, and the outcome is mostly read from
 * the radio buttons.
 */
import { act, fireEvent, screen, waitFor } from "@testing-library/react-native";
import { PanResponder, ScrollView } from "react-native";
import { ReviewOrderActions } from "../../../../navigation/actions";
import { MapView, type MapViewProps } from "../../../../platform/map";
import * as availability from "../../../../platform/map/isMapAvailable";
import { openScreen } from "../../../../testing/openScreen";
import type { PharmacyInfo } from "../../../../types";
import { ReviewOrderPharmacySearchResults } from "./ReviewOrderPharmacySearchResults";

/** The nearest store lies furthest south. */
const stores = Array.from({ length: 14 }, (_, index) => ({
  address: {
    city: "SAN MARCO",
    latitude: 30 + index,
    longitude: -80,
    state: "CA",
    streetAddress1: "1 MAIN ST",
    zipCode: "94103",
  },
  distance: `${index}.5`,
  id: index < 2 ? "0" : String(index),
  name: `ZOD PHARMACY ${index}`,
}));

/**
 * Freezing makes a sort in place throw, so the screen has to copy the list before it orders it for
 * the map. The spread comes first so that the stores constant itself stays unfrozen.
 */
function open(pharmacies: PharmacyInfo[] = stores) {
  const centerPoint = { latitude: 30, longitude: -80 };
  return openScreen(
    <ReviewOrderPharmacySearchResults centerPoint={centerPoint} distance="5" location="San Marco" />,
    {},
    // Frozen, since the list is the service's cached one or was made from it.
    (context) => context.appStateActions.pharmacies.setPharmacies(Object.freeze([...pharmacies]) as PharmacyInfo[]),
  );
}

const button = (name: string) => screen.getByRole("button", { name });
const press = (name: string) => fireEvent.press(button(name));
/**
 * The comma ends the number, so that 1 doesn't match #13 as well.
 */
const radio = (store: number) => screen.getByRole("radio", { name: new RegExp(`#${store},`) });
const labels = (name?: RegExp) => screen.queryAllByRole("radio", { name }).map((one) => one.props.accessibilityLabel);
const selected = () => labels(/^Selected/i);
const map = () => screen.UNSAFE_getByType(MapView).props as MapViewProps;

test("the list grows by ten, and Apply puts the chosen store into the cart", () => {
  const { appContext, moves } = open();
  expect(screen.getByText("within 5 miles of San Marco")).toBeTruthy();
  expect(screen.getAllByRole("radio")).toHaveLength(3);
  expect(button("Apply")).toBeDisabled();
  fireEvent.press(screen.getByRole("radio", { name: /ZOD Pharmacy #1, 1 Main St, San Marco CA, 94103, 1.5 miles/ }));
  // Stores 0 and 1 share the id "0", so a comparison by id would mark both.
  expect(selected()).toEqual([expect.stringContaining("#1,")]);
  press("Load more results");
  expect(screen.getAllByRole("radio")).toHaveLength(13);
  // The count goes 3, 13, 23, which is past the 14 stores, so nothing is left to load.
  press("Load more results");
  expect(screen.queryByText("Load more results")).toBeNull();

  fireEvent.press(radio(13));
  press("Apply");
  expect(appContext.state.prescriptionCart.specialty).toMatchObject({
    pickupAddress: { ...stores[13].address, storeName: "ZOD PHARMACY 13" },
    storeId: "13",
  });
  expect(moves).toEqual([ReviewOrderActions.SAVE_BUTTON_PRESSED]);
});

test("on the map only the selected store's card applies, and the list then reaches that store", () => {
  open();
  fireEvent.press(radio(2));
  press("Show Map");
  expect(selected()).toEqual([expect.stringContaining("#2,")]);
  expect(button("Apply")).toBeEnabled();
  // The map runs from north to south, so its first marker is store 13. Its card opens while store
  // 2 stays selected, which is why Apply is disabled.
  act(() => map().markers[0].onPress?.());
  expect(labels()).toEqual([expect.stringContaining("#13,")]);
  expect(button("Apply")).toBeDisabled();
  fireEvent(button("Close bottom drawer"), "accessibilityAction");
  expect(screen.queryByRole("radio")).toBeNull();

  press("Show List");
  // The list has kept the map's order, 13 down to 0, which puts store 2 at index 11. The list
  // grows from 3 to 12 to reach it, and so it comes last.
  expect([labels().length, labels()[0]]).toEqual([12, expect.stringContaining("#13,")]);
  expect(selected()).toEqual([labels().at(-1)]);
});

test("a tap on its handle puts a store's card away", () => {
  // The spy has to be there before the screen opens, to catch the handlers as components create
  // them.
  const create = jest.spyOn(PanResponder, "create");
  open();
  press("Show Map");
  act(() => map().markers[0].onPress?.());
  const touches = create.mock.calls.map(([responder]) => responder);
  // Takes the last created responder that claims a touch at its start; a release with dy 0 is then
  // a tap, not a drag.
  const handle = touches.filter((touch) => touch.onStartShouldSetPanResponder?.({} as never, {} as never)).at(-1);
  act(() => handle?.onPanResponderRelease?.({} as never, { dy: 0 } as never));
  expect(screen.queryByRole("radio")).toBeNull();
});

test("a marker's card is scrolled into view", async () => {
  open();
  const scrollToEnd = jest.spyOn(screen.UNSAFE_getByType(ScrollView).instance, "scrollToEnd").mockClear();
  // Nothing is selected, so showing the map opens no card and asks for no scroll; the one call
  // expected below comes from the marker.
  press("Show Map");
  act(() => map().markers[0].onPress?.());
  await waitFor(() => expect(scrollToEnd).toHaveBeenCalledTimes(1));
});

test("a store without coordinates has no marker and doesn't widen the map", () => {
  open([{ address: {}, name: "ZOD PHARMACY 99" }, stores[0]]);
  press("Show Map");
  expect(map().markers).toHaveLength(1);
  expect(map().initialRegion).toMatchObject({ latitude: 30, latitudeDelta: 0.02 });
  // Marker 0 has to lead to the second store of the list, as the first has no marker.
  act(() => map().markers[0].onPress?.());
  expect(radio(0)).toBeTruthy();
});

test("without results there is neither Apply nor a map", () => {
  open([]);
  expect(screen.getByText("No Pharmacies Found")).toBeTruthy();
  expect(screen.queryByText("Apply")).toBeNull();
  expect(button("Show Map")).toBeDisabled();
});

test("a phone without a map offers the list alone", () => {
  const hidden = jest.spyOn(availability, "isMapAvailable").mockReturnValue(false);
  open();
  expect(button("Show Map")).toBeDisabled();
  expect(screen.getAllByRole("radio")).toHaveLength(3);
  hidden.mockRestore();
});
