/*
 * Checks the value objects behind the device charts: ranges of days and months, the merging of
 * chart data, and the rules by which a connection is copied. Ranges are compared through their
 * text form, which shows both ends at once.
 */
import { dayjs } from "../../../platform/dates";
import { ChartData } from "./ChartData";
import { Connection } from "./Connection";
import { LocalDateRange, MetricInterval } from "./LocalDateRange";

const day = (text: string) => dayjs(text, "YYYY-MM-DD");
const range = (start: string, end: string, interval?: MetricInterval) =>
  new LocalDateRange(day(start), day(end), interval);

test("a range of months holds their first days", () => {
  const months = range("2021-03-15", "2021-05-20", MetricInterval.monthly);
  expect(months.toArray().map((month) => month.format("M/D"))).toEqual(["3/1", "4/1", "5/1"]);
  // Months are held as first days and `contains` compares days, so May 2 falls outside although
  // its month is in the range.
  expect([months.contains(day("2021-05-01")), months.contains(day("2021-05-02"))]).toEqual([true, false]);
  // Three months back from March 2021 crosses the year: the start becomes December 2020.
  expect(`${months.minus(3)}`).toBe("2020-12-01..2021-02-01");
});

// Where clocks go forward on March 14, 2021, these dates lie an hour short of six full days apart.
// Counting elapsed hours and rounding down would give six days instead of seven.
test("the week in which summer time begins has seven days", () => {
  expect(range("2021-03-14", "2021-03-20").size()).toBe(7);
});

test("chart data grow from nothing, and the newer value of a day wins", () => {
  const older = new ChartData(
    new Map([
      [1, 10],
      [2, 20],
    ]),
    range("2021-02-01", "2021-02-09"),
  );
  const newer = new ChartData(new Map([[2, 25]]), range("2021-01-01", "2021-02-01"));
  // Empty data stand at both ends of the chain because `union` treats them differently: an empty
  // left side returns the other range, while an empty right side starts too late and ends too
  // early to widen anything.
  const merged = ChartData.empty().mergedWith(older).mergedWith(newer).mergedWith(ChartData.empty());
  // Day 2 changes from 20 to 25 but keeps its place, since a `Map` holds a key where it was first
  // set.
  expect([...merged.data.values()]).toEqual([10, 25]);
  expect(`${merged.range}`).toBe("2021-01-01..2021-02-09");
  expect(ChartData.empty().range.toArray()).toEqual([]);
});

test("null clears a connection's address, but not its name", () => {
  const fields = { type: "a", displayName: "A", tagline: "", isConnected: false, isSpecial: true };
  const connection = new Connection({ ...fields, connectUrl: "c", disconnectUrl: "d", logoUrl: "l" });
  // Covers the cases in one copy: null is ignored for the name and clears the logo, undefined
  // keeps "d", and connecting then drops `connectUrl`.
  const copy = connection.copy({ displayName: null, logoUrl: null, disconnectUrl: undefined }).toConnectedDevice();
  expect(copy).toEqual({ ...fields, isConnected: true, connectUrl: null, disconnectUrl: "d", logoUrl: null });
  expect([connection.shouldDisableSwitch, copy.shouldDisableSwitch]).toEqual([false, true]);
});
