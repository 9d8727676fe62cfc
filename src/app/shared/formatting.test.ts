/*
 * Checks the helpers that format, mask and filter what members read and type: phone numbers,
 * amounts, names, dates, ZIP codes and payment methods. Simple calls share one table of expected
 * results. Helpers that compare a field's earlier text with its new text have tables of their own,
 * as their result depends on both. Card expiry is tested apart because it needs a fixed clock.
 */
import { PaymentType } from "../../types";
import * as filters from "./inputFilters";
import * as masks from "./masks";
import { maskValue } from "./maskValue";
import * as payment from "./paymentMethods";
import * as phone from "./phoneNumbers";
import * as texts from "./texts";

/**
 * The position in each list is the number it stands for: `first[5]` is "five " and `tens[2]` is
 * "twenty". The words in `first` end in a space, but the empty entry for zero stays empty, so it
 * adds no stray space.
 */
const numberWords = {
  first: [
    "",
    ..."one two three four five six seven eight nine ten eleven twelve thirteen fourteen fifteen".split(" "),
  ].map((word) => word && `${word} `),
  tens: ["", "", "twenty", "thirty", "forty"],
  bigNumberSuffix: ["", "thousand", "million"],
};

/**
 * Each call is wrapped in a function so that it runs inside its own test, and one that throws
 * fails that case alone. Several rows pin an edge: eleven digits that don't start with 1 stay
 * unformatted, and an amount of -0.5 has its sign before the dollar sign.
 */
const cases: [name: string, run: () => unknown, result: unknown][] = [
  ["phone number", () => phone.formatPhoneNumber(4045550100), "(404) 555-0100"],
  ["phone number with country code", () => phone.formatPhoneNumber("1-404-555-0100"), "1 (404) 555-0100"],
  ["eleven other digits", () => phone.formatPhoneNumber("24045550100"), "24045550100"],
  ["no phone number", () => phone.formatPhoneNumber(null), ""],
  ["typing 3 digits", () => phone.inputPhoneNumberFormatter("404"), "404"],
  ["typing 5 digits", () => phone.inputPhoneNumberFormatter("40455"), "(404) 55"],
  ["typing with country code", () => phone.inputPhoneNumberFormatter("1 (404) 555-0100"), "(404) 555-0100"],
  ["hidden phone number", () => phone.hideAndFormatPhoneNumber("4045550100", "*", true), "(***) *** - 0100"],
  ["valid phone number", () => phone.isPhoneNumberInvalid("(404) 555-0100"), false],
  ["exchange that starts with 1", () => phone.isPhoneNumberInvalid(4041550100), true],
  ["short phone number", () => phone.isPhoneNumberInvalid("404555010"), true],
  ["phone number with extension", () => filters.formatTenDigitNumber("4045550100", "12"), "(404) 555-0100 x 12"],

  ["digit typed into a full number", () => filters.takeDigits("1234", "12934", 4), "1234"],

  ["amount", () => texts.formatCurrency("1,234,567.5"), "$1,234,567.50"],
  ["negative amount", () => texts.formatCurrency(-0.5), "-$0.50"],
  ["no amount", () => texts.formatCurrency(undefined), "$0.00"],
  ["pharmacy", () => texts.formatPharmacyName("zOd CORNER DRUG 12/MAIN ST"), "zOd Corner Drug #12/Main St"],
  ["title", () => texts.toTitleCase("tAKE  one"), "Take  One"],
  ["115", () => texts.getWordsFromNumbers(115, numberWords), "one hundred fifteen"],
  ["2027", () => texts.getWordsFromNumbers(2027, numberWords), "two thousand twenty-seven"],
  ["40", () => texts.getWordsFromNumbers(40, numberWords), "forty-"],
  [
    "expiry, spoken",
    () => texts.getAccessibleCreditCardExpirationDate("02/27", ["January", "February"], numberWords),
    "February, twenty-seven",
  ],

  ["masked value", () => maskValue(undefined, undefined, undefined, 123456789), "****6789"],
  ["masked name", () => masks.getMaskedName("CHECKING-6789"), "CHECKING ****6789"],
  ["masked short name", () => masks.getMaskedName("678"), " ****678"],
  ["masked text", () => masks.getMaskedText(5, "ab"), "ab***"],
  ["masked e-mail", () => masks.partiallyMaskEmail("member.with.a.long.name@plan.org"), `m${"*".repeat(15)}@plan.org`],
  ["masked text without an @", () => masks.partiallyMaskEmail("ann"), "a**"],
  ["masked e-mail without a name", () => masks.partiallyMaskEmail("@plan.org"), "@plan.org"],

  ["long expiry", () => payment.formatExpirationDate("5/27", true), "05/2027"],
  ["short expiry", () => payment.formatExpirationDate("05/2027"), "05/27"],
  ["account name", () => payment.getFormattedAccountName("VISA-1234", { VISA: "Visa" }), "Visa 1234"],
  [
    "account name, masked",
    () => payment.getFormattedAccountNameMaskedDigits("VISA-1234", { VISA: "Visa" }),
    "Visa ****1234",
  ],
  ["cards", () => payment.getCreditCards([{ paymentType: PaymentType.BANK_ACCOUNT }]), []],

  ["name", () => filters.nameFormatter('O\'Neil-"Ann" <b>'), "O'Neil-Ann b"],
  ["date to pad", () => filters.padDate("1/2/1990"), "01/02/1990"],
  ["unfinished date", () => filters.padDate("1/2/19"), "1/2/19"],
];

