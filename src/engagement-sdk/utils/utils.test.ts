/*
 * Covers the small helpers for dates, URLs, pictures, templates, stored values and failures,
 * mostly by their edge cases. Tables hold inputs beside expected results, except for the dates:
 * those are formatted while the table is built, so an exception there stops the file before a case
 * runs.
 */
import { dayjs } from "../../platform/dates";
import {
  diffDays,
  formatApiDate,
  formatApiDateOrString,
  formatDottedDate,
  getFormattedDate,
  ofEpochDay,
  toEpochDay,
} from "./dates";
import { describeFailure } from "./describeFailure";
import { fillTemplate } from "./fillTemplate";
import { getContentImage } from "./getContentImage";
import { getOrSet } from "./getOrSet";
import { urlAddingParams, urlJoin, urlParams, urlWithRedirect } from "./urls";

// An impossible day such as 30 February gives an empty text and doesn't roll over into March. A
// timestamp keeps its written day in `formatApiDate`, while `getFormattedDate` shows 02:00 UTC on
// the 5th as the 4th.
test.each([
  [formatApiDate("2021-01-05"), "01/05/2021"],
  [formatApiDate("2021-01-05T00:00:00.000Z"), "01/05/2021"],
  [formatApiDate("2021-02-30"), ""],
  [formatDottedDate("01.05.2021"), "01/05/2021"],
  [formatApiDateOrString(undefined), undefined],
  [formatApiDateOrString(new Date(2021, 0, 5)), "1/5/2021"],
  [getFormattedDate("2021-01-05"), "01/05/21"],
  [getFormattedDate("2021-01-05T02:00:00Z", "MMM DD, YYYY"), "Jan 04, 2021"],
  [getFormattedDate("2021-01-05", "MMM DD, YYYY", "ES"), "5 ene 2021"],
  [getFormattedDate("soon"), ""],
])("date case %#", (text, expected) => expect(text).toBe(expected));

test("days are counted in either order, and epoch days survive summer time", () => {
  // The two are 47 hours apart, which counts as one day and isn't rounded up to two.
  expect(diffDays(new Date(2021, 0, 1), new Date(2021, 0, 2, 23))).toBe(1);
  // Ten minutes before midnight is still the same local day, and the way back gives that day's
  // local midnight.
  expect(toEpochDay(dayjs(new Date(2021, 6, 4, 23, 50)))).toBe(18812);
  expect(ofEpochDay(18812).toDate()).toEqual(new Date(2021, 6, 4));
});

test.each([
  ["a", "b", "a/b"],
  ["a/", "/b", "a//b"],
  ["a/", "https://b", "https://b"],
])("joining %s and %s", (base, path, url) => expect(urlJoin(base, path)).toBe(url));

// In the last case "a[]" has no index and goes to place 0. The index 0 counts as none too, so "y"
// is appended at place 1, and "a[3]" leaves a gap at 2. An empty query, as in "x?#t=2", lets the
// fragment count.
test.each([
  ["x", {}],
  ["x?a=1&b=&c&a=2#t=2", { a: "2", b: "", c: "" }],
  ["x?#t=2", { t: "2" }],
  ["x?q=a+b%21=c", { q: "a b!=c" }],
  ["x?a[]=x&a[0]=y&a[3]=z", { a: ["x", "y", undefined, "z"] }],
])("the parameters of %s", (url, params) => expect(urlParams(url)).toEqual(params));

test("parameters are added behind those of an absolute URL", () => {
  expect(urlWithRedirect("https://a/b?token=1#top", "http://127.0.0.1:9")).toBe(
    "https://a/b?token=1&redirect_uri=http%3A%2F%2F127.0.0.1%3A9#top",
  );
  expect(urlAddingParams("https://a/b", { c: "d" })).toBe("https://a/b?c=d");
  // The address is checked before the parameters, so even an empty record throws.
  expect(() => urlAddingParams("/b", {})).toThrow();
});

test.each([
  ["images/metric", false, "actionPlanBg"],
  ["carousel_sleep_better.png", true, "sleepBetter"],
  ["carousel_sleep_better.png", false, { uri: "base/carousel_sleep_better.png" }],
  ["other.png", true, { uri: "base/other.png" }],
])("the picture %s, with sample data: %s", (key, mockData, source) => {
  jest.spyOn(console, "debug").mockImplementation();
  // Gives each property's own name as its value, so a bundled picture shows up in the result as
  // the name it was taken by.
  const png = new Proxy({} as Parameters<typeof getContentImage>[2], { get: (_, name) => name });
  expect(getContentImage(key, { imagePath: "base", mockData }, png)).toEqual(source);
});

test("a template takes a dollar sign as it is", () => {
  // "$&" and "$1" have a meaning in the replacement text of `String.replace`, and must come out
  // unchanged. Only the first "{a}" is filled.
  expect(fillTemplate("{a}, {b}, {a}", { "{a}": "$& $1", "{b}": undefined })).toBe("$& $1, , {a}");
});

// The order of the calls matters. The first fails and must leave the key free for the second,
// which stores null. The third would reject with 2 if it ran its function, so null proves that the
// stored value was used.
test("a value is kept, even null; a failure is not", async () => {
  const map = new Map<string, null>();
  await expect(
    getOrSet(
      map,
      "k",
      () => Promise.reject(1),
      (error) => [error],
    ),
  ).rejects.toEqual([1]);
  await getOrSet(map, "k", async () => null);
  await expect(getOrSet(map, "k", () => Promise.reject(2))).resolves.toBeNull();
});

test("a failure is described without its text", () => {
  // The code becomes a text and the status a number, whichever type they came in. The message is
  // dropped, as it can hold personal details.
  expect(describeFailure({ code: 404, status: "404", message: "Ann's plan" })).toEqual({ code: "404", status: 404 });
  expect(describeFailure(undefined)).toEqual({});
});
