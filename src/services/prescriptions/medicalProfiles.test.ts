/*
 * Checks how a medical profile is read, kept and saved, how a physician is found and how a member
 * opts out of a drug. The table gives testExchanges single exchanges, each pairing a request with
 * the answer and the result expected of it. The tests below start services of their own, queue
 * answers in the order the requests take them, and look at what was sent to tell a kept profile
 * from one read again.
 */
import { DRUG_OPT_OUT, FIND_PHYSICIAN, GET_MEDICAL_PROFILES, UPDATE_MEDICAL_PROFILE } from "../../network/endpoints";
import { Languages } from "../../types";
import { Failure, startServices } from "../testing/startServices";
import { testExchanges } from "../testing/testExchanges";

const path = "aggproxy/quindle-medicaid/pharmacy/medprofile";
const physician = { address: { city: "", id: "place" }, firstName: "Ada", lastName: "Obi" };

// A profile is partial when its answer lacks either list: the first case has no diagnoses, the
// second no allergies, and the missing list reads as empty. An allergy without a code gets "-1".
testExchanges([
  {
    execute: GET_MEDICAL_PROFILES,
    sends: `GET ${path}`,
    answer: {
      defaultAllergies: [
        { allergyCode: 10, allergyIndicator: true, allergyName: "None" },
        { allergyIndicator: false, allergyName: "Dust" },
      ],
      medicalProfileSetup: true,
    },
    gives: [
      {
        allergies: [
          { answer: true, code: "10", name: "None" },
          { answer: false, code: "-1", name: "Dust" },
        ],
        diagnoses: [],
        isCompleted: true,
        isPartial: true,
      },
    ],
  },
  {
    execute: GET_MEDICAL_PROFILES,
    sends: `GET ${path}`,
    answer: { defaultDiagnoses: [], medicalProfileSetup: false },
    gives: [{ allergies: [], diagnoses: [], isCompleted: false, isPartial: true }],
  },
  {
    execute: FIND_PHYSICIAN,
    payload: physician,
    sends: "POST FIND_PHYSICIAN",
    body: physician,
    answer: [{ address: { city: "Macon" }, fullName: "Obi, A., Ada", other: 1, prescriberId: "7" }, { address: null }],
    gives: [
      {
        address: { city: "Macon", storeName: "", streetAddress2: "" },
        fullName: "Obi, A., Ada",
        prescriberId: "7",
      },
      { address: {} },
    ],
  },
]);

// The requests listed at the end carry the proof. No GET stands between the first two PUTs, so a
// save refused with 400 leaves the kept profile in use, while a save that ends in 500 forces a new
// read.
test("a profile is read again once it may have been saved, and an empty record is no profile", async () => {
  const { answer, execute, sent } = startServices();
  const first = { defaultAllergies: [], defaultDiagnoses: [], medicalProfileSetup: false };
  answer(first, new Failure(undefined, 400), new Failure(undefined, 500), first);
  await execute(GET_MEDICAL_PROFILES);
  await execute(UPDATE_MEDICAL_PROFILE, {}).catch(() => {});
  expect(await execute(GET_MEDICAL_PROFILES)).toEqual([{ allergies: [], diagnoses: [], isCompleted: false }]);
  await execute(UPDATE_MEDICAL_PROFILE, {}).catch(() => {});
  await execute(GET_MEDICAL_PROFILES);

  // Only the save has an answer queued, so the read after it must fail instead of falling back on
  // the profile kept before. Allergy codes leave as numbers, "97" as 97, and diagnosis codes as
  // texts.
  answer("saved");
  const update = { allergies: [{ code: "-1" }, { code: "97" }], diagnoses: [{ code: "I10" }] };
  expect(await execute(UPDATE_MEDICAL_PROFILE, update)).toMatchObject({ bodyString: "saved" });
  await expect(execute(GET_MEDICAL_PROFILES)).rejects.toThrow();
  expect(sent.map(({ method, record }) => [method, record])).toEqual([
    ["GET", undefined],
    ["PUT", { allergyCode: [], diagnosisCode: [] }],
    ["PUT", { allergyCode: [], diagnosisCode: [] }],
    ["GET", undefined],
    ["PUT", { allergyCode: [-1, 97], diagnosisCode: ["I10"] }],
    ["GET", undefined],
  ]);
});

// A profile kept under the first language would give "Iodine" here, so the changed language has to
// cause a second request.
test("the names of a profile are asked for again in another language", async () => {
  const { answer, context, execute } = startServices();
  const inLanguage = (allergyName: string) => ({ defaultAllergies: [{ allergyName }], defaultDiagnoses: [] });
  answer(inLanguage("Iodine"), inLanguage("Yodo"));
  await execute(GET_MEDICAL_PROFILES);
  context.state.selectedLanguage = Languages.ES;
  expect(await execute(GET_MEDICAL_PROFILES)).toMatchObject([{ allergies: [{ name: "Yodo" }] }]);
});

// The slash in "RX/1" has to be sent as %2F, or the id would become two segments of the path.
test("opting out names the prescription in the path and gives the answer unread", async () => {
  const { answer, execute, sent } = startServices({ paths: { DRUG_OPT_OUT: "optout/{uniqueRxId}" } });
  const payload = { ndcId: "1", opportunityId: "7", uniqueRxId: "RX/1" };
  answer("done");
  expect(await execute(DRUG_OPT_OUT, payload)).toMatchObject({ bodyString: "done", status: 200 });
  expect(sent).toMatchObject([{ record: payload, request: "POST optout/RX%2F1" }]);
});
