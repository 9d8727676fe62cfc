/*
 * Checks how prescriptions are read from the gateway's records, and when a kept list or fill
 * history is asked for again. The first tests go through `read`, which sends records through the
 * whole service and gives back the prescriptions the app would see. The later ones queue answers
 * and count requests: a change that succeeds makes the lists stale, a failed one doesn't, and an
 * answer without lists is never kept. The last test builds its service by hand, on the same
 * middleware and event bus as the others.
 */
import { DRUG_OPT_OUT, GET_PRESCRIPTIONS, PLACE_RETAIL_ORDER, UPDATE_AUTO_PREFERENCES } from "../../network/endpoints";
import { ServiceActions } from "../ServiceActions";
import { Failure, startServices } from "../testing/startServices";
import { testExchanges } from "../testing/testExchanges";
import { StartNewPrescriptionService } from "./StartNewPrescriptionService";

const prescriber = { firstName: "Ada", lastName: "Obi" };

/**
 * Starts new services for each call, so no list kept by an earlier read can answer. The prescriber
 * is spread first, which lets a record replace it, even with null.
 */
async function read(...actionablePrescriptions: object[]) {
  const { answer, execute } = startServices();
  answer({ actionablePrescriptions: actionablePrescriptions.map((dto) => ({ prescriber, ...dto })) });
  return (await execute(GET_PRESCRIPTIONS)).actionablePrescriptions.prescriptions;
}

test("a prescription is read whole", async () => {
  const [prescription] = await read({
    autoPrescriptionPreferences: { isAutoRefillEligible: true, isAutoRenewEnrolled: false },
    currentFillNumber: "0",
    dispensingStoreDetails: { dispensingStoreCity: "Unread" },
    drugInfo: { name: "ZETIA", sensitive: true },
    fillDetails: {
      acceptDigitalRefill: true,
      filled90DayAtZOD: true,
      lastFilled: "Mon Apr 15 2019 19:22:50 GMT-0400 (EDT)",
      remainingRefills: 3,
    },
    futureFillDate: "2019-06-14",
    lastPaid: "47.05",
    lastStatusDate: "2019-06-14T23:30:00",
    opportunity: { opportunityId: "7", opportunityType: "Choice", optoutEligible: true },
    prescribedTo: { dateOfBirth: "1984-06-12", firstName: "Maria", lastName: "Diaz" },
    refillEligible: true,
    refillStatus: "Available now",
    specialty: true,
    statusDetails: { statusDescription: "On hold", statusReasonCode: "11" },
    storeDetails: { dispensingStoreCity: "Macon", dispensingStoreNumber: "1042" },
    supplyInfo: { duration: "90", quantity: "90.0" },
    uniqueFill: "41",
    uniqueRxId: "RX1",
  });
  // Several values are derived. `storeDetails` wins over the store in `dispensingStoreDetails`,
  // and its number turns from text into 1042. The last fill at 19:22:50, four hours behind UTC, is
  // 23:22:50Z. A future fill date is midnight in UTC, but a status date is midnight local time of
  // the day named, so 23:30 is dropped. The quantity "90.0" becomes "90", and the copay comes from
  // `lastPaid` because the record has no `estimatedCopay`.
  expect(prescription).toMatchObject({
    autoPrescriptionPreferences: { isAutoRefillEligible: true, isAutoRenewEnrolled: false },
    deliverySystem: "",
    dispensingStoreDetails: { dispensingStoreCity: "Macon", dispensingStoreNumber: 1042 },
    drugInfo: { isSensitive: true, name: "ZETIA" },
    eligibility: { acceptDigitalRefill: true, refill: true },
    estimatedCopay: "47.05",
    futureFillDate: new Date(Date.UTC(2019, 5, 14)),
    id: "41",
    isOriginalFill: true,
    isSpecialty: true,
    lastFilled: new Date("2019-04-15T23:22:50Z"),
    lastStatusDate: new Date(2019, 5, 14),
    opportunity: { filled90DayAtZOD: true, opportunityId: "7", opportunityType: "Choice", optOutEligible: true },
    prescribedTo: { dob: "1984-06-12", firstName: "Maria", lastName: "Diaz" },
    prescriber,
    refillStatus: "Available now",
    remainingRefills: 3,
    renewStatus: "",
    statusDetails: { statusDescription: "On hold", statusReasonCode: "ON_HOLD_PROVIDE_CONSENT_TO_SHIP" },
    supply: { duration: "90", quantity: "90" },
    uniqueRxId: "RX1",
  });
  // A known refill status without a renew status counts as a known combination, and so does reason
  // code "11".
  expect(console.warn).not.toHaveBeenCalled();
});

