/*
 * Checks the bill payment endpoints from the app's payload to the request body, and from the
 * server's answer to the app's record. The table of exchanges shares a few fixtures that come in
 * pairs, one as the app holds a method and one as the server expects it. Further tests cover the
 * status 204, the caches that a write makes stale, and a deletion that fails although the method
 * is gone. The last one calls the conversion of method kinds directly.
 */
import * as requests from "../../../network/endpoints";
import { http } from "../../../platform/http";
import { Failure, startServices } from "../../testing/startServices";
import { testExchanges } from "../../testing/testExchanges";
import { methodTypeFromDto } from "./paymentMethods";

/**
 * Expected for a method without a billing address: the five keys are sent rather than left out.
 */
const emptyAddress = { city: "", state: "", streetAddress1: "", streetAddress2: "", zipCode: "" };
/**
 * Pairs with visaDto: the date 12/2021 is split into the numbers 12 and 2021, the two names are
 * joined into Maria Diaz, and the type VISA moves to cardType while accountType becomes
 * CREDIT_CARD.
 */
const visa = { expirationDate: "12/2021", firstName: "Maria", lastName: "Diaz", paymentType: "VISA", tokenId: "t" };
const visaDto = {
  accountDetails: { cardType: "VISA", expirationMonth: 12, expirationYear: 2021, routingNumber: null },
  accountHolderInfo: { billingAddress: emptyAddress, nameOnAccount: "Maria Diaz" },
  accountType: "CREDIT_CARD",
  tokenId: "t",
};
/**
 * Pairs with savingsDto: BUSINESS_SAVINGS is sent as SAVINGS_ACCOUNT, a first name alone gives
 * nameOnAccount without a trailing space, and the missing tokenId becomes null.
 */
const savings = {
  accountType: "bank",
  expirationDate: "",
  firstName: "Maria",
  paymentType: "BUSINESS_SAVINGS",
  routingNumber: "051",
};
const savingsDto = {
  accountDetails: {
    bankAccountType: "SAVINGS_ACCOUNT",
    expirationMonth: null,
    expirationYear: null,
    routingNumber: "051",
  },
  accountHolderInfo: { billingAddress: emptyAddress, nameOnAccount: "Maria" },
  accountType: "BANK_ACCOUNT",
  tokenId: null,
};
/**
 * The app writes overDue where the server has overdue. In a payment, the paidToDate of 2020-01-01
 * is not sent; the chosen payment date, 2020-02-01, takes its place and is the dueDate too.
 */
const bill = { amountDue: 12, overDue: "no", paidToDate: "2020-01-01", planId: "P", productId: "Q" };

