import { getMonths, getYears } from "./expiry";

const today = new Date(2030, 9, 15);

test.each([
  ["2030", ["10", "11", "12"]],
  ["2031", ["01", "02", "03", "04", "05", "06", "07", "08", "09", "10", "11", "12"]],
])("the months of %s", (year, months) => expect(getMonths(year, today)).toEqual(months));

test.each([
  ["", "2030"],
  ["09", "2031"],
  ["10", "2030"],
  ["11", "2030"],
])("the years for month %j begin with %s", (month, first) => {
  const years = getYears(month, today);
  expect([years[0], years.at(-1)]).toEqual([first, "2034"]);
});
