/*
 * Converts the accounts of the specialty pharmacy, with their holders and payment methods, into
 * the app's types, and turns a payment method back into a request body. Reading goes from the
 * account down to its methods, where readMethod picks card or bank fields and readEnrollment adds
 * the charge limit and frequency. Methods of an unknown kind are left out of the account with a
 * warning. Writing also warns about an unknown kind, but still returns a body.
 */
import { isExpired } from "../../app/shared/paymentMethods";
import { type AccountInfo, AccountTypes, type PaymentMethod, PaymentType, type ServerRecord } from "../../types";
import { AddressAdapter } from "../addresses/AddressAdapter";
import { asFlag, asNumber, asRecord, asRecords, asText, ifRecord, pickTexts } from "../readers";

/** The gateway's kinds of payment method, for those that the app can create. */
const methods: Partial<Record<PaymentType, string>> = {
  [PaymentType.BANK_ACCOUNT]: "CHECKING",
  [PaymentType.CREDIT_CARD]: "CREDIT_CARD",
};

export const SpecialtyAccountsAdapter = {
  // The holder's participantId is parsed in base 10, so 0041 becomes 41. A method that readMethod
  // cannot place comes back undefined, and flatMap removes it by way of the empty list.
  fromDTO(dto: ServerRecord): AccountInfo {
    const person = asRecord(dto.person);
    return {
      ...pickTexts(dto, "accountBalance", "memberUid"),
      accountHolder: {
        ...pickTexts(person, "emailAddress", "firstName", "lastName", "middleName", "phoneNumber"),
        dob: asText(person.dateOfBirth),
        participantId: Number.parseInt(asText(person.participantId) ?? "", 10),
      },
      accountType: AccountTypes.SPECIALTY,
      lastPaymentAmount: asText(dto.recentPaymentAmount),
      paymentMethods: asRecords(dto.paymentMethods).flatMap((method) => readMethod(method) ?? []),
    };
  },

  toDTO(method: PaymentMethod) {
    const { accountNumber, expirationDate, paymentType } = method;
    // 05/2999 gives month 05 and year 2999. Without a date both are null, so the two keys still
    // appear in the body.
    const [month = null, year = null] = expirationDate ? expirationDate.split("/") : [];
    const kind = paymentType ? methods[paymentType] : undefined;
    // Names the payment type alone, because the method also holds an account number that must not
    // reach the log.
    if (!kind) console.warn(`could not get specialty method for payment type:${paymentType}`);
    return {
      // A masked number is one that the gateway has already.
      accountNumber: accountNumber?.includes("X") ? null : accountNumber,
      expired: isExpired(expirationDate),
      expiryDate: { month, year },
      method: kind,
      paymentMethodId: method.accountID,
      primaryMethod: method.isDefaultMethod,
      routingNumber: method.routingNumber ?? null,
    };
  },
};

/** A method for single payments may carry a day too, but it is never charged on it. */
function readEnrollment({ amount, frequency, type }: ServerRecord): PaymentMethod {
  if (type === "ONE_TIME") return {};
  // Thousands separators are removed before the conversion, so 1,250.50 is read as 1250.50.
  return { chargeLimit: asNumber(asText(amount)?.replaceAll(",", "")), frequency: asText(frequency) };
}

function readMethod(dto: ServerRecord): PaymentMethod | undefined {
  const { billingAddress, cardHolder, expiryDate, paymentDetail, primaryMethod } = dto;
  const detail = pickTexts(paymentDetail, "cardType", "paymentMethod", "paymentMethodId", "routingNumber");
  const { month, year } = pickTexts(expiryDate, "month", "year");
  const method: PaymentMethod = {
    ...pickTexts(paymentDetail, "accountName", "accountNumber"),
    ...readEnrollment(asRecord(paymentDetail)),
    accountID: detail.paymentMethodId,
    billingAddress: ifRecord(billingAddress, AddressAdapter.fromDTO),
    isDefaultMethod: asFlag(primaryMethod),
    isExclusiveToMember: true,
    isFSA: asFlag(asRecord(paymentDetail).flexSpendingAccount),
    relationshipToCardHolder: asText(dto.relationshipToCardHolder),
  };
  // The kind decides which fields join the shared ones. A date needs both parts, and its month is
  // padded: 5 and 2022 give 05/2022.
  switch (detail.paymentMethod) {
    case "CREDIT_CARD":
      return {
        ...method,
        companyName: detail.cardType,
        expirationDate: month && year && `${month.padStart(2, "0")}/${year}`,
        paymentType: PaymentType.CREDIT_CARD,
      };
    // Both kinds become BANK_ACCOUNT; accountType keeps which of the two it was.
    case "CHECKING":
    case "SAVINGS":
      return {
        ...method,
        ...pickTexts(cardHolder, "firstName", "lastName"),
        accountType: detail.paymentMethod,
        paymentType: PaymentType.BANK_ACCOUNT,
        routingNumber: detail.routingNumber,
      };
    default:
      console.warn(`could not determine the payment type for paymentMethod:${detail.paymentMethod}`);
  }
}
