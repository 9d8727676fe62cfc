/*
 * Runs the two general prescription tabs through sorting, searching, checkout, automatic refills
 * and saving opportunities. `open` fills the app's state and renders a tab; the tests then press
 * and type as a member would, or call the state's actions directly, and compare texts, row order
 * and the recorded `moves`. Timers are fake, so waiting means moving the clock with `wait`.
 */
import { act, fireEvent, screen } from "@testing-library/react-native";
import type { ReactElement } from "react";
import { samplePrescription } from "../../../../gallery/samplePrescription";
import { openScreen } from "../../../../testing/openScreen";
import { type PrescriptionInfo, StateLob } from "../../../../types";
import { PrescriptionItem } from "../../../common/prescriptions";
import { ActionablePrescriptions } from "./ActionablePrescriptions";
import { NonActionablePrescriptions } from "./NonActionablePrescriptions";

// Months count from 0, so the clock stands at noon on 26 December 2026, and date filters give the
// same result on every run.
beforeEach(() => jest.useFakeTimers({ now: new Date(2026, 11, 26, 12) }));
afterEach(() => jest.useRealTimers());

/**
 * The same list goes in as both arguments of `loadPrescriptions`, so a test can open either tab
 * with it.
 */
const open = (tab: ReactElement, ...list: PrescriptionInfo[]) =>
  openScreen(tab, {}, ({ appStateActions }) => {
    appStateActions.memberContext.setMemberContext({ stateLob: StateLob.IA });
    appStateActions.cart.loadPrescriptions(list, list);
  });
const press = (name: string | RegExp) => fireEvent.press(screen.getByRole("button", { name }));
const wait = (milliseconds: number) => act(() => jest.advanceTimersByTime(milliseconds));
const names = () => screen.UNSAFE_queryAllByType(PrescriptionItem).map(({ props }) => props.prescription.uniqueRxId);

test("what can be ordered stays on top of every sort, and an empty list offers no checkout", () => {
  open(
    <ActionablePrescriptions />,
    samplePrescription("Early", { eligibility: {}, fulfilledBy: "Alpha", isSpecialty: true }),
    samplePrescription("Nowhere", { fulfilledBy: undefined }),
    samplePrescription("Gamma", { fulfilledBy: "Gamma" }),
    samplePrescription("Renew", {
      eligibility: {},
      fulfilledBy: "beta",
      refillStatus: "",
      renewStatus: "Available now",
    }),
  );
  screen.getByText("4 prescriptions in the last 6 months.");
  screen.getByText(/This is the amount we estimate/);
  press("Sort");
  press(/^Fulfilling Pharmacy Name/);
  press("Done");
  // By pharmacy alone Early (Alpha) would lead. It has neither eligibility nor a renew status, so
  // it follows the three that can be ordered: beta, Gamma, then the one without a pharmacy.
  expect(names()).toEqual(["Renew", "Gamma", "Nowhere", "Early"]);

  fireEvent.changeText(screen.getByPlaceholderText("Search"), "q");
  wait(1000);
  screen.getByText(/^Change the date filter/);
  expect(screen.queryByText(/Checkout|HIPAA/)).toBeNull();
});

test("a row leads to the automatic refills, and its check box to checkout", () => {
  const autoPrescriptionPreferences = {
    isAutoRefillEligible: true,
    isAutoRefillEnrolled: true,
    isAutoRenewEligible: true,
  };
  const { moves } = open(
    <ActionablePrescriptions />,
    samplePrescription("Lipitor", { autoPrescriptionPreferences }),
    samplePrescription("Secret", { drugInfo: { isSensitive: true, name: "Secret" }, eligibility: {} }),
  );
  // Enrolled in refills gives "Manage"; eligible for renewals but not enrolled gives "Enroll".
  expect(screen.getAllByText(/Auto Re/).map(({ props }) => props.children)).toEqual([
    "Manage Auto Refill",
    "Enroll in Auto Renew",
  ]);
  screen.getByText(/^To order a refill, please call/);
  press("Enroll in Auto Renew");
  expect(screen.getByRole("button", { name: "Checkout" })).toBeDisabled();
  // `getByRole` fails on two matches, so this also proves that Secret, which can't be ordered, has
  // no check box.
  fireEvent.press(screen.getByRole("checkbox"));
  expect(screen.getByRole("checkbox", { name: "Select to add or remove Lipitor from the cart" })).toBeChecked();
  screen.getByText("Estimated subtotal: $3.00");
  press("Checkout");
  expect(moves).toEqual(["manageAutoPressed", "checkoutPressed"]);
});

const SWITCH = "Switch to a 90-day supply";
const saving = (opportunityType: string) => samplePrescription("Zocor", { opportunity: { opportunityType } });

test.each([
  ["ChannelChoice", "savingOpportunityHomeDeliveryPressed"],
  ["RXM90", "savingsOpportunityPressed"],
])("an opportunity %s raises %s, and is confirmed for 15 seconds", (type, action) => {
  const prescription = saving(type);
  const { appContext, moves } = open(<NonActionablePrescriptions />, prescription, samplePrescription("Plain"));
  press(SWITCH);
  expect([moves, appContext.state.savingOpportunityPrescription]).toEqual([[action], prescription]);
  // `void` drops what the action returns, so `act` gets a synchronous callback and needs no
  // `await`.
  act(() => void appContext.appStateActions.savingOpportunity.setProcessedPrescription(prescription));
  wait(14000);
  screen.getByText(/^Success!/);
  wait(1000);
  // At 14 + 1 = 15 seconds the confirmation is gone, and the offer doesn't come back in its place.
  expect(screen.queryByText(/^Success!|^Switch/)).toBeNull();
});

test("a declined opportunity is confirmed with a number to call, and forgotten even when the list is gone", () => {
  const { appContext, unmount } = open(<NonActionablePrescriptions />, saving("Choice"));
  act(() => void appContext.appStateActions.savingOpportunity.setOptedOutPrescriptionId("Zocor"));
  screen.getByText(/^OK, we've got it.*contact us at .*\d{4}\.$/);
  expect(screen.queryByText(SWITCH)).toBeNull();
  wait(14000);
  expect(appContext.state.optedOutPrescriptionId).toBe("Zocor");
  // Unmounted after 14 of the 15 seconds: the id must still be cleared on time, so the timer can't
  // end with the component.
  unmount();
  wait(1000);
  expect(appContext.state.optedOutPrescriptionId).toBe("");
});
