import { AccountTypes, BankAccountType, type PaymentMethod, PaymentType } from "../../types";
import { pick } from "../pick";

/** A stored payment method of the home-delivery pharmacy. */
export interface PaymentAccountDto {
  accountHolderFirstName?: string;
  accountHolderLastName?: string;
  accountId?: string;
  accountName?: string;
  accountNumber?: string;
  accountType?: string;
  cardNumber?: string;
  creditCardType?: string | null;
  /** "CC" for a card. */
  electronicPaymentType?: string;
  encryptedCardNumber?: string | null;
  exclusivityIndicatorCode?: boolean;
  expirationDate?: string;
  /** "true" or "false" */
  preferredIndicatorCode?: string;
  routingNumber?: string;
}

const bankAccountTypes: ReadonlyMap<string | undefined, BankAccountType> = new Map([
  ["CHECKING", BankAccountType.CHECKING_ACCOUNT],
  ["SAVINGS", BankAccountType.SAVINGS_ACCOUNT],
]);

export const PaymentMethodAdapter = {
  fromDTO(dto: PaymentAccountDto): PaymentMethod {
    const method: PaymentMethod = {
      accountID: dto.accountId,
      accountName: dto.accountName,
      companyName: dto.creditCardType ?? undefined,
      encryptedAccountNumber: dto.encryptedCardNumber ?? "",
      isDefaultMethod: dto.preferredIndicatorCode === "true",
      isExclusiveToMember: Boolean(dto.exclusivityIndicatorCode),
    };
    if (dto.electronicPaymentType === "CC") {
      return {
        ...method,
        accountNumber: dto.cardNumber,
        expirationDate: dto.expirationDate?.length === 6 ? `0${dto.expirationDate}` : dto.expirationDate,
        firstName: "",
        paymentType: PaymentType.CREDIT_CARD,
      };
    }
    return {
      ...method,
      accountNumber: dto.accountNumber,
      accountType: AccountTypes.BANK,
      bankAccountType: bankAccountTypes.get(dto.accountType?.trim().toUpperCase()) ?? BankAccountType.NONE,
      firstName: dto.accountHolderFirstName,
      lastName: dto.accountHolderLastName,
      paymentType: PaymentType.BANK_ACCOUNT,
      routingNumber: dto.routingNumber ?? "",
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
