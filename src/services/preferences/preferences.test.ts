/*
 * Checks what the preference services send and what they make of the answers. The table covers
 * single exchanges, each row pairing an endpoint and a payload with the expected request and body.
 * The two tests after it need several calls in a row, because they show whether a repeated read
 * reaches the gateway: member preferences do so every time, the written language only after an
 * update.
 */
import {
  GET_COMM_PREFS,
  GET_MEMBER_PREFERENCES,
  GET_WRITTEN_LANGUAGE,
  UPDATE_CAREGIVER_ATTESTATION,
  UPDATE_MEMBER_PREFERENCES,
  UPDATE_WRITTEN_LANGUAGE,
  UPDATE_ZUV_SMS_NUMBER,
  UPDATE_ZUV_SMS_PREF,
} from "../../network/endpoints";
import { type MemberPreferences, MemberPreferenceTypes } from "../../types";
import { startServices } from "../testing/startServices";
import { testExchanges } from "../testing/testExchanges";

const updatePath = "POST aggproxy/quindle-medicaid/pharmacy/preferences/update-member-preference";
/**
 * Serves as payload, as expected body and as part of an answer, so a change here touches several
 * cases.
 */
const preference = { lineOfBusiness: "ZUV", methods: ["EMAIL"], type: "EOB" };
/**
 * The part of the body that stays the same for every change of the number, whatever the method.
 */
const smsChange = { communicationPreference: { method: "EMAIL", type: "BALANCE_CHANGE" }, optIn: true };

// The two member preference rows complement each other: the first leaves optIn out and expects
// true, the second leaves the pharmacy settings out and expects null. The preference row at the
// end passes a whole preference, yet only its type may reach the body.
testExchanges([
  {
    execute: UPDATE_MEMBER_PREFERENCES,
    when: "of a phone number",
    payload: { pharmacySettings: { phoneNumber: "1" } },
    sends: updatePath,
    body: { optIn: true, pharmacyContactDetail: { phoneNumber: "1" } },
  },
  {
    execute: UPDATE_MEMBER_PREFERENCES,
    when: "of a kind of notice",
    payload: { memberPreference: preference, optIn: false, zuvSettings: { emailAddress: "m@example.com" } },
    sends: updatePath,
    body: {
      communicationPreference: preference,
      optIn: false,
      pharmacyContactDetail: null,
      zuvContactDetail: { email: "m@example.com" },
    },
  },
  { execute: GET_COMM_PREFS, sends: "GET GET_COMM_PREFS", answer: { preferences: [] }, gives: { preferences: [] } },
  {
    execute: UPDATE_ZUV_SMS_NUMBER,
    when: "of a new number",
    payload: { isResendVerification: false, number: "1", updateMethod: "create" },
    sends: "POST UPDATE_ZUV_SMS_NUMBER",
    body: { ...smsChange, registration: true, resend: false, smsNumber: "1", type: "create" },
  },
  {
    execute: UPDATE_ZUV_SMS_NUMBER,
    when: "of a number that goes",
    payload: { previousNumber: "1", updateMethod: "delete" },
    sends: "POST UPDATE_ZUV_SMS_NUMBER",
    body: { ...smsChange, oldSmsNumber: "1", registration: false, type: "delete" },
  },
  {
    execute: UPDATE_ZUV_SMS_PREF,
    payload: { phoneNumber: "1", preference },
    sends: "POST UPDATE_ZUV_SMS_NUMBER",
    body: {
      communicationPreference: { method: "SMS", type: "EOB" },
      optIn: true,
      registration: false,
      resend: false,
      smsNumber: "1",
      type: "create",
    },
  },
  {
    execute: UPDATE_CAREGIVER_ATTESTATION,
    payload: { attested: true },
    sends: "POST UPDATE_CAREGIVER_ATTESTATION",
    body: { attested: true },
  },
]);

test("preferences are read anew on every call, without what the app does not know", async () => {
  const { answer, execute, sent } = startServices();
  // Each entry tests one rule: an unknown method among known ones, a type that is the text "NULL",
  // and a preference with neither methods nor line of business.
  const dto = {
    communicationPreferences: [
      { ...preference, methods: ["EMAIL", "PUSH", "SMS"] },
      { ...preference, type: "NULL" },
      { type: "INVOICE" },
    ],
    pharmacyContactDetail: { email: "p@example.com", smsRegistrationStatus: "ENROLLED" },
  };
  // One answer for each of the two reads below.
  answer(dto, dto);
  // The result is not needed; this read is here so that the second one could have come from a
  // cache.
  await execute(GET_MEMBER_PREFERENCES);
  const preferences: MemberPreferences = await execute(GET_MEMBER_PREFERENCES);
  // "PUSH" is gone from the first entry, the "NULL" entry is gone altogether, and missing methods
  // have become an empty list.
  expect(preferences.memberPreferences.map(({ methods, type }) => [type, methods])).toEqual([
    ["EOB", ["EMAIL", "SMS"]],
    ["INVOICE", []],
  ]);
  expect(preferences.getMemberPreference(MemberPreferenceTypes.INVOICE)).toBeDefined();
  // The pharmacy's contact detail comes out as commercialSettings, with email renamed to
  // emailAddress.
  expect(preferences.commercialSettings).toEqual({ emailAddress: "p@example.com", smsRegistrationStatus: "ENROLLED" });
  // The e-mail address is present but undefined here, which toEqual treats as absent;
  // toStrictEqual would fail.
  expect(preferences.zuvSettings).toEqual({});
  // Two records mean two requests, so nothing was cached.
  expect(sent.map(({ record }) => record)).toEqual([{}, {}]);
});

test("the language of printed material is kept until it changes", async () => {
  const { execute, sent } = startServices();
  // The update stands third so that there is one read from the cache before it and one fresh read
  // after it.
  for (const endpoint of [GET_WRITTEN_LANGUAGE, GET_WRITTEN_LANGUAGE, UPDATE_WRITTEN_LANGUAGE, GET_WRITTEN_LANGUAGE]) {
    await execute(endpoint, { code: "SPA" });
  }
  // Four calls make three requests: the second read is the one missing.
  expect(sent.map(({ request }) => request)).toEqual([
    "GET GET_WRITTEN_LANGUAGE",
    "POST UPDATE_WRITTEN_LANGUAGE",
    "GET GET_WRITTEN_LANGUAGE",
  ]);
});
