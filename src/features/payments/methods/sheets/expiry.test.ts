/*
 * Checks, against a fixed day, which years are offered and when a new month empties the year.
 */
import { getYears, withMonth } from "./expiry";

/**
 * Months count from zero, so this is October: 09 is over, while 10 can still be chosen.
 */
const today = new Date(2030, 9, 15);

test.each([
  ["09", "2030", "09/"],
  ["10", "2030", "10/2030"],
  ["12", "2029", "12/"],
  ["09", "2036", "09/2036"],
  ["09", "", "09/"],
])("month %s chosen in the year %j gives %s", (month, year, date) => expect(withMonth(month, year, today)).toBe(date));

test.each([
  ["", "2030"],
  ["09", "2031"],
  ["10", "2030"],
  ["11", "2030"],
])("the years for month %j begin with %s", (month, first) => {
  const years = getYears(month, today);
  expect([years[0], years.at(-1)]).toEqual([first, "2034"]);
});
