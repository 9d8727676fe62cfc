/*
 * Supplies the pages for saving opportunities, from the first offer through home delivery or
 * retail pickup to a confirmation. Pages raise actions, the table at the end turns each into a
 * route, and the search stacks get a getNext function that names the action to follow. Choices are
 * carried in two ways: the prescription, the pharmacy and the address live in the app's state,
 * while forms and confirmations receive theirs as action parameters. The savings pages, shared
 * forms and confirmations all end up in one flat set of routes.
 */
import { BaseComponent } from "../../../app/base/BaseComponent";
import type { MedicaidAppContext } from "../../../app/context/MedicaidAppContext";
import { MedicalProfile } from "../../../features/common/medicalProfile/MedicalProfile";
import { ChangePharmacyPaymentMethod } from "../../../features/payments/methods/picker/ChangePharmacyPaymentMethod";
import { OptOut } from "../../../features/prescriptions/savings/chooser/OptOut";
import { SavingOpportunity } from "../../../features/prescriptions/savings/chooser/SavingOpportunity";
import { HomeDeliveryConfirmation } from "../../../features/prescriptions/savings/confirmation/HomeDeliveryConfirmation";
import { RetailPickupConfirmation } from "../../../features/prescriptions/savings/confirmation/RetailPickupConfirmation";
import { HomeDelivery } from "../../../features/prescriptions/savings/homeDelivery/HomeDelivery";
import { RetailPickup } from "../../../features/prescriptions/savings/retail/RetailPickup";
import { RetailReviewOrder } from "../../../features/prescriptions/savings/retail/RetailReviewOrder";
import { ContactInfoEmailAddressFields } from "../../../features/profile/contact/email/ContactInfoEmailAddressFields";
import { PharmacyVoiceNumber } from "../../../features/profile/contact/voice/PharmacyVoiceNumber";
import { PrescriptionsActions as Actions, SavingOpportunityActions } from "../../../navigation/actions";
import { given } from "../../../navigation/stacks/given";
import { help } from "../../../navigation/stacks/screens/help";
import { type Address, OpportunityType } from "../../../types";
import { EmailType } from "../../../types/middleware/member";
import { prescriberStack, storeStack } from "./searchStacks";
import { addressRoutes, paymentFormRoutes, raise } from "./sharedRoutes";

/**
 * Turns the stored choices into props, so the review page shows the latest store and prescriber
 * after a change. Without a chosen prescription the prescriber is undefined and the render still
 * succeeds.
 */
class ReviewOfChoices extends BaseComponent {
  render() {
    const { savingOpportunityPrescription, selectedPharmacy } = this.appState;
    return (
      <RetailReviewOrder prescriber={savingOpportunityPrescription?.prescriber} selectedToPharmacy={selectedPharmacy} />
    );
  }
}

/** The profile's forms for the pharmacy's contact details, as pages. */
function contactRoutes(context: MedicaidAppContext) {
  // Shared by both forms as the way out without saving. It goes back one page, whichever page
  // opened the form.
  const onLeave = () => context.getNavigationHandler().navigateBack();
  // What happens after a save is decided by the page that opened the form: it sends a callback
  // along with the action. The forms stay unaware of the savings pages in this way.
  return {
    SwitchEmailAddress: given<SavingOpportunityActions.UPDATE_EMAIL_ADDRESS_PRESSED>(
      () => ContactInfoEmailAddressFields,
      ({ emailAddress, onPressSaveNavigation }) => ({
        emailAddress,
        onLeave,
        // The form reports two values and only the second, the saved address, is passed on. The
        // callback is optional, and without one nothing is called. The phone form below needs no
        // such adapter and gets the callback directly.
        onSaved: (_: string, saved: string) => onPressSaveNavigation?.(saved),
        type: EmailType.PHARMACY,
      }),
    ),
    SwitchPhoneNumber: given<SavingOpportunityActions.UPDATE_TEXT_NUMBER_PRESSED>(
      () => PharmacyVoiceNumber,
      ({ onPressSaveNavigation, voiceNumber }) => ({
        onLeave,
        onSaved: onPressSaveNavigation,
        title: context.labels.pharmacy.homeDelivery.phone.text,
        voiceInput: voiceNumber,
      }),
    ),
  };
}

