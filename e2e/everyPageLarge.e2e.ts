/*
 * Repeats the walk through every page with the settings likeliest to cut words: Spanish, large
 * text and a narrow screen.
 */
import { LARGE_TEXT } from "./support/app";
import { halves, walkEveryPage } from "./support/walkEveryPage";

test.each(halves)(
  "in Spanish, at 200 %% text on a narrow phone, every page of the %s is accessible and cuts off no word",
  async (half) => expect(await walkEveryPage(half, { ...LARGE_TEXT, language: "ES" })).toEqual([]),
  600_000,
);
