import { dayjs, inZone, zoneName } from ".";

test.each([
  ["2026-07-01T04:30:00Z", "America/New_York", "2026-07-01 00:30", "EDT"],
  ["2026-01-01T04:30:00Z", "America/New_York", "2025-12-31 23:30", "EST"],
  ["2026-03-08T07:00:00Z", "America/New_York", "2026-03-08 03:00", "EDT"], // first minute of summer time
  ["2026-07-01T12:00:00Z", "Asia/Kolkata", "2026-07-01 17:30", "GMT+5:30"],
])("%s in %s", (date, zone, clock, name) => {
  expect(inZone(date, zone).format("YYYY-MM-DD HH:mm")).toBe(clock);
  expect(inZone(date, zone).valueOf()).toBe(Date.parse(date));
  expect(zoneName(date, zone)).toBe(name);
});

test("reads a date by its pattern and refuses another", () => {
  expect(dayjs("02/29/2028", "MM/DD/YYYY", true).format("YYYY-MM-DD")).toBe("2028-02-29");
  expect(dayjs("02/30/2028", "MM/DD/YYYY", true).isValid()).toBe(false);
});
