/*
 * Checks from when a renewal counts as due, and how its date is shown, with the clock set anew for
 * each case and given back afterwards.
 */
import { formatRenewalDate, isRenewalDue } from "./renewalDate";

afterEach(() => jest.useRealTimers());

// Exactly one month before is not yet due, one second later is. A month before March 31 is
// February 28, the last day there is.
test.each([
  ["2027-06-15", "2027-05-15T00:00:00", false],
  ["2027-06-15", "2027-05-15T00:00:01", true],
  ["2027-06-15T23:00:00.000Z", "2027-05-15T12:00:00", true],
  ["2027-03-31", "2027-02-28T12:00:00", true],
  ["2027-03-31", "2027-02-27T12:00:00", false],
  ["2026-01-01", "2027-05-15T12:00:00", true],
  [null, "2027-05-15T12:00:00", false],
  ["soon", "2027-05-15T12:00:00", false],
])("a renewal on %s is due at %s: %s", (date, now, isDue) => {
  jest.useFakeTimers({ now: new Date(now) });
  expect(isRenewalDue(date)).toBe(isDue);
});

test("the day is shown as sent, whatever the time zone", () => {
  expect(formatRenewalDate("2027-06-15T00:00:00.000Z")).toBe("06/15/2027");
  expect(formatRenewalDate("soon")).toBe("");
});
