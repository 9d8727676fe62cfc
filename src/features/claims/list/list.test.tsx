/*
 * Exercises the landing page, the medical and pharmacy lists, the household list and its totals,
 * with canned answers in place of the network. The clock stands at one fixed moment, on which the
 * expected dates and ranges depend. Filters and sorts are applied by calling the onChange that
 * goes with the navigation action, so no choice screen has to be operated.
 */
import { act, fireEvent, screen } from "@testing-library/react-native";
import { buildLabelTree } from "../../../labels";
import { MyClaimsActions } from "../../../navigation/actions";
import { inTurn, lateAnswer, lostConnection, openScreen } from "../../../testing/openScreen";
import { type ClientMemberClaim, Languages } from "../../../types";
import { FilterModal, SortModal } from "../../common/lists";
import type { FilterAction, SortAction } from "../../common/lists/ChoiceScreen";
import { ClaimsLandingPage } from "../landing/ClaimsLandingPage";
import { totalClaimsDetails } from "../totals/totalClaimsDetails";
import { generalClaimRules } from "./general/generalClaimRules";
import { MyClaims } from "./general/MyClaims";
import { toListedClaims } from "./ListedClaim";
import { MedicaidMyMedicalClaims, MedicaidMyPharmacyClaims } from "./MedicaidMyClaims";
import { MedicaidMyClaimsMenuItem } from "./MedicaidMyClaimsMenuItem";

// Months count from zero, so this is noon on 29 February 2028. The leap day puts the two-year
// request range to the test.
beforeEach(() => jest.useFakeTimers({ now: new Date(2028, 1, 29, 12) }));
afterEach(() => jest.useRealTimers());

const press = (name: string | RegExp) => fireEvent.press(screen.getByRole("button", { name }));
const providers = () => screen.queryAllByText(/^(Dr|Store) /).map(({ props }) => props.children);

/**
 * Has the shape of the server's answer, with flat names that later turn up in a patient and a
 * pharmacy. The claim number is the same throughout, so a lookup by number could find the wrong
 * patient.
 */
const claim = (name: string, statusDescription: string, startDate?: string, changes = {}) => ({
  claimNumber: "1",
  dob: "1984-06-12",
  doctorName: `Dr ${name}`,
  memberName: `Patient of ${name}`,
  pharmacyName: `Store ${name}`,
  startDate,
  statusDescription,
  type: "Medical",
  ...changes,
});

/**
 * In the medical list of the last six months Old is too early, Ahead lies in the future, and
 * Unknown and Other drop out for their status and type, which leaves Denying, Pended and Undated.
 * ZOD is the one pharmacy claim.
 */
const claims = [
  claim("Old", "Approved", "2027-01-01"),
  claim("Denying", "Denied", "2028-01-10"),
  claim("Pended", "Pended", "2028-02-20"),
  claim("Undated", "Approved"),
  claim("Unknown", "Unknown", "2028-02-20"),
  claim("Ahead", "Approved", "2028-03-01"),
  claim("Other", "Approved", "2028-02-20", { type: "Medical Claim" }),
  claim("ZOD", "Unknown", "2028-02-20", { type: "Pharmacy Claim" }),
];

function open(list = <MedicaidMyMedicalClaims />, answer: object = { claims }) {
  const opened = openScreen(list, { GET_CLAIMS_SUMMARY: answer });
  // Presses the button first, because that sends the action whose parameters carry onChange; the
  // values then go in as if chosen. The call is wrapped in act so that the list has rendered again
  // before the next check.
  const choose =
    (button: string, action: FilterAction | SortAction) =>
    (...values: string[]) => {
      press(button);
      act(() => opened.paramsOf(action)?.onChange(values));
    };
  return {
    ...opened,
    filter: choose("Filter", MyClaimsActions.FILTER_CLAIMS),
    sort: choose("Sort", MyClaimsActions.SORT_CLAIMS),
  };
}

test("the landing page offers the kinds of claims that the member has", () => {
  openScreen(<ClaimsLandingPage />, {}, ({ features }) => {
    jest.spyOn(features, "isRendered").mockImplementation((name) => name !== "PHARMACY");
  });
  screen.getByRole("button", { name: "Medical Claims" });
  expect(screen.queryByText("Pharmacy Claims")).toBeNull();
});

test("medical claims of two years are asked for, then filtered and sorted", async () => {
  const { filter, sent, sort } = open();
  await screen.findByText("3 medical claims");
  screen.getByText("In the last 6 months");
  expect(sent).toMatchObject([{ params: { endDate: "2028-02-29", startDate: "2026-02-28" } }]);
  // An undated claim passes the date filter. It leads when the newest come first and ends the list
  // when the oldest do.
  expect(providers()).toEqual(["Dr Undated", "Dr Pended", "Dr Denying"]);
  sort("OLDEST");
  expect(providers()).toEqual(["Dr Denying", "Dr Pended", "Dr Undated"]);
  // Thirty days reach back to 30 January, which rules out Denying by its date; Undated falls to
  // the status.
  filter("DateRange:30days", "Pending");
  screen.getByText("1 medical claim");
  screen.getByText("Pending");
  filter("DateRange:2years", "Approved");
  expect(providers()).toEqual(["Dr Old", "Dr Undated"]);
  filter("DateRange:1years");
  screen.getByText(/^You have 0 claims in the year to date/);
});

