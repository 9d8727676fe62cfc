/*
 * Checks that `getHeadingScale` counts capitals as wider than small letters.
 */
import { getColumnWidth } from "../../platform/column";
import { getHeadingScale } from "./getHeadingScale";

test("a word in capitals stops growing sooner, since its letters are wider", () => {
  // The margin leaves 256 whatever the column's width. The longest words then fit at 256 / 6.8,
  // about 37.6 points, and 256 / 5.5, about 46.5, both under the cap of 48 that would make them
  // equal.
  const scaleOf = (heading: string) => getHeadingScale(heading, { fontSize: 26 }, getColumnWidth() - 256);
  expect(scaleOf("CITALOPRAM 35MG")).toBeLessThan(scaleOf("Citalopram 35mg"));
});
