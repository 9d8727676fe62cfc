/*
 * Checks the reading and writing of dates. The expected times hold only when the tests run in US
 * Eastern time, where 02:00 UTC in December is 21:00 of the day before.
 */
import { dayjs, formatDate, readDate, readDay } from ".";

// The year 0001 is refused because `Date.UTC` takes years 0 to 99 as 1900 to 1999, so the day
// doesn't come back as written.
test.each<[string | null, string[], string | undefined]>([
  ["02/29/2028", ["MM/DD/YYYY"], "2028-02-29 00:00"],
  ["12-25-2024", ["MM/DD/YYYY", "MM-DD-YYYY"], "2024-12-25 00:00"],
  ["2024-12-25", ["MM/DD/YYYY"], "2024-12-25 00:00"],
  ["2024-12-25 13:05", [], "2024-12-25 13:05"],
  ["2024-12-25T02:00:00Z", [], "2024-12-24 21:00"],
  ["2024-12-25T13:05:00.5-0800", [], "2024-12-25 16:05"],
  ["2024-12-25-05:00", [], "2024-12-25 00:00"],
  ["Mon Apr 15 2019 19:22:50 GMT-0700 (PDT)", [], "2019-04-15 22:22"],
  ["Thu Mar 5 2020 19:22:50 GMT-0400 (Eastern Daylight Time)", [], "2020-03-05 18:22"],
  ["Thu Mar 5 2020", [], "2020-03-05 00:00"],
  ["12-25-2024", [], undefined],
  ["Dec 25, 2024", ["MM/DD/YYYY"], undefined],
  ["02/30/2028", ["MM/DD/YYYY"], undefined],
  ["2028-02-30", [], undefined],
  ["2028-13-01", [], undefined],
  ["0001-01-01T00:00:00", [], undefined],
  [null, [], undefined],
])("reads %p with the patterns %p as %p", (text, patterns, expected) => {
  expect(readDate(text, ...patterns)?.format("YYYY-MM-DD HH:mm")).toBe(expected);
});

test("a zone doesn't move a day", () => {
  // As a moment this would be the evening of 24 December in the tests' zone; `readDay` keeps just
  // the first ten characters.
  expect(readDay("2024-12-25T00:00:00Z")?.format("MM/DD/YYYY")).toBe("12/25/2024");
});

test.each([
  ["dddd, MMMM DD, YYYY", "Thursday, December 05, 2024", "jueves, 5 de diciembre de 2024"],
  ["MMMM YYYY", "December 2024", "diciembre de 2024"],
  ["MMMM DD", "December 05", "5 de diciembre"],
  ["MMM DD, YYYY", "Dec 05, 2024", "5 dic 2024"],
  ["MM/DD/YYYY", "12/05/2024", "12/05/2024"],
])("writes %s in both languages", (pattern, english, spanish) => {
  // Months count from 0 here, so 11 is December.
  const date = dayjs(new Date(2024, 11, 5));
  expect([formatDate(date, pattern, "EN"), formatDate(date, pattern, "ES")]).toEqual([english, spanish]);
});