// Amounts arrive as text and become numbers, 12.50 giving 12.5, while overdue passes through as
// text or flag. A bill without a pending payment gets null for it. PERSONAL_SAVINGS is read as
// SAVINGS_ACCOUNT, and PERSONAL_CHECKING as BANK_ACCOUNT even without an accountType. Expiry dates
// are not padded here: 5 and 2022 give 5/2022. A card whose type is just CREDIT_CARD sends a null
// cardType. The automatic payment bodies expect payDate 05 although their payloads name no date.
testExchanges(
  [
    {
      execute: requests.BILL_PAY_GET_BILLS,
      sends: "GET BILL_PAY_GET_BILLS",
      answer: { amountDue: "12.50", overdue: "yes", pendingPayment: { accountType: "BANK_ACCOUNT" }, planId: "P" },
      gives: {
        amountDue: 12.5,
        overDue: "yes",
        pendingPayment: { accountID: "", billingAddress: {}, paymentType: "BANK_ACCOUNT" },
        planId: "P",
      },
    },
    {
      execute: requests.BILL_PAY_GET_PAYMENT_METHODS,
      sends: "GET BILL_PAY_GET_PAYMENT_METHODS",
      answer: {
        paymentMethods: [
          {
            accountDetails: { cardType: "VISA", expirationMonth: 5, expirationYear: 2022 },
            accountType: "CREDIT_CARD",
            tokenId: "t",
          },
          {
            accountDetails: { bankAccountType: "PERSONAL_SAVINGS", routingNumber: "051" },
            accountType: "BANK_ACCOUNT",
          },
          { accountDetails: { bankAccountType: "PERSONAL_CHECKING" } },
        ],
        recurringPaymentTokenIds: ["t"],
      },
      gives: {
        paymentMethods: [
          {
            accountID: "",
            billingAddress: {},
            creditCardType: "VISA",
            expirationDate: "5/2022",
            paymentType: "VISA",
            tokenId: "t",
          },
          {
            accountID: "",
            accountType: "bank",
            billingAddress: {},
            paymentType: "SAVINGS_ACCOUNT",
            routingNumber: "051",
          },
          { accountID: "", accountType: "bank", billingAddress: {}, paymentType: "BANK_ACCOUNT" },
        ],
        recurringPaymentTokenIds: ["t"],
      },
    },
    {
      execute: requests.BILL_PAY_GET_AUTOPAY,
      sends: "GET BILL_PAY_GET_AUTOPAY",
      answer: {
        payDate: "05",
        payment: { bill: { amountDue: 1 }, paymentMethod: { accountDetails: null, tokenId: "t" } },
      },
      gives: {
        payment: {
          bill: { amountDue: 1, pendingPayment: null },
          paymentMethod: { accountID: "", billingAddress: {}, tokenId: "t" },
        },
        paymentDate: "05",
      },
    },
    {
      execute: requests.BILL_PAY_GET_BILLS,
      when: "that says by a flag that it is overdue",
      sends: "GET BILL_PAY_GET_BILLS",
      answer: { overdue: true },
      gives: { overDue: true, pendingPayment: null },
    },
    {
      execute: requests.BILL_PAY_GET_PAYMENT_HISTORY,
      sends: "GET history/24",
      answer: { completedPayments: [{ amountPaid: "1.50", other: 1, planName: "Plan" }] },
      gives: { completedPayments: [{ amountPaid: 1.5, planName: "Plan" }] },
    },
    {
      execute: requests.BILL_PAY_MAKE_PAYMENT,
      payload: { payment: { bill, paymentMethod: visa }, paymentAmount: "12", paymentDate: "2020-02-01" },
      sends: "POST BILL_PAY_MAKE_PAYMENT",
      body: {
        bill: {
          amountDue: 12,
          dueDate: "2020-02-01",
          overdue: "no",
          paidToDate: "2020-02-01",
          paymentAmount: "12",
          planId: "P",
          productId: "Q",
        },
        paymentMethod: visaDto,
      },
      answer: { confirmation: { confirmationNumber: "N1", other: 1 }, emailAddress: "m@example.com" },
      gives: { confirmationNumber: "N1", emailAddress: "m@example.com" },
    },
    {
      execute: requests.BILL_PAY_CANCEL_PAYMENT,
      payload: { bill: { paymentTrackingNumber: "N1" } },
      sends: "POST BILL_PAY_CANCEL_PAYMENT",
      body: { paymentConfirmationNo: "N1" },
    },
    {
      execute: requests.BILL_PAY_CREATE_PAYMENT_METHOD,
      payload: savings,
      sends: "PUT BILL_PAY_CREATE_PAYMENT_METHOD",
      body: { action: "CREATE", paymentMethod: savingsDto },
    },
    {
      execute: requests.BILL_PAY_DELETE_PAYMENT_METHOD,
      payload: { ...visa, paymentType: "CREDIT_CARD" },
      sends: "PUT BILL_PAY_DELETE_PAYMENT_METHOD",
      body: {
        action: "DELETE",
        paymentMethod: { ...visaDto, accountDetails: { ...visaDto.accountDetails, cardType: null } },
      },
    },
    {
      execute: requests.BILL_PAY_START_AUTOPAY,
      payload: { payment: { bill, paymentMethod: { ...visa, accountType: "credit" } } },
      sends: "PUT BILL_PAY_START_AUTOPAY",
      body: { payDate: "05", paymentType: "CREDITCARD", planID: "P", productID: "Q", recurType: "ADD", tokenId: "t" },
    },
    {
      execute: requests.BILL_PAY_UPDATE_AUTOPAY,
      payload: { payment: { bill, paymentMethod: savings } },
      sends: "PUT BILL_PAY_UPDATE_AUTOPAY",
      body: { payDate: "05", paymentType: "BANKACCOUNT", planID: "P", productID: "Q", recurType: "UPDATE" },
    },
    {
      execute: requests.BILL_PAY_CANCEL_AUTOPAY,
      payload: { payment: { bill, paymentMethod: savings } },
      sends: "PUT BILL_PAY_CANCEL_AUTOPAY",
      body: { payDate: "05", paymentType: "BANKACCOUNT", planID: "P", productID: "Q", recurType: "DELETE" },
    },
  ],
  { paths: { BILL_PAY_GET_PAYMENT_HISTORY: "history/{numberOfMonths}" } },
);