/**
 * A separate export because the flow also uses the keys to take the back button and the swipe from
 * these pages. Two routes show the same pickup page. The first passes a finished request body on;
 * the second builds one from single values: a date, a time and a pharmacy become one entry in
 * orderDetails plus pharmacyInfo. The action spells the time pickUpTime, and it is renamed to the
 * pickupTime that the body uses.
 */
export const confirmationRoutes = {
  HomeDeliveryConfirmation: () => HomeDeliveryConfirmation,
  RetailPickupConfirmation: given<Actions.SAVING_OPPORTUNITY_RETAIL_PICKUP_CONFIRMATION_PRESSED>(
    () => RetailPickupConfirmation,
    ({ retailRequestBody }) => ({ retailRequestBody }),
  ),
  RetailReviewConfirmation: given<SavingOpportunityActions.RETAIL_ORDER_PICKUP_CONFIRMATION_PRESSED>(
    () => RetailPickupConfirmation,
    ({ pickupDate, pickUpTime: pickupTime, transferToPharmacy: pharmacyInfo }) => ({
      retailRequestBody: { orderDetails: [{ pickupDate, pickupTime }], pharmacyInfo },
    }),
  ),
};

/**
 * Joins the shared routes with the savings pages. The context is needed by the forms and search
 * stacks, and by toLastStep for the prescription in the state.
 */
export function savingsRoutes(context: MedicaidAppContext) {
  const toHomeDelivery = () => Actions.SAVING_OPPORTUNITY_HOME_DELIVERY_PRESSED;
  // Changing the store or the prescriber from the review leads back to it through this action.
  // toLastStep below returns the same action for type RXM90, which opens RetailReviewOrder.
  // Another type, or no chosen prescription at all, gives the submit action and so opens
  // RetailPickup. It must stay a function, because the prescription is chosen after the stack has
  // been built.
  const toReview = () => Actions.SAVING_OPPORTUNITY_RETAIL_SELECT_PRESSED;
  // A pickup has two last pages. The sample member meets the full review with an opportunity of type RXM90.
  const toLastStep = () =>
    context.state.savingOpportunityPrescription?.opportunity.opportunityType === OpportunityType.RXM90
      ? toReview()
      : Actions.SAVING_OPPORTUNITY_RETAIL_SUBMIT_PRESSED;
  // Given to the shared address routes so that saving continues the home delivery. The address is
  // handed to the state first, and the action then opens HomeDelivery through the table below.
  const onSaveAddress = (address: Address) => {
    context.appStateActions.address.setSelectedAddress(address);
    raise(context, toHomeDelivery());
  };
  // In an object the later key wins, so a route written out below takes precedence over one of the
  // same name from these groups.
  return {
    ...addressRoutes(context, onSaveAddress),
    ...confirmationRoutes,
    ...contactRoutes(context),
    ...paymentFormRoutes,
    ChangePharmacyPaymentMethod: () => ChangePharmacyPaymentMethod,
    // Receives no props. It is also where two other paths end: saving an address, and choosing a
    // prescriber in the stack below.
    HomeDelivery: () => HomeDelivery,
    HomeDeliveryPrescriber: prescriberStack(context, { getNext: toHomeDelivery }),
    OptOut: () => OptOut,
    // The shorter of the two last pages of a pickup.
    RetailPickup: () => RetailPickup,
    RetailPrescriber: prescriberStack(context, { getNext: toLastStep, isRetailStep: true }),
    // The full review. It uses the wrapper above because RetailReviewOrder expects the prescriber
    // and the pharmacy as props.
    RetailReviewOrder: () => ReviewOfChoices,
    RetailStore: storeStack(context, {
      // The first step of a pickup: the store is followed by RetailPrescriber, and that stack
      // continues with toLastStep. ReviewStore searches too, but returns to the review at once,
      // without the prescriber step.
      getNext: () => Actions.SAVING_OPPORTUNITY_RETAIL_PRESCRIBER_SELECT_PRESSED,
      isRetailStep: true,
    }),
    ReviewPrescriber: prescriberStack(context, { getNext: toReview }),
    ReviewStore: storeStack(context, { getNext: toReview }),
    // The start of the savings pages. Cancelling the opt-out returns here, while submitting it
    // leads to the lists of prescriptions.
    SavingOpportunity: () => SavingOpportunity,
    SwitchContactUs: help.ContactUs,
    SwitchMedicalProfile: given<SavingOpportunityActions.UPDATE_MEDICAL_PROFILE_PRESSED>(
      () => MedicalProfile,
      ({ onSubmitMedicalProfile }) => ({ onSubmitMedicalProfile }),
    ),
  };
}

