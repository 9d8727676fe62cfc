const capitalize = (word: string) => word.charAt(0).toUpperCase() + word.slice(1).toLowerCase();

export const capitalizeFirstLetter = (text: string | null | undefined): string =>
  text ? text.charAt(0).toUpperCase() + text.slice(1) : "";

export const toTitleCase = (text: string): string => text.split(" ").map(capitalize).join(" ");

/** As `toTitleCase`, but any white space and a slash start a word too: "MAIN ST/APT 4" gives "Main St/Apt 4". */
export const toTitleCaseWithSlashes = (text: string): string => text.replace(/[^\s/]+/g, capitalize);

/** Store numbers get a "#", the chain's own name keeps its case. */
export const formatPharmacyName = (name: string): string =>
  name
    .split(/([ /])/)
    .map((word) => {
      if (/^\d+$/.test(word)) return `#${word}`;
      return word.toLowerCase() === "zod" ? word : capitalize(word);
    })
    .join("");

export const withoutCommas = (text: string): string => text.replaceAll(",", "");

/** A decimal text as a number, for sums. What holds no amount counts as zero. */
export const toAmount = (value?: number | string | null) => Number.parseFloat(withoutCommas(String(value))) || 0;

/** "$1,234.50". Nothing counts as zero; a text that holds no amount stays as it is. */
export function formatCurrency(value: string | number | null | undefined): string {
  const amount = Number(typeof value === "string" ? withoutCommas(value) : (value ?? 0));
  if (Number.isNaN(amount)) return String(value);
  const rounded = amount.toFixed(2);
  const [whole, cents] = rounded.replace("-", "").split(".");
  return `${Number(rounded) < 0 ? "-" : ""}$${whole.replace(/\B(?=(\d{3})+$)/g, ",")}.${cents}`;
}

export interface NumberWords {
  /** The words for 0 to 19. */
  first: string[];
  tens: string[];
  /** Its length is the number of groups of three digits that are spoken. */
  bigNumberSuffix: string[];
}

/** A whole number in words. A multiple of ten from 20 to 90 keeps its hyphen. */
export function getWordsFromNumbers(number: number, { first, tens, bigNumberSuffix }: NumberWords): string {
  return bigNumberSuffix
    .reduce((words, suffix, group) => {
      const digits = Math.floor(number / 1000 ** group) % 1000;
      const hundreds = Math.floor(digits / 100);
      const rest = digits % 100;
      const spoken = rest < 20 ? first[rest] : `${tens[Math.floor(rest / 10)]}-${first[rest % 10]}`;
      return `${hundreds ? `${first[hundreds]}hundred ` : ""}${rest ? `${spoken}${suffix} ` : ""}${words}`;
    }, "")
    .trim();
}

/** "05/27" as a screen reader should say it: "May, twenty-seven". */
export function getAccessibleCreditCardExpirationDate(
  expirationDate: string,
  months: string[],
  numberWords: NumberWords,
): string {
  const [month, year] = expirationDate.split("/");
  return `${months[Number(month) - 1]}, ${getWordsFromNumbers(Number(year), numberWords)}`;
}

/** Some labels have no-break spaces between all their words, and would never wrap. */
export const withPlainSpaces = (text: string) => text.replaceAll("\u00a0", " ");
