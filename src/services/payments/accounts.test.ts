/*
 * Checks the requests and conversions for account balances, specialty accounts, payment history
 * and payments. A table of exchanges compares what is sent and what is given back for each
 * endpoint. The separate tests then cover what a table of single calls cannot: what reaches the
 * log, which cached reads a write makes stale, and which calls are refused before anything is
 * sent. They start fresh services each time and inspect the list of sent requests.
 */
import {
  ADD_MEDICAID_SPECIALTY_ACCOUNT,
  GET_ACCOUNT_BALANCE,
  GET_PAYMENT_HISTORY,
  GET_SPECIALTY_ACCOUNTS,
  MAKE_PBM_PAYMENT,
  MAKE_SPECIALTY_PAYMENT,
  UPDATE_MEDICAID_SPECIALTY_ACCOUNT,
} from "../../network/endpoints";
import { Failure, startServices } from "../testing/startServices";
import { testExchanges } from "../testing/testExchanges";

/**
 * Common start of the expected paths. The history request adds the member's id, M1, which comes
 * from the member context and not from a payload.
 */
const path = "aggproxy/quindle-medicaid/pharmacy";
/**
 * The number is masked. A payment sends the mask as it stands, whereas adding a specialty account
 * replaces a number containing X by null.
 */
const card = { accountID: "card", accountNumber: "XXXX1290", routingNumber: "051" };

/**
 * The billing address expected in a payment body when the payload has null for it, as in the PBM
 * case, or has none, as in the specialty case.
 */
const emptyAddress = {
  country: null,
  county: null,
  defaultAddress: false,
  defaultAddressType: null,
  id: null,
  storeName: "",
  zipCodeSuffix: null,
};

/** The body of a payment by `card`. */
const paidByCard = {
  accountInfo: {},
  accountNumber: "XXXX1290",
  achAcceptance: false,
  billingAddress: emptyAddress,
  cardHolder: {},
  expiryDate: { month: null, year: null },
  paymentDetail: { method: "card", paymentMethodId: "card" },
  paymentMethodId: "card",
  routingNumber: "051",
};

