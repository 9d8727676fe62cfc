/*
 * Opens the retail pages with canned gateway answers, drives their pickers and buttons as a member
 * would, and checks what was sent and where the app moved. `open` answers the requests and fills
 * the state with one prescription and one store, so the tests differ only in the page and the
 * answers they replace. The days load after the page opens, so the tests wait for a picker or an
 * enabled button before they rely on a choice. The last two tests cover the confirmation and the
 * card for a delivery date.
 */
import { act, fireEvent, screen, waitFor } from "@testing-library/react-native";
import type { ReactElement } from "react";
import { PixelRatio } from "react-native";
import { samplePrescription } from "../../../../gallery/samplePrescription";
import { PrescriptionsActions, SavingOpportunityActions } from "../../../../navigation/actions";
import { Picker } from "../../../../platform/picker";
import type { Answers } from "../../../../testing/answers";
import { openScreen, Refusal } from "../../../../testing/openScreen";
import { Languages } from "../../../../types";
import { AndroidDatePicker } from "../../../../ui";
import { asSent, bodiesOf, getButton, memberOnFile, press } from "../../testing/gateway";
import { RetailPickupConfirmation } from "../confirmation/RetailPickupConfirmation";
import { DeliveryDateCard } from "../review/DeliveryDateCard";
import { RetailPickup } from "./RetailPickup";
import { RetailReviewOrder } from "./RetailReviewOrder";

/**
 * The lines that a trimmed address keeps. Prescriber and store each add a further address field to
 * them, so a test can tell a trimmed address from a whole one.
 */
const lines = { city: "Macon", state: "GA", streetAddress1: "1 Elm St", zipCode: "31201" };
const prescriber = { address: { ...lines, id: "9" }, firstName: "Ann", lastName: "Reed", npiNumber: "12" };
const store = { address: { ...lines, latitude: 32 }, features: ["DRIVE_THRU"], id: "418", name: "ZOD 418", npi: "55" };
const opportunity = { opportunityType: "RXM90", pharmacy: { name: "Corner Drugs" } };
const zocor = samplePrescription("Zocor", { opportunity, prescriber });
/**
 * Three days that tell the pages apart: the third step starts on the holiday at 1 PM, while the
 * review passes over it and starts on January 2 at 8 PM.
 */
const pharmacyDayInfo = [
  { date: "2099-01-01", isHoliday: true, pharmacyTime: ["1 PM"] },
  { date: "2099-01-02", pharmacyTime: ["8 PM", "9 PM"] },
  { date: "2099-01-05", pharmacyTime: ["9 AM", "10 AM"] },
];

/**
 * `answers` is spread last, so a test replaces a default answer by using the same request name.
 */
const open = (page: ReactElement, answers?: Answers) =>
  openScreen(
    page,
    { ...memberOnFile, RETAIL_PICKUP: { pickUpDetails: { pharmacyDayInfo } }, ...answers },
    ({ appStateActions }) => {
      appStateActions.savingOpportunity.setSelectedPrescription(zocor);
      appStateActions.pharmacies.setSelectedPharmacy(store);
    },
  );
/**
 * The review takes store and prescriber as props. `RetailPickup` is opened without props and
 * depends on the state that `open` fills.
 */
const review = <RetailReviewOrder prescriber={prescriber} selectedToPharmacy={store} />;
/**
 * On the third step picker 0 holds the days and picker 1 the times. The review picks its day in a
 * calendar, so there picker 0 already holds the times.
 */
const getPicker = (index: number) => screen.UNSAFE_getAllByType(Picker)[index];
/**
 * The handler is called directly, not through `fireEvent`, so `act` has to flush the state change.
 * `void` keeps the handler's return value from `act`, which would take a promise for asynchronous
 * work.
 */
const pickInCalendar = (date: string) =>
  act(() => void screen.UNSAFE_getByType(AndroidDatePicker).props.onSelectDate(date));

test.each([
  [1, "Monday, January 05, 2099"],
  [2, "Mon, Jan 5"],
])("with text at %d times its size a day reads %p", async (scale, label) => {
  // Option 2 is January 5, the third day of the answer. Larger text gets the shorter label.
  const fontScale = jest.spyOn(PixelRatio, "getFontScale").mockReturnValue(scale);
  open(<RetailPickup />);
  await waitFor(() => expect(getPicker(0).props.options[2].label).toBe(label));
  // The spy sits on a shared object and would otherwise change the text size for the tests that
  // follow.
  fontScale.mockRestore();
});