test("claims of one number each open with their own patient", async () => {
  const { paramsOf } = open();
  await screen.findByText("Patient of Denying (06/12/1984)");
  press(/Dr Denying/);
  expect(paramsOf(MyClaimsActions.CLAIM_DETAILS)).toMatchObject({
    claim: { status: "Denied" },
    patientDetails: { patient: { firstName: "Patient of Denying" } },
  });
});

test("pharmacy claims are counted once they are there, whatever their status", async () => {
  // The answer is held back so that the state before it can be checked: no count of zero may
  // appear yet.
  const late = lateAnswer();
  const { paramsOf } = open(<MedicaidMyPharmacyClaims />, late);
  expect(screen.queryByText(/\b0 /)).toBeNull();
  late.arrive({ claims });
  await screen.findByText("1 pharmacy claim");
  expect(providers()).toEqual(["Store ZOD"]);
  screen.getByText("Unknown");
  press("Filter");
  expect(paramsOf(MyClaimsActions.FILTER_CLAIMS)).toMatchObject({
    headerTitle: "Filter Pharmacy Claims",
    selectedValues: ["DateRange:6months"],
    title: "Filter by Date Range",
  });
});

test("of 500 claims only a screenful is rendered, and only when it changes", async () => {
  const rendered = jest.spyOn(MedicaidMyClaimsMenuItem.prototype, "render");
  // Even indexes are approved and newer, so with the newest first the 250 approved claims fill the
  // top of the list.
  const many = Array.from({ length: 500 }, (_, index) =>
    claim("X", index % 2 ? "Denied" : "Approved", index % 2 ? "2028-01-05" : "2028-02-20"),
  );
  const { filter } = open(undefined, { claims: many });
  await screen.findByText("500 medical claims");
  expect(rendered).toHaveBeenCalledTimes(8);
  // The same eight rows stay on top, so none renders again. Switching to the denied claims below
  // brings in eight others, which makes sixteen.
  filter("DateRange:6months", "Approved");
  expect(rendered).toHaveBeenCalledTimes(8);
  filter("DateRange:6months", "Denied");
  expect(rendered).toHaveBeenCalledTimes(16);
  screen.getByText("250 medical claims");
});

describe("a household's claims", () => {
  const english = buildLabelTree(Languages.EN);
  const listed = (...memberClaims: ClientMemberClaim[]) => toListedClaims([{ memberClaims, patient: {} }]);

  test("this year's total counts from 1 January up to now", () => {
    const paid = (fillDate?: string) => ({ clientPayAmount: "1,000.50", fillDate, payAmount: "2" });
    // Of the five payments, those of 1 January and 29 February count: twice 1,000.50 and twice 2
    // make 2,005. The last claim lies in the year but has no amounts and adds zero.
    const list = listed(...["2028-01-01", "2028-02-29", "2027-12-31", "2028-03-01", undefined].map(paid), {
      fillDate: "2028-02-01",
    });
    expect(totalClaimsDetails(list)).toEqual({
      clientPayAmount: "$2,001.00",
      totalClaimValue: "$2,005.00",
      userPayAmount: "$4.00",
    });
  });

  test("amounts are sorted as numbers", () => {
    const list = listed({ payAmount: "9" }, { payAmount: "0" }, { payAmount: "10" });
    const sorted = SortModal.apply(list, generalClaimRules.getSortGroup(english), ["youPayHighest"]);
    expect(sorted.map((item) => item.claim.payAmount)).toEqual(["10", "9", "0"]);
  });

  test("are searched and filtered by member, and lead to the totals of all", async () => {
    const member = (firstName: string, name: string) => ({
      memberClaims: [{ drug: { name }, fillDate: "2028-02-01", payAmount: "5", pharmacyName: "Zetia Drugs" }],
      patient: { firstName, lastName: "Ruiz" },
    });
    // The first request fails and the second succeeds, which is what the retry needs.
    const { paramsOf } = openScreen(<MyClaims />, {
      GET_CLAIMS: inTurn(lostConnection, { claims: [member("Ana", "ZETIA\u00a0XR"), member("Leo", "PROZAC")] }),
    });
    // Hidden elements are included because the retry is looked up before OK has been pressed.
    const retry = await screen.findByText("Try again", { includeHiddenElements: true });
    expect(screen.queryByText(/0 claims|\$0\.00/, { includeHiddenElements: true })).toBeNull();
    fireEvent.press(await screen.findByRole("button", { name: "OK" }));
    fireEvent.press(retry);
    await screen.findByText("You have 2 claims in the last 12 months.");
    // Matches the first drug despite the lower case and the non-breaking space in its name.
    fireEvent.changeText(screen.getByPlaceholderText("Search"), "zetia x");
    await screen.findByText("You have 1 claim in the last 12 months.");
    // The search stays in force and Leo's drug does not match it, so the two together leave
    // nothing.
    act(() => screen.UNSAFE_getByType(FilterModal).props.onChange(["Leo Ruiz"]));
    screen.getByText("No claims found?");
    press(/2028 Total Claims Covered/);
    // Both members' payments of 5 count, although the list is empty at this point.
    expect(paramsOf(MyClaimsActions.TOTAL_CLAIMS_COVERED)).toMatchObject({ totalClaimValue: "$10.00" });
  });
});
