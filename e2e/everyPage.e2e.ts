/*
 * Runs the walk once for each half, with ten minutes apiece, and expects no findings.
 */
import { halves, walkEveryPage } from "./support/walkEveryPage";

test.each(halves)(
  "every page of the %s opens, shows something and is accessible",
  async (half) => expect(await walkEveryPage(half)).toEqual([]),
  600_000,
);
