import { BankAccountType, type PaymentMethod, PaymentType } from "../../types";

export const getBankAccounts = <T extends PaymentMethod>(methods: T[]): T[] =>
  methods.filter(({ paymentType }) => paymentType === PaymentType.BANK_ACCOUNT);

export const getCreditCards = <T extends PaymentMethod>(methods: T[]): T[] =>
  methods.filter(({ paymentType }) => paymentType === PaymentType.CREDIT_CARD);

export const getDefaultPaymentMethod = <T extends PaymentMethod>(methods: T[]): T | undefined =>
  methods.find(({ isDefaultMethod }) => isDefaultMethod);

const getNameAndExpiry = ({ accountName, expirationDate }: PaymentMethod) =>
  accountName && expirationDate && `${accountName} ${formatExpirationDate(expirationDate)}`;

/**
 * The list's own record of a method: by its id, but the server may send none; else by name and expiry, since a reissued
 * card may have the name of the old one; else by name.
 */
export function findSameMethod<T extends PaymentMethod>(methods: T[], method?: PaymentMethod | null): T | undefined {
  const find = (identify: (each: PaymentMethod) => string | undefined) => {
    const identity = method && identify(method);
    return identity ? methods.find((each) => identify(each) === identity) : undefined;
  };
  return (
    methods.find((each) => each === method) ??
    find(({ accountID }) => accountID) ??
    find(getNameAndExpiry) ??
    find(({ accountName }) => accountName)
  );
}

/** A React key: two methods may have one name, and the server may send no ids. */
export const getMethodKey = (method: PaymentMethod, methods: PaymentMethod[]): string =>
  method.accountID ||
  `${method.accountName} ${methods.filter(({ accountName }) => accountName === method.accountName).indexOf(method)}`;

export const accountTypeLabel = (type?: BankAccountType): string =>
  type === BankAccountType.SAVINGS_ACCOUNT ? "Savings" : "Checking";

type Labels = Record<string, string | undefined>;

/** "VISA-1234" with the label of its type. */
export function getFormattedAccountName(name = "", labels: Labels = {}): string {
  const [type, digits = ""] = name.split("-");
  return `${labels[type] ?? type} ${digits}`;
}

export function getFormattedAccountNameMaskedDigits(name = "", labels: Labels = {}): string {
  const [type, digits = ""] = name.split("-");
  return `${labels[type] ?? type} ****${digits}`;
}

/** "MM/YYYY" with the flag, else "MM/YY". */
export function formatExpirationDate(expirationDate: string | null | undefined, hasFullYear = false): string | null {
  if (!expirationDate) return null;
  const [month, year = ""] = expirationDate.split("/");
  const isFullYear = year.length > 2;
  if (hasFullYear) return `${month.padStart(2, "0")}/${isFullYear ? year : `20${year}`}`;
  return `${month.padStart(2, "0")}/${isFullYear ? year.slice(2) : year}`;
}

/** A card counts as expired from the first instant of the last day of its month. */
export function isExpired(expirationDate: string | null | undefined): boolean {
  if (!expirationDate) return true;
  const [month, year = ""] = expirationDate.split("/");
  const fullYear = Number(year.length > 2 ? year : `20${year}`);
  return new Date(fullYear, Number(month), 0).getTime() < Date.now();
}
