/*
 * Checks what leaves when a cart is ordered and how the different answers are handled. Most tests
 * give some cart fields to `order`, which places the order and returns the cart found in the
 * request, so they compare the cart put in with the cart sent. The last tests start the services
 * themselves, because they need several answers in a row: a refusal followed by a success, or an
 * unclear answer followed by looks at the list of orders.
 */
import { deepClone } from "../../app/shared/merge";
import { GET_ORDERS, PLACE_ORDER } from "../../network/endpoints";
import { dayjs } from "../../platform/dates";
import { AnswerType, initialCart, PrescriptionCartCheckout } from "../../types";
import { ServiceActions } from "../ServiceActions";
import { Failure, startServices } from "../testing/startServices";

const standard = { cost: "0.0", shippingType: "STANDARD_DELIVERY" };
const received = { successfulPharmacyOrders: [] };
const card = { accountID: "card" };
/**
 * Copays are texts: they may be empty or contain a thousands separator, as in "1,250.00".
 */
const drug = (estimatedCopay: string, shipsWithColdPack = false) => ({ estimatedCopay, shipsWithColdPack });

/** What leaves for an order whose cart has these fields. */
async function order(pharmacy: object, specialty: object = {}) {
  // A copy keeps the shared `initialCart` unchanged for the other tests.
  const cart = deepClone(initialCart);
  // The caller's fields come last, so they replace the default card and shipping option.
  Object.assign(cart.pharmacy, { paymentMethod: card, selectedShippingOption: standard }, pharmacy);
  Object.assign(cart.specialty, specialty);
  const before = deepClone(cart);
  const { answer, execute, sent } = startServices();
  answer(received);
  await execute(PLACE_ORDER, { accountBalance: 0, cartCheckout: new PrescriptionCartCheckout(cart) });
  // Adjustments for the gateway must be made on a copy: the member's own cart has to look the same
  // after ordering.
  expect(cart).toEqual(before);
  expect(sent).toMatchObject([{ request: expect.stringContaining("place-order"), record: { accountBalance: 0 } }]);
  return (sent[0].record as { cartCheckout: { cart: Record<string, Record<string, unknown>> } }).cartCheckout.cart;
}

// A cold pack raises standard delivery to two days, while a faster choice stays.
test.each([
  ["cold and standard", [drug("5", true)], standard, "TWO_DAY_DELIVERY"],
  ["cold and next day", [drug("5", true)], { cost: "23", shippingType: "NEXT_DAY_DELIVERY" }, "NEXT_DAY_DELIVERY"],
  ["not cold", [drug("5")], standard, "STANDARD_DELIVERY"],
])("%s", async (_name, prescriptionRefills, selectedShippingOption, shippingType) => {
  const { pharmacy } = await order({ prescriptionRefills, selectedShippingOption });
  // Only the type may change; the upgraded option keeps its cost of "0.0".
  expect(pharmacy.selectedShippingOption).toEqual({ ...selectedShippingOption, shippingType });
});

// The payment method is dropped only when something is ordered and copays and shipping add up to
// zero. An empty copay counts as zero, and a missing shipping option adds nothing: a copay of "4"
// alone keeps the card. An empty half keeps its card as well.
test.each([
  ["nothing is due", [drug("0.0"), drug("")], standard, null],
  ["a copay is due", [drug(""), drug("1,250.00")], standard, card],
  ["shipping is due", [drug("0.0")], { ...standard, cost: "17.0" }, card],
  ["a copay is due and no shipping is chosen", [drug("4")], null, card],
  ["nothing is ordered", [], standard, card],
])("payment method when %s", async (_name, prescriptionRefills, selectedShippingOption, paymentMethod) => {
  const { pharmacy } = await order({ prescriptionRefills, selectedShippingOption });
  expect(pharmacy.paymentMethod).toEqual(paymentMethod);
});

