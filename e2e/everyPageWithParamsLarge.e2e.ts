/*
 * Spreads LARGE_TEXT and adds Spanish, so that the walk with parameters also looks for cut-off
 * words.
 */
import { LARGE_TEXT } from "./support/app";
import { roadNames, walkWithParams } from "./support/walkWithParams";

test.each(roadNames)("in Spanish, at 200 %% text on a narrow phone, the pages of %s cut off no word", async (road) => {
  expect(await walkWithParams(road, { ...LARGE_TEXT, language: "ES" })).toEqual([]);
});
