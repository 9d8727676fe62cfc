/*
 * Pins the edge cases of reading, sorting, grouping and searching records, and of choosing a label
 * for a member. Much of it concerns what counts as missing: a 0 or an empty text does when a value
 * is read by path, but an empty label is still a label.
 */
import { StateLob, ZelbronaPlanType } from "../../types";
import { byProperty, groupBy } from "./lists";
import { contextSpecificLabels, createIndexFromPersonInfo, getMemberPlanType } from "./memberContext";
import { _get, hasText } from "./values";

// A 0 gives way to the default, and without a default the result is null, not undefined.
test.each([
  [{ a: { b: 1 } }, "a.b", undefined, 1],
  [{ a: { b: 0 } }, "a.b", 5, 5],
  [{ a: { b: 0 } }, "a.b", undefined, null],
  [{ a: null }, "a.b.c", "none", "none"],
  [undefined, "a", undefined, null],
])("%j at %s, default %j", (record, path, defaultValue, result) => {
  expect(_get(record, path, defaultValue)).toBe(result);
});

test("sorting puts a missing value last, or first when descending", () => {
  // The nameless item and the one with an empty name compare as equal. The stable sort therefore
  // keeps them in this order in both directions.
  const items = [{ name: "b" }, {}, { name: "c" }, { name: "a" }, { name: "" }];
  const sorted = (isDescending?: boolean) => [...items].sort(byProperty("name", isDescending)).map(({ name }) => name);
  expect(sorted()).toEqual(["a", "b", "c", undefined, ""]);
  expect(sorted(true)).toEqual([undefined, "", "c", "b", "a"]);
});

test("grouping gives each item to the first test that takes it", () => {
  // 4 passes both tests and lands in the first group only; 1 passes neither and lands in the last.
  const tests = [(n: number) => n % 2 === 0, (n: number) => n > 2];
  expect(groupBy([1, 2, 3, 4], ...tests)).toEqual([[2, 4], [3], [1]]);
  // An empty list gives a single empty group, not one for each test, so callers can't count on
  // three.
  expect(groupBy([], ...tests)).toEqual([[]]);
});

// Case is ignored, a path that leads nowhere is no error, and a search without names reaches into
// lists and nested objects.
test("a text is found in the named fields, or anywhere without names", () => {
  const order = { drug: { name: "Lisinopril" }, tags: ["Heart", { note: "daily" }] };
  expect(hasText("lisin", "drug.name", "missing")(order)).toBe(true);
  expect(hasText("heart", "drug.name")(order)).toBe(false);
  expect(hasText("DAILY")(order)).toBe(true);
});

test("a label differs by plan, then by state", () => {
  // The empty text for STAR must win over the Texas one, which `||` in place of `??` would break.
  const label = { content: "all", planSpecificContent: { STAR: "" }, stateSpecificContent: { TX: "Texas" } };
  const member = (plan?: ZelbronaPlanType, stateLob?: StateLob) => ({
    stateLob,
    stateSpecificContext: { vrlqsPlanType: null, zelbronaPlanType: plan },
  });
  expect(contextSpecificLabels("plain", {})).toBe("plain");
  expect(contextSpecificLabels(label, {})).toBe("all");
  // STAR_KIDS has no text of its own, so the state decides.
  expect(contextSpecificLabels(label, member(ZelbronaPlanType.STAR_KIDS, StateLob.TX))).toBe("Texas");
  expect(contextSpecificLabels(label, member(ZelbronaPlanType.STAR, StateLob.TX))).toBe("");
  expect(getMemberPlanType({ ...member(), planCode: "GAMCD" })).toBe("GAMCD");
  expect(getMemberPlanType({})).toBeNull();
});

// `join` writes both as nothing; a template string would put "undefined" or "null" into the key.
test.each([undefined, null])("a last name of %s is no part of a person's key", (lastName) => {
  expect(createIndexFromPersonInfo({ dob: "1", firstName: "A", lastName: lastName as undefined })).toBe("A1");
});