// Unlisted fields such as other do not get through, an unlisted line of business like MAIL is
// dropped from its payment while the payment stays, and the CASH method disappears from its
// account. The member's memberUid appears as accountId in balances and in the specialty payment.
// In the PBM case achAuthorizationRequired is true and achAcceptance follows it; the specialty
// case carries no such flag and sends false. Adding an account uses POST and updating one uses PUT
// on the same path.
testExchanges([
  {
    execute: GET_ACCOUNT_BALANCE,
    sends: `GET ${path}/account/get-account-balance`,
    answer: {
      pbmAccountInfo: [{ accountBalance: "225", accountId: "1", other: 1 }],
      specialtyAccountInfo: [
        {
          accountBalance: "39",
          accountBalancePaymentInfo: { achAuthorizationRequiredIndicator: true, recentPaymentAmount: "39" },
          memberUid: "M1",
        },
        { accountBalance: "0", accountBalancePaymentInfo: null, memberUid: "M2" },
      ],
      totalAccountBalance: "264",
    },
    gives: {
      pbmAccounts: [{ accountBalance: "225", accountId: "1" }],
      specialtyAccounts: [
        {
          accountBalance: "39",
          accountBalancePaymentInfo: { achAuthorizationRequired: true, recentPaymentAmount: "39" },
          accountId: "M1",
        },
        { accountBalance: "0", accountBalancePaymentInfo: {}, accountId: "M2" },
      ],
      totalBalance: "264",
    },
  },
  {
    execute: GET_SPECIALTY_ACCOUNTS,
    sends: `GET ${path}/account/get-specialty-account`,
    answer: [
      {
        memberUid: "M1",
        paymentMethods: [
          {
            expiryDate: { month: "5", year: "2022" },
            paymentDetail: { cardType: "VISA", paymentMethod: "CREDIT_CARD", paymentMethodId: "1" },
            primaryMethod: true,
          },
          {
            cardHolder: { firstName: "Maria" },
            paymentDetail: { accountName: "EFT-5521", paymentMethod: "SAVINGS", routingNumber: "051" },
          },
          { paymentDetail: { accountNumber: "123456", paymentMethod: "CASH" } },
        ],
        person: { dateOfBirth: "1984-06-12", firstName: "Maria", participantId: "0041" },
        recentPaymentAmount: "5",
      },
    ],
    gives: [
      {
        accountHolder: { dob: "1984-06-12", firstName: "Maria", participantId: 41 },
        accountType: "specialty",
        lastPaymentAmount: "5",
        memberUid: "M1",
        paymentMethods: [
          {
            accountID: "1",
            companyName: "VISA",
            expirationDate: "05/2022",
            isDefaultMethod: true,
            isExclusiveToMember: true,
            paymentType: "CREDIT_CARD",
          },
          {
            accountName: "EFT-5521",
            accountType: "SAVINGS",
            firstName: "Maria",
            isExclusiveToMember: true,
            paymentType: "BANK_ACCOUNT",
            routingNumber: "051",
          },
        ],
      },
    ],
  },
  {
    execute: GET_PAYMENT_HISTORY,
    sends: `GET ${path}/payments/get-payment-history/M1`,
    answer: [
      { lineOfBusiness: "PBM", other: 1 },
      { itemName: "ZETIA", lineOfBusiness: "MAIL" },
    ],
    gives: [{ lineOfBusiness: "PBM" }, { itemName: "ZETIA" }],
  },
  {
    execute: MAKE_PBM_PAYMENT,
    payload: {
      accountInfo: {
        accountBalance: "225",
        accountBalancePaymentInfo: { achAuthorizationRequired: true },
        accountHolder: { dob: "1984-06-12", firstName: "Maria" },
        accountId: "1",
      },
      billingAddress: null,
      paymentAmount: 25,
      paymentMethod: card,
    },
    sends: `POST ${path}/payments/add-payment?type=PBM`,
    body: {
      ...paidByCard,
      accountInfo: { accountBalance: "225", accountId: "1" },
      achAcceptance: true,
      cardHolder: { firstName: "Maria" },
      paymentDetail: { amount: 25, method: "card", paymentMethodId: "card" },
    },
  },
  {
    execute: MAKE_SPECIALTY_PAYMENT,
    payload: {
      accountInfo: { accountBalance: "39", memberUid: "M1" },
      paymentFrequency: 1,
      paymentFrequencyDate: 15,
      paymentIndicator: 0,
      recurringPaymentMethod: card,
      transactionMode: 2,
    },
    sends: `POST ${path}/payments/add-payment?type=SPECIALTY`,
    body: {
      ...paidByCard,
      accountInfo: { accountBalance: "39", accountId: "M1" },
      paymentFrequency: 1,
      paymentFrequencyDate: 15,
      paymentIndicator: 0,
      transactionMode: 2,
    },
  },
  {
    execute: ADD_MEDICAID_SPECIALTY_ACCOUNT,
    payload: {
      accountID: "1",
      accountNumber: "XXXXXX7777",
      expirationDate: "",
      isDefaultMethod: true,
      paymentType: "BANK_ACCOUNT",
    },
    sends: `POST ${path}/account?type=specialty`,
    body: {
      accountNumber: null,
      expired: true,
      expiryDate: { month: null, year: null },
      method: "CHECKING",
      paymentMethodId: "1",
      primaryMethod: true,
      routingNumber: null,
    },
  },
  {
    execute: UPDATE_MEDICAID_SPECIALTY_ACCOUNT,
    payload: { accountNumber: "4111", expirationDate: "05/2999", paymentType: "CREDIT_CARD" },
    sends: `PUT ${path}/account?type=specialty`,
    body: {
      accountNumber: "4111",
      expired: false,
      expiryDate: { month: "05", year: "2999" },
      method: "CREDIT_CARD",
      routingNumber: null,
    },
  },
]);

