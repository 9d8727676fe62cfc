import {
  ADD_MEDICAID_SPECIALTY_ACCOUNT,
  BILL_PAY_CREATE_PAYMENT_METHOD,
  BILL_PAY_DELETE_PAYMENT_METHOD,
  BILL_PAY_GET_PAYMENT_METHODS,
  CREATE_BANK_ACCOUNT,
  CREATE_CREDIT_CARD,
  GET_PAYMENT_ACCOUNTS,
  GET_SPECIALTY_ACCOUNTS,
  POWER_ACCOUNT_DETAIL_INFORMATION,
  POWER_ACCOUNT_TRANSACTION_HISTORY,
  UPDATE_CREDIT_CARD,
  UPDATE_MEDICAID_SPECIALTY_ACCOUNT,
  UPDATE_SPECIALTY_ACCOUNT,
} from "../../network/endpoints";
import { TransactionMode } from "../../types";
import { Failure, startServices } from "../testing/startServices";
import { testExchanges } from "../testing/testExchanges";

const path = "aggproxy/quindle-medicaid/pharmacy";
const account = {
  accountNumber: "123456",
  bankAccountType: "SAVINGS_ACCOUNT",
  firstName: "Maria",
  isDefaultMethod: false,
  paymentType: "BANK_ACCOUNT",
  routingNumber: "051",
};
const accountDto = {
  accountHolderFirstName: "Maria",
  accountNumber: "123456",
  accountType: "SAVINGS",
  preferredIndicatorCode: "false",
  routingNumber: "051",
};

testExchanges([
  {
    execute: GET_PAYMENT_ACCOUNTS,
    sends: `GET ${path}/payments/get-payment-accounts`,
    answer: [
      {
        accountId: "1",
        cardNumber: "4111",
        creditCardType: "VISA",
        electronicPaymentType: "CC",
        expirationDate: "1/2021",
        preferredIndicatorCode: "true",
      },
      { electronicPaymentType: "InstallmentCopay" },
      { accountHolderFirstName: "Maria", accountType: " SAVINGS ", electronicPaymentType: "ECP" },
    ],
    gives: [
      {
        accountID: "1",
        accountNumber: "4111",
        companyName: "VISA",
        encryptedAccountNumber: "",
        expirationDate: "01/2021",
        firstName: "",
        isDefaultMethod: true,
        isExclusiveToMember: false,
        paymentType: "CREDIT_CARD",
      },
      {
        accountType: "bank",
        bankAccountType: "SAVINGS_ACCOUNT",
        encryptedAccountNumber: "",
        firstName: "Maria",
        isDefaultMethod: false,
        isExclusiveToMember: false,
        paymentType: "BANK_ACCOUNT",
        routingNumber: "",
      },
    ],
  },
  {
    execute: CREATE_CREDIT_CARD,
    payload: { accountNumber: "4111", creditCardType: "VISA", expirationDate: "01/2030", paymentType: "CREDIT_CARD" },
    sends: `POST ${path}/payments/add-credit-card`,
    body: { cardNumber: "4111", creditCardType: "VISA", expirationDate: "01/2030", preferredIndicatorCode: "false" },
  },
  {
    execute: CREATE_BANK_ACCOUNT,
    payload: account,
    sends: `POST ${path}/payments/add-bank-account`,
    body: accountDto,
  },
  {
    execute: CREATE_CREDIT_CARD,
    when: "with a bank account",
    payload: account,
    sends: `POST ${path}/payments/add-credit-card`,
    body: accountDto,
  },
  {
    execute: UPDATE_CREDIT_CARD,
    payload: { accountName: "VISA-1", expirationDate: "01/2030", isDefaultMethod: true },
    sends: `PUT ${path}/account?type=credit`,
    body: {
      accountName: "VISA-1",
      creditCardExpiryMonth: "01",
      creditCardExpiryYear: "2030",
      exclusiveIndicator: true,
      preferredAccount: true,
    },
  },
  {
    execute: POWER_ACCOUNT_DETAIL_INFORMATION,
    sends: "GET POWER_ACCOUNT_DETAIL_INFORMATION",
    answer: {
      memberContributions: { currentContribution: 1, maximumContribution: 2 },
      remainingBalance: 5,
      stateContributions: { currentContribution: 3, maximumContribution: 4 },
    },
    gives: {
      memberCurrentContribution: 1,
      memberMaximumContribution: 2,
      remainingBalance: 5,
      stateCurrentContribution: 3,
      stateMaximumContribution: 4,
    },
  },
  {
    execute: POWER_ACCOUNT_TRANSACTION_HISTORY,
    sends: "GET POWER_ACCOUNT_TRANSACTION_HISTORY",
    answer: {
      transactions: [
        { claimId: "C1", remainingBalance: 5, transactionDetails: { transactionAmount: 1, transactionType: "Fee" } },
        { remainingBalance: 0 },
      ],
    },
    gives: {
      transaction: [
        { balance: "5", claimNumber: "C1", transactionAmount: "1", transactionType: "Fee" },
        { balance: "0" },
      ],
    },
  },
]);