test("the third step starts on the first time, wants a new one for another day, and orders once", async () => {
  const { appContext, paramsOf, sent } = open(<RetailPickup />);
  await waitFor(() => expect(getPicker(1).props.selectedValue).toBe("1 PM"));
  // The picker reports "MM/DD/YYYY", while the order below holds the same day as "2099-01-05". The
  // change of day clears "1 PM", which keeps Submit disabled until a time is picked.
  fireEvent(getPicker(0), "change", "01/05/2099");
  expect(getButton("Submit")).toBeDisabled();
  fireEvent(getPicker(1), "change", "10 AM");
  await press("Submit");
  await waitFor(() => expect(appContext.state.processedPrescription).toBe(zocor));
  // The second press goes through an enabled button, yet the list of sent records below holds one
  // order after the request for the days.
  await press("Submit");

  const deliveryInfo = { deliverySystem: "MAIL", endDate: "", startDate: "" };
  // The store's latitude and features and the prescriber's address id and `npiNumber` are gone,
  // since `toRetailOrder` copies named fields only.
  const order = {
    orderDetails: [{ deliveryInfo, pickupDate: "2099-01-05", pickupTime: "10 AM", prescriptions: [asSent(zocor)] }],
    pharmacyInfo: { address: lines, id: "418", name: "ZOD 418", npi: "55" },
    prescriber: { address: lines, firstName: "Ann", lastName: "Reed" },
  };
  expect(sent.map(({ record }) => record)).toEqual([
    { orderType: "REFILL", storeId: "418", storeTimeZone: "EST" },
    order,
  ]);
  // The parameters still carry keys that are undefined, such as `distance`. `asSent` drops them,
  // so that they compare equal to the record.
  expect(asSent(paramsOf(PrescriptionsActions.SAVING_OPPORTUNITY_RETAIL_PICKUP_CONFIRMATION_PRESSED))).toEqual({
    retailRequestBody: order,
  });
});

test.each([
  ["the third step", <RetailPickup key="step" />],
  ["the review", review],
])("%s says when the store has no times", async (_, page) => {
  // The one day has no `pharmacyTime`, so `readPickupDay` drops it. The list is then loaded but
  // empty, which is what `hasNoDays` stands for.
  open(page, { RETAIL_PICKUP: { pickUpDetails: { pharmacyDayInfo: [{ date: "2099-01-01" }] } } });
  await screen.findByText(/^This store has no pickup times/);
  expect(await screen.findByRole("button", { name: "Submit" })).toBeDisabled();
});

test("the review skips holidays, and sends a picked day as the gateway writes days", async () => {
  const { paramsOf, sent } = open(review);
  await waitFor(() => expect(getPicker(0).props.selectedValue).toBe("8 PM"));
  screen.getByText("Corner Drugs");
  // No time is picked after this. The review takes the new day's first one, "9 AM", where the
  // third step would ask for a choice.
  pickInCalendar("01/05/2099");
  await press("Submit");
  await waitFor(() =>
    expect(paramsOf(SavingOpportunityActions.RETAIL_ORDER_PICKUP_CONFIRMATION_PRESSED)).toEqual({
      emailAddress: "maria@example.com",
      phoneNumber: "5155550163",
      pickupDate: "2099-01-05",
      pickUpTime: "9 AM",
      prescriber,
      prescription: zocor,
      transferFromPharmacy: opportunity.pharmacy,
      transferToPharmacy: store,
    }),
  );
  // Unlike the order of the third step, this one has no `deliveryInfo`, and it holds store and
  // prescriber whole.
  const orderDetails = [{ pickupDate: "2099-01-05", pickupTime: "9 AM", prescriptions: [asSent(zocor)] }];
  expect(bodiesOf(sent, "PLACE_RETAIL_ORDER")).toEqual([{ orderDetails, pharmacyInfo: store, prescriber }]);
});

test("a failed order can't be sent again from the review", async () => {
  // The refusal makes the order fail. Once its message is closed with OK, Submit stays disabled
  // and no move has been made.
  const { moves } = open(review, { PLACE_RETAIL_ORDER: new Refusal("500") });
  await press("Submit");
  await press("OK");
  expect(getButton("Submit")).toBeDisabled();
  expect(moves).toEqual([]);
});

test("the confirmation writes the day out in either language, and Back leads to the list", async () => {
  // The order names no prescriber, so "Ann Reed" can't come from it.
  const order = { orderDetails: [{ pickupDate: "2099-01-05", pickupTime: "9 AM" }], pharmacyInfo: store };
  const { appContext, moves, pressBack } = open(<RetailPickupConfirmation retailRequestBody={order} />);
  for (const text of ["Monday, January 5, 2099\nat 9 AM", "ZOD 418", "Ann Reed"]) screen.getByText(text);
  appContext.appStateActions.languages.updateSelectedLanguage(Languages.ES);
  await screen.findByText(/^lunes, 5 de enero de 2099/);
  pressBack();
  expect(moves).toEqual(["savingsOpportunityOptOutSubmitPressed"]);
});

test("the card for a delivery date writes the choice into the cart", async () => {
  const { appContext } = open(<DeliveryDateCard shippingDates={["2099-01-05"]} />);
  pickInCalendar("01/05/2099");
  expect(appContext.state.prescriptionCart.specialty.selectedShippingDate).toBe("01/05/2099");
  // The field is looked up even if it is hidden from screen readers, which the query would
  // otherwise skip where hidden elements are excluded.
  await screen.findByDisplayValue("01/05/2099", { includeHiddenElements: true });
});
