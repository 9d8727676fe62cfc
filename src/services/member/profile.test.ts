/*
 * Checks how profile data is translated in both directions, and how long a profile or a member's
 * information is kept. The table pairs each call with the request it must send and, where it
 * matters, the result it must give. The tests that count requests start services of their own,
 * queue replies with `answer`, run endpoints through `execute` and look at the length of `sent`.
 */
import {
  CHANGE_PASSWORD,
  GET_ACCOUNT_RECOVERY_NUMBER,
  GET_MEMBER_INFO,
  GET_MEMBER_PROFILE,
  START_CHAT,
  UPDATE_ACCOUNT_RECOVERY_NUMBER,
  UPDATE_EMAIL,
  UPDATE_MEDICAID_ADDRESS,
  UPDATE_MEMBER_PREFERENCES,
  UPDATE_PASSWORD,
  UPDATE_ZUV_SMS_NUMBER,
} from "../../network/endpoints";
import { AddressType } from "../../types";
import { Failure, startServices } from "../testing/startServices";
import { testExchanges } from "../testing/testExchanges";
import { IdCardAdapter } from "./IdCardAdapter";

/**
 * Serves as payload and as expected body alike: an email change must leave as it came.
 */
const change = { communicationOptIn: false, email: "m@example.com", type: "SECURITY" };
/**
 * What an address gets where the answer has neither county nor suffix. The mailing address below
 * has a county, so it lists its fields itself.
 */
const noSuffix = { county: "", zipCodeSuffix: "" };

testExchanges([
  {
    execute: GET_MEMBER_PROFILE,
    sends: "GET secure/profile/details",
    answer: {
      accountRecoveryNumber: { phoneNumber: "1", type: "PUSH" },
      addresses: { mailing: { city: "Macon", county: "Bibb", streetAddress3: "c/o Ana" }, pharmacy: { id: "1" } },
      emailAddresses: { primary: "m@example.com" },
      firstName: "Maria",
      hcid: "123T",
      phoneNumbers: { primary: "2" },
      primaryCareProvider: { address: { state: "GA" }, lockedIn: true, name: "Dr. Osei" },
      under18: false,
    },
    gives: {
      accountRecoveryNumber: { phoneNumber: "1" },
      addresses: {
        home: { addressType: "HOME", ...noSuffix },
        mailing: {
          addressType: "MAILING_ADDRESS",
          city: "Macon",
          county: "Bibb",
          streetAddress3: "c/o Ana",
          zipCodeSuffix: "",
        },
        pharmacy: { addressType: "PBM", id: "1", ...noSuffix },
      },
      email: "m@example.com",
      firstName: "Maria",
      hcId: "123T",
      phoneNumber: "2",
      primaryProviderInfo: {
        address: { addressType: "PCP", state: "GA", ...noSuffix },
        lockedIn: true,
        name: "Dr. Osei",
      },
      under18: false,
    },
  },
  {
    execute: GET_ACCOUNT_RECOVERY_NUMBER,
    sends: "GET aggproxy/mobile-medicaid-profile-v2/profile/arn",
    answer: { number: "1", type: "TEXT" },
    gives: { phoneNumber: "1", phoneType: "TEXT" },
  },
  {
    execute: UPDATE_ACCOUNT_RECOVERY_NUMBER,
    payload: { phoneNumber: "1", phoneType: "VOICE" },
    sends: "POST secure/profile/arn",
    body: { subType: "VOICE", value: "1" },
  },
  { execute: UPDATE_EMAIL, payload: change, sends: "POST secure/profile/email", body: change },
  {
    execute: UPDATE_PASSWORD,
    payload: { newPassword: "new", oldPassword: "old" },
    sends: "POST secure/profile/updatePassword",
    body: { newPassword: "new", password: "old" },
  },
  {
    execute: CHANGE_PASSWORD,
    payload: { any: "record" },
    sends: "POST CHANGE_PASSWORD",
    body: { any: "record" },
    gives: expect.objectContaining({ status: 200 }),
  },
]);

// `requests` counts what follows the kept profile: 2 is the change plus a new read of the profile,
// 1 is the change alone, with the profile still served from what was kept.
test.each([
  { endpoint: UPDATE_EMAIL, payload: change, requests: 2 },
  { endpoint: START_CHAT, payload: {}, requests: 2 },
  { endpoint: UPDATE_MEDICAID_ADDRESS, payload: { addressType: AddressType.HOME_ADDRESS }, requests: 2 },
  { endpoint: UPDATE_MEMBER_PREFERENCES, payload: {}, requests: 2 },
  { endpoint: UPDATE_ZUV_SMS_NUMBER, payload: {}, requests: 1 },
])("the profile is kept; after $endpoint.name there are $requests requests", async (change) => {
  const { answer, execute, sent } = startServices();
  // The first read fails, and a failure must not be kept: the second read asks again, and the
  // third is served from that answer. So three reads make 2 requests.
  answer(new Failure());
  await execute(GET_MEMBER_PROFILE).catch(() => {});
  await execute(GET_MEMBER_PROFILE);
  await execute(GET_MEMBER_PROFILE);
  expect(sent).toHaveLength(2);

  answer({ conversationMetadata: {} });
  await execute(change.endpoint, change.payload);
  await execute(GET_MEMBER_PROFILE);
  expect(sent).toHaveLength(2 + change.requests);
});

test("each member's information is kept apart", async () => {
  const { answer, execute, sent } = startServices();
  // Two answers for three reads: the third asks for member 1 again and must give "Maria" without a
  // request.
  answer({ name: "Maria" }, { name: "Ana" });
  const names = [];
  // The reads wait for one another, so the queued answers reach members 1 and 2 in this order.
  for (const memberUid of ["1", "2", "1"]) names.push((await execute(GET_MEMBER_INFO, { memberUid })).name);
  expect(names).toEqual(["Maria", "Ana", "Maria"]);
  expect(sent).toHaveLength(2);
});

// The adapter is called directly here; the file's text must come through still encoded.
test("a card that comes as one file", () => {
  expect(IdCardAdapter.fromDTO({ rawFileContent: "Q0FSRA==" })).toEqual({ imageContentEncoded: "Q0FSRA==" });
});