test("a prescription may lack nearly everything", async () => {
  const [prescription] = await read({
    drugInfo: null,
    fillDetails: null,
    lastStatusDate: "",
    opportunity: null,
    prescriber: null,
  });
  // A missing fill number doesn't count as the original fill, unlike "0" above. A missing reason
  // code gives null, which keeps it apart from an unknown code, which gives undefined.
  expect(prescription).toMatchObject({
    estimatedCopay: "",
    isOriginalFill: false,
    opportunity: { opportunityType: "", optOutEligible: false },
    remainingRefills: 0,
    statusDetails: { statusReasonCode: null },
  });
  // Missing dates are still Date objects, only invalid ones, so callers can call their methods but
  // have to test for NaN.
  for (const date of ["futureFillDate", "lastFilled", "lastStatusDate"]) expect(prescription[date].getTime()).toBeNaN();
});

// A copay of 0 is a real amount and must not give way to `lastPaid`, as it would under a plain
// truth test. A last fill without a time means that day in local time; `new Date("2019-04-15")`
// would be midnight UTC, which is still April 14 in American time zones.
test.each([
  [{ estimatedCopay: 0, lastPaid: "47.05" }, { estimatedCopay: "0" }],
  [{ fillDetails: { lastFilled: "2019-04-15" } }, { lastFilled: new Date(2019, 3, 15) }],
])("%j is no other amount or day", async (dto, expected) => {
  expect(await read(dto)).toMatchObject([expected]);
});

// Code "36" is unknown, so it is logged and left undefined. Code "103" has a name and causes no
// warning. An unknown pair of statuses is logged too, but both texts stay on the prescription.
test("what the gateway says anew is logged and shown as it is", async () => {
  const reasons = await read(
    { refillStatus: "Ready", renewStatus: "N/A" },
    { statusDetails: { statusReasonCode: "36" } },
    { statusDetails: { statusReasonCode: "103" } },
  );
  expect(reasons[0]).toMatchObject({ refillStatus: "Ready", renewStatus: "N/A" });
  expect(reasons[1].statusDetails.statusReasonCode).toBeUndefined();
  expect(reasons[2].statusDetails.statusReasonCode).toBe("FUTURE_FILL_REASON_NOT_AVAILABLE");
  // The messages are compared to the letter, including their spelling and the space at the end.
  expect(jest.mocked(console.warn).mock.calls).toEqual([
    ["Unknow status combination, refill status: 'Ready', renew status: 'N/A' "],
    ["Unkown status code, code: '36' "],
  ]);
});

// The previous enrolment is part of the payload but isn't sent, and the two new choices travel
// under other names.
testExchanges([
  {
    execute: UPDATE_AUTO_PREFERENCES,
    payload: {
      previousRefillEnrolledStatus: true,
      uniqueRxId: "RX1",
      updatedAutoRefill: false,
      updatedAutoRenew: true,
    },
    sends: "POST UPDATE_AUTO_PREFERENCES",
    body: { isAutoRefillEnrolled: false, isAutoRenewEnrolled: true, uniqueRxId: "RX1" },
    gives: { statusCode: 201 },
  },
]);

