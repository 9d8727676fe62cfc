import { deepClone } from "../../app/shared/merge";
import { GET_ORDERS, PLACE_ORDER } from "../../network/endpoints";
import { AnswerType, initialCart, PrescriptionCartCheckout } from "../../types";
import { ServiceActions } from "../ServiceActions";
import { Failure, startServices } from "../testing/startServices";

const standard = { cost: "0.0", shippingType: "STANDARD_DELIVERY" };
const card = { accountID: "card" };
const drug = (estimatedCopay: string, shipsWithColdPack = false) => ({ estimatedCopay, shipsWithColdPack });

/** What leaves for an order whose cart has these fields. */
async function order(pharmacy: object, specialty: object = {}) {
  const cart = deepClone(initialCart);
  Object.assign(cart.pharmacy, { paymentMethod: card, selectedShippingOption: standard }, pharmacy);
  Object.assign(cart.specialty, specialty);
  const before = deepClone(cart);
  const { execute, sent } = startServices();
  await execute(PLACE_ORDER, { accountBalance: 0, cartCheckout: new PrescriptionCartCheckout(cart) });
  expect(cart).toEqual(before);
  expect(sent).toMatchObject([{ request: expect.stringContaining("place-order"), record: { accountBalance: 0 } }]);
  return (sent[0].record as { cartCheckout: { cart: Record<string, Record<string, unknown>> } }).cartCheckout.cart;
}

test.each([
  ["cold and standard", [drug("5", true)], standard, "TWO_DAY_DELIVERY"],
  ["cold and next day", [drug("5", true)], { cost: "23", shippingType: "NEXT_DAY_DELIVERY" }, "NEXT_DAY_DELIVERY"],
  ["not cold", [drug("5")], standard, "STANDARD_DELIVERY"],
])("%s", async (_name, prescriptionRefills, selectedShippingOption, shippingType) => {
  const { pharmacy } = await order({ prescriptionRefills, selectedShippingOption });
  expect(pharmacy.selectedShippingOption).toEqual({ ...selectedShippingOption, shippingType });
});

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

test.each([
  ["03/05/2020", "2020/03/05"],
  ["03-05-2020", "2020/03/05"],
  ["1/5/2099", "2099/01/05"],
  ["12/5/2099", "2099/12/05"],
  ["", ""],
  ["in two weeks", "in two weeks"],
  ["13/45/2020", "13/45/2020"],
])("the dates %p of the specialty pharmacy leave as %p", async (typed, sent) => {
  const dosesLeft = (answerText: string) => ({
    answerType: AnswerType.DOSE_LEFT_QUESTIONS,
    answerOptions: [{ questions: [{ answerOptions: [{ questions: [{ answerText: "4" }, { answerText }] }] }] }],
  });
  const birthday = { answerText: typed, answerType: AnswerType.DATE };
  const twoMembers = (date: string) => [1, 2].map(() => ({ prescriptionQuestions: [birthday, dosesLeft(date)] }));
  const { specialty } = await order({}, { selectedShippingDate: typed, specialtyQuestions: twoMembers(typed) });
  expect(specialty.selectedShippingDate).toBe(sent);
  expect(specialty.specialtyQuestions).toEqual(twoMembers(sent));
});

test("the answer comes back unread, and only a success is announced", async () => {
  const { answer, events, execute, sent } = startServices();
  const payload = { cartCheckout: new PrescriptionCartCheckout(initialCart) };
  answer([], new Failure());
  await execute(GET_ORDERS);
  await expect(execute(PLACE_ORDER, payload)).rejects.toEqual({ errorCode: "made.up" });
  expect(events).toEqual([]);

  answer("not read");
  expect(await execute(PLACE_ORDER, payload)).toMatchObject({ bodyString: "not read", status: 200 });
  expect(events).toEqual([{ action: ServiceActions.PLACE_ORDER_COMPLETE }]);
  answer([]);
  await execute(GET_ORDERS);
  expect(sent).toHaveLength(4);
});
