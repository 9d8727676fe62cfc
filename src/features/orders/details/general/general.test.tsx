/*
 * Checks the order details through the screen as the member uses it, with prepared answers in
 * place of the network. `open` puts an order and an enrolled prescription into the app state and
 * renders the screen. The tests then press buttons and compare the visible texts, the requests in
 * `sent` and the resulting app state. The status and payment texts are also tested directly,
 * without a screen.
 */
import { act, fireEvent, screen, waitFor } from "@testing-library/react-native";
import { samplePrescription } from "../../../../gallery/samplePrescription";
import { buildLabelTree } from "../../../../labels";
import { PharmacySearchActions } from "../../../../navigation/actions";
import type { Answers } from "../../../../testing/answers";
import { inTurn, openScreen, Refusal } from "../../../../testing/openScreen";
import { Languages, LineOfBusinessType } from "../../../../types";
import { orderDto, orderedDto, sampleOrder } from "../../testing/sampleOrder";
import { OrderDetails } from "./OrderDetails";
import { getOrderStatusText, getPaymentText } from "./orderItemTexts";

// Lets the tests move the clock on by seconds without waiting for them.
beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

/** The error dialog may cover the page. */
const covered = { includeHiddenElements: true };
/**
 * Also finds buttons that are hidden behind a dialog, such as the submit link after a failure.
 */
const press = (name: string) => fireEvent.press(screen.getByRole("button", { name, ...covered }));

/**
 * The screen takes its order from the app state and not from props, so the order has to be put
 * there. The enrolled prescription shares the id "id-Zetia" with the ordered one, which is how the
 * cancellation learns of the earlier enrollment.
 */
function open(changes: Record<string, unknown>, answers: Answers = {}) {
  const order = sampleOrder(changes);
  const enrolled = samplePrescription("Zetia", {
    autoPrescriptionPreferences: { isAutoRefillEnrolled: true },
    uniqueRxId: "id-Zetia",
  });
  return openScreen(<OrderDetails />, answers, ({ appStateActions }) => {
    appStateActions.orders.setSelectedOrder(order);
    appStateActions.cart.loadPrescriptions([enrolled], []);
  });
}

// The first two rows differ in their line of business and so in their date: the last status on
// 12/03 for PBM, the last fill on 12/02 for specialty. They also spell the status in different
// cases.
test.each([
  ["SHIPPED", LineOfBusinessType.PBM, "Shipped on: 12/03/2026", "Last price paid: $3.50"],
  ["Shipped", LineOfBusinessType.SPECIALTY, "Shipped on: 12/02/2026", "Last price paid: $3.50"],
  ["ready for pick up", undefined, "Ready for Pick up", "Last price paid: $3.50"],
  ["In Progress", undefined, "In Progress", "Cost: $3.50"],
  ["canceled", undefined, "Canceled", "Last price paid: Not Available"],
  ["Packed", undefined, "Packed", "Last price paid: Not Available"],
])("the status %s of a %s order reads '%s' and '%s'", (status, lineOfBusiness, ...expected) => {
  // The two dates are a day apart so that the text reveals which one was used.
  const facts = { fillDetails: { lastFilled: "2026-12-02" }, lastStatusDate: "2026-12-03", payAmount: "3.5" };
  const [prescription] = sampleOrder({ prescriptions: [orderedDto("Zetia", status, facts)] }).prescriptions;
  const texts = buildLabelTree(Languages.EN).pharmacy.orderItem;
  expect([getOrderStatusText(texts, prescription, lineOfBusiness), getPaymentText(texts, prescription)]).toEqual(
    expected,
  );
});

test("only an order without a date is logged as such", () => {
  // Searches all warnings logged so far, whatever their arguments.
  const isLogged = () => /no order date/.test(JSON.stringify(jest.mocked(console.warn).mock.calls));
  // The dated order has to come first. The logged calls add up, so after the other one the message
  // would be found either way.
  open({});
  expect(isLogged()).toBe(false);
  open({ orderDate: null });
  expect(isLogged()).toBe(true);
});

test("an order without an address says so, and one in process that its cost is an estimate", () => {
  const { sent } = open({
    prescriptions: [orderedDto("Zetia", "In Process", { payAmount: "3.5" })],
    shippingAddress: null,
  });
  // `getByText` throws when a text is missing, so no further expectation is needed.
  for (const text of [
    "Order total: $3.50",
    "1 Prescription",
    "Shipping address is currently unavailable",
    /^\* This is the amount/,
  ])
    screen.getByText(text);
  // Nothing in this order waits at a store, so mounting sends no search.
  expect(sent).toEqual([]);
});

test("a specialty order that waits at a store shows that store", async () => {
  // The first store is there to be passed over. The second has the number 4127 inside its name,
  // behind a leading zero.
  const pharmacyDetailsList = [{ pharmacyName: "ZOD 0007" }, { address: "5 Oak St", pharmacyName: "ZOD 04127" }];
  const { appContext, moves, sent } = open(
    { lineOfBusiness: "SPECIALTY", prescriptions: [orderedDto("Zetia", "Picked Up")], shippedToStoreNumber: 4127 },
    { GET_PHARMACIES: [{ pharmacyDetailsList }] },
  );
  // The address appears once the search has been answered, hence the waiting query.
  await screen.findByText("5 Oak St");
  // The number goes out as text, together with the address of the order.
  expect(sent).toMatchObject([{ record: { address: { zipCode: "31201" }, pharmacyName: "4127" } }]);
  press("Store Details");
  expect([moves, appContext.state.selectedPharmacy?.name]).toEqual([
    [PharmacySearchActions.PHARMACY_DETAILS_PRESSED],
    "ZOD 04127",
  ]);
});

