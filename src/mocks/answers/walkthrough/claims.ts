/*
 * Builds the member's claims once, when the module loads, and serves them as a summary and as the
 * details of one claim. Doctor visits and pharmacy fills share one helper for the amounts; a fill
 * also draws on the member's prescription, so that its number, copay and refills agree with the
 * prescription list. The household's claims are made separately, by laying new dates and amounts
 * over a fixture.
 */
import { MOCK_GET_CLAIMS } from "../fixtures/pharmacyClaims";
import type { JsonRecord } from "../MockData";
import { writtenOn } from "../writtenOn";
import { findPrescription } from "./prescriptions";

/**
 * The summary shows only the claim; the service lines are for its details.
 */
interface Claim {
  claim: JsonRecord;
  serviceLines: JsonRecord[];
}

/**
 * In dollars. For an approved claim the differences are derived: 327.98 billed, 149.64 allowed and
 * a copay of 3 give 178.34 not allowed and 146.64 paid by the plan. For other statuses only the
 * billed amount is used.
 */
type Amounts = [billed: number, allowed: number, copay: number];

const dated = <T>(data: T) => writtenOn("2020-03-20", data);

/** Only an approved claim has been split between the plan and the member. */
const claim = (claimNumber: string, day: string, statusDescription: string, [billed, allowed, copay]: Amounts) => ({
  billedAmount: billed.toFixed(2),
  claimNumber,
  dob: "1984-06-12",
  inNetwork: "Y",
  memberName: "Marisol Whitaker",
  startDate: dated(day),
  statusDescription,
  ...(statusDescription === "Approved" && {
    allowedAmount: allowed.toFixed(2),
    copayAmount: copay.toFixed(2),
    deductibleAmount: "0.00",
    memberPaysAmount: copay.toFixed(2),
    notAllowedAmount: (billed - allowed).toFixed(2),
    planPaysAmount: (allowed - copay).toFixed(2),
  }),
});

/**
 * Passes the facts on to claim unchanged. A visit has no drug to describe, so its service lines
 * are empty.
 */
const visit = (doctorName: string, ...facts: Parameters<typeof claim>): Claim => ({
  claim: { ...claim(...facts), doctorName, type: "Medical" },
  serviceLines: [],
});

const pharmacy = (pharmacyName: string, streetAddress1: string, zipCode: string, pharmacyPhoneNumber: string) => ({
  pharmacyAddress: { city: "Fernbridge", state: "VA", streetAddress1, zipCode },
  pharmacyName,
  pharmacyPhoneNumber,
});

/**
 * The two stores have the numbers and addresses that the orders' pickups use, so a claim and its
 * order name the same place.
 */
const byMail = pharmacy("CorvantixRx", "400 Foundry Road #12", "23231", "8005550112");
const larkspurLane = pharmacy("ZOD Pharmacy", "3120 Larkspur Lane", "23224", "8045550104");
const canalWalk = pharmacy("ZOD Pharmacy", "210 Canal Walk", "23218", "8045550100");

/** A fill of one of the sample member's prescriptions. */
function fill(
  drug: string,
  filledBy: typeof byMail,
  claimNumber: string,
  day: string,
  status: string,
  billed: number,
): Claim {
  // Throws for a drug that the member doesn't have. As the claims are built on import, a
  // misspelled name stops the module from loading.
  const { drugInfo, estimatedCopay, expirationDate, fillDetails, prescriber, rxNumber } = findPrescription(drug);
  const { firstName, lastName } = prescriber as JsonRecord;
  // The allowed amount is two fifths of the billed one, rounded to whole dollars: 255 gives 102,
  // which leaves 153.00 not allowed, and 41.3 gives 16.52, so 17.
  return {
    claim: {
      ...claim(claimNumber, day, status, [billed, Math.round(billed * 0.4), Number(estimatedCopay)]),
      endDate: expirationDate,
      pharmacyName: filledBy.pharmacyName,
      type: "Pharmacy Claim",
    },
    serviceLines: [
      {
        ...filledBy,
        drugSupplyDays: "30",
        drugSupplyPills: "30",
        numberofRefills: String((fillDetails as JsonRecord).remainingRefills),
        prescribedBy: `${firstName} ${lastName}`,
        prescribedDrug: `${drug} ${(drugInfo as JsonRecord).dosage}`,
        rxNumber,
      },
    ],
  };
}

/**
 * Visits come first, then fills, newest first within each group; the list as a whole isn't sorted
 * by date. A claim number must be unique, since the details are looked up by it.
 */
const claims = [
  visit("Adaeze Nwosu, MD", "202007200265", "2020-03-12", "Pended", [185, 0, 0]),
  visit("Fernbridge Imaging Center", "202004100871", "2020-02-10", "Approved", [640, 312.5, 0]),
  visit("Desmond Okafor, MD", "202001400340", "2020-01-14", "Approved", [327.98, 149.64, 3]),
  visit("Desmond Okafor, MD", "202001400659", "2020-01-14", "Denied", [327.98, 0, 0]),
  visit("Adaeze Nwosu, MD", "201930800148", "2019-11-04", "Approved", [210, 118.2, 3]),
  visit("Harbor Street Urgent Care", "201916300927", "2019-06-12", "Approved", [275, 140, 8]),
  visit("Adaeze Nwosu, MD", "201900200412", "2019-01-02", "Approved", [210, 115, 3]),
  fill("BUPROPION", byMail, "202007901187", "2020-03-19", "Pending", 96.4),
  fill("ASPRIN", larkspurLane, "202006500452", "2020-03-05", "Approved", 48.75),
  fill("TYLENOL", larkspurLane, "202006400936", "2020-03-04", "Approved", 52.1),
  fill("CELEBREX", byMail, "202005200714", "2020-02-21", "Approved", 255),
  fill("CELEBREX", byMail, "202003400583", "2020-02-03", "Denied", 255),
  fill("ZETIA", byMail, "201936400221", "2019-12-30", "Approved", 368),
  fill("CITALOPRAM", canalWalk, "201932200874", "2019-11-18", "Approved", 41.3),
  fill("MADDERALL", byMail, "201900800395", "2019-01-08", "Approved", 182.6),
];

export const claimsSummary = { claims: claims.map((entry) => entry.claim) };

/**
 * Without a claimId, or with an unknown one, the list is empty.
 */
export const getClaimDetails = (_body: string, _provider: unknown, params?: ReadonlyMap<string, unknown>) => ({
  claims: claims.filter((entry) => entry.claim.claimNumber === params?.get("claimId")),
});

/**
 * Only the first household of the fixture is used.
 */
const [household] = (MOCK_GET_CLAIMS as { claims: { memberClaims: JsonRecord[] }[] }).claims;
/**
 * Matched to the member's claims by index, so a claim beyond the seventh would have no date. The
 * fixture's payAmount moves to the plan's share, and the member's own share runs "3", "4", "5" and
 * then starts again.
 */
const fillDates = dated([
  "2020-03-20",
  "2020-02-11",
  "2020-01-06",
  "2019-11-22",
  "2019-08-02",
  "2019-01-09",
  "2018-05-24",
]);

/** A household's claims, so recent that this year has a total. The plan has paid most of each. */
export const householdClaims = {
  claims: [
    {
      ...household,
      memberClaims: household.memberClaims.map((item, index) => ({
        ...item,
        clientPayAmount: item.payAmount,
        fillDate: fillDates[index],
        payAmount: String(3 + (index % 3)),
      })),
    },
  ],
};