test.each(cases)("%s", (_name, run, result) => {
  // `toEqual` compares by content, which the row that expects an empty array needs.
  expect(run()).toEqual(result);
});

// Each row holds the new text, the text before it and the result. A slash typed after one digit
// pads the month, so "5/" becomes "05/", and a second digit brings the slash by itself. When "12/"
// shrinks to "12" the slash isn't put back, or the member could never erase past it. The day isn't
// checked for its range: "12/34" is accepted.
test.each([
  ["5/", "5", "05/"],
  ["12", "1", "12/"],
  ["12", "12/", "12"],
  ["123", "12", "12/3"],
  ["12/3/", "12/3", "12/03/"],
  ["5/12/", "5/12", "5/12/"],
  ["12/34", "12/3", "12/34/"],
  ["12/34/1990", "12/34/199", "12/34/1990"],
  ["a", "", ""],
])("typing a date: %j after %j gives %j", (text, previous, result) => {
  expect(filters.dateInputFormatter(text, previous)).toBe(result);
});

// Erasing a bracket or dash takes the digit before it: without the ")" the number 404 555 0123
// becomes 40 555 0123. Otherwise the erased sign would just come back with the next formatting. A
// digit typed into a full number is dropped, yet a whole number pasted over it replaces it,
// without country code or extension.
test.each([
  ["(404) 555-0123", "(404 555-0123", "405550123"],
  ["(404) 555-0123", "(404) 5550123", "404550123"],
  ["(404) 555-0123", "(404) 7555-0123", "4045550123"],
  ["(404) 555-0123", "4045550123", "4045550123"],
  ["(404) 555-0123", "1-770-555-0123", "7705550123"],
  ["", "+1 (404) 555-0123", "4045550123"],
  ["", "404.555.0123 x45", "4045550123"],
])("a phone number that read %j and now %j has the digits %s", (shown, typed, digits) => {
  expect(phone.editPhoneNumber(shown, typed)).toBe(digits);
});

// A digit typed into a full code is ignored, while a pasted code replaces the old one and loses
// its four extra digits. Erasing the first digit of "23218-1234" gives "3218": no digit of the
// extension may move up to fill the gap.
test.each([
  ["23218", "239218", "23218"],
  ["2318", "23x18", "2318"],
  ["", " 23218-1234", "23218"],
  ["23914", "23218-1234", "23218"],
  ["23218-1234", "3218-1234", "3218"],
  ["232181234", "23218123", "23218"],
])("a ZIP code that read %j and now %j becomes %s", (shown, typed, zipCode) => {
  expect(filters.editZipCode(shown, typed)).toBe(zipCode);
});

test("a card expires when the last day of its month begins", () => {
  // Months count from 0, so this is 27 February 2027, a minute before the month's last day begins.
  jest.useFakeTimers({ now: new Date(2027, 1, 27, 23, 59) });
  // The year may have two digits or four, and the month may lack its zero.
  expect([payment.isExpired("2/27"), payment.isExpired("02/2027"), payment.isExpired("01/27")]).toEqual([
    false,
    false,
    true,
  ]);
  // One second into 28 February, the last day of that month in 2027, the same card counts as
  // expired.
  jest.setSystemTime(new Date(2027, 1, 28, 0, 0, 1));
  expect(payment.isExpired("2/27")).toBe(true);
  jest.useRealTimers();
});