test.each([UPDATE_AUTO_PREFERENCES, PLACE_RETAIL_ORDER, DRUG_OPT_OUT])(
  "the list is asked for again after $name, unless that fails",
  async (change) => {
    const { answer, execute, sent } = startServices();
    const reads = () => sent.filter(({ method }) => method === "GET").length;
    // The queue follows the requests: the first list, the failed change, the successful change,
    // the second list. The read after the failure takes nothing from the queue, because the kept
    // list still answers it.
    answer({ actionablePrescriptions: [] }, new Failure(), {}, { actionablePrescriptions: [] });
    await execute(GET_PRESCRIPTIONS);
    await execute(change, {}).catch(() => {});
    await execute(GET_PRESCRIPTIONS);
    expect(reads()).toBe(1);
    await execute(change, {});
    await execute(GET_PRESCRIPTIONS);
    expect(reads()).toBe(2);
  },
);

// Null and the empty text don't count as lists, so each of these answers is refused. The second
// read must reach the gateway and find the one prescription, which it couldn't if the refused
// answer had been kept.
test.each([{}, { message: "Try again later" }, { actionablePrescriptions: null, nonActionablePrescriptions: "" }])(
  "the answer %j is a failure and is not kept",
  async (withoutLists) => {
    const { answer, execute } = startServices();
    answer(withoutLists, { actionablePrescriptions: [{ uniqueRxId: "RX1" }] });
    await expect(execute(GET_PRESCRIPTIONS)).rejects.toThrow();
    expect((await execute(GET_PRESCRIPTIONS)).actionablePrescriptions.prescriptions).toHaveLength(1);
  },
);

test.each(["archivePrescriptions", "unarchivePrescriptions"] as const)("%s makes both lists stale", async (change) => {
  const { answer, sent, services } = startServices();
  const service = services.prescriptionService;
  const readBoth = async () => {
    answer({ actionablePrescriptions: [] }, { actionablePrescriptions: [] });
    await service.getPrescriptions();
    await service.getArchivedPrescriptions();
  };
  // The second round is answered from what the first one kept, so its two answers stay queued and
  // the change takes one of them. That makes five requests: two reads, the change at index 2, and
  // two more reads.
  await readBoth();
  await readBoth();
  await service[change]({ uniqueRxIds: ["RX1"] });
  await readBoth();
  expect(sent).toHaveLength(5);
  expect(sent[2]).toMatchObject({
    record: { uniqueRxIds: ["RX1"] },
    request: change === "archivePrescriptions" ? "POST ARCHIVE_PRESCRIPTIONS" : "POST UNARCHIVE_PRESCRIPTIONS",
  });
});

// Joined without a separator, "1" with "23" and "12" with "3" would both give "123", and the
// second history would be mistaken for the first. The third question repeats the first and sends
// nothing.
test("a fill history is asked for once for each prescription", async () => {
  const paths = { GET_PRESCRIPTION_FILL_HISTORY: "fills/{selectedMemberUid}/{gcnCode}/{uniqueRxId}" };
  const { sent, services } = startServices({ paths });
  for (const [gcnCode, selectedMemberId] of [
    ["1", "23"],
    ["12", "3"],
    ["1", "23"],
  ]) {
    await services.prescriptionService.getPrescriptionFillHistory({ gcnCode, selectedMemberId, uniqueRxId: "RX1" });
  }
  expect(sent.map(({ request }) => request)).toEqual(["GET fills/23/1/RX1", "GET fills/3/12/RX1"]);
});

// The failed request must leave no event behind, so the single event belongs to the second
// request.
test("a request for a new prescription is announced once it has succeeded", async () => {
  const paths = { START_NEW_PRESCRIPTION: "new/{selectedMemberUid}" };
  const { answer, eventBus, events, middleware, sent } = startServices({ paths });
  const record = { personInfo: { memberUid: "M2" } };
  const request = () => new StartNewPrescriptionService(middleware, eventBus).requestANewPrescription(record);
  answer(new Failure());
  await expect(request()).rejects.toBeDefined();
  await request();
  expect(sent[1]).toMatchObject({ record, request: "POST new/M2" });
  expect(events).toEqual([{ action: ServiceActions.REQUEST_A_NEW_PRESCRIPTION_COMPLETE }]);
});
