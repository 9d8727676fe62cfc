/*
 * Tests the three claim requests from the endpoint to the adapted answer. The summary has a helper
 * of its own, the details run as an exchange, and the last test covers the cache by counting
 * requests.
 */
import { GET_CLAIM_DETAILS, GET_CLAIMS, GET_CLAIMS_SUMMARY } from "../../network/endpoints";
import { startServices } from "../testing/startServices";
import { testExchanges } from "../testing/testExchanges";

const path = "aggproxy/quindle-medicaid/pharmacy/claims";

/**
 * Starts fresh services on each call, so no summary is served from the cache of an earlier one. It
 * also checks the request, in which `startDate` comes first although the caller gives `endDate`
 * first.
 */
async function summarise(...claims: object[]) {
  const { answer, execute, sent } = startServices();
  answer({ claims });
  const summary = await execute(GET_CLAIMS_SUMMARY, { endDate: "2020-10-01", startDate: "2018-10-01" });
  expect(sent).toMatchObject([{ request: `GET ${path}/summary?startDate=2018-10-01&endDate=2020-10-01` }]);
  return summary.claims;
}

// The member's share is null here, so it reads "0" and the plan's savings equal the whole bill,
// "255" without decimals.
test("a claim of the summary has the form of the claim screens", async () => {
  const [claim] = await summarise({
    allowedAmount: "75.00",
    billedAmount: "255.00",
    claimNumber: "C1",
    dob: "1984-06-12",
    memberName: "Maria",
    memberPaysAmount: null,
    pharmacyName: "ZOD",
    prescribedFrom: "Ada Obi",
    startDate: "2020-02-17",
    statusDescription: "Pending",
    type: "Pharmacy Claim",
  });
  expect(claim).toMatchObject({
    memberClaims: [
      {
        clientPayAmount: "75.00",
        fillDate: "2020-02-17",
        memberPaysAmount: "0",
        payAmount: "255.00",
        pharmacy: { name: "ZOD" },
        planSavingsAmount: "255",
        prescriber: { fullName: "Ada Obi" },
        status: "Pending",
      },
    ],
    memberUid: "C1",
    patient: { dob: "1984-06-12", firstName: "Maria" },
    type: "Pharmacy Claim",
  });
});

// The second row fails without rounding, as its plain difference is 99.89999999999999. The third
// shows that missing amounts give "0" and not "NaN".
test.each([
  ["255.00", "10.50", "244.5"],
  ["100.10", "0.20", "99.9"],
  [null, null, "0"],
])("of %s with a share of %s the plan saves %s", async (billedAmount, memberPaysAmount, savings) => {
  const [{ memberClaims }] = await summarise({ billedAmount, memberPaysAmount });
  expect(memberClaims[0].planSavingsAmount).toBe(savings);
});

/**
 * Expected only where the gateway's address is null; the line with just a city must not be filled
 * up with empty texts.
 */
const noAddress = { city: "", state: "", streetAddress1: "", zipCode: "" };

// The first claim has a field the app doesn't know, `other`, which must not come through. The
// second has a small "y" and no service lines, which gives false and an empty list.
testExchanges([
  {
    execute: GET_CLAIM_DETAILS,
    payload: "C1",
    sends: `GET ${path}/detail?claimId=C1`,
    answer: {
      claims: [
        {
          claim: { claimNumber: "C1", copayAmount: "4", inNetwork: "Y", other: 1 },
          serviceLines: [{ pharmacyAddress: { city: "Macon" }, rxNumber: "1" }, { pharmacyAddress: null }],
        },
        { claim: { inNetwork: "y" } },
      ],
    },
    gives: {
      claimDetails: [
        {
          claim: { claimNumber: "C1", copayAmount: "4", eisName: "", isInNetwork: true },
          serviceLines: [
            { pharmacyAddress: { address: { city: "Macon" }, id: "", name: "" }, rxNumber: "1" },
            { pharmacyAddress: { address: noAddress, id: "", name: "" } },
          ],
        },
        { claim: { eisName: "", isInNetwork: false }, serviceLines: [] },
      ],
    },
  },
]);

// The nested form has the refills as a number, the flat one as a text under `refillsLeft`. Both
// must end as the text "2".
test.each([
  { prescription: { drugInfo: { name: "Zetia" }, remainingRefills: 2, rxNumber: "7", supply: { quantity: "30" } } },
  { daysSupplyQuantity: "30", drug: { name: "Zetia" }, refillsLeft: "2", rxNumber: "7" },
])("a household's claim gives its prescription from either form: %j", async (claim) => {
  const { answer, execute } = startServices();
  // The second household has null for its claims and must still appear, with an empty list.
  answer({ claims: [{ memberClaims: [claim] }, { memberClaims: null }] });
  const prescription = {
    drugInfo: { name: "Zetia" },
    remainingRefills: "2",
    rxNumber: "7",
    supply: { quantity: "30" },
  };
  expect((await execute(GET_CLAIMS)).claims).toMatchObject([
    { memberClaims: [{ prescription }] },
    { memberClaims: [] },
  ]);
});

// No answer is set up, as only the number of requests matters. The repeated "C1" comes last, so
// its answer has to outlive the one for "C2".
test("each claim's details are asked for once", async () => {
  const { execute, sent } = startServices();
  for (const claim of ["C1", "C2", "C1"]) await execute(GET_CLAIM_DETAILS, claim);
  expect(sent).toHaveLength(2);
});
