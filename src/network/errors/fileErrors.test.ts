/*
 * Checks how error records get into a table and how they are found again. The lookup rows run
 * findError on the English catalogue after fileErrors has filed it, so they cover both steps
 * together. The filing test feeds several lists into one small table in turn and looks at the
 * result once, at the end.
 */
import { Languages } from "../../types";
import { fileErrors, findError, getErrorCatalogue } from ".";

/**
 * Filed once and shared by the lookup rows, which only read it.
 */
const english = fileErrors(new Map(), getErrorCatalogue(Languages.EN));

// The first row finds a record by the second code of its list, and the result names that code
// alone. "403" lacks the question mark and "AUTH.401.00" differs in case, so both miss and get the
// "500" record. "constructor" would meet an inherited property on a plain object, but a Map looks
// only at its own entries. toMatchObject compares just the listed properties, so a row can leave
// out the rest.
test.each([
  ["egb.403.01", { errorCode: "egb.403.01", hasFooter: true, primaryButtonTitle: "Log In" }],
  ["403?", { errorMessage: "Your account has been disabled. Please call member services for assistance." }],
  ["403", { errorCode: "500", errorTitle: "Sorry, looks like something isn't working", primaryButtonTitle: "OK" }],
  ["AUTH.401.00", { errorCode: "500" }],
  ["constructor", { errorCode: "500" }],
  ["validateOtp.401.00", { errorCode: "validateOtp.401.00", errorTitle: "", errorMessage: "" }],
])("the record of %s", (code, record) => expect(findError(english, code)).toMatchObject(record));

// The calls build on one another: the second sets the state that the third and fourth must leave
// unchanged.
test("filing replaces whole records and skips what has no code or no texts", () => {
  // Both texts are set so that the next call, which brings only a title, shows whether the old
  // message is kept.
  const table = fileErrors(new Map(), [{ errorCode: "a", errorTitle: "Old", errorMessage: "old" }]);
  // Four entries without a usable code come before the good one, which shows that a bad entry is
  // skipped and doesn't end the loop. The good one replaces "a" and adds "b".
  fileErrors(table, [null, "text", {}, { errorCode: 7 }, { errorCode: ["a", "b"], errorTitle: "New" }]);
  // These records have valid codes and would replace "a" and "b" if they were filed. canBeShown
  // turns down each for a different reason: a message that is an object, links that are a string
  // instead of an array, and a button title that is an object. The whole record is dropped, not
  // just the bad field, so the earlier one stays in use.
  fileErrors(table, [
    { errorCode: "a", errorMessage: { text: "New" } },
    { errorCode: "b", links: "https://a.example" },
    { errorCode: "b", tertiaryButtonTitle: { text: "New" } },
  ]);
  // With no list at all, fileErrors returns the table at once and doesn't throw.
  fileErrors(table, undefined);
  // One comparison covers all the calls: any record wrongly accepted above would have replaced a
  // "New" title or added an entry.
  expect([...table.values()]).toEqual([
    { errorCode: "a", errorTitle: "New" },
    { errorCode: "b", errorTitle: "New" },
  ]);
});
