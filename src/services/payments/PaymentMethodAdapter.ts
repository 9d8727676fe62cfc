/*
 * Translates stored payment methods between the server's records and the app's PaymentMethod.
 * Reading builds a shared part first and then adds either card or bank fields; writing branches
 * the same way on paymentType. One map of bank account types serves both directions. A card edit
 * has its own smaller body, with the expiry date split in two.
 */
import { AccountTypes, BankAccountType, type PaymentMethod, PaymentType, type ServerRecord } from "../../types";
import { pick } from "../pick";
import { asFlag, asText } from "../readers";

/** A stored payment method of the home-delivery pharmacy. */
interface PaymentAccountDto {
  accountHolderFirstName?: string;
  accountHolderLastName?: string;
  accountId?: string;
  accountName?: string;
  accountNumber?: string;
  accountType?: string;
  cardNumber?: string;
  creditCardType?: string | null;
  encryptedCardNumber?: string | null;
  exclusivityIndicatorCode?: boolean;
  expirationDate?: string;
  /** "true" or "false" */
  preferredIndicatorCode?: string;
  routingNumber?: string;
}

/**
 * Reading looks a type up by its upper-case key and writing searches for the key by value, so keys
 * and values both have to stay unique.
 */
const bankAccountTypes: ReadonlyMap<string | undefined, BankAccountType> = new Map([
  ["CHECKING", BankAccountType.CHECKING_ACCOUNT],
  ["SAVINGS", BankAccountType.SAVINGS_ACCOUNT],
]);

export const PaymentMethodAdapter = {
  fromDTO(dto: ServerRecord): PaymentMethod {
    const method: PaymentMethod = {
      accountID: asText(dto.accountId),
      accountName: asText(dto.accountName),
      companyName: asText(dto.creditCardType),
      encryptedAccountNumber: asText(dto.encryptedCardNumber) ?? "",
      isDefaultMethod: asFlag(dto.preferredIndicatorCode) ?? false,
      isExclusiveToMember: asFlag(dto.exclusivityIndicatorCode) ?? false,
    };
    // Any kind other than CC falls through to the bank branch, so callers have to drop foreign
    // kinds beforehand. A card date of six characters lacks the leading zero of its month: 5/2022
    // becomes 05/2022.
    if (dto.electronicPaymentType === "CC") {
      const expirationDate = asText(dto.expirationDate);
      return {
        ...method,
        accountNumber: asText(dto.cardNumber),
        expirationDate: expirationDate?.length === 6 ? `0${expirationDate}` : expirationDate,
        firstName: "",
        paymentType: PaymentType.CREDIT_CARD,
      };
    }
    return {
      ...method,
      accountNumber: asText(dto.accountNumber),
      accountType: AccountTypes.BANK,
      bankAccountType: bankAccountTypes.get(asText(dto.accountType)?.trim().toUpperCase()) ?? BankAccountType.NONE,
      firstName: asText(dto.accountHolderFirstName),
      lastName: asText(dto.accountHolderLastName),
      paymentType: PaymentType.BANK_ACCOUNT,
      routingNumber: asText(dto.routingNumber) ?? "",
    };
  },

  toDTO(method: PaymentMethod): PaymentAccountDto {
    const account: PaymentAccountDto = {
      accountId: method.accountID,
      accountName: method.accountName,
      encryptedCardNumber: method.encryptedAccountNumber,
      exclusivityIndicatorCode: method.isExclusiveToMember,
      preferredIndicatorCode: String(Boolean(method.isDefaultMethod)),
    };
    if (method.paymentType === PaymentType.CREDIT_CARD) {
      return { ...account, ...pick(method, "creditCardType", "expirationDate"), cardNumber: method.accountNumber };
    }
    // Runs the map backwards: SAVINGS_ACCOUNT finds the entry keyed SAVINGS. With no match, the
    // empty list keeps the destructuring from throwing and the default applies.
    const [accountType = ""] = [...bankAccountTypes].find(([, type]) => type === method.bankAccountType) ?? [];
    return {
      ...account,
      ...pick(method, "accountNumber", "routingNumber"),
      accountHolderFirstName: method.firstName,
      accountHolderLastName: method.lastName,
      accountType,
    };
  },

  /** What can be changed of a card. */
  cardChangeToDTO({ accountName, expirationDate, isDefaultMethod }: PaymentMethod) {
    // 05/2022 gives month 05 and year 2022; without a date both stay undefined.
    const [creditCardExpiryMonth, creditCardExpiryYear] = expirationDate?.split("/") ?? [];
    return {
      accountName,
      creditCardExpiryMonth,
      creditCardExpiryYear,
      exclusiveIndicator: true,
      preferredAccount: isDefaultMethod,
    };
  },
};
