import type { Dayjs } from "../../../platform/dates";

/** The `frequency` of a method that is charged when an order is processed. Any other is a day of the month. */
export const IMMEDIATE = "IMMEDIATE";

/** Every month has it. */
const LAST_DAY = 28;

export const paymentDays = Array.from({ length: LAST_DAY }, (_, index) => index + 1);

/** With an amount due the day can't be chosen. */
export const getFixedDay = (today: Dayjs) => (today.date() <= LAST_DAY ? today.date() : 1);

/** Today counts. */
export const getNextPaymentDate = (day: number, today: Dayjs) =>
  (day < today.date() ? today.add(1, "month") : today).date(day);
