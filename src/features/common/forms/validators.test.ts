/*
 * Checks the bank, card and field validators against one table of sample texts. Each row names a
 * rule and gives texts for which its function must return true and texts for which it must return
 * false. The clock is frozen around the whole run, because the expiry row depends on today's date.
 */
import { BankAccountType } from "../../../types";
import { invalidAccountNumberLength, invalidBankAccountType, invalidRoutingNumberLength } from "./bankValidators";
import { invalidDateChecker, invalidExpirationDateLength, isCreditCardNumberInvalid } from "./cardValidators";
import {
  cityNameValidator,
  emailAddressValidator,
  getmemberIDValidatorWithPrefix,
  nameValidator,
  securityCodeValidator,
  validateMinimumPayment,
  zipCodeValidator,
} from "./fieldValidators";

// Months count from 0, so this is 31 May 2025: "05/25" is expected to be past and "06/25" still
// good.
beforeAll(() => jest.useFakeTimers({ now: new Date(2025, 4, 31, 9) }));
afterAll(() => jest.useRealTimers());

// In the rows for something bad or too small, `yes` lists the refused texts. "4222222222222"
// passes the checksum, for example, but is refused for its 13 digits.
test.each<[string, (text: string) => boolean, yes: string[], no: string[]]>([
  ["a ZIP code", zipCodeValidator, ["30303", "30303-1234"], ["3030", "303031", "30303-123", "30303 1234"]],
  ["a city", cityNameValidator, ["St. Louis", "Winston-Salem", "Fort A/B"], ["O'Fallon", "A1", "A  B", "Macon ", ""]],
  [
    "an e-mail address",
    emailAddressValidator,
    ["a.b@c-.org", '"a b"@c.org', "a@[999.1.1.1]"],
    ["a@b.c", "a@b.c0m", "a..b@c.org", ".a@c.org", "a@b"],
  ],
  ["a security code", securityCodeValidator, ["0001", "1234ab"], ["0000", "000012", "123"]],
  ["a member ID", getmemberIDValidatorWithPrefix(), ["ABC123456789"], ["ABC12345678", "AB1123456789"]],
  ["a name", nameValidator, ["O'Neil-Díaz"], ["", "a@b", "a”", "a\nb"]],
  ["too small a payment", (text) => validateMinimumPayment("$1,000.50", text), ["1000.49", ""], ["1000.5", "2000"]],
  [
    "a bad card number",
    isCreditCardNumberInvalid,
    ["4111111111111112", "4222222222222", "4111 1111 1111 1111", "00000000000000", ""],
    ["4111111111111111", "378282246310005"],
  ],
  ["too short an expiry", invalidExpirationDateLength, ["", "05/2"], ["05/27", "0527"]],
  ["a bad expiry", invalidDateChecker, ["", "13/30", "00/30", "06/", "06/3", "0630", "05/25"], ["06/25", "1/30"]],
  ["a bad account number", invalidAccountNumberLength, ["123", "1".repeat(21)], ["", "1234", "1".repeat(20)]],
  ["a bad routing number", invalidRoutingNumberLength, ["12345678", "1234567890"], ["", "123456789"]],
  ["a bad account type", invalidBankAccountType, [BankAccountType.NONE], ["", BankAccountType.SAVINGS_ACCOUNT]],
])("tells what is %s", (_, validator, yes, no) => {
  // Filtering both lists at once catches a wrong yes as well as a wrong no, and a failure shows
  // the text concerned.
  expect([...yes, ...no].filter((text) => validator(text))).toEqual(yes);
});