/**
 * Several actions can share a route: email, phone and medical profile each have one action for
 * retail and one for general use. Both actions of such a pair have to carry the same parameters,
 * because the route reads them by name. For a pickup the path is RETAIL_SEARCH to RetailStore,
 * RETAIL_PRESCRIBER_SELECT to RetailPrescriber, then RETAIL_SELECT or RETAIL_SUBMIT. Cancelling
 * home delivery or retail leaves for GeneralPrescriptions, a route that the surrounding flow
 * defines.
 */
export const savingsRoutesByAction = {
  [Actions.CHANGE_ADDRESS_PRESSED]: "ReviewOrderAddressListing",
  [Actions.SAVING_OPPORTUNITY_HOME_DELIVERY_CANCEL_PRESSED]: "GeneralPrescriptions",
  [Actions.SAVING_OPPORTUNITY_HOME_DELIVERY_CONFIRMATION_PRESSED]: "HomeDeliveryConfirmation",
  [Actions.SAVING_OPPORTUNITY_HOME_DELIVERY_PRESCRIBER_SEARCH_RESULT_PRESSED]: "PrescriberResults",
  [Actions.SAVING_OPPORTUNITY_HOME_DELIVERY_PRESCRIBER_SELECT_PRESSED]: "HomeDeliveryPrescriber",
  [Actions.SAVING_OPPORTUNITY_HOME_DELIVERY_PRESSED]: "HomeDelivery",
  [Actions.SAVING_OPPORTUNITY_OPTOUT_CANCEL_PRESSED]: "SavingOpportunity",
  [Actions.SAVING_OPPORTUNITY_OPTOUT_PRESSED]: "OptOut",
  [Actions.SAVING_OPPORTUNITY_OPTOUT_SUBMIT_PRESSED]: "GeneralPrescriptions",
  [Actions.SAVING_OPPORTUNITY_PRESSED]: "SavingOpportunity",
  [Actions.SAVING_OPPORTUNITY_RETAIL_CANCEL_PRESSED]: "GeneralPrescriptions",
  [Actions.SAVING_OPPORTUNITY_RETAIL_CHANGE_PHARMACY_PRESSED]: "ReviewStore",
  [Actions.SAVING_OPPORTUNITY_RETAIL_PICKUP_CONFIRMATION_PRESSED]: "RetailPickupConfirmation",
  [Actions.SAVING_OPPORTUNITY_RETAIL_PRESCRIBER_SEARCH_PRESSED]: "ReviewPrescriber",
  [Actions.SAVING_OPPORTUNITY_RETAIL_PRESCRIBER_SELECT_PRESSED]: "RetailPrescriber",
  [Actions.SAVING_OPPORTUNITY_RETAIL_SEARCH_PRESSED]: "RetailStore",
  [Actions.SAVING_OPPORTUNITY_RETAIL_SELECT_PRESSED]: "RetailReviewOrder",
  [Actions.SAVING_OPPORTUNITY_RETAIL_SUBMIT_PRESSED]: "RetailPickup",
  [Actions.SAVING_OPPORTUNITY_RETAIL_UPDATE_EMAIL_ADDRESS_PRESSED]: "SwitchEmailAddress",
  [Actions.SAVING_OPPORTUNITY_RETAIL_UPDATE_PHONE_NUMBER_PRESSED]: "SwitchPhoneNumber",
  [SavingOpportunityActions.CONTACT_US_LINK_PRESSED]: "SwitchContactUs",
  [SavingOpportunityActions.RETAIL_ORDER_PICKUP_CONFIRMATION_PRESSED]: "RetailReviewConfirmation",
  [SavingOpportunityActions.RETAIL_UPDATE_MEDICAL_PROFILE_PRESSED]: "SwitchMedicalProfile",
  [SavingOpportunityActions.UPDATE_EMAIL_ADDRESS_PRESSED]: "SwitchEmailAddress",
  [SavingOpportunityActions.UPDATE_MEDICAL_PROFILE_PRESSED]: "SwitchMedicalProfile",
  [SavingOpportunityActions.UPDATE_TEXT_NUMBER_PRESSED]: "SwitchPhoneNumber",
};
