/*
 * Checks the three clinical services against a fake server that records what is sent. Writes are
 * compared as whole requests, reads are repeated to show that they reach the server each time, and
 * the remaining tables check how answers are reduced to a result.
 */
import { AppointmentType, SlotStatus } from "../../model/clinical/appointments";
import { MEMBER, startServices, withStatus } from "../testing/startServices";

type Started = ReturnType<typeof startServices>;

const V1 = "api/fed/clinical/v1";
const JSON_TYPE = { "Content-Type": "application/json" };
const { COMPREHENSIVE_MEDICAL_REVIEW: CMR } = AppointmentType;

// Columns: the request line, the call, the headers and the body. Where the caller passes no body,
// "{}" is still expected, without a content type. The id "a/b" shows that a slash is encoded and
// can't split the path.
test.each<[string, (services: Started) => Promise<unknown>, object?, string?]>([
  [
    `POST ${V1}/careplans`,
    (s) => s.carePlanService.updateCarePlansDetails("android", { programCode: "P", goal: [] }),
    { ...JSON_TYPE, "meta-consumer": "android" },
    '{"programCode":"P","goal":[]}',
  ],
  [
    `POST ${V1}/questionnaires/Q?isRx=true`,
    (s) => s.clinicalService.callQuestionSubmit("Q", { item: [] }, true),
    JSON_TYPE,
    '{"item":[]}',
  ],
  [`POST ${V1}/questionnaires/Q/optout`, (s) => s.clinicalService.callOptout("Q"), {}, "{}"],
  [`POST ${V1}/cpcc/appointment/a%2Fb`, (s) => s.cpccService.bookAppointment("a/b"), {}, "{}"],
  [`DELETE ${V1}/cpcc/appointment/a`, (s) => s.cpccService.cancelAppointment("a"), {}, "{}"],
  [`PUT ${V1}/cpcc/appointment/b`, (s) => s.cpccService.updateAppointment("a", "b"), JSON_TYPE, '{"oldSlotId":"a"}'],
])("%s succeeds with an empty answer", async (line, write, headers, body) => {
  // The fake server is keyed by the full request line, and the status comes without a body, so
  // this also covers writes whose answer is empty.
  const services = startServices({ [line]: withStatus(200) });
  await write(services);
  // Compares the whole list, so a second request would fail the test as well. The method is the
  // first word of the line: "DELETE" for the cancelled appointment.
  expect(services.sent).toEqual([{ line, method: line.split(" ")[0], headers, body }]);
});

test.each<[string, (services: Started) => Promise<unknown>]>([
  [`${V1}/careplans?programCode=P`, (s) => s.carePlanService.getCarePlanDetails("P")],
  [`${MEMBER}/hwcontent/a%2Fb?type=article&version=2`, (s) => s.carePlanService.getArticlesDetails("a/b")],
  [
    "api/member/secure/api/tcp/membership/v2/member/m1/features?featureSet=CLINICAL&cached=false",
    (s) => s.carePlanService.getFeatureEligibility(),
  ],
  [`${V1}/questionnaires/Q?isRx=false`, (s) => s.clinicalService.getQuestionDetail("Q", false)],
  [
    `${V1}/cpcc/slots?timezone=Z&appointmentType=CPCC_CMR&startDate=D&status=free`,
    (s) => s.cpccService.getSlots("Z", CMR, "D", SlotStatus.FREE),
  ],
  [
    `${V1}/cpcc/appointments?timezone=Z&appointmentType=CPCC_CMR&startDate=D&status=busy`,
    (s) => s.cpccService.getScheduledAppointments("Z", "D", SlotStatus.BUSY, CMR),
  ],
])("GET %s is never kept", async (url, read) => {
  // Keyed by the method alone, so the address is checked below and not by the fake.
  const services = startServices({ GET: {} });
  await read(services);
  // The second read is the point of the test: a service that kept the answer would leave one line
  // in `sent`, not two.
  await read(services);
  expect(services.sent.map(({ line }) => line)).toEqual([`GET ${url}`, `GET ${url}`]);
});

// The first case puts the match last, behind an `isRx` one and one that doesn't say. The second
// has no match and expects an empty record.
test.each([
  [[{ id: "rx", isRx: true }, { id: "unsaid" }, { id: "due", isRx: false }], { id: "due", isRx: false }],
  [[{ id: "unsaid" }], {}],
])("of %j the member is due for %j", async (questionnaires, due) => {
  expect(await startServices({ GET: { questionnaires } }).clinicalService.getEligibility()).toEqual(due);
});

test.each([
  [[{ emailAddress: "a@example.org" }, null, { emailAddress: "b@example.org" }], "a@example.org,b@example.org"],
  [[], ""],
  [undefined, undefined],
])("the addresses %j", async (email, text) => {
  expect(await startServices({ GET: { email } }).clinicalService.getEmailAddress()).toBe(text);
});
