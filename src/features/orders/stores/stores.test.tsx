/*
 * Opens the two store screens with prepared answers and checks them by what the member can see and
 * press. The first group takes an order's store through search, match, map and error dialog. The
 * second puts a pharmacy into the app state and checks its directions link, level, favourite and
 * sections. `openScreen` hands back what the screen did, such as the requests in `sent` and the
 * navigation in `moves`, while spies replace the position, the map check and the link opener where
 * a test needs them.
 */
import { fireEvent, screen, waitFor } from "@testing-library/react-native";
import { PharmacySearchActions } from "../../../navigation/actions";
import { alert } from "../../../platform/alert";
import { links } from "../../../platform/links";
import { location } from "../../../platform/location";
import { MapView } from "../../../platform/map";
import * as availability from "../../../platform/map/isMapAvailable";
import { inTurn, openScreen, Refusal } from "../../../testing/openScreen";
import { type PharmacyInfo, PharmacyLevelIndicator } from "../../../types";
import { emptyOrder } from "../details/orderFacts";
import { PharmacyDetails } from "./PharmacyDetails";
import { StoreDetails } from "./StoreDetails";
import { getDirectionsLink } from "./storeRules";

/**
 * `getByRole` throws on no match and on several, so a press also proves that exactly one such
 * button exists.
 */
const press = (name: string | RegExp) => fireEvent.press(screen.getByRole("button", { name }));

describe("an order's store", () => {
  // The store in the form of the search's answer, with `storeId` and `addressDetails`, where the
  // screen works with `id` and `address`.
  const store = {
    address: "731 Oak St",
    addressDetails: { city: "Macon", state: "GA", zipCode: "31201" },
    features: ["DRIVE_THRU", "isOpen7Days", "SOMETHING_NEW"],
    hoursOfOperation: { monday: "0920" },
    latitude: 37.786806,
    longitude: -122.404081,
    pharmacyName: "ZOD PHARMACY 02852",
    phoneNumber: "415-243-0273",
    spokenLanguages: ["English", "Spanish"],
    storeId: 2852,
  };
  // The store number is a number and the ZIP code has nine digits against the store's five.
  // `isStoreOfOrder` turns 2852 into a string and trims both ZIP codes, so the store still
  // matches.
  const params = { order: { ...emptyOrder, shippingAddress: { zipCode: "312011234" } }, storeNumber: 2852 };
  const open = (pharmacyDetailsList: object[]) =>
    openScreen(<StoreDetails />, { GET_PHARMACIES: [{ pharmacyDetailsList }] }, { params });

  test("is found by a number and a long ZIP code, and shows its distance, hours and features", async () => {
    // Answers one position request, which fixes the distance from the store at 7.35 miles.
    jest
      .spyOn(location, "getPosition")
      .mockResolvedValueOnce({ accuracy: 5, latitude: 37.79949, longitude: -122.27048 });
    const { sent } = open([store]);
    await screen.findByText("7.35 mi");
    // The ZIP code goes out with all nine digits; it is trimmed only when the answer is compared.
    expect(sent[0].record).toEqual({
      address: { zipCode: "312011234" },
      distance: 20,
      isZOD: "true",
      pharmacyName: "2852",
    });
    const texts = [
      "(415) 243-0273",
      "09:00am - 08:00pm",
      "Drive-thru services",
      "Open 7 Days",
      "Languages: English, Spanish",
    ];
    // Collects the texts that are absent, so a failure names them all at once.
    expect(texts.filter((text) => !screen.queryByText(text))).toEqual([]);
    // Hours for Monday alone must not count as open round the clock.
    expect(screen.queryByText(/24.hour/)).toBeNull();
  });

  test.each([true, false])("is drawn on a map where the phone has one: %s", async (isAvailable) => {
    const asked = jest.spyOn(availability, "isMapAvailable").mockReturnValue(isAvailable);
    open([store]);
    // The address shows with and without a map, so waiting for it works in both runs.
    await screen.findByRole("button", { name: /^731 Oak St/ });
    // `Number` turns true into one expected map and false into none.
    expect(screen.UNSAFE_queryAllByType(MapView)).toHaveLength(Number(isAvailable));
    asked.mockRestore();
  });

  test("opens in the maps app, or says that it can't", async () => {
    const openLink = jest.spyOn(links, "open").mockRejectedValueOnce(new Error("no app"));
    const show = jest.spyOn(alert, "show").mockResolvedValue();
    open([store]);
    fireEvent.press(await screen.findByRole("button", { name: /^731 Oak St/ }));
    // The rejected link has to reach the alert. As the store has coordinates, the link checked
    // next holds the point as well as the address.
    await waitFor(() => expect(show).toHaveBeenCalledWith("Unable to open map", "", "OK"));
    expect(openLink).toHaveBeenCalledWith("geo:37.786806,-122.404081?q=731%20Oak%20St");
  });

  // The second row has the right store, but in second place; the third has the right number with
  // ZIP code 31202 instead of 31201. Neither may be shown.
  test.each([
    ["nothing", []],
    ["another number first", [{ ...store, storeId: 7 }, store]],
    ["another ZIP code", [{ ...store, addressDetails: { zipCode: "31202" } }]],
  ])("is not shown when the search finds %s", async (_, found) => {
    const { moves } = open(found);
    fireEvent.press(await screen.findByRole("button", { name: "OK" }));
    // Closing the dialog must go back once, not twice.
    expect(moves).toEqual(["back"]);
    expect(screen.queryByText(store.pharmacyName)).toBeNull();
  });

  // Runs on the sample data without prepared answers, and with store numbers that are strings.
  test.each(["4813999", "4815112"])("of the sample data, %s, is found", async (storeNumber) => {
    const order = { ...emptyOrder, shippingAddress: { zipCode: "23220" } };
    openScreen(<StoreDetails />, {}, { params: { order, storeNumber }, sampleData: true });
    expect(await screen.findByText(`Store Number: ${storeNumber}`)).toBeTruthy();
  });
});

