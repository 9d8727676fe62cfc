/*
 * Covers the order details at two levels. The tables call the helpers for dates, names and
 * statuses directly; the other tests open the whole screen with an order as its parameter, then
 * check the visible texts and where the buttons lead. `sampleOrder` fills in whatever a test
 * doesn't change, so each test names only the fields that matter to it.
 */
import { fireEvent, screen } from "@testing-library/react-native";
import { buildLabelTree } from "../../../labels";
import { OrderStatusActions } from "../../../navigation/actions";
import { openScreen } from "../../../testing/openScreen";
import { Languages, PrescriptionCartCheckout } from "../../../types";
import { getStatusDescription } from "../../common/orderCards";
import { orderedDto, sampleOrder } from "../testing/sampleOrder";
import { MedicaidOrderDetails } from "./MedicaidOrderDetails";
import { getPatientName, getPickupDate, getShippedDate } from "./orderFacts";

const press = (name: string) => fireEvent.press(screen.getByRole("button", { name }));
/**
 * The changes go through `sampleOrder`, so the screen gets a converted order and not the raw
 * fields.
 */
const open = (changes: Record<string, unknown>) =>
  openScreen(<MedicaidOrderDetails />, {}, { params: { order: sampleOrder(changes) } });

test.each([
  ["PBM", "Shipped", "12/03/2026", "12/03/2026"],
  ["PBM", "In Process", "", "12/03/2026"],
  ["SPECIALTY", "Ready for Pick Up", "12/02/2026", "12/03/2026"],
  ["SPECIALTY", "Ready For Pickup", "12/02/2026", "12/03/2026"],
  ["SPECIALTY", "Picked up", "12/02/2026", ""],
])("a %s order that is %s has the shipping date '%s' and the pickup date '%s'", (lineOfBusiness, status, ...dates) => {
  // Two different dates show which field each result comes from. The PBM rows use the last status
  // date, for shipping only once shipped. The specialty rows take shipping from the fill date, and
  // have a pickup date only while ready for pickup, in either spelling.
  const prescriptions = [orderedDto("Zetia", status, { fillDate: "2026-12-02", lastStatusDate: "2026-12-03" })];
  const order = sampleOrder({ lineOfBusiness, prescriptions });
  expect([getShippedDate(order), getPickupDate(order)]).toEqual(dates);
});

test.each([
  [{ patientName: "LEO" }, "LEO"],
  [{}, "ANA RUIZ"],
  [{ prescriptions: [] }, "Mia Chen"],
])("the patient of %j is %s", (changes, name) => {
  // The rows walk down the order of precedence: the order's own patient name, then the name on its
  // prescriptions, then the member's profile.
  expect(getPatientName(sampleOrder(changes), { firstName: "Mia", lastName: "Chen" })).toBe(name);
});

test.each([
  ["READY FOR PICKUP", "READY FOR PICKUP", "Lista para recoger"],
  ["Packed", "Packed", "Packed"],
])("the status %s reads %s in English and %s in Spanish", (status, ...expected) => {
  const [prescription] = sampleOrder({ prescriptions: [orderedDto("Zetia", status)] }).prescriptions;
  // A known status is translated whatever its case, and an unknown one such as "Packed" passes
  // through unchanged in both languages.
  const read = (language: Languages) => getStatusDescription(buildLabelTree(language).pharmacy.orderItem, prescription);
  expect([Languages.EN, Languages.ES].map(read)).toEqual(expected);
});

test("a delivered order adds up its costs and leads to its tracking page", () => {
  // One prescription has only an estimated copay, as a string, and the other a pay amount, as a
  // number. The total has to combine both kinds: 6.25 + 15 = 21.25, and with shipping of 17 it is
  // 38.25.
  const prescriptions = [
    orderedDto("Zetia", "Shipped", { estimatedCopay: "6.25" }),
    orderedDto("Prozac", "Future Fill", { futureFillDate: "2027-01-05", payAmount: 15 }, "10"),
  ];
  const { moves, paramsOf, sent } = open({ prescriptions, shippingCost: "17.0", trackingUrl: "https://c.example/9" });
  for (const text of ["Order Total: $21.25", "For: Ana Ruiz", "SHIPPING DETAILS", "Cost: $6.25", "$17.00", "$38.25"])
    screen.getByText(text);
  screen.getByText(/begin processing on 01\/05\/2027/);
  // The items are shown for reading only, so the action to remove one must not appear.
  expect(screen.queryByText("Remove Prescription")).toBeNull();
  press("Track Shipment");
  expect(paramsOf(OrderStatusActions.ORDER_TRACKING)).toEqual({ url: "https://c.example/9" });
  press("Return to Pharmacy");
  // The empty `sent` confirms that neither opening the screen nor pressing its buttons made a
  // request.
  expect([moves.at(-1), sent]).toEqual([OrderStatusActions.PHARMACY_LANDING_PAGE_PRESSED, []]);
});

test("a specialty order at a store ships free, leads to the store and ignores the cart's cold pack", () => {
  // The order carries a shipping cost and a tracking URL on purpose: the test shows that a
  // specialty order at a store displays neither.
  const order = sampleOrder({
    lineOfBusiness: "SPECIALTY",
    shippedToStoreNumber: 4127,
    shippingCost: "23",
    trackingUrl: "https://c.example",
  });
  // Forces the cart's getter to true, so a cold pack notice would show up if the screen consulted
  // the cart.
  jest.spyOn(PrescriptionCartCheckout.prototype, "specialtyShipsWithColdPack", "get").mockReturnValue(true);
  const { paramsOf } = openScreen(<MedicaidOrderDetails />, {}, { params: { order } });
  for (const text of ["Specialty Drug", "PICKUP DETAILS", "4127", "Status: In Process"]) screen.getByText(text);
  expect(screen.queryByText(/\$23|Track|cold pack/)).toBeNull();
  press("View Store Details");
  // The store number went in as a number and comes out as a string, as the conversion in
  // `sampleOrder` leaves it.
  expect(paramsOf(OrderStatusActions.STORE_DETAILS)).toEqual({ order, storeNumber: "4127" });
});

test("without a whole address there is no shipping section", () => {
  // City and street alone don't make a complete address. The tracking URL is set to show that the
  // link vanishes with the section.
  open({ shippingAddress: { city: "Macon", streetAddress1: "1 Elm St" }, trackingUrl: "https://c.example" });
  expect(screen.queryByText(/SHIPPING DETAILS|Track/)).toBeNull();
});
