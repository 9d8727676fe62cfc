/*
 * Follows phone numbers from the text on screen to what is dialled, and opening hours from their
 * text to an open or closed line. `isOpen` is given its moment, so no case depends on when the
 * tests run. Its cases are UTC instants in 2024: 12:30 on 2 January is still 7:30 in New York,
 * before a line opens at 8. Hours that pass midnight belong to the day they began on, so 1 a.m. on
 * Wednesday counts as Tuesday's.
 */
import { Platform } from "react-native";
import { dayjs } from "../../platform/dates";
import { links } from "../../platform/links";
import { convertHoursOfOperation, isOpen } from "./hoursOfOperation";
import { dialPhoneNumber, getCallablePhoneNumber, stripTTY } from "./phoneNumbers";
import { validator } from "./validator";

// "TTY (800) 555-0111" is all note, so cutting the note leaves no digit and the whole text is
// searched instead. "28005550110" has eleven digits but no leading 1, so it isn't reformatted.
test.each([
  ["18005550110", "800-555-0110"],
  ["(800) 555-0110", "800-555-0110"],
  ["800-555-0110 (TTY 711)", "800-555-0110"],
  ["1 (800) 555-0110 (711 for TTY)", "800-555-0110"],
  ["(800) 555-0110 TTY: 711", "800-555-0110"],
  ["8005550110 (SP 800-555-0111)", "800-555-0110"],
  ["TTY (800) 555-0111", "800-555-0111"],
  ["24/7 line: 800-555-0110", "800-555-0110"],
  ["28005550110", "28005550110"],
  ["711", "711"],
  [undefined, ""],
])("%s is dialled as %s", (text, callable) => expect(getCallablePhoneNumber(text)).toBe(callable));

// In "1 (800) 555-0110 (TTY 711)" the search for a note starts behind the seven characters of "1
// (800)", and so finds the second bracket.
test.each([
  ["800-555-0110  (TTY 711)", ["800-555-0110", "(TTY 711)"]],
  ["1 (800) 555-0110 (TTY 711)", ["1 (800) 555-0110", "(TTY 711)"]],
  ["800-555-0110", ["", "800-555-0110"]],
])("%s has the parts %j", (text, parts) => expect(stripTTY(text)).toEqual(parts));

test("the phone app gets the number without its note, and isn't opened without one", () => {
  // The address expected below has the iOS scheme, so the platform is set first.
  jest.replaceProperty(Platform, "OS", "ios");
  const open = jest.spyOn(links, "open").mockResolvedValue();
  dialPhoneNumber("(800) 555-0110 (TTY 711)");
  dialPhoneNumber("");
  // A single entry proves both halves: the first call lost its note, and the empty text opened
  // nothing.
  expect(open.mock.calls).toEqual([["telprompt:800-555-0110"]]);
});

const entry = (scheduleDay: string, openTime: string, closeTime: string, timeZone = "ET") => ({
  closeTime,
  openTime,
  scheduleDay,
  timeZone,
});

test.each([
  [entry("Monday-Friday", "8 a.m.", "12 a.m."), "Monday to Friday|08:00 am|12:00 am|ET"],
  [entry("Saturday", "12:15 PM", "7.30 p.m.", "CT"), "Saturday|12:15 pm|07:30 pm|CT"],
  [entry("Sunday", "CLOSED", ""), "Sunday|CLOSED||ET"],
])("%j reads %s", (hours, text) => expect(convertHoursOfOperation(hours).join("|")).toBe(text));

// 2 July 2024 is a Tuesday, with New York at UTC-4 and Los Angeles at UTC-7.
test.each([
  ["07-02T11:59", [entry("Monday-Friday", "8 a.m.", "5 p.m.")], false],
  ["07-02T12:00", [entry("Monday-Friday", "8 a.m.", "5 p.m.")], true],
  ["01-02T12:30", [entry("Monday-Friday", "8 a.m.", "5 p.m.")], false],
  ["07-02T21:00", [entry("Monday-Friday", "8 a.m.", "5 p.m.")], false],
  ["07-02T21:00", [entry("Monday-Friday", "8 a.m.", "5 p.m.", "PT")], true],
  ["07-03T03:30", [entry("Tuesday", "8 a.m.", "12:00 am")], true],
  ["07-03T05:00", [entry("Tuesday", "8 p.m.", "2 a.m.")], true],
  ["07-02T05:00", [entry("Tuesday", "8 p.m.", "2 a.m.")], false],
  ["07-07T04:00", [entry("Monday-Sunday", "12 a.m.", "12 a.m.")], true],
  ["07-02T13:00", [entry("Sunday-Thursday", "8 a.m.", "11 a.m."), entry("Tuesday", "1 p.m.", "5 p.m.")], true],
  ["07-02T13:00", [entry("Tuesday", "Closed", "Closed"), entry("tuesday", "8 a.m.", "5 p.m.")], false],
])("at %s UTC a line with %j is open: %s", (time, entries, open) =>
  expect(isOpen(entries, dayjs(new Date(`2024-${time}:00Z`)))).toBe(open),
);

// `new Date(2024, 6, 2, hour)` is 2 July in the phone's own zone, so the result is the same
// wherever the test runs. The opening hour counts as open, the closing hour doesn't.
test("hours in an unknown zone go by the phone's clock", () => {
  const isOpenAt = (hour: number) =>
    isOpen([entry("Tuesday", "8 a.m.", "9 a.m.", "")], dayjs(new Date(2024, 6, 2, hour)));
  expect([7, 8, 9].map(isOpenAt)).toEqual([false, true, false]);
});

test.each([
  ["\\d{3}", "a123b", true],
  ["^\\d{3}$", "a123b", false],
  ["(", "anything", true],
])("the pattern %s passes %s: %s", (pattern, value, passes) => expect(validator(pattern, value)).toBe(passes));
