/*
 * Covers many small services at once. A table of exchanges checks, for each endpoint, the request
 * that goes out and the value that comes back. The tests after it check repeated reads: an
 * argument already asked for sends nothing new, a failed read is not remembered, and a change of
 * access rights makes the stored ones stale.
 */
import {
  EMAIL_ID_CARD,
  GET_BABEL_SHEET,
  GET_CARE_COORDINATORS,
  GET_FAMILY_ACCESS_RIGHTS,
  GET_ID_CARD_INFORMATION,
  GET_ID_CARDS,
  GET_PLACES,
  GET_STATIC_CONTENT,
  GET_TOU_ACCEPTANCE,
  GOOGLE_PLACES_AUTOCOMPLETE,
  GOOGLE_PLACES_DETAILS,
  MAIL_ID_CARD,
  MY_ACCESS_RIGHTS,
  PUSH_DEVICE_REGISTRATION,
  PUSH_REGISTRATION,
  SEND_TECH_SUPPORT_REQUEST,
  SSO_OVNA,
  UPDATE_FAMILY_ACCESS_RIGHTS,
  UPDATE_TOU_ACCEPTANCE,
} from "../network/endpoints";
import { startServices } from "./testing/startServices";
import { testExchanges } from "./testing/testExchanges";

/**
 * For services that return the gateway's whole response instead of reading its body; only the
 * status is compared.
 */
const rawAnswer = expect.objectContaining({ status: 200 });
const places = "GET https://places.example.com/maps/api/place";
/**
 * Path templates for the endpoints that take a parameter. The value is URL-encoded when it fills
 * the placeholder, so the device token a/b must give push/a%2Fb and not an extra path segment.
 */
const paths = {
  GET_BABEL_SHEET: "files/{fileName}",
  GET_CARE_COORDINATORS: "coordinators/{subscriberId}",
  GET_FAMILY_ACCESS_RIGHTS: "rights/{memberUid}",
  PUSH_DEVICE_REGISTRATION: "push/{deviceToken}",
};

// The content rows show how damaged input is read: a null or VIDEO element is dropped, and a
// header with unreadable text stays without it. Inside a paragraph a null becomes an empty
// paragraph, which keeps the second placeholder of "%1 or %2" pointing at the phone number.
// Elsewhere a place without an id is left out, a city takes its short name but a state its long
// one, and a coordinator is primary only on a yes, so a missing value gives false.
testExchanges(
  [
    {
      execute: GET_STATIC_CONTENT,
      when: "before sign-in",
      payload: { contentId: "terms", language: "ES" },
      sends: "GET public/content/RODIVA/RODIVA/ES/terms?extension=null&fallbackFile=RODIVA/RODIVA/ES/terms&isJson=true",
      answer: [{ content: "Terms", type: "HEADER" }],
      gives: [{ content: "Terms", type: "HEADER" }],
    },
    {
      execute: GET_STATIC_CONTENT,
      when: "wrapped in a record",
      payload: { contentId: "terms", language: "EN" },
      sends: "GET public/content/RODIVA/RODIVA/EN/terms?extension=null&fallbackFile=RODIVA/RODIVA/EN/terms&isJson=true",
      answer: { data: [{ content: "Terms", type: "HEADER" }] },
      gives: [{ content: "Terms", type: "HEADER" }],
    },
    {
      execute: GET_STATIC_CONTENT,
      when: "with elements that can't be drawn",
      payload: { contentId: "terms", language: "EN", stateLob: "GA" },
      sends: "GET public/content/RODIVA/GA/EN/terms?extension=null&fallbackFile=RODIVA/RODIVA/EN/terms&isJson=true",
      answer: [
        null,
        { type: "VIDEO" },
        { content: { text: "Terms" }, type: "HEADER" },
        { content: [null], type: "PARAGRAPH" },
        { content: ["%1 or %2", null, { content: 711, type: "PHONE_NUMBER" }], type: "PARAGRAPH" },
      ],
      gives: [
        { type: "HEADER" },
        { type: "PARAGRAPH" },
        { content: ["%1 or %2", { type: "PARAGRAPH" }, { content: "711", type: "PHONE_NUMBER" }], type: "PARAGRAPH" },
      ],
    },
    { execute: GET_BABEL_SHEET, payload: "ES", sends: "GET files/babelSheet_ES.pdf", answer: "%PDF", gives: rawAnswer },
    {
      execute: SSO_OVNA,
      sends: "GET SSO_OVNA",
      answer: { samlUrl: "https://partner.example.com/in", ssoParameters: { to: "a b&c", from: "app" } },
      gives: "https://partner.example.com/in?to=a%20b%26c&from=app",
    },
    {
      execute: SEND_TECH_SUPPORT_REQUEST,
      payload: { text: "Help" },
      sends: "POST SEND_TECH_SUPPORT_REQUEST",
      body: { text: "Help" },
      gives: rawAnswer,
    },
    {
      execute: GET_TOU_ACCEPTANCE,
      sends: "GET GET_TOU_ACCEPTANCE",
      answer: { consentStatus: true, memberUid: "1" },
      gives: { consentStatus: true },
    },
    {
      execute: UPDATE_TOU_ACCEPTANCE,
      payload: "42",
      sends: "PUT UPDATE_TOU_ACCEPTANCE",
      body: { memberUid: "42" },
      gives: rawAnswer,
    },
    { execute: GET_ID_CARD_INFORMATION, gives: [] },
    {
      execute: EMAIL_ID_CARD,
      payload: { emailAddresses: ["m@example.com"], other: 1 },
      sends: "POST EMAIL_ID_CARD",
      body: { emailAddresses: ["m@example.com"] },
    },
    { execute: MAIL_ID_CARD, sends: "POST MAIL_ID_CARD", body: {} },
    {
      execute: GET_CARE_COORDINATORS,
      payload: "s1",
      sends: "GET coordinators/s1",
      answer: {
        careCoordinator: [{ firstName: "Ana", isPrimary: "YES", phone1: "1", title: "RN" }, { isPrimary: "no" }, {}],
      },
      gives: [{ firstName: "Ana", isPrimary: true, phoneNumber: "1" }, { isPrimary: false }, { isPrimary: false }],
    },
    {
      execute: GOOGLE_PLACES_AUTOCOMPLETE,
      payload: "Macon & Co",
      sends: `${places}/autocomplete/json?key=&input=Macon%20%26%20Co&components=country%3Aus`,
      answer: { predictions: [{ description: "Macon, GA", place_id: "p1" }, { description: "Macon" }] },
      gives: [{ label: "Macon, GA", placeId: "p1" }],
    },
    {
      execute: GOOGLE_PLACES_DETAILS,
      payload: "p1",
      sends: `${places}/details/json?key=&place_id=p1`,
      answer: {
        result: {
          address_components: [
            { long_name: "City of Macon", short_name: "Macon", types: ["locality", "political"] },
            { long_name: "Georgia", short_name: "GA", types: ["administrative_area_level_1"] },
          ],
          geometry: { location: { lat: 32.8, lng: -83.6 } },
        },
      },
      gives: { city: "Macon", latitude: 32.8, longitude: -83.6, state: "Georgia" },
    },
    {
      execute: PUSH_REGISTRATION,
      payload: { deviceToken: "t", email: "m@example.com", os: "Android" },
      sends: "POST aggproxy/mobile-medicaid-push-v1/push/register",
      body: { pushRegister: { email: "m@example.com", phoneOS: "Android", phoneToken: "t" } },
    },
    {
      execute: PUSH_DEVICE_REGISTRATION,
      payload: "a/b",
      sends: "GET push/a%2Fb",
      answer: { isDeviceRegistered: true },
      gives: { isDeviceRegistered: true },
    },
  ],
  { paths },
);