describe("a pharmacy's details", () => {
  // The `#` and `&` serve the link test, since unescaped they would cut a link short.
  const pharmacy = { address: { city: "Macon", state: "GA", streetAddress1: "1 A St #2" }, id: "12", name: "B & C" };
  // The screen takes its pharmacy from the app state and not from route parameters, so the record
  // is stored there. Fields in `more` replace those of the base record.
  const open = (more: PharmacyInfo = {}, answers = {}) =>
    openScreen(<PharmacyDetails />, answers, ({ appStateActions }) =>
      appStateActions.pharmacies.setSelectedPharmacy({ ...pharmacy, ...more }),
    );

  // `#2` becomes `%232` and `&` becomes `%26`, while the brackets around the name on Android stay
  // unescaped.
  test.each([
    ["android", "google.navigation:?q=1%20A%20St%20%232%2C%20Macon%2C%20GA(B%20%26%20C)"],
    ["ios", "maps:0,0?daddr=1%20A%20St%20%232%2C%20Macon%2C%20GA"],
  ])("on %s no # or & cuts the directions link", (platform, link) =>
    expect(getDirectionsLink(pharmacy, platform)).toBe(link),
  );

  // The last row has both marks, where the preferred status hides the digit and supplies the
  // description.
  test.each([
    [{ preferred: true }, ["PREFERRED"], /preferred pharmacy/],
    [{ levelIndicator: PharmacyLevelIndicator.LEVEL_TWO }, ["LEVEL", "2"], /Level 2.*higher/],
    [{ levelIndicator: PharmacyLevelIndicator.LEVEL_ONE, preferred: true }, ["LEVEL"], /preferred pharmacy/],
  ])("%j is marked %j", (level, marks, description) => {
    open(level);
    // A string must match a whole text, so the "2" inside a longer description doesn't count as
    // the digit.
    expect(["PREFERRED", "LEVEL", "1", "2"].filter((text) => screen.queryByText(text))).toEqual(marks);
    expect(screen.getByText(description)).toBeTruthy();
  });

  test("it becomes the member's pharmacy only when the server agrees", async () => {
    // The first request is refused and the second accepted, hence two presses with the dialog's OK
    // between them.
    const { appContext, sent } = open({}, { SET_DEFAULT_PHARMACY: inTurn(new Refusal("500"), {}) });
    press("Set as your favorite pharmacy");
    fireEvent.press(await screen.findByRole("button", { name: "OK" }));
    press("Set as your favorite pharmacy");
    await screen.findByText("This is your pharmacy");
    // `sent[1]` is the accepted request. It carries the whole pharmacy, and that same record
    // becomes the default.
    expect([sent[1].record, appContext.state.defaultPharmacy]).toEqual([pharmacy, pharmacy]);
  });

  test("its sections open to round-the-clock hours and the link to its site", () => {
    const { paramsOf } = open({ hoursOfOperation: { monday: "0920", open24hours: true }, websiteUrl: "b.example" });
    for (const title of [/^Hours Open/, /^Features/, /^More Details/]) press(title);
    // The two matches are the round-the-clock text under the hours and the one among the features.
    // A row for Monday would make three, so the daily hours must give way.
    expect(screen.getAllByText(/^Open 24 hours$|^24-hour-service$|Monday/)).toHaveLength(2);
    press("12");
    expect(paramsOf(PharmacySearchActions.PHARMACY_STORE_NUMBER_PRESSED)).toEqual({ externalUrl: "https://b.example" });
  });
});
