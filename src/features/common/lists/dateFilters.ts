import { inPastYear, inTheLast, inYearToDate } from "../../../app/shared/dateRanges";
import { type DateUnit, getDateRangeFilterValue } from "./dateRangeValues";
import type { Filter, Predicate } from "./filterTree";

type DateRangeTexts = Record<"last30Days" | "last90Days" | "pastYear" | "sixMonths" | "twelveMonths" | "ytd", string>;

/** Turns a test of a date into a test of an item. */
type ByDate<T> = (isInRange: (date: Date) => boolean) => Predicate<T>;

/** An item whose date was read once, when its list arrived: reading 500 texts at each filter would show. */
export interface Dated {
  day?: Date;
}

/** An item without a date passes, or no list would show it. */
export const byDay: ByDate<Dated> =
  (isInRange) =>
  ({ day }) =>
    !day || isInRange(day);

/** The last so many days or months, labelled like "30 Days". */
export const getRollingFilter = <T>(amount: number, unit: DateUnit, unitText: string, by: ByDate<T>): Filter<T> => ({
  label: `${amount} ${unitText}`,
  method: by((date) => inTheLast(amount, unit, date)),
  value: getDateRangeFilterValue(amount, unit),
});

/** The six date ranges of the app's filter screens. */
export function getDateFilters<T>(
  labels: DateRangeTexts,
  by: ByDate<T>,
  headerLabels: Partial<DateRangeTexts> = {},
): Filter<T>[] {
  const range = (
    key: keyof DateRangeTexts,
    amount: number,
    unit: DateUnit,
    isInRange = (date: Date) => inTheLast(amount, unit, date),
  ) => ({
    headerLabel: headerLabels[key],
    label: labels[key],
    method: by(isInRange),
    value: getDateRangeFilterValue(amount, unit),
  });
  return [
    range("last30Days", 30, "days"),
    range("last90Days", 90, "days"),
    { ...range("sixMonths", 6, "months"), default: true },
    range("twelveMonths", 12, "months"),
    range("ytd", 1, "years", inYearToDate),
    range("pastYear", 2, "years", inPastYear),
  ];
}
