/*
 * Tries the general pieces of the review and the offer of automatic refills, each opened with one
 * LIPITOR refill in the cart. Buttons are pressed by their visible text, and the outcome is read
 * from the app state, from `moves` or from the last call of `onDisabledContinue`. Pieces that can
 * hold up the order are first seen blocking and then, once the missing data is there, releasing
 * it.
 */
import { act, screen, waitFor } from "@testing-library/react-native";
import type { ReactElement } from "react";
import { samplePrescription } from "../../../../gallery/samplePrescription";
import { ManageAutoActions, ReviewOrderActions } from "../../../../navigation/actions";
import type { Answers } from "../../../../testing/answers";
import { openScreen } from "../../../../testing/openScreen";
import { initialCart } from "../../../../types";
import { AutoEnrollmentOffer } from "../../confirmation/AutoEnrollmentOffer";
import { press } from "../../testing/openCheckout";
import { MedicalProfiles } from "./MedicalProfiles";
import { OrderSummary } from "./OrderSummary";
import { PrescriptionList } from "./PrescriptionList";
import { ReviewOrderLinks } from "./ReviewOrderLinks";

const refill = samplePrescription("LIPITOR");

/**
 * Toggling adds the refill, as the cart doesn't hold it yet. `void` drops whatever the action
 * returns.
 */
const open = (piece: ReactElement, answers?: Answers) =>
  openScreen(piece, answers, (appContext) => void appContext.appStateActions.cart.togglePrescription(refill));

test("the summary holds the order up until the member has an e-mail address", async () => {
  const onDisabledContinue = jest.fn();
  const { appContext, comeBack, moves } = open(<OrderSummary onDisabledContinue={onDisabledContinue} />, {
    GET_MEMBER_PREFERENCES: { memberPreferences: [] },
  });
  await screen.findByText("You must have an email address on file to place an order.");
  expect(onDisabledContinue).toHaveBeenLastCalledWith(true);
  // The spy has to be in place before the press, or the event would be missed.
  const track = jest.spyOn(appContext.getAnalyticsService(), "track");
  await press("Add Email");
  expect(moves).toEqual([ReviewOrderActions.ADD_OR_EDIT_EMAIL_PRESSED]);
  expect(track).toHaveBeenCalledWith(expect.anything(), "Add Email Link Pressed");

  const commercialSettings = { emailAddress: "new@example.com" };
  // From here on `execute` gives this same answer whatever is asked, so the settings read on
  // coming back contain the new address.
  jest.spyOn(appContext.getServiceExecutor(), "execute").mockResolvedValue({ commercialSettings });
  comeBack();
  await screen.findByText("new@example.com");
  screen.getByText("Your email has been added.");
  expect(onDisabledContinue).toHaveBeenLastCalledWith(false);
});

test("looking at the prescriptions keeps the cart; canceling empties it, after a question", async () => {
  const { appContext, moves } = open(<ReviewOrderLinks />);
  await press("View Prescriptions");
  await press("Cancel Order");
  await press("No");
  // Checked after "No", to show that neither looking at the list nor backing out of the question
  // touches the cart.
  expect(appContext.state.prescriptionCart.pharmacy.prescriptionRefills).toEqual([refill]);
  await press("Cancel Order");
  await press("Yes, Cancel Order");
  expect(appContext.state.prescriptionCart).toEqual(initialCart);
  expect(moves).toEqual([ReviewOrderActions.VIEW_PRESCRIPTIONS_PRESSED, ReviewOrderActions.CANCEL_ORDER_PRESSED]);
});

test("a row names the member and is removed after a question", async () => {
  const { appContext } = open(<PrescriptionList isSpecialty prescriptions={[refill]} />);
  screen.getByText("1 specialty refill in your cart");
  screen.getByText("For: Maria Lopez");
  await press("Remove prescription, LIPITOR");
  await press("Yes, Remove from Order");
  // With its last prescription gone, the cart must equal a new one in all its parts, not just have
  // empty lists.
  expect(appContext.state.prescriptionCart).toEqual(initialCart);
});

test("only the profiles of members in the order must be complete", async () => {
  const onDisabledContinue = jest.fn();
  const { appContext, paramsOf } = open(<MedicalProfiles onDisabledContinue={onDisabledContinue} />);
  const own = { allergies: [], diagnoses: [], memberDetails: refill.prescribedTo };
  // Theo has no prescription in the cart. His profile comes first in the list and stays incomplete
  // throughout, so a check that looked at all profiles, or simply at the first, would fail.
  const other = { ...own, memberDetails: { firstName: "Theo" } };
  const { setMedicalProfiles } = appContext.appStateActions.medicalProfiles;
  await act(() => setMedicalProfiles([other, own]));
  expect(onDisabledContinue).toHaveBeenLastCalledWith(true);
  await press("Add Profile");
  // The button must open the profile of the member in the order, although it is second in the
  // list.
  expect(paramsOf(ReviewOrderActions.REVIEW_ORDER_VIEW_MEDICAL_PROFILE_PRESSED)).toEqual({
    selectedMedicalProfile: own,
  });
  // Completing `own` is enough to release the order. Before this, the absent `isCompleted` counted
  // as incomplete.
  await act(() => setMedicalProfiles([other, { ...own, isCompleted: true }]));
  await waitFor(() => expect(onDisabledContinue).toHaveBeenLastCalledWith(false));
});

test("automatic refills are offered where a prescription is eligible and not yet enrolled", async () => {
  // Eligible for both programs but already enrolled in renewal, so just the refill offer may
  // remain.
  const preferences = { isAutoRefillEligible: true, isAutoRenewEligible: true, isAutoRenewEnrolled: true };
  const eligible = samplePrescription("ZOCOR", { autoPrescriptionPreferences: preferences });
  const { moves } = open(<AutoEnrollmentOffer prescriptions={[refill, eligible]} />);
  // One pattern rules out two things: the prescription without an offer, and the program that is
  // already joined.
  expect(screen.queryByText(/^(LIPITOR|Enroll in Auto Renew)$/)).toBeNull();
  await press("Enroll Now");
  await press("Enroll in Auto Refill");
  // The two buttons must each report a save, which makes two equal moves.
  expect(moves).toEqual([ManageAutoActions.SAVE_PRESSED, ManageAutoActions.SAVE_PRESSED]);
});
