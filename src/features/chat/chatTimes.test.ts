/*
 * Checks how hours of other zones are put on the device's clock, and what closed or unreadable
 * times give. The expected texts hold only where the tests run in New York's zone. The date is
 * faked because the result depends on daylight saving time.
 */
import { formatTimeRange, getTopicHours, toLocalTime } from "./chatTimes";

afterEach(() => jest.useRealTimers());
/**
 * 16:00 UTC is late morning or noon in New York, so the day is the same in both zones.
 */
const today = (day: string) => jest.useFakeTimers({ now: new Date(`${day}T16:00:00Z`) });

const closed = { closeTime: "CLOSED", openTime: "CLOSED" };
/**
 * The offset is fixed, so 08:00 is 12:00 UTC all year: 08:00 in New York in July, but 07:00 in
 * January.
 */
const eastern = { closeTime: "19:00:00-04:00", openTime: "08:00:00-04:00" };

test.each([
  ["2024-07-01", [closed, eastern], "08:00am - 07:00pm EDT"],
  ["2024-01-15", [eastern], "07:00am - 06:00pm EST"],
  ["2024-07-01", [{ closeTime: "21:30-07:00", openTime: "09:00-07:00" }], "12:00pm - 12:30am EDT"],
  ["2024-07-01", [closed], ""],
  ["2024-07-01", [{ openTime: "early" }], ""],
])("on %s the hours %j read %j in New York", (day, regularHoursOfOperation, text) => {
  today(day);
  expect(getTopicHours({ regularHoursOfOperation })).toBe(text);
});

// The flag wins over a valid range, and an empty range stays empty instead of counting as closed.
test.each([
  ["08:00-17:00", false, "08:00 am - 05:00 pm"],
  ["08:00-17:00", true, "CLOSED"],
  ["closed", false, "CLOSED"],
  ["", false, ""],
])("the range %j, closed: %s, reads %j", (range, isClosed, text) => {
  expect(formatTimeRange(range, isClosed)).toBe(text);
});

// Phoenix keeps standard time in July and is then three hours behind New York, so 22:30 passes
// midnight and reads 01:30.
test.each([
  ["2024-07-01", { time: "09:00 am" }, "09:00 am"],
  ["2024-07-01", { inputTimeZone: "America/Chicago", time: "09:00 am" }, "10:00 am"],
  ["2024-07-01", { inputFormat: "HH:mm", inputTimeZone: "America/Phoenix", time: "22:30" }, "01:30 am"],
  ["2024-03-10", { inputTimeZone: "America/Los_Angeles", outputFormat: "HH:mm", time: "06:00 am" }, "09:00"],
])("on %s, %j is %s in New York", (day, options, text) => {
  today(day);
  expect(toLocalTime(options)).toBe(text);
});