// Slashes and dashes are both accepted and single digits are padded, so "1/5/2099" leaves as
// "2099/01/05". Text that is no real date, such as month 13, leaves as typed.
test.each([
  ["03/05/2020", "2020/03/05"],
  ["03-05-2020", "2020/03/05"],
  ["1/5/2099", "2099/01/05"],
  ["12/5/2099", "2099/12/05"],
  ["", ""],
  ["in two weeks", "in two weeks"],
  ["13/45/2020", "13/45/2020"],
])("the dates %p of the specialty pharmacy leave as %p", async (typed, sent) => {
  const twoMembers = (answerText: string) => {
    const date = { answerText, answerType: AnswerType.DATE };
    // The note holds the same text as the date but uses `typed` in the expected result too, so a
    // conversion that went by the text and not by the answer type would fail.
    const note = { answerText: typed, answerType: AnswerType.TEXT };
    const group = (...questions: object[]) => ({
      answerOptions: [{ questions }],
      answerType: AnswerType.DOSE_LEFT_QUESTIONS,
    });
    // Option 1 is the chosen one, so the date beneath it counts as answered and isn't cleared.
    const yes = { answerId: 1, answerOptions: [{ id: 1, questions: [date] }], answerType: AnswerType.RADIO_QUESTION };
    // For each of two members the date stands at the top, under a choice, and two groups deep, so
    // the conversion has to descend through every kind of nesting used here.
    return deepClone([1, 2].map(() => ({ prescriptionQuestions: [date, note, yes, group(group(note, date))] })));
  };
  // The refill is needed because a half without prescriptions sends no answers at all.
  const ordered = { prescriptionRefills: [drug("5")], selectedShippingDate: typed };
  const { specialty } = await order({}, { ...ordered, specialtyQuestions: twoMembers(typed) });
  expect(specialty.selectedShippingDate).toBe(sent);
  expect(specialty.specialtyQuestions).toEqual(twoMembers(sent));
});

test("what was answered under a choice that the member took back doesn't leave", async () => {
  const text = (answerText: string) => ({ answerText, answerType: AnswerType.TEXT });
  const boxes = (answersSelected: number[], first: string, second: string) => ({
    answerOptions: [first, second].map((typed, index) => ({ id: index + 1, questions: [text(typed)] })),
    answersSelected,
    answerType: AnswerType.CHECKBOX,
  });
  // An `answerId` of 0 means that neither option is chosen. It also picks the matching answer text
  // from the list, and `selected` is undefined rather than false on an option that isn't chosen.
  const yesOrNo = (answerId: 0 | 1 | 2, ...underYes: object[]) => ({
    answerId,
    answerOptions: [
      { id: 1, questions: underYes, selected: answerId === 1 || undefined },
      { id: 2, selected: answerId === 2 || undefined },
    ],
    answerText: ["", "Yes", "No"][answerId],
    answerType: AnswerType.RADIO_QUESTION,
  });
  // The first question is answered No, so everything under its Yes is out of date, including a
  // nested Yes with its own text. In the second, only box 2 is ticked, so "Rash" under box 1 is
  // left over.
  const inCart = [yesOrNo(2, yesOrNo(1, text("Latex")), boxes([1], "Rash", "")), boxes([2], "Rash", "Fever")];
  // Clearing keeps the questions and empties their answers: the nested choice goes from 1 to 0,
  // the ticks become an empty list and the texts become "". "Fever" stays, since its box is still
  // ticked.
  const sent = [yesOrNo(2, yesOrNo(0, text("")), boxes([], "", "")), boxes([2], "", "Fever")];
  const specialtyQuestions = [{ prescriptionQuestions: inCart }];
  const { specialty } = await order({}, { prescriptionRefills: [drug("5")], specialtyQuestions });
  expect(specialty.specialtyQuestions).toEqual([{ prescriptionQuestions: sent }]);
});

