/*
 * Runs specialty enrollment, order validation, questions and member lookup through the services,
 * with only the HTTP client replaced. The table of exchanges fixes what is sent and what comes
 * back. The tests after it cover incomplete payloads and what is kept between calls, where the
 * list of sent requests shows whether an answer came from the network.
 */
import {
  GET_SPECIALTY_QUESTIONS,
  SPECIALTY_MEMBER_ENROLLMENT,
  SPECIALTY_MEMBER_LOOKUP,
  VALIDATE_SPECIALTY_ORDER,
} from "../../network/endpoints";
import { startServices } from "../testing/startServices";
import { testExchanges } from "../testing/testExchanges";

/**
 * The address as the gateway should get it. Rows add `id` or `storeName` to it to show that these
 * are taken out.
 */
const store = { city: "Macon", state: "GA" };
/**
 * `other` is missing from `gives`, so a field that the service doesn't know must not reach the
 * screen.
 */
const validation = { answer: { isPOBox: true, other: 1 }, gives: { isPOBox: true } };

// In the enrollment row the spaces around texts are there to be trimmed, and the name and email
// from `enrollmentDetails` join the patient's own data. The two validation rows differ in the key
// that carries the state.
testExchanges([
  {
    execute: SPECIALTY_MEMBER_ENROLLMENT,
    payload: {
      careTaker: { firstName: "Ana" },
      enrollmentDetails: {
        medicationDescription: " Humira ",
        memberEmail: " m@example.com",
        memberName: " Maria ",
        prescriberName: "Obi ",
        prescriberPhone: "555-0100",
      },
      insuranceInfo: { primaryInsurance: { insuranceCompanyName: "Firm", selected: true } },
      patientAddress: { patientAddress: { ...store, id: "1" } },
      patientInfo: { patient: { dateOfBirth: "1984-06-12", lastName: "Diaz", other: 1 } },
    },
    sends: "POST SPECIALTY_MEMBER_ENROLLMENT",
    body: {
      acknowledge: true,
      callMeAnytime: true,
      careTaker: { emailAddress: "", firstName: "Ana", lastName: "", phoneNumber: "" },
      chooseADay: "",
      chooseATime: "",
      dataEntryType: "",
      insuranceInformation: {
        insuranceAcknowledgement: true,
        medBTransplantFlag: "",
        primaryInsurance: { cardHolderInformation: {}, insuranceCompanyName: "Firm", selected: true },
        secondaryInsurance: { cardHolderInformation: {} },
      },
      medicationDescription: "Humira",
      patientData: {
        patient: { dateOfBirth: "1984-06-12", emailAddress: "m@example.com", firstName: "Maria", lastName: "Diaz" },
        patientAddress: store,
      },
      physicianDetails: { firstName: "Obi", phoneNumber: "555-0100" },
    },
  },
  {
    execute: VALIDATE_SPECIALTY_ORDER,
    when: "for a pickup store",
    payload: { address: { ...store, id: "1", storeName: "ZOD" }, isDeliveryAddress: false, rxNumbers: ["1"] },
    sends: "POST VALIDATE_SPECIALTY_ORDER",
    body: { defaultAddressState: "GA", pickUpStoreState: "GA", rxNumbers: ["1"], validateAddress: store },
    ...validation,
  },
  {
    execute: VALIDATE_SPECIALTY_ORDER,
    when: "for a delivery",
    payload: { address: store, isDeliveryAddress: true, rxNumbers: [] },
    sends: "POST VALIDATE_SPECIALTY_ORDER",
    body: { defaultAddressState: "GA", rxNumbers: [], shippingAddressState: "GA", validateAddress: store },
    ...validation,
  },
]);

// Without an address, validation throws while it builds the body, so `sent` stays empty.
test.each([
  [SPECIALTY_MEMBER_ENROLLMENT, { enrollmentDetails: { memberName: "Maria" } }],
  [VALIDATE_SPECIALTY_ORDER, {}],
])("$name sends nothing that is incomplete", async (endpoint, payload) => {
  const { execute, sent } = startServices();
  await expect(execute(endpoint, payload)).rejects.toThrow();
  expect(sent).toEqual([]);
});

// The ids come in two orders and are sorted before they become the key, so both calls share one
// request. Writing "Penicillin" into the first result must not change the second, which holds only
// if each caller gets a copy.
test("questions are asked for once for a set of prescriptions, and nobody sees another's answers", async () => {
  const { answer, execute, sent } = startServices();
  answer([{ prescriptionQuestions: [{ answerText: "" }] }]);
  const first = await execute(GET_SPECIALTY_QUESTIONS, ["RX2", "RX1"]);
  first[0].prescriptionQuestions[0].answerText = "Penicillin";
  const second = await execute(GET_SPECIALTY_QUESTIONS, ["RX1", "RX2"]);
  expect(second).toEqual([{ prescriptionQuestions: [{ answerText: "" }] }]);
  expect(sent.map(({ record }) => record)).toEqual([{ uniqueRxIds: ["RX1", "RX2"] }]);
});

// The path template puts the member into the recorded request. M1 is asked for twice but sent
// once, and the third result repeats the first although only two answers were queued.
test("each member is looked up once", async () => {
  const { answer, execute, sent } = startServices({ paths: { SPECIALTY_MEMBER_LOOKUP: "members/{memberUid}" } });
  answer({ isSpecialtyMember: true }, { isSpecialtyMember: false });
  const found = [];
  for (const memberUid of ["M1", "M2", "M1"]) found.push(await execute(SPECIALTY_MEMBER_LOOKUP, memberUid));
  expect(found.map(({ isSpecialtyMember }) => isSpecialtyMember)).toEqual([true, false, true]);
  expect(sent.map(({ request }) => request)).toEqual(["GET members/M1", "GET members/M2"]);
});
