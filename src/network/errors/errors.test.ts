/*
 * Guards the agreement between the English and Spanish catalogues and the rules by which
 * fileErrors builds a table. Both catalogues are filed into maps once, and the language tests
 * compare those maps code by code. The comparison covers the structure of the records, and a
 * separate test looks for messages left in English. The filing test builds its own small table, so
 * it can overwrite records without touching the shared maps.
 */
import { Languages } from "../../types";
import { fileErrors, getBuiltInError, getErrorCatalogue } from ".";

/**
 * Each language gets a new Map because fileErrors writes into the table it is given; with one
 * shared map, the Spanish records would replace the English ones under the same codes. The tests
 * only read these two tables, so their order doesn't matter.
 */
const english = fileErrors(new Map(), getErrorCatalogue(Languages.EN));
const spanish = fileErrors(new Map(), getErrorCatalogue(Languages.ES));

// A code present in one language alone would make members of the other see the general "500"
// record, as findError looks only in the table it is given.
test("both languages hold the same codes, in the same form", () => {
  expect(getErrorCatalogue(Languages.EN)).toHaveLength(239);
  // The size counts codes, while the length above counts records. A record with a list is filed
  // once under each of its codes, so ["reg.401.01", "egb.401.00"] is one record but two entries. A
  // code used twice would add no entry, because the second filing overwrites the first.
  expect(english.size).toBe(241);
  // A Map yields its keys in the order they were first inserted and toEqual compares arrays
  // position by position, so the Spanish list must also keep the order of the English one. A new
  // record has to go to the same place in both.
  expect([...spanish.keys()]).toEqual([...english.keys()]);

  // Reduces a record to what must be equal in both languages, and checks its link markers on the
  // way. A code missing from the table gives an empty form instead of throwing, so the failure
  // shows up as a readable difference.
  const form = (code: string, table: typeof english) => {
    const {
      errorMessage = "",
      links = [],
      hasFooter,
      primaryButtonTitle,
      secondaryButtonTitle,
    } = table.get(code) ?? {};
    // String turns each match array into its matched text, so the message of "auth.401.00" gives
    // ["%1", "%2"]. The pattern takes a single digit: "%10" would be read as "%1", which limits a
    // message to nine links.
    const markers = [...errorMessage.matchAll(/%\d/g)].map(String);
    // Two links require exactly ["%1", "%2"], in that order and once each, and a record without
    // links must have no markers. A translation therefore can't swap the markers to suit its word
    // order. The code stands on both sides only so that a failure names the record.
    expect([code, markers]).toEqual([code, links.map((_, index) => `%${index + 1}`)]);
    // Links are compared by value, with their texts and actions, whereas buttons count only as
    // present or absent because their labels are translated: "OK" and "Aceptar" for "fup.403.01"
    // both become true. Of the message, only whether it is empty is compared. Titles are left out
    // of the form.
    return { code, links, hasFooter, buttons: [!!primaryButtonTitle, !!secondaryButtonTitle], empty: !errorMessage };
  };
  // Going through the English codes is enough, since the key comparison above has already shown
  // that the Spanish table has the same ones. Calling form for both languages also runs the marker
  // check on both messages.
  for (const code of english.keys()) expect(form(code, spanish)).toEqual(form(code, english));
});

// Finds messages that were copied from the English list and not translated. Only messages are
// compared, so an English title or button label would pass.
test("Spanish messages are Spanish", () => {
  // The first condition drops records without a message, which would otherwise count as equal in
  // both languages. The lookup uses the record's own errorCode, which fileErrors has set to the
  // single code it is filed under, even where the catalogue gives a list.
  const untranslated = [...spanish.values()].filter(
    ({ errorCode, errorMessage }) => errorMessage && errorMessage === english.get(errorCode)?.errorMessage,
  );
  // The "emulation.500" message is the same English sentence in both catalogues and is the one
  // accepted exception. Comparing codes instead of whole records keeps a failure short: it lists
  // just the codes still to be translated.
  expect(untranslated.map((record) => record.errorCode)).toEqual(["emulation.500"]);
  // Catches placeholder texts that carry the words "In Spanish"; these differ from the English
  // message, so the comparison above wouldn't notice them. A record without a message gives
  // undefined here and is filtered out.
  expect([...spanish.values()].filter((record) => record.errorMessage?.includes("In Spanish"))).toEqual([]);
});

test.each([
  ["egb.403.01", { errorCode: "egb.403.01", hasFooter: true, primaryButtonTitle: "Log In" }],
  ["403?", { errorMessage: "Your account has been disabled. Please call member services for assistance." }],
  ["403", { errorCode: "500", errorTitle: "Sorry, looks like something isn't working", primaryButtonTitle: "OK" }],
  ["AUTH.401.00", { errorCode: "500" }],
  ["constructor", { errorCode: "500" }],
  ["validateOtp.401.00", { errorCode: "validateOtp.401.00", errorTitle: "", errorMessage: "" }],
])("the record of %s", (code, record) => expect(getBuiltInError(code)).toMatchObject(record));

// Covers what fileErrors does with input of uncertain form: its records parameter is unknown, so
// bad entries must be passed over without an exception and without losing the good ones beside
// them.
test("filing replaces whole records and skips what has no code", () => {
  // The starting record has a message that the later record for "a" lacks, so the test can tell
  // replacing from merging.
  const table = fileErrors(new Map(), [{ errorCode: "a", errorTitle: "Old", errorMessage: "old" }]);
  // The null entry is dropped before its fields are read. "text" and {} have no errorCode and 7
  // isn't a string, so none of them reaches table.set. The last record is filed twice, as separate
  // copies.
  fileErrors(table, [null, "text", {}, { errorCode: 7 }, { errorCode: ["a", "b"], errorTitle: "New" }]);
  // Anything but an array leaves the table as it was, so a caller may pass on an absent list
  // without a check.
  fileErrors(table, undefined);
  // The "old" message is gone from "a", which proves that no field of the earlier record survives.
  // Each copy carries its own single errorCode instead of the list ["a", "b"]. "a" stays first
  // because setting an existing key in a Map keeps its place.
  expect([...table.values()]).toEqual([
    { errorCode: "a", errorTitle: "New" },
    { errorCode: "b", errorTitle: "New" },
  ]);
});