test("a half whose prescriptions were all removed sends neither its shipping option nor its answers", async () => {
  const { pharmacy, specialty } = await order(
    { selectedShippingOption: { cost: "23", shippingType: "NEXT_DAY_DELIVERY" } },
    { specialtyQuestions: [{ prescriptionQuestions: [{ answerText: "Latex", answerType: AnswerType.TEXT }] }] },
  );
  // The shipping option is removed from the empty half, but the payment method isn't.
  expect(pharmacy).toMatchObject({ paymentMethod: card, selectedShippingOption: null });
  expect(specialty.specialtyQuestions).toEqual([]);
});

test("the answer comes back as it is, and a refusal is not announced", async () => {
  const { answer, events, execute, sent } = startServices();
  const payload = { cartCheckout: new PrescriptionCartCheckout(initialCart) };
  answer([], new Failure());
  await execute(GET_ORDERS);
  // The failure reaches the caller unchanged, and no completion is announced for it.
  await expect(execute(PLACE_ORDER, payload)).rejects.toEqual({ errorCode: "made.up" });
  expect(events).toEqual([]);

  answer(received);
  expect(await execute(PLACE_ORDER, payload)).toMatchObject({ bodyString: JSON.stringify(received), status: 200 });
  expect(events).toEqual([{ action: ServiceActions.PLACE_ORDER_COMPLETE }]);
  answer([]);
  await execute(GET_ORDERS);
  // The four requests are the first list, the refused order, the accepted order and the list
  // again, which the success made stale.
  expect(sent).toHaveLength(4);
});

// Each of these answers leaves it open whether the order was received.
test.each([
  ["a web page", "<html>"],
  ["an empty answer", ""],
  ["a record that lists nothing", {}],
  ["a status of 500", new Failure({ errorCode: "500", status: "error" }, 500)],
])(
  "after %s, nothing that the list of orders has is sent again, and what it still lacks isn't called failed",
  async (_name, first) => {
    const { answer, execute, sent } = startServices();
    const order = (...ids: string[]) => {
      // All the prescriptions belong to the pharmacy half, which is why the specialty list in the
      // final answer is empty.
      const prescriptionRefills = ids.map((uniqueRxId) => ({ ...drug("5"), isSpecialty: false, uniqueRxId }));
      const cart = deepClone(initialCart);
      Object.assign(cart.pharmacy, { prescriptionRefills });
      return execute(PLACE_ORDER, { cartCheckout: new PrescriptionCartCheckout(cart) });
    };
    const listing = (...ids: string[]) =>
      ids.map((uniqueRxId) => ({ orderDate: dayjs().format("YYYY-MM-DD"), prescriptions: [{ uniqueRxId }] }));
    // Each attempt uses one answer. The first order gets the unclear one, the second meets a list
    // that fails, the third a list with "early" alone, and the last two a list with both.
    answer(first, new Failure(), listing("early"), listing("early", "late"), listing("early", "late"));
    await expect(order("early", "late")).rejects.toEqual({ code: "order.unconfirmed" });
    await expect(order("early", "late")).rejects.toEqual({ code: "order.unconfirmed" });
    await expect(order("early", "late")).rejects.toEqual({ code: "order.unconfirmed" });
    // This cart differs from the one in doubt, and its only prescription is already listed, so it
    // is refused instead of being sent.
    await expect(order("late")).rejects.toEqual({ code: "order.alreadyReceived" });
    // The original cart is now listed in full, so its success is put together from the list
    // instead of coming from the ordering request.
    expect(await order("early", "late")).toEqual({
      bodyString: JSON.stringify({
        successfulPharmacyOrders: [{ uniqueRxId: "early" }, { uniqueRxId: "late" }],
        successfulSpecialtyOrders: [],
      }),
    });
    // Five attempts were made, but the order itself left once; the others only looked at the list.
    expect(sent.filter(({ request }) => request.includes("place-order"))).toHaveLength(1);
  },
);
