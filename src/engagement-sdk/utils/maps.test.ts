/*
 * Pins down how the map helpers treat key order, identity and nesting. Merged and filtered maps
 * are joined into text, so that a wrong order fails as well as a wrong entry.
 */
import { filterKeys, getByPath, keysWithFilteredValues, mapDeepValues, mapsEqual, mergeMaps } from "./maps";

const mapOf = <Value>(record: Record<string, Value>) => new Map(Object.entries(record));

// In the second case both maps have size 1 and `get("a")` gives undefined on either side, so only
// the `has` check tells them apart. The two empty objects differ by identity.
test.each<[Record<string, unknown>, Record<string, unknown>, boolean]>([
  [{ a: 1, b: 2 }, { b: 2, a: 1 }, true],
  [{ a: undefined }, { b: undefined }, false],
  [{ a: 1 }, { a: 1, b: 2 }, false],
  [{ a: {} }, { a: {} }, false],
])("maps of %j and %j are equal: %s", (a, b, equal) => {
  expect(mapsEqual(mapOf(a), mapOf(b))).toBe(equal);
});

test("merging and filtering keep the order of the keys", () => {
  const merged = mergeMaps(mapOf({ b: 2, a: 1 }), mapOf({ c: 4, b: 3 }));
  expect([...merged].join(" ")).toBe("b,3 a,1 c,4");
  expect(keysWithFilteredValues(merged, (value) => value > 1)).toEqual(["b", "c"]);
  expect([...filterKeys(merged, (key) => key !== "a")].join(" ")).toBe("b,3 c,4");
});

test("nested maps are mapped and read by key path", () => {
  const nested = mapOf<Map<string, number> | number>({ steps: mapOf({ week: 7 }), weight: 150 });
  const mapped = mapDeepValues<string, number, string>(nested, (path, value) => `${path.join(".")}=${value}`);
  expect(getByPath(mapped, ["steps", "week"])).toBe("steps.week=7");
  expect(getByPath(mapped, ["weight"])).toBe("weight=150");
  // The path goes on behind 150, which is no map, so it ends in undefined and doesn't throw.
  expect(getByPath(nested, ["weight", "week"])).toBeUndefined();
  expect(getByPath(nested, [])).toBe(nested);
});