const newCard = { accountNumber: "4111111111111111", expirationDate: "05/30", paymentType: "CREDIT_CARD" };
const change = (transactionMode: TransactionMode) => ({ memberUid: "Ana", paymentMethod: newCard, transactionMode });
const pharmacy = { list: (...methods: object[]): unknown => methods, read: GET_PAYMENT_ACCOUNTS };
const specialty = {
  list: (...paymentMethods: object[]) => [{ memberUid: "Ana", paymentMethods }, { memberUid: "Ben" }],
  listed: {
    expiryDate: { month: "5", year: "2030" },
    paymentDetail: { accountName: "VISA-1111", paymentMethod: "CREDIT_CARD" },
  },
  payload: newCard,
  read: GET_SPECIALTY_ACCOUNTS,
};
const billPay = {
  list: (...paymentMethods: object[]) => ({ paymentMethods }),
  listed: {
    accountDetails: { accountNumber: "************1111", cardType: "VISA", expirationMonth: 5, expirationYear: 2030 },
    accountType: "CREDIT_CARD",
  },
  payload: newCard,
  read: BILL_PAY_GET_PAYMENT_METHODS,
};

/** Each with the list that it is about, and with what that shows of the new method. */
const additions = [
  {
    ...pharmacy,
    listed: { accountName: "VISA-1111", electronicPaymentType: "CC", expirationDate: "5/2030" },
    payload: newCard,
    write: CREATE_CREDIT_CARD,
  },
  {
    ...pharmacy,
    listed: { accountName: "HARBORLIGHTS-C-3456", electronicPaymentType: "ECP" },
    payload: account,
    write: CREATE_BANK_ACCOUNT,
  },
  { ...specialty, write: ADD_MEDICAID_SPECIALTY_ACCOUNT },
  { ...specialty, payload: change(TransactionMode.ADD), write: UPDATE_SPECIALTY_ACCOUNT },
  { ...billPay, write: BILL_PAY_CREATE_PAYMENT_METHOD },
];

describe.each([
  ...additions,
  { ...pharmacy, payload: newCard, write: UPDATE_CREDIT_CARD },
  { ...specialty, write: UPDATE_MEDICAID_SPECIALTY_ACCOUNT },
  { ...specialty, payload: change(TransactionMode.EDIT), write: UPDATE_SPECIALTY_ACCOUNT },
  { ...billPay, write: BILL_PAY_DELETE_PAYMENT_METHOD },
])("after $write.name the list is", ({ list, payload, read, write }) => {
  test.each([
    ["read again when it was carried out", {}, 3],
    ["read again when it may have been carried out", new Failure(undefined, 504), 3],
    ["kept when it was refused", new Failure(undefined, 422), 2],
  ])("%s", async (_name, outcome, requests) => {
    const { answer, execute, sent } = startServices();
    answer(list(), outcome, list());
    await execute(read);
    await execute(write, payload).catch(() => {});
    await execute(read);
    expect(sent).toHaveLength(requests);
  });
});

test.each(additions)(
  "$write.name that got no answer is sent again only while the list has gained no such method",
  async ({ list, listed, payload, read, write }) => {
    const { answer, execute, sent } = startServices();
    const lost = new Failure(undefined, 504);
    answer(list(listed), lost, list(listed), lost, list(listed, listed));
    await execute(read);
    await expect(execute(write, payload)).rejects.toBeDefined();
    await expect(execute(write, payload)).rejects.toBeDefined();
    await execute(write, payload);
    expect(sent.map(({ record }) => Boolean(record))).toEqual([false, true, false, true, false]);
  },
);
