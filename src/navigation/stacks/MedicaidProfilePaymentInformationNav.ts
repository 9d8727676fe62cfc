/*
 * Builds the payment part of the profile: an overview page, the pharmacy and specialty payment
 * methods, and a page to edit a card. The edit page is wrapped in given, whose function picks
 * editablePaymentMethod and onSaveRoute out of the action's parameters, so a further field has to
 * be added there before the page can receive it.
 */
import type { AppContextInterface } from "../../app/base/AppContextInterface";
import type { ManageAutoActions } from "../actions";
import { createStack } from "../tree/createNavigators";
import { given } from "./given";
import { titleHeader } from "./headers";
import { payments } from "./screens/payments";

export const MedicaidProfilePaymentInformationNav = (context: AppContextInterface) =>
  createStack({
    first: "PaymentInformation",
    routes: {
      PaymentInformation: payments.MedicaidPaymentInformation,
      // This action has the same text as the profile's own.
      ProfileEditCreditCard: given<ManageAutoActions.EDIT_CREDIT_CARD_PRESSED>(
        payments.EditPaymentMethod,
        ({ editablePaymentMethod, onSaveRoute }) => ({ editablePaymentMethod, onSaveRoute }),
      ),
      ProfilePharmacyPaymentMethod: payments.MedicaidPaymentMethod,
      ProfileSpecialtyPaymentMethod: payments.SpecialtyPaymentMethod,
    },
    header: (header) => titleHeader(header),
    titles: () => {
      // Editing a card keeps the pharmacy title, so ProfileEditCreditCard and
      // ProfilePharmacyPaymentMethod look like one place to the member.
      const { paymentInformation, pharmacyPaymentMethods, specialtyPaymentMethods } = context.labels.profile.navigator;
      return {
        PaymentInformation: paymentInformation,
        ProfileEditCreditCard: pharmacyPaymentMethods,
        ProfilePharmacyPaymentMethod: pharmacyPaymentMethods,
        ProfileSpecialtyPaymentMethod: specialtyPaymentMethods,
      };
    },
  });
