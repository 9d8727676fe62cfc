/*
 * Checks claim details at two levels: `getBillingBlocks` directly with a table of amounts, and
 * whole screens through `openScreen` with canned answers. `open` merges a test's changes into a
 * base claim and opens the Medicaid page. Tests then wait for loaded text before they look for
 * what is there or absent. The last test opens the other details screen, which gets its data as
 * props.
 */
import { fireEvent, screen } from "@testing-library/react-native";
import * as location from "../../../app/shared/location";
import { buildLabelTree } from "../../../labels";
import { MyClaimsActions, ReviewOrderActions } from "../../../navigation/actions";
import { openScreen, Refusal } from "../../../testing/openScreen";
import { type ClientMemberClaim, Languages } from "../../../types";
import { ClaimDetails } from "./general/ClaimDetails";
import { getBillingBlocks } from "./getBillingBlocks";
import { MedicaidClaimDetails } from "./MedicaidClaimDetails";

const press = (name: string | RegExp) => fireEvent.press(screen.getByRole("button", { name }));
const patientDetails = { memberClaims: [], patient: { dob: "1984-06-12", firstName: "Ana Ruiz", lastName: "" } };

/**
 * `changes` come last and win over the base claim. `answer` has the shape the gateway sends, with
 * `claims` and `inNetwork: "Y"`, not the one the component reads.
 */
function open(changes: ClientMemberClaim, answer: object) {
  const claim = { claimNumber: "C1", doctorName: "Ada Obi", fillDate: "2026-12-01", status: "Approved", ...changes };
  return openScreen(<MedicaidClaimDetails />, { GET_CLAIM_DETAILS: answer }, { params: { claim, patientDetails } });
}

// The expected text lists the rows as "title value", with a comma between rows and a bar between
// blocks. So it pins order and wording too: copay comes first for a medical claim, last but one
// for a pharmacy.
test.each([
  ["Denied", true, "Billed $1,200.00, Total $1,200.00"],
  [
    "Approved",
    false,
    "Billed $1,200.00, Allowed by plan $80.00, Not allowed by plan $0.00, Plan pays $70.00, You pay $10.00 | Copay $3.00, Deductible $5.00, Coinsurance $2.00",
  ],
  [
    "Approved",
    true,
    "Average retail price $1,200.00, Our discounted price $80.00, Amount not covered $0.00, Amount plan paid $70.00, You pay $10.00 | Applied toward deductible $5.00, Coinsurance $2.00, Copay $3.00, Plan savings $1,190.00",
  ],
])("the billing of a claim that is %s, from a pharmacy: %s", (status, isPharmacy, expected) => {
  // All rows share these amounts, so differences in the result come from status and kind alone.
  // The empty `notAllowedAmount` has to come out as $0.00.
  const amounts = {
    allowedAmount: "80",
    billedAmount: "1200",
    coinsuredAmount: "2",
    copayAmount: "3",
    deductibleAmount: "5",
    memberPaysAmount: "10",
    notAllowedAmount: "",
    planPaysAmount: "70",
    planSavingsAmount: "1190",
  };
  const blocks = getBillingBlocks(
    buildLabelTree(Languages.EN).claims.details.billingInfo,
    { ...amounts, status },
    isPharmacy,
  );
  expect(blocks.map((rows) => rows.map(({ title, value }) => `${title} ${value}`).join(", ")).join(" | ")).toBe(
    expected,
  );
});

test("a medical claim keeps the list's status, and its date where the details have none", async () => {
  // List and details disagree on the status on purpose. The details have no date, so 12/01/2026
  // can come only from the list.
  const { sent } = open(
    { status: "Pended", type: "Medical Claim" },
    { claims: [{ claim: { statusDescription: "Denied" } }] },
  );
  // Waits for the load, and shows that "Pended" maps to "pending": a denied claim would ask about
  // another word.
  await screen.findByText("What does pending mean?");
  for (const text of ["MEDICAL", "Out of network", "Ada Obi", "Ana Ruiz (06/12/1984)", "Date of service: 12/01/2026"])
    screen.getByText(text);
  // The claim number travels as `claimId`, in exactly one request.
  expect(sent).toMatchObject([{ params: { claimId: "C1" } }]);
});

