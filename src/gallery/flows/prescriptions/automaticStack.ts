/*
 * Builds the nested stack for automatic refills and renewals, with the page that manages them as
 * its start. The pages raise actions, and the table at the end says which route each one opens;
 * the flow that nests this stack adds that table to its own. Enrollment runs from a switch to
 * AutoRefill or AutoRenew, and saving a medical profile leads on to the terms.
 */
import type { MedicaidAppContext } from "../../../app/context/MedicaidAppContext";
import { MedicalProfile } from "../../../features/common/medicalProfile/MedicalProfile";
import { ChangeManageAutoPaymentMethod } from "../../../features/payments/methods/picker/ChangeManageAutoPaymentMethod";
import { AutoRefill, AutoRenew } from "../../../features/prescriptions/automatic/enrollment/AutoEnrollment";
import { EnrollmentTerms } from "../../../features/prescriptions/automatic/enrollment/EnrollmentTerms";
import { ManageAuto } from "../../../features/prescriptions/automatic/manage/ManageAuto";
import { LandingPageActions, ManageAutoActions } from "../../../navigation/actions";
import { titleHeader } from "../../../navigation/stacks/headers";
import { MedicaidTermsOfUseNav } from "../../../navigation/stacks/MedicaidTermsOfUseNav";
import { createStack } from "../../../navigation/tree/createNavigators";
import { addressRoutes, paymentFormRoutes } from "./sharedRoutes";

/**
 * The shared address routes are used without a save callback here, unlike in savingsRoutes, which
 * passes one to continue with home delivery.
 */
export const automaticStack = (context: MedicaidAppContext) =>
  createStack({
    first: "ManageAuto",
    routes: {
      // Automatic orders go to the default address, which the forms change.
      ...addressRoutes(context),
      ...paymentFormRoutes,
      // This page and AutoRenew are listed in withoutSwipe below, so a renamed route has to be
      // changed there too.
      AutoRefill: () => AutoRefill,
      AutoRenew: () => AutoRenew,
      ChangeManageAutoPaymentMethod: () => ChangeManageAutoPaymentMethod,
      EnrollmentMedicalProfile: () => MedicalProfile,
      EnrollmentTerms: () => EnrollmentTerms,
      EnrollmentTermsOfUse: MedicaidTermsOfUseNav(context),
      ManageAuto: () => ManageAuto,
    },
    header: (header) => titleHeader(header),
    // The computed key gives each page of this stack the same title, the shared address and
    // payment forms included.
    titles: ({ name }) => ({ [name]: context.labels.pharmacy.manageAutoView.headerTitle }),
    withoutSwipe: ["AutoRefill", "AutoRenew"],
  });

/**
 * Kept apart from the stack because the outer flow needs it: MANAGE_AUTO_PRESSED is raised before
 * this stack is open. Both edit actions lead to one payment form, and SAVE_PRESSED returns to the
 * start page. The targets for addresses and payments are names from the shared routes, so renaming
 * one there breaks the link here.
 */
export const automaticRoutesByAction = {
  [LandingPageActions.MANAGE_AUTO_PRESSED]: "ManageAuto",
  [ManageAutoActions.ADD_NEW_PAYMENT_PRESSED]: "AddPharmacyPaymentMethod",
  [ManageAutoActions.AUTO_REFILL_TOGGLE_SWITCHED]: "AutoRefill",
  [ManageAutoActions.AUTO_RENEW_TOGGLE_SWITCHED]: "AutoRenew",
  [ManageAutoActions.CHANGE_ADDRESS_PRESSED]: "ReviewOrderAddressListing",
  [ManageAutoActions.CHANGE_PRESSED]: "ChangeManageAutoPaymentMethod",
  [ManageAutoActions.EDIT_BANK_ACCOUNT_PRESSED]: "EditPharmacyPaymentMethod",
  [ManageAutoActions.EDIT_CREDIT_CARD_PRESSED]: "EditPharmacyPaymentMethod",
  [ManageAutoActions.MEDICAL_PROFILE_SAVE_PRESSED]: "EnrollmentTerms",
  [ManageAutoActions.MEDICAL_PROFILE_SETUP_PRESSED]: "EnrollmentMedicalProfile",
  [ManageAutoActions.SAVE_PRESSED]: "ManageAuto",
  [ManageAutoActions.TOU_PRESSED]: "EnrollmentTermsOfUse",
};