// Covers both directions: CASH is unknown when an account is read, VISA when one is written. Both
// records carry the same account number, so a leak from either side would show.
test("the log names the kind of an unknown payment method, and nothing else of it", async () => {
  const { answer, execute } = startServices();
  answer([{ paymentMethods: [{ paymentDetail: { accountNumber: "123456", paymentMethod: "CASH" } }] }]);
  await execute(GET_SPECIALTY_ACCOUNTS);
  await execute(ADD_MEDICAID_SPECIALTY_ACCOUNT, { accountNumber: "123456", paymentType: "VISA" });
  expect(console.warn).toHaveBeenCalledWith("could not determine the payment type for paymentMethod:CASH");
  expect(console.warn).toHaveBeenCalledWith("could not get specialty method for payment type:VISA");
  // Joining the calls gives one string with the arguments of them all, so the number would be
  // found wherever it was logged.
  expect(jest.mocked(console.warn).mock.calls.join()).not.toContain("123456");
});

/**
 * The order matters below, because the queued answers are consumed in the order in which these
 * reads are sent.
 */
const reads = [GET_ACCOUNT_BALANCE, GET_PAYMENT_HISTORY, GET_SPECIALTY_ACCOUNTS];

// A payment changes balances, history and accounts, so it makes all three reads stale. Adding or
// updating an account touches the list of specialty accounts alone.
test.each([
  [MAKE_PBM_PAYMENT, reads],
  [MAKE_SPECIALTY_PAYMENT, reads],
  [ADD_MEDICAID_SPECIALTY_ACCOUNT, [GET_SPECIALTY_ACCOUNTS]],
  [UPDATE_MEDICAID_SPECIALTY_ACCOUNT, [GET_SPECIALTY_ACCOUNTS]],
])("$name makes stale what it changes, unless it is refused", async (write, stale) => {
  const { answer, execute, sent } = startServices();
  // The balance is answered by a record, the other two reads by a list.
  const answersTo = (endpoints: unknown[]) => endpoints.map((endpoint) => (endpoint === GET_ACCOUNT_BALANCE ? {} : []));
  // Counts how many of the three reads reach the server; one answered from the cache adds nothing.
  const countReads = async () => {
    // Empties the array in place, because the services go on recording into this same object.
    sent.length = 0;
    for (const endpoint of reads) await execute(endpoint);
    return sent.length;
  };
  // The queue holds three answers to fill the caches, a failure for the first write, a success for
  // the second, and then answers for just the reads that should be sent again. That makes eight
  // entries for a payment and six for an account change.
  answer(...answersTo(reads), new Failure(), {}, ...answersTo(stale));
  await countReads();
  // The refusal itself is not under test, so it is swallowed; the next count shows its effect on
  // the caches.
  await execute(write, { paymentMethod: card }).catch(() => {});
  // Zero means that the refused write left the three caches valid.
  expect(await countReads()).toBe(0);
  await execute(write, { paymentMethod: card });
  // After the accepted write the count is 3 for payments and 1 for account changes.
  expect(await countReads()).toBe(stale.length);
});

// One method has a number but no accountID, the other is empty. Neither is enough, since a payment
// refers to its method by that id.
test.each([
  [MAKE_PBM_PAYMENT, { paymentMethod: { accountNumber: "XXXX1290" } }],
  [MAKE_SPECIALTY_PAYMENT, { recurringPaymentMethod: {} }],
])("$name without the id of a payment method is not sent", async (write, payment) => {
  const { execute, sent } = startServices();
  await expect(execute(write, { ...payment, paymentAmount: 25 })).rejects.toEqual({ code: "500" });
  // Without this check the same code 500 could have come from a server's refusal.
  expect(sent).toEqual([]);
});

test("the history of a member without an id is not asked for", async () => {
  const { context, execute, sent } = startServices();
  // Removes the id from the context that the history path is built from. The call has to fail
  // here, before a path without a member is requested.
  context.state.memberContext.mbrUid = undefined;
  await expect(execute(GET_PAYMENT_HISTORY)).rejects.toThrow("No member id");
  expect(sent).toEqual([]);
});
