import { AccountTypes, type PaymentMethod, PaymentType, type ServerRecord } from "../../../types";
import { MiddlewareTypes } from "../../../types/middleware";
import { pick } from "../../pick";
import { asOneOf, asRecord, asText, pickTexts } from "../../readers";

const { BankPaymentType, CreditCardPaymentType, PaymentType: AccountKind } = MiddlewareTypes;

/** The entry of a table; a warning and null where there is none. */
function translate<T>(table: ReadonlyMap<unknown, T>, value: unknown, warning: string): T | null {
  const translated = table.get(value);
  if (translated === undefined) console.warn(warning + value);
  return translated ?? null;
}

const cardTypes: ReadonlyMap<unknown, PaymentType> = new Map([
  [CreditCardPaymentType.MASTERCARD, PaymentType.MASTERCARD],
  [CreditCardPaymentType.VISA, PaymentType.VISA],
]);

const cardTypeDtos: ReadonlyMap<unknown, MiddlewareTypes.CreditCardPaymentType> = new Map([
  [PaymentType.MASTERCARD, CreditCardPaymentType.MASTERCARD],
  [PaymentType.VISA, CreditCardPaymentType.VISA],
]);

const bankTypes: ReadonlyMap<unknown, PaymentType> = new Map([
  [BankPaymentType.CHECKING_ACCOUNT, PaymentType.CHECK_ACCOUNT],
  [BankPaymentType.PERSONAL_SAVINGS, PaymentType.SAVINGS_ACCOUNT],
  [BankPaymentType.SAVINGS_ACCOUNT, PaymentType.SAVINGS_ACCOUNT],
]);

const bankTypeDtos: ReadonlyMap<unknown, MiddlewareTypes.BankPaymentType> = new Map([
  [PaymentType.BUSINESS_CHECKING, BankPaymentType.CHECKING_ACCOUNT],
  [PaymentType.BUSINESS_SAVINGS, BankPaymentType.SAVINGS_ACCOUNT],
  [PaymentType.CHECK_ACCOUNT, BankPaymentType.CHECKING_ACCOUNT],
  [PaymentType.SAVINGS_ACCOUNT, BankPaymentType.SAVINGS_ACCOUNT],
]);

/** The kinds of payment method where the gateway names card and bank account in one field. */
export enum BillPayPaymentType {
  BUSINESS_CHECKING = "BUSCHECKING",
  BUSINESS_SAVINGS = "BUSSAVINGS",
  MASTERCARD = "MASTERCARD",
  NONE = "NONE",
  PERSONAL_CHECKING = "PERSONALCHECKING",
  PERSONAL_SAVINGS = "PERSONALSAVINGS",
  VISA = "VISA",
}

const methodTypes: ReadonlyMap<unknown, PaymentType> = new Map([
  [BillPayPaymentType.BUSINESS_CHECKING, PaymentType.BUSINESS_CHECKING],
  [BillPayPaymentType.BUSINESS_SAVINGS, PaymentType.BUSINESS_SAVINGS],
  [BillPayPaymentType.MASTERCARD, PaymentType.MASTERCARD],
  [BillPayPaymentType.PERSONAL_CHECKING, PaymentType.CHECK_ACCOUNT],
  [BillPayPaymentType.PERSONAL_SAVINGS, PaymentType.SAVINGS_ACCOUNT],
  [BillPayPaymentType.VISA, PaymentType.VISA],
]);

export const methodTypeFromDto = (kind?: string) =>
  translate(methodTypes, kind, "No mappings found for paymentType fromDto ");

const cards: unknown[] = [PaymentType.CREDIT_CARD, PaymentType.MASTERCARD, PaymentType.VISA];

/** What cards and bank accounts have in common. */
export function paymentMethodFromDto(dto: ServerRecord): PaymentMethod {
  const details = asRecord(dto.accountDetails);
  const holder = asRecord(dto.accountHolderInfo);
  return {
    ...pickTexts(details, "accountName", "accountNumber"),
    accountID: asText(details.accountID) ?? "",
    billingAddress: pickTexts(holder.billingAddress, "city", "state", "streetAddress1", "zipCode"),
    firstName: asText(holder.nameOnAccount),
    paymentType: asOneOf(PaymentType, dto.accountType),
    tokenId: asText(dto.tokenId),
  };
}

/** A method of the member's list: what is no card is a bank account. */
export function listedMethodFromDto(dto: ServerRecord): PaymentMethod {
  const method = paymentMethodFromDto(dto);
  const { bankAccountType, cardType, routingNumber } = pickTexts(
    dto.accountDetails,
    "bankAccountType",
    "cardType",
    "routingNumber",
  );
  const { expirationMonth, expirationYear } = pickTexts(dto.accountDetails, "expirationMonth", "expirationYear");
  if (dto.accountType === AccountKind.CREDIT_CARD) {
    const type = translate(cardTypes, cardType, "No mappings found for card Account Type ");
    const expirationDate = expirationMonth && expirationYear ? `${expirationMonth}/${expirationYear}` : "";
    return { ...method, creditCardType: type, expirationDate, paymentType: type };
  }
  const type = translate(bankTypes, bankAccountType, "No mappings found for bank Account Type fromDto ");
  return {
    ...method,
    accountType: AccountTypes.BANK,
    paymentType: type ?? PaymentType.BANK_ACCOUNT,
    routingNumber,
  };
}

export function paymentMethodToDto(method: PaymentMethod = {}): MiddlewareTypes.PaymentMethod {
  const { billingAddress = {}, firstName, lastName, paymentType } = method;
  const isCard = cards.includes(paymentType);
  const [month, year] = method.expirationDate ? method.expirationDate.split("/").map(Number) : [];
  return {
    accountDetails: {
      ...pick(method, "accountID", "accountName", "accountNumber", "companyName", "encryptedAccountNumber"),
      ...(isCard
        ? { cardType: translate(cardTypeDtos, paymentType, "No mappings found for card paymentType ") }
        : { bankAccountType: translate(bankTypeDtos, paymentType, "No mappings found for Bank paymentType ") }),
      expirationMonth: month ?? null,
      expirationYear: year ?? null,
      relationshipToAccountHolder: method.relationshipToCardHolder,
      routingNumber: method.routingNumber ?? null,
    },
    accountHolderInfo: {
      billingAddress: {
        city: billingAddress.city ?? "",
        state: billingAddress.state ?? "",
        streetAddress1: billingAddress.streetAddress1 ?? "",
        streetAddress2: billingAddress.streetAddress2 ?? "",
        zipCode: billingAddress.zipCode ?? "",
      },
      nameOnAccount: lastName ? `${firstName} ${lastName}` : firstName,
      nickname: method.accountName,
    },
    accountType: isCard ? AccountKind.CREDIT_CARD : AccountKind.BANK_ACCOUNT,
    tokenId: method.tokenId ?? null,
  };
}
