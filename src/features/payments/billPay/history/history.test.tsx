/*
 * Tests the history screen through its requests, and the conversion by toOrderInfo directly. The
 * screen tests cover the selection and order of entries, failed loads, and the fetching of an
 * order.
 */
import { screen, waitFor } from "@testing-library/react-native";
import { dayjs } from "../../../../platform/dates";
import type { Answers } from "../../../../testing/answers";
import { inTurn, openScreen, Refusal } from "../../../../testing/openScreen";
import { StatusReasonCode } from "../../../../types";
import { bodiesOf, closeError, pressWhenEnabled } from "../../testing/billPayAnswers";
import { PaymentHistory } from "./PaymentHistory";
import { toOrderInfo } from "./toOrderInfo";

/**
 * Dates are relative to today, so the tests don't age. The extra twenty days keep them away from
 * the month boundary: 12 gives a difference of twelve whole months, which still counts, and 13
 * gives one too many.
 */
const entry = (itemName: string, months: number, more = {}) => ({
  itemName,
  transactionDate: dayjs().subtract(months, "month").subtract(20, "day").format("YYYY-MM-DD"),
  ...more,
});

/**
 * Sets the mbrUid that the order request falls back on.
 */
const open = (answers: Answers) =>
  openScreen(<PaymentHistory />, answers, ({ appStateActions, state }) =>
    appStateActions.memberContext.setMemberContext({
      ...state.memberContext,
      mbrUid: "M1",
    }),
  );

test("twelve whole months are listed, newest first; only a home-delivery order can be opened", async () => {
  open({
    GET_PAYMENT_HISTORY: [
      entry("item old", 12, { lineOfBusiness: "PBM" }),
      entry("item too old", 13),
      entry("item new", 0, { lineOfBusiness: "SPECIALTY", orderNumber: "7" }),
    ],
  });
  const items = await screen.findAllByText(/^item/);
  expect(items.map(({ props }) => props.children)).toEqual(["item new", "item old"]);
  // Each listed entry lacks one of the two conditions: the new one has an order number but is a
  // specialty entry, the old one is a home-delivery entry without a number.
  expect(screen.queryByText("View Order")).toBeNull();
});

test("an empty history says so, a failed one doesn't", async () => {
  const { comeBack } = open({ GET_PAYMENT_HISTORY: inTurn(new Refusal("500"), []) });
  await closeError();
  expect(screen.queryByText(/^You don't have any activity/)).toBeNull();
  // Returning to the screen has to load again without a press on "Try again", and gets the second
  // answer.
  comeBack();
  await screen.findByText(/^You don't have any activity/);
});

test("an order is fetched at every press, also after a failure", async () => {
  const detail = { prescriptions: [{ payAmount: 3.5 }], shippingCost: 17 };
  // One refusal and two good answers, for three presses on the same order.
  const { appContext, moves, sent } = open({
    GET_ORDER_DETAIL: inTurn(new Refusal("500"), detail, detail),
    GET_PAYMENT_HISTORY: [entry("ZETIA", 1, { lineOfBusiness: "PBM", orderNumber: "7" })],
  });
  await pressWhenEnabled("View Order 7");
  await closeError();
  for (const count of [1, 2]) {
    await pressWhenEnabled("View Order 7");
    // Waiting for the move shows that this press has run to its end before the next one.
    await waitFor(() => expect(moves).toHaveLength(count));
  }
  // Index 2 is the third request, as the refused one is counted too. It proves that the last press
  // didn't reuse the earlier details.
  expect(bodiesOf(sent, "GET_ORDER_DETAIL")[2]).toEqual({ contractUid: "", memberUid: "M1", orderNumber: "7" });
  // Amounts that arrive as numbers are held as text: toOrderInfo turns the shipping cost 17 into
  // "17".
  expect(appContext.state.selectedOrder).toMatchObject({
    lineOfBusiness: "PBM",
    orderNumber: "7",
    prescriptions: [{ payAmount: "3.5" }],
    shippingCost: "17",
  });
});

test("a prescription without an id isn't offered for removal", () => {
  const statusReasonCode = StatusReasonCode.FUTURE_FILL_PRESCRIPTION_ENROLLED_IN_AUTO_REFILL_OR_RENEW;
  const product = { futureFillDate: "2030-03-27", statusDetails: { statusReasonCode } };
  // The same product twice, with and without an id. Only the first keeps its reason code; the
  // other gets null.
  const { prescriptions } = toOrderInfo({ prescriptions: [{ ...product, uniqueRxId: "RX1" }, product] }, {});
  expect(prescriptions.map(({ statusDetails }) => statusDetails.statusReasonCode)).toEqual([statusReasonCode, null]);
  // The day is taken as midnight UTC, so the result doesn't depend on the time zone of the
  // machine.
  expect(prescriptions[0].futureFillDate.toISOString()).toBe("2030-03-27T00:00:00.000Z");
});

test.each([
  ["Ana", "own"],
  ["Ben", "later"],
  ["Cy", ""],
])("the date of birth of %s is %p", (firstName, dob) => {
  // Ana is also the member, whose own date wins over the relative's. Of the two Bens the last
  // counts, and Cy matches nobody and gets an empty text.
  const privacyInfoList = [
    { dob: "relative", firstName: "Ana" },
    { dob: "earlier", firstName: "Ben" },
    { dob: "later", firstName: "Ben" },
  ];
  const family = { myInfoDetails: { dob: "own", firstName: "Ana" }, privacyInfoList };
  // Last names are missing on both sides and therefore count as equal.
  const { prescriptions } = toOrderInfo({ prescriptions: [{ prescribedTo: { firstName } }] }, {}, family);
  expect(prescriptions[0].prescribedTo.dob).toBe(dob);
});