test("only the status 204 says that no automatic payment is set up", async () => {
  const { answer, execute } = startServices();
  // An empty body under another status must be an error, or a broken answer would look like a
  // member without automatic payment.
  answer("");
  await expect(execute(requests.BILL_PAY_GET_AUTOPAY)).rejects.toThrow();
  // Replaces the response of http itself for one call, because the status has to be set. That this
  // second read gets through also shows that the failed one was not cached.
  jest.mocked(http.request).mockResolvedValueOnce({ status: 204, headers: {}, bodyString: "" });
  expect(await execute(requests.BILL_PAY_GET_AUTOPAY)).toEqual({});
});

/**
 * The expected lists below follow this order, not the order in which a write marks the caches.
 */
const reads = [
  requests.BILL_PAY_GET_BILLS,
  requests.BILL_PAY_GET_PAYMENT_METHODS,
  requests.BILL_PAY_GET_AUTOPAY,
  requests.BILL_PAY_GET_PAYMENT_HISTORY,
];
/**
 * Serves both a single payment and the start of an automatic one, as the two take the same shape.
 */
const payment = { payment: { bill, paymentMethod: visa } };

// The names are the ends of the endpoints' names; the comparison puts GET BILL_PAY_GET_ in front,
// so BILLS stands for GET BILL_PAY_GET_BILLS. The history appears for a made payment and in none
// of the other rows.
test.each([
  [requests.BILL_PAY_MAKE_PAYMENT, payment, ["BILLS", "PAYMENT_HISTORY"]],
  [requests.BILL_PAY_CANCEL_PAYMENT, { bill }, ["BILLS", "PAYMENT_METHODS"]],
  [requests.BILL_PAY_CREATE_PAYMENT_METHOD, visa, ["BILLS", "PAYMENT_METHODS", "AUTOPAY"]],
  [requests.BILL_PAY_START_AUTOPAY, payment, ["BILLS", "PAYMENT_METHODS", "AUTOPAY"]],
])("what $name makes stale", async (write, payload, stale) => {
  const { execute, sent } = startServices();
  const readAll = async () => {
    for (const read of reads) await execute(read);
  };
  // Fills the four caches; without this the later reads would be sent whether or not the write had
  // made them stale.
  await readAll();
  await execute(write, payload);
  // Marks where the second round begins, so that the first reads and the write itself stay out of
  // the comparison.
  const before = sent.length;
  await readAll();
  expect(sent.slice(before).map(({ request }) => request)).toEqual(stale.map((name) => `GET BILL_PAY_GET_${name}`));
});

test("a payment method is gone although its deletion reports a cancelled funding", async () => {
  const { answer, execute, sent } = startServices();
  // Answers in order of use: the first list, the deletion refused with the cancelled funding, the
  // list again, and a deletion refused for another reason.
  answer({}, new Failure({ errorCode: "pmb.400.9316" }), {}, new Failure({ errorCode: "other" }));
  await execute(requests.BILL_PAY_GET_PAYMENT_METHODS);
  await execute(requests.BILL_PAY_DELETE_PAYMENT_METHOD, visa);
  await execute(requests.BILL_PAY_GET_PAYMENT_METHODS);
  // Read, deletion and a second read make three. Had the failure left the cache valid, the second
  // read would not have been sent and there would be two.
  expect(sent).toHaveLength(3);
  // A failure with any other code has to reach the caller as it came, or a method that still
  // exists would seem deleted.
  await expect(execute(requests.BILL_PAY_DELETE_PAYMENT_METHOD, visa)).rejects.toEqual({ errorCode: "other" });
});

// These kinds are single words without underscores, unlike those in the listed methods above. A
// kind that stands for no type gives null instead of throwing.
test.each([
  ["BUSSAVINGS", "BUSINESS_SAVINGS"],
  ["PERSONALCHECKING", "CHECK_ACCOUNT"],
  ["NONE", null],
])("the flat kind %s of a payment method is the type %s", (kind, type) => {
  // Silences console.warn, so that a warning from the conversion does not clutter the test output.
  jest.spyOn(console, "warn").mockReturnValue();
  expect(methodTypeFromDto(kind)).toBe(type);
});
