/*
 * Renders the price card with different props and compares what the member can read and press. One
 * drug with three different prices and a builder for alternatives supply the data, so a wrong
 * choice of price shows up as a wrong amount.
 */
import { fireEvent, screen } from "@testing-library/react-native";
import { renderInApp } from "../../../testing/renderInApp";
import type { DrugDetails } from "../../../types";
import { PrescriptionPricingCard } from "./PrescriptionPricingCard";

const price = (member: string, employer: string) => ({
  employerCost: { cost: employer },
  memberCost: { cost: member },
});

/**
 * Each price has a purpose: mail is free with no employer amount, retail has both amounts and a
 * rejection message, and specialty has no member cost.
 */
const drugDetails: DrugDetails = {
  isBrandName: true,
  mailPrice: price("0.0", "N/A"),
  name: "Lipitor",
  retailPrice: { ...price("20.00", "282.05"), rejectionMessages: [{}] },
  specialtyPrice: price("", "5"),
  strength: "10MG",
};

const alternative = (...entries: [type: string | undefined, cost: string, status: string][]) => ({
  alternativeMedication: { name: "Simvastatin" },
  pricingDetails: entries.map(([type, estimatedOutOfPocketCost, drugCoverageStatus]) => ({
    coverageInfo: { drugCoverageStatus, estimatedOutOfPocketCost },
    pharmacyInfo: { type },
  })),
});

const LIPITOR = "Brand / Lipitor 10MG / Your Cost";
const SIMVASTATIN = "Generic / Simvastatin / Your Cost";
const LINKS = "Cost Details / Be Advised";

// Among the cases: retail ignores `isSpecialtyPricing`; the last mail entry wins, so " mail" at 2
// beats "Mail" at 1; "90DayAtRetail" isn't retail; and a drug without a name falls through to the
// notice.
test.each<[PrescriptionPricingCard["props"], string]>([
  [{ drugDetails, theraputicDetails: alternative() }, `${LIPITOR} / $0.00 / ${LINKS}`],
  [
    { drugDetails, isSpecialtyPricing: true, mailPrice: false },
    `${LIPITOR} / $20.00 / ($282.05 covered by plan) / ${LINKS}`,
  ],
  [{ drugDetails, isSpecialtyPricing: true }, `${LIPITOR} / No price available / ${LINKS}`],
  [
    { theraputicDetails: alternative(["Mail", "1", "Covered"], [" mail", "2", "NotCovered"], [undefined, "3", ""]) },
    `${SIMVASTATIN} / $2.00 / (Not Covered)`,
  ],
  [{ theraputicDetails: alternative(["Mail", "153.42", "Not included"]) }, `${SIMVASTATIN} / $153.42`],
  [
    { mailPrice: false, theraputicDetails: alternative(["Mail", "1", "Covered"], ["90DayAtRetail", "2", "Covered"]) },
    `${SIMVASTATIN} / No price available`,
  ],
  [{ drugDetails: {}, isBrandDrug: false, showDrugNotFoundCard: true }, "Generic / No Price Available"],
  [{}, ""],
])("card %#", (props, expected) => {
  renderInApp(<PrescriptionPricingCard {...props} />);
  // `\w` asks for a letter or digit, which leaves out the bar between the links.
  const texts = screen.queryAllByText(/\w/).map((text) => text.props.children);
  expect(texts.join(" / ")).toBe(expected);
});

test("a link works only when there is something behind it", () => {
  // The mocks are shared by the three renders below, so their counts add up: 0 and 0, then 1 and
  // 0, then 2 and 1.
  const [onCosts, onAdvice] = [jest.fn(), jest.fn()];
  const pressBoth = (props: PrescriptionPricingCard["props"]) => {
    const handlers = { onPrimaryTextLinkPress: onAdvice, onSecondaryTextLinkPress: onCosts };
    renderInApp(<PrescriptionPricingCard drugDetails={drugDetails} {...handlers} {...props} />);
    for (const name of ["Cost Details", "Be Advised"]) fireEvent.press(screen.getByRole("button", { name }));
    return [onCosts.mock.calls.length, onAdvice.mock.calls.length];
  };
  expect(pressBoth({ isSpecialtyPricing: true })).toEqual([0, 0]);
  expect(pressBoth({})).toEqual([1, 0]);
  // Retail is the only price with a rejection message, so only here does "Be Advised" respond.
  expect(pressBoth({ mailPrice: false })).toEqual([2, 1]);
});

test("the footer offers a new prescription, or says why it can't", () => {
  const onPress = jest.fn();
  const props = { drugDetails, isFooterVisible: true, onPrimaryButtonPress: onPress };
  const { rerender } = renderInApp(<PrescriptionPricingCard {...props} />);
  fireEvent.press(screen.getByRole("button", { name: "Request a New Prescription" }));
  expect(onPress).toHaveBeenCalledTimes(1);
  rerender(<PrescriptionPricingCard {...props} requestANewPrescriptionSuppressed />);
  // `getByText` accepts a single match, so the warning has replaced the button rather than joined
  // it.
  expect(screen.getByText(/New Prescription/)).toHaveTextContent(/can't be submitted digitally/);
  rerender(<PrescriptionPricingCard {...props} isPriceAMed requestANewPrescriptionSuppressed />);
  expect(screen.queryByText(/New Prescription/)).toBeNull();
});

// `footerText` and `onActionPress` are properties of `Card`, so this proves that they are passed
// through, even on a card without a price.
test("an action at the foot of the card belongs to its owner", () => {
  const onPress = jest.fn();
  renderInApp(<PrescriptionPricingCard footerText="Compare" onActionPress={onPress} showDrugNotFoundCard />);
  fireEvent.press(screen.getByRole("button", { name: "Compare" }));
  expect(onPress).toHaveBeenCalledTimes(1);
});
