import { allowPeriods } from "../../../app/shared/inputFilters";

const EMAIL_ADDRESS =
  /^(([^<>()[\]\\.,;:\s@"]+(\.[^<>()[\]\\.,;:\s@"]+)*)|(".+"))@((\[[0-9]{1,3}\.[0-9]{1,3}\.[0-9]{1,3}\.[0-9]{1,3}])|(([a-zA-Z\-0-9]+\.)+[a-zA-Z]{2,}))$/;

export const zipCodeValidator = (text: string) => /^\d{5}(-\d{4})?$/.test(text);

export const cityNameValidator = (text: string) => /^[a-zA-Z.-]+(?:[\s-][/a-zA-Z.]+)*$/.test(text);

export const emailAddressValidator = (text: string) => EMAIL_ADDRESS.test(text);

/** Tests the first four characters only: the caller checks the length. */
export const securityCodeValidator = (text: string) => /^(?!0{4})\d{4}/.test(text);

export const memberIDNumeric = (text: string) => /^\w{9}$/.test(text);

export function getmemberIDValidatorWithPrefix(prefixLength = 3, remainderLength = 9) {
  const pattern = new RegExp(`^[A-z]{${prefixLength}}\\w{${remainderLength}}$`);
  return (text: string) => pattern.test(text);
}

export const nameValidator = (text?: string | null) => (text ? !/[|&;$%@\\"”[\]<>()+,\n\r]/.test(text) : false);

/** True when the entered amount is too small. The minimum may be formatted, such as "$1,000.50". */
export const validateMinimumPayment = (minimum: string, entered: string) =>
  Number(entered) < Number(allowPeriods(minimum));
