import {
  CREATE_BANK_ACCOUNT,
  CREATE_CREDIT_CARD,
  GET_PAYMENT_ACCOUNTS,
  POWER_ACCOUNT_DETAIL_INFORMATION,
  POWER_ACCOUNT_TRANSACTION_HISTORY,
  UPDATE_CREDIT_CARD,
} from "../../network/endpoints";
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

test.each([CREATE_BANK_ACCOUNT, CREATE_CREDIT_CARD, UPDATE_CREDIT_CARD])(
  "after $name the list is read again, unless it fails",
  async (write) => {
    const { answer, execute, sent } = startServices();
    answer([], new Failure(), {}, []);
    await execute(GET_PAYMENT_ACCOUNTS);
    await execute(write, {}).catch(() => {});
    await execute(GET_PAYMENT_ACCOUNTS);
    expect(sent).toHaveLength(2);
    await execute(write, {});
    await execute(GET_PAYMENT_ACCOUNTS);
    expect(sent).toHaveLength(4);
  },
);
