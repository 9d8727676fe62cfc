/*
 * Walks each named road with parameters and expects an empty list of findings.
 */
import { roadNames, walkWithParams } from "./support/walkWithParams";

test.each(roadNames)("the pages of %s show what they are handed, and are accessible", async (road) => {
  expect(await walkWithParams(road)).toEqual([]);
});