/**
 * Base payload without a state; the rows below vary one field at a time.
 */
const everybody = { contentId: "terms", language: "EN" };

// Payloads are the distinct arguments to ask for, with undefined for an endpoint that takes none.
// Static content must tell both language and state apart: its three payloads make six calls but
// only three requests. A row without a reply gets an empty record.
test.each([
  { endpoint: GET_ID_CARDS, reply: { back: "QQ==", front: "QQ==" }, payloads: [undefined] },
  { endpoint: GET_PLACES, reply: { predictions: [] }, payloads: ["mac", "macon"] },
  { endpoint: GET_CARE_COORDINATORS, payloads: ["s1", "s2"] },
  {
    endpoint: GET_STATIC_CONTENT,
    payloads: [everybody, { ...everybody, language: "ES" }, { ...everybody, stateLob: "GA" }],
    reply: [],
  },
  { endpoint: MY_ACCESS_RIGHTS, payloads: [undefined] },
  { endpoint: GET_FAMILY_ACCESS_RIGHTS, payloads: ["1", "2"] },
])("$endpoint.name is read once for each argument", async ({ endpoint, payloads, reply = {} }) => {
  const { answer, execute, sent } = startServices();
  // Queues one answer per distinct payload, as many as the first round needs.
  answer(...payloads.map(() => reply));
  // The calls run one after another, so this tests the reuse of finished reads, not the sharing of
  // reads still under way.
  for (const payload of [...payloads, ...payloads]) await execute(endpoint, payload);
  expect(sent).toHaveLength(payloads.length);
});

test("an answer without a document fails, and the next visit asks again", async () => {
  const { answer, execute } = startServices();
  // The empty record holds no list of content and must fail; the second answer is there for the
  // retry.
  answer({}, [{ content: "Terms", type: "HEADER" }]);
  await expect(execute(GET_STATIC_CONTENT, everybody)).rejects.toThrow();
  // Succeeds only if the failed read was not kept; otherwise the same payload would fail again
  // without a request.
  expect(await execute(GET_STATIC_CONTENT, everybody)).toHaveLength(1);
});

test("changed access rights are read anew", async () => {
  const { execute, sent } = startServices();
  // Reads the rights of a family member and the member's own, which are separate requests.
  const readBoth = () => Promise.all([execute(GET_FAMILY_ACCESS_RIGHTS, "1"), execute(MY_ACCESS_RIGHTS)]);
  await readBoth();
  // One update must make both kinds of rights stale, even though it changes those of the family.
  await execute(UPDATE_FAMILY_ACCESS_RIGHTS, { accessGranted: false });
  await readBoth();
  // Two reads, one update and two reads again. If either stored answer outlived the update, the
  // count would be 4, and if both did, 3.
  expect(sent).toHaveLength(5);
});
