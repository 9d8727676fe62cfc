/*
 * Pins the rules of merging: later values win, plain objects merge deeply, lists are joined, and
 * the sources stay unchanged. The merge on reading must give the same result as the eager one.
 */
import { createElement } from "react";
import { deepClone, merge, mergeOnRead } from "./merge";

// A null or undefined inside an object replaces the earlier value, but as a whole argument it is
// skipped, like a text. An object with a `uri` is replaced whole, so the old width doesn't stick
// to the new picture.
test.each([
  [[{ a: 1, b: { c: 1 } }, { b: { d: 2 } }], { a: 1, b: { c: 1, d: 2 } }],
  [[{ x: [1] }, { x: [2] }], { x: [1, 2] }],
  [[{ x: [1] }, { x: { y: 1 } }], { x: { y: 1 } }],
  [[{ x: { y: 1 } }, { x: null }], { x: null }],
  [[{ logo: { uri: "a.png", width: 9 } }, { logo: { uri: "b.png" } }], { logo: { uri: "b.png" } }],
  [[{ x: 1 }, { x: undefined }], { x: undefined }],
  [[{ x: 1 }, "text", null, undefined], { x: 1 }],
  [
    [[1], [2]],
    [1, 2],
  ],
  [[], {}],
])("merging %j", (values, result) => {
  const before = JSON.stringify(values);
  // The strict comparison tells `{ x: undefined }` from `{}`, which `toEqual` would not.
  expect(merge(...values)).toStrictEqual(result);
  expect(JSON.stringify(values)).toBe(before);
});

test("a tree merged on reading holds the same and leaves its sources alone", () => {
  const sources = [{ a: { x: 1 }, b: [1] }, undefined, { a: { y: 2 }, b: [2], c: { z: 3 } }, { a: { x: 4 } }];
  const before = JSON.stringify(sources);
  // A merged tree serves as a source again here, and the last source still overrides `a.x` while
  // `y` survives.
  const tree = mergeOnRead(mergeOnRead(...sources.slice(0, 3)), sources[3]);
  expect(tree.a).toEqual({ x: 4, y: 2 });
  expect(tree).toEqual(merge(...sources));
  expect(JSON.stringify(sources)).toBe(before);
});

test("instances and drawn elements stay whole", () => {
  class Cart {
    /**
     * The getter sits on the prototype, so a copy of the instance's own fields would lose it.
     */
    get total() {
      return 5;
    }
  }
  const element = createElement("a");
  const merged = merge<{ element: unknown; payload: Cart }>(
    { payload: { old: true } },
    { payload: new Cart(), element },
  );
  expect(merged.payload.total).toBe(5);
  expect(merged.element).toBe(element);
});

test("a server answer can't reach the prototype", () => {
  const merged = merge(
    {},
    JSON.parse('{ "__proto__": { "isAdmin": true }, "constructor": { "prototype": { "isAdmin": true } } }'),
  );
  expect(merged.isAdmin).toBeUndefined();
  // A fresh object would show the value if the merge had written to the shared prototype.
  expect(({} as Record<string, unknown>).isAdmin).toBeUndefined();
});

test("a deep clone shares nothing", () => {
  const cart = { list: [{ filled: new Date(0) }] };
  const clone = deepClone(cart);
  expect(clone).toEqual(cart);
  // Changing the date in place reveals a shared `Date`, which the comparison above can't.
  clone.list[0].filled.setTime(1);
  clone.list.pop();
  expect(cart).toEqual({ list: [{ filled: new Date(0) }] });
});