test("a pharmacy claim tells of its drug and deductible, and opens the pharmacy's address", async () => {
  // Stands in for the device's map, so the press can be checked without opening it.
  const opens = jest.spyOn(location, "openAddress").mockResolvedValue();
  const pharmacyAddress = { city: "Macon", state: "GA", streetAddress1: "1 Elm St #4", zipCode: "31201" };
  const line = {
    drugSupplyDays: "30",
    drugSupplyPills: "60",
    numberofRefills: "2",
    pharmacyAddress,
    pharmacyPhoneNumber: "8045550104",
    prescribedDrug: "Zetia",
  };
  // The list's claim has no deductible here, so the $7.00 below proves that the one from the
  // details is used.
  const claim = { deductibleAmount: "7", endDate: "2027-05-01", inNetwork: "Y" };
  open({ type: "Pharmacy Claim" }, { claims: [{ claim, serviceLines: [line] }] });
  await screen.findByText("Zetia");
  for (const text of ["PHARMACY", "In network", "60 for 30 days", "2 before 05/01/2027", /555-0104/, "$7.00"])
    screen.getByText(text);
  // The label has a line break after the street; matching collapses white space, so one space is
  // enough here.
  press("1 Elm St #4 Macon GA, 31201");
  // The "#" is gone from the street, while the other fields arrive unchanged.
  expect(opens.mock.calls[0][0]).toEqual({ ...pharmacyAddress, streetAddress1: "1 Elm St 4" });
});

test("a pharmacy claim without a service line names the list's pharmacy and has no empty lines", async () => {
  // The answer has no service lines and "Unknown" maps to no key, so drug, prescriber and status
  // question all have reason to be absent.
  open({ pharmacy: { name: "ZOD" }, status: "Unknown", type: "Pharmacy Claim" }, { claims: [{ claim: {} }] });
  await screen.findByText("ZOD");
  expect(screen.queryByText(/Supply|Refills|Prescribed by|What does/)).toBeNull();
});

// Two ways to have no details: a refused request and an answer without claims. Both have to end in
// the same place.
test.each([new Refusal("500"), { claims: [] }])(
  "without details there is only the number to call: %j",
  async (answer) => {
    open({}, answer);
    // Waiting for this first gives the next check its meaning, as billing is also absent while the
    // page loads.
    await screen.findByText("HAVE QUESTIONS? CALL US", { includeHiddenElements: true });
    expect(screen.queryByText("BILLING", { includeHiddenElements: true })).toBeNull();
  },
);

test("a household's claim opens section by section", () => {
  // "other" is the network value that has to read "Out of network".
  const claim = { pharmacy: { network: "other" }, prescription: { remainingRefills: "0", rxNumber: "RX7" } };
  const { moves } = openScreen(
    <ClaimDetails claim={claim} claimDetails={{ amountPaidByMember: "20.00", billedAmount: "255.00" }} />,
  );
  // Sections start closed, so the text is absent until its section is pressed.
  expect(screen.queryByText("Out of network")).toBeNull();
  for (const section of [/^Claim Details/, /^Billed Details/, /^Prescription Details/]) press(section);
  // $235.00 appears in neither prop: it is the 255.00 billed less the 20.00 that the member paid.
  for (const text of ["Out of network", "$235.00", "RX7"]) screen.getByText(text);
  fireEvent.press(screen.getByText("View terms"));
  press(/^Manage Your Refills/);
  // Compares the whole list, so an extra move or another order fails as well.
  expect(moves).toEqual([MyClaimsActions.BILLING_TERMS, ReviewOrderActions.VIEW_PRESCRIPTIONS_PRESSED]);
});
