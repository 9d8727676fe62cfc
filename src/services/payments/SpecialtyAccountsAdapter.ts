import { isExpired } from "../../app/shared/paymentMethods";
import { type AccountInfo, AccountTypes, type PaymentMethod, PaymentType, type PersonInfo } from "../../types";
import { pick } from "../pick";

interface SpecialtyPaymentMethodDto {
  cardHolder?: { firstName?: string; lastName?: string } | null;
  expiryDate?: { month?: string; year?: string } | null;
  paymentDetail: {
    accountName?: string;
    accountNumber?: string;
    cardType?: string;
    paymentMethod?: string;
    paymentMethodId?: string;
    routingNumber?: string;
  };
  primaryMethod?: boolean;
}

export interface SpecialtyAccountDto {
  accountBalance?: string;
  memberUid?: string;
  paymentMethods?: SpecialtyPaymentMethodDto[] | null;
  person?: (Omit<PersonInfo, "participantId"> & { dateOfBirth?: string; participantId?: string }) | null;
  recentPaymentAmount?: string;
}

/** The gateway's kinds of payment method, for those that the app can create. */
const methods: Partial<Record<PaymentType, string>> = {
  [PaymentType.BANK_ACCOUNT]: "CHECKING",
  [PaymentType.CREDIT_CARD]: "CREDIT_CARD",
};

export const SpecialtyAccountsAdapter = {
  fromDTO(dto: SpecialtyAccountDto): AccountInfo {
    const person = dto.person ?? {};
    return {
      ...pick(dto, "accountBalance", "memberUid"),
      accountHolder: {
        ...pick(person, "emailAddress", "firstName", "lastName", "middleName", "phoneNumber"),
        dob: person.dateOfBirth,
        participantId: Number.parseInt(person.participantId ?? "", 10),
      },
      accountType: AccountTypes.SPECIALTY,
      lastPaymentAmount: dto.recentPaymentAmount,
      paymentMethods: (dto.paymentMethods ?? []).flatMap((method) => readMethod(method) ?? []),
    };
  },

  toDTO(method: PaymentMethod) {
    const { accountNumber, expirationDate, paymentType } = method;
    const [month = null, year = null] = expirationDate ? expirationDate.split("/") : [];
    const kind = paymentType ? methods[paymentType] : undefined;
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

function readMethod({
  cardHolder,
  expiryDate,
  paymentDetail,
  primaryMethod,
}: SpecialtyPaymentMethodDto): PaymentMethod | undefined {
  const method: PaymentMethod = {
    ...pick(paymentDetail, "accountName", "accountNumber"),
    accountID: paymentDetail.paymentMethodId,
    isDefaultMethod: primaryMethod,
    isExclusiveToMember: true,
  };
  switch (paymentDetail.paymentMethod) {
    case "CREDIT_CARD":
      return {
        ...method,
        companyName: paymentDetail.cardType,
        expirationDate: expiryDate?.month && `${expiryDate.month.padStart(2, "0")}/${expiryDate.year}`,
        paymentType: PaymentType.CREDIT_CARD,
      };
    case "CHECKING":
    case "SAVINGS":
      return {
        ...method,
        ...pick(cardHolder ?? {}, "firstName", "lastName"),
        accountType: paymentDetail.paymentMethod,
        paymentType: PaymentType.BANK_ACCOUNT,
        routingNumber: paymentDetail.routingNumber,
      };
    default:
      console.warn(`could not determine the payment type for paymentMethod:${paymentDetail.paymentMethod}`);
  }
}
