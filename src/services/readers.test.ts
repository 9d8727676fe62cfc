/*
 * Pins down which values convert to a text, a number or a flag.
 */
import { asFlag, asNumber, asText } from "./readers";

// 2 ** 60 lies beyond the safe integers and gives no text. A list counts as absent, even with one
// number in it.
test.each([
  // value, text, number, flag
  ["90.0", "90.0", 90, undefined],
  [0, "0", 0, false],
  [1, "1", 1, true],
  [" ", " ", undefined, undefined],
  ["Infinity", "Infinity", undefined, undefined],
  ["false", "false", undefined, false],
  [true, undefined, undefined, true],
  [2 ** 60, undefined, 2 ** 60, undefined],
  [[7], undefined, undefined, undefined],
  [null, undefined, undefined, undefined],
])("%j reads as the text %j, the number %j and the flag %j", (value, text, number, flag) => {
  expect([asText(value), asNumber(value), asFlag(value)]).toEqual([text, number, flag]);
});
