/*
 * Checks the requests for drugs, prices and alternatives, and how long prices are kept. The table
 * compares whole paths, which shows where each parameter lands; the last test counts requests.
 */
import { GET_DRUG_ALTERNATIVES, GET_DRUG_DETAILS, GET_DRUGS } from "../../network/endpoints";
import { ServiceActions } from "../ServiceActions";
import { startServices } from "../testing/startServices";
import { testExchanges } from "../testing/testExchanges";

/**
 * These templates give each parameter a segment of its own, so an empty one shows up as two
 * slashes in a row or a slash at the end.
 */
const paths = {
  GET_DRUG_ALTERNATIVES:
    "{contractUid}/{drugDaysSupply}/{drugName}/{frequency}/{ndcId}/{pharmacyNPI}/{quantity}/{selectedMemberUid}/{unitOfMeasureCode}",
  GET_DRUG_DETAILS:
    "{frequency}/{ndcId}/{pharmacyId}/{retailPrice}/{daysSupply}/{quantity}/{selectedMemberUid}/{contractUid}",
  GET_DRUGS: "drugs/{drugName}/{selectedMemberId}",
};
const details = { ndcId: "1", pharmacyId: "2", supplyInfo: { duration: "90.0", quantity: "30" } };

// In the price path, "90.0" days become 90, the missing retail flag becomes true, and the missing
// frequency, member and contract stay empty. In the path for alternatives, the quantity "abc" is
// no number and leaves an empty segment before M1.
testExchanges(
  [
    {
      execute: GET_DRUGS,
      payload: { drugName: "ASPIRIN 81", selectedMember: "M1" },
      sends: "GET drugs/ASPIRIN%2081/M1",
      answer: [{ drugInfo: {} }],
      gives: [{ drugInfo: {} }],
    },
    {
      execute: GET_DRUG_DETAILS,
      payload: details,
      sends: "GET /1/2/true/90/30//",
      answer: [{ form: "TABLET", name: "LIPITOR", strength: "10MG" }],
      gives: [
        {
          drugInfo: { dosage: "10MG", form: "TABLET", name: "LIPITOR" },
          form: "TABLET",
          name: "LIPITOR",
          strength: "10MG",
        },
      ],
    },
    {
      execute: GET_DRUG_ALTERNATIVES,
      payload: {
        contractUid: "C",
        drugInfo: { name: "LIPITOR", ndcNumber: "1" },
        pharmacyIdentifier: "2",
        selectedMemberUid: "M1",
        supplyInfo: { duration: "90.0", frequency: "daily", quantity: "abc" },
      },
      sends: "GET C/90/LIPITOR/daily/1/2//M1/",
      answer: [{ isGeneric: true }],
      gives: [{ isGeneric: true }],
    },
  ],
  { paths },
);

test("prices are kept for each question until a new prescription is requested", async () => {
  const { answer, eventBus, execute, sent } = startServices();
  answer([], [], []);
  // Three questions make two requests, because undefined means the same as true.
  for (const retailPrice of [true, false, undefined]) await execute(GET_DRUG_DETAILS, { ...details, retailPrice });
  expect(sent).toHaveLength(2);
  eventBus.next({ action: ServiceActions.REQUEST_A_NEW_PRESCRIPTION_COMPLETE });
  await execute(GET_DRUG_DETAILS, details);
  expect(sent).toHaveLength(3);
});
