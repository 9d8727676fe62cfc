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

const path = "aggproxy/quindle-medicaid/pharmacy";
const card = { accountID: "card", accountNumber: "XXXX1290", routingNumber: "051" };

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
    sends: `GET ${path}/payments/get-payment-history/{memberUid}`,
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

test("the log names the kind of an unknown payment method, and nothing else of it", async () => {
  const { answer, execute } = startServices();
  answer([{ paymentMethods: [{ paymentDetail: { accountNumber: "123456", paymentMethod: "CASH" } }] }]);
  await execute(GET_SPECIALTY_ACCOUNTS);
  await execute(ADD_MEDICAID_SPECIALTY_ACCOUNT, { accountNumber: "123456", paymentType: "VISA" });
  expect(console.warn).toHaveBeenCalledWith("could not determine the payment type for paymentMethod:CASH");
  expect(console.warn).toHaveBeenCalledWith("could not get specialty method for payment type:VISA");
  expect(jest.mocked(console.warn).mock.calls.join()).not.toContain("123456");
});

test.each([
  [MAKE_PBM_PAYMENT, GET_PAYMENT_HISTORY],
  [MAKE_SPECIALTY_PAYMENT, GET_PAYMENT_HISTORY],
  [ADD_MEDICAID_SPECIALTY_ACCOUNT, GET_SPECIALTY_ACCOUNTS],
  [UPDATE_MEDICAID_SPECIALTY_ACCOUNT, GET_SPECIALTY_ACCOUNTS],
])("$name makes the answer of $name stale, unless it fails", async (write, stale) => {
  const { answer, execute, sent } = startServices();
  answer({}, [], new Failure());
  const read = async () => {
    await execute(GET_ACCOUNT_BALANCE);
    await execute(stale);
  };
  await read();
  await execute(write, {}).catch(() => {});
  await read();
  expect(sent).toHaveLength(3);

  answer({}, []);
  await execute(write, {});
  await read();
  expect(sent).toHaveLength(5);
});
