/*
 * Checks the pure functions behind the pharmacy pages with tables of cases: how a toggle changes
 * the list of methods, and which payloads result from an edit.
 */
import { MemberPreferenceMethods } from "../../../types";
import { getUpdates, type PharmacyChoices, toggleMethod } from "./pharmacyChoices";

const { EMAIL, MAIL, NONE, PHONE } = MemberPreferenceMethods;

// Each pair is the list before and after. An added method goes to the end.
test.each([
  [[NONE], [EMAIL]],
  [[EMAIL], [NONE]],
  [[EMAIL, PHONE], [PHONE]],
  [[MAIL], [MAIL, EMAIL]],
  [[MAIL, EMAIL], [MAIL]],
])("switching e-mail in %j", (before, after) => expect(toggleMethod(before, EMAIL)).toEqual(after));

const onFile: PharmacyChoices = { emailAddress: "a@example.com", methods: [EMAIL, PHONE], phoneNumber: "4045550111" };
const emailAddress = "b@example.com";
const phoneNumber = "4045550122";
const memberPreference = { methods: [PHONE], type: "T" };

// The columns are the name, what differs on file, what the member changes, and the payloads in
// sending order.
test.each<[string, Partial<PharmacyChoices>, Partial<PharmacyChoices>, object[]]>([
  ["a method off and on again", {}, { methods: [PHONE, EMAIL] }, []],
  ["only the methods", {}, { methods: [PHONE] }, [{ memberPreference, pharmacySettings: {} }]],
  [
    "a changed detail",
    {},
    { emailAddress, methods: [PHONE] },
    [{ memberPreference, pharmacySettings: { emailAddress } }],
  ],
  [
    "a first number",
    { phoneNumber: "" },
    { emailAddress, methods: [PHONE], phoneNumber },
    [{ pharmacySettings: { emailAddress } }, { pharmacySettings: { phoneNumber } }, { memberPreference }],
  ],
])("the payloads for %s", (_, saved, change, expected) => {
  // The change is laid over the saved values, so whatever a row leaves out counts as unchanged. In
  // the last row the empty saved number splits the save into three payloads.
  expect(getUpdates({ ...onFile, ...saved, ...change }, { ...onFile, ...saved }, "T")).toEqual(expected);
});