test("a consent that failed can be sent again, and its success shows for 15 seconds", async () => {
  // Just one of the two is on hold, yet the consent below is expected to name both.
  const prescriptions = [orderedDto("Zetia", "On Hold", {}, "11"), orderedDto("Prozac", "In Process")];
  // The first submission is refused and the second accepted.
  const { sent } = open({ prescriptions }, { SUBMIT_SHIP_CONSENT: inTurn(new Refusal("500"), {}) });
  screen.getByText(/^Medicare regulations/);
  press("Yes, ship this order");
  await screen.findByText(/^Please try to submit your consent again/, covered);
  press("Yes, ship this order");
  await screen.findByText(/begin processing your order soon/, covered);
  expect(sent.map(({ record }) => record)).toEqual(Array(2).fill({ uniqueRxIds: ["id-Zetia", "id-Prozac"] }));
  // Within `act`, so that the state change made by the timer is rendered before the next query.
  act(() => jest.advanceTimersByTime(15_000));
  // Neither the confirmation nor the request may be left.
  expect(screen.queryByText(/your order soon|ship this order/, covered)).toBeNull();
});

describe("removing a scheduled refill", () => {
  // The fresh list holds two orders of the number 100, with the wrong one first. Only the
  // prescription tells them apart, so taking the first match by number would show Prozac.
  const canceled = orderDto("100", { prescriptions: [orderedDto("Zetia", "Canceled")] });
  const sameNumber = orderDto("100", { prescriptions: [orderedDto("Prozac", "Shipped")] });

  // Brings the screen to the open question. Answers passed in replace the defaults of the same
  // name, so a test states just what differs.
  function ask(answers: Answers = {}) {
    const opened = open(
      { prescriptions: [orderedDto("Zetia", "Future Fill", {}, "10")] },
      { GET_ORDERS: [sameNumber, canceled], GET_PRESCRIPTIONS: { actionablePrescriptions: [] }, ...answers },
    );
    press("Remove Prescription Zetia");
    screen.getByText(/unenroll Zetia 10mg Tab from/);
    return opened;
  }

  test("cancels it, stops its refills and shows the fresh order", async () => {
    const { appContext, sent } = ask();
    press("Yes, Remove and Unenroll");
    await screen.findByText(/^Prescription canceled and unenrolled/);
    // The order of the list matters: cancellation, then unenrollment, then the two reloads.
    // Renewal is false because the sample is enrolled in refills alone.
    expect(sent.map(({ name, record }) => [name, record])).toEqual([
      [
        "CANCEL_ORDER",
        {
          orderNumber: "100",
          previouslyEnrolledInAutoRefill: true,
          previouslyEnrolledInAutoRenewal: false,
          rxNumber: "id-Zetia",
        },
      ],
      ["UPDATE_AUTO_PREFERENCES", { isAutoRefillEnrolled: false, isAutoRenewEnrolled: false, uniqueRxId: "id-Zetia" }],
      ["GET_ORDERS", undefined],
      ["GET_PRESCRIPTIONS", undefined],
    ]);
    expect(appContext.state.selectedOrder?.prescriptions[0].statusDetails.statusDescription).toBe("Canceled");
  });

  test("confirms nothing when the refills go on", async () => {
    // The refused unenrollment must not stop the reload, so the status still turns to canceled,
    // but without the confirmation.
    ask({ UPDATE_AUTO_PREFERENCES: new Refusal("500") });
    press("Yes, Remove and Unenroll");
    await screen.findByText("Canceled", covered);
    expect(screen.queryByText(/unenrolled/, covered)).toBeNull();
  });

  // The number is the count of requests expected: one if the cancellation fails, as the rest is
  // skipped, and four if all go out but the list comes back empty.
  test.each([
    ["the cancellation fails", { CANCEL_ORDER: new Refusal("500") }, 1],
    ["the fresh list lacks it", { GET_ORDERS: [] }, 4],
  ])("leaves the order as shown when %s", async (_case, answers, requests) => {
    const { appContext, sent } = ask(answers);
    press("Yes, Remove and Unenroll");
    await waitFor(() => expect(sent).toHaveLength(requests));
    // Another second passes so that a late request would still show up in the count below.
    await act(() => jest.advanceTimersByTimeAsync(1000));
    screen.getByText("Future Fill", covered);
    expect([sent.length, appContext.state.selectedOrder?.orderNumber]).toEqual([requests, "100"]);
  });

  test("sends nothing when the member keeps it", () => {
    const { sent } = ask();
    press("No, Keep It In This Order");
    // The question is gone and nothing was sent.
    expect([sent, Boolean(screen.queryByText("Remove and unenroll?"))]).toEqual([[], false]);
  });
});
