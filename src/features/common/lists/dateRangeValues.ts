export type DateUnit = "days" | "months" | "years";

const PREFIX = "DateRange:";

/** The value of a date filter, such as "DateRange:6months". It only names the entry: nothing parses it. */
export const getDateRangeFilterValue = (amount: number, unit: DateUnit) => `${PREFIX}${amount}${unit}`;

export const isDateRangeFilterValue = (value: string) => value.startsWith(PREFIX);
