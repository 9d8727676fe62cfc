/*
 * Checks that `writtenOn` leaves data alone on the day it was written for and moves only its dates
 * later on. Both tests set `environment.now` and share one sample, which mixes forms of dates with
 * values that must stay.
 */
import { environment } from "./environment";
import { writtenOn } from "./writtenOn";

const sample = {
  day: "2020-02-28",
  withTime: "2020-03-19T22:16:30-0500",
  withOffset: "2020-03-19-04:00",
  slashes: "09/13/2019",
  dashes: "12-31-2019",
  cardExpiry: "12/2021",
  cardExpiryFields: { month: "9", year: "2021" },
  noExpiry: { month: null, year: null },
  long: "Thu Mar 5 2020 19:22:50 GMT-0400 (Eastern Daylight Time)",
  dateOfBirth: "1984-06-12",
  approvedDate: "1753-01-01",
  phone: "515-555-0117",
  drug: "6658-0414-31",
};

test("on the day it was written for, sample data is as written, at any hour", () => {
  // The first and last second of the day: only the calendar day may count, not the hour.
  for (const hour of ["00:00:00", "23:59:59"]) {
    environment.now = () => new Date(`2020-03-20T${hour}`);
    expect(writtenOn("2020-03-20", sample)).toEqual(sample);
  }
});

test("later, dates have moved by the days since then and everything else has stayed", () => {
  environment.now = () => new Date("2021-03-22T08:00:00");
  // 367 days later: 2020-02-28 becomes 2021-03-01, and a card's 12/2021 becomes 12/2022.
  expect(writtenOn("2020-03-20", sample)).toEqual({
    ...sample,
    day: "2021-03-01",
    withTime: "2021-03-21T22:16:30-0500",
    withOffset: "2021-03-21-04:00",
    slashes: "09/14/2020",
    dashes: "01-01-2021",
    cardExpiry: "12/2022",
    cardExpiryFields: { month: "9", year: "2022" },
    long: "Sun Mar 7 2021 19:22:50 GMT-0400 (Eastern Daylight Time)",
  });
});
