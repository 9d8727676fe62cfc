/*
 * Lines up pieces of checkout on one scrolling page, fed by a cart that prepare fills with sample
 * prescriptions. Prepare requests a profile, an address and a payment method, then stores them and
 * the prescriptions in the app's state. The page reads the cart from that state and divides it
 * into pharmacy and specialty prescriptions. The confirmation and the medical profile are separate
 * pages of the same stack.
 */
import { ScrollView } from "react-native";
import { BaseComponent } from "../../app/base/BaseComponent";
import { AutoEnrollmentOffer } from "../../features/checkout/confirmation/AutoEnrollmentOffer";
import { AddressCheck } from "../../features/checkout/review/general/AddressCheck";
import { ContinueOrSubmitOrder } from "../../features/checkout/review/general/ContinueOrSubmitOrder";
import { MedicalProfiles } from "../../features/checkout/review/general/MedicalProfiles";
import { OrderSummary } from "../../features/checkout/review/general/OrderSummary";
import { POBoxAlerts } from "../../features/checkout/review/general/POBoxAlerts";
import { PrescriptionList } from "../../features/checkout/review/general/PrescriptionList";
import { ReviewOrderLinks } from "../../features/checkout/review/general/ReviewOrderLinks";
import { SpecialtyOrderCheck } from "../../features/checkout/review/general/SpecialtyOrderCheck";
import { StepAlerts } from "../../features/checkout/review/general/StepAlerts";
import { ReviewOrderScreen } from "../../features/checkout/review/ReviewOrderScreen";
import { ReviewOrderActions } from "../../navigation/actions";
import { titleHeader } from "../../navigation/stacks/headers";
import { checkout } from "../../navigation/stacks/screens/checkout";
import { prescriptions } from "../../navigation/stacks/screens/prescriptions";
import { createStack } from "../../navigation/tree/createNavigators";
import { GET_ADDRESSES, GET_MEDICAL_PROFILES, GET_PAYMENT_ACCOUNTS } from "../../network/endpoints";
import { PrescriptionCartCheckout } from "../../types";
import { samplePrescription } from "../samplePrescription";
import type { Flow } from "./Flow";

/**
 * Several pieces require a callback for a blocked Continue. On this page nothing has to react to
 * it.
 */
const ignore = () => {};
/**
 * The preference marks it as eligible for automatic refill. Its prescribedTo is used again in
 * prepare, where it becomes the owner of the medical profile.
 */
const refill = samplePrescription("ATORVASTATIN", { autoPrescriptionPreferences: { isAutoRefillEligible: true } });
const renewal = samplePrescription("METFORMIN", {
  eligibility: { renew: true },
  refillStatus: "",
  renewStatus: "Available now",
});
/**
 * With two drugs, removing one still leaves the specialty list with an entry.
 */
const specialty = ["HUMIRA", "ENBREL"].map((name) => samplePrescription(name, { isSpecialty: true }));
/**
 * The success flag and the error flags are true together, which describes an order that went
 * through only in part. The first StepAlerts gets it; the second is given no error.
 */
const partialError = { isPartialError: true, isPBMError: true, isTransactionSuccess: true };

/**
 * Wraps the cart anew on each render, so the lists follow the state. The pharmacy list is used
 * twice, for the review and for the enrollment offer, and both show the same selection.
 */
class Pieces extends BaseComponent {
  render() {
    const { selectedPharmacyPrescriptions, selectedSpecialtyPrescriptions } = new PrescriptionCartCheckout(
      this.appState.prescriptionCart,
    );
    return (
      <ScrollView>
        <StepAlerts pharmacyPartialError={partialError} step={ReviewOrderScreen.REVIEW_PHARMACY} />
        <AddressCheck onDisabledContinue={ignore} />
        {/* Sample data passes every address, so the check above stays silent. */}
        <POBoxAlerts shipsWithColdPack />
        <PrescriptionList prescriptions={selectedPharmacyPrescriptions} />
        <StepAlerts step={ReviewOrderScreen.SPECIALTY_QUESTIONS} />
        <PrescriptionList isSpecialty prescriptions={selectedSpecialtyPrescriptions} />
        <SpecialtyOrderCheck onDisabledContinue={ignore} />
        <MedicalProfiles onDisabledContinue={ignore} />
        <OrderSummary onDisabledContinue={ignore} />
        <ContinueOrSubmitOrder />
        <ReviewOrderLinks isUpdateMedicalProfileVisible />
        <AutoEnrollmentOffer prescriptions={selectedPharmacyPrescriptions} />
      </ScrollView>
    );
  }
}

/** The pieces of checkout that this brand doesn't show, on one page. Remove a specialty drug to see its alert. */
export const generalCheckout = (): Flow => ({
  createStack: (context) =>
    createStack({
      first: "GeneralCheckout",
      routes: {
        Confirmation: checkout.MedicaidConfirmation,
        GeneralCheckout: () => Pieces,
        ReviewOrderMedicalProfile: prescriptions.MedicalProfile,
      },
      // Goes by the position in the stack and not by a route name. With GeneralCheckout alone the
      // index is 0 and there is no back button; with one page opened on top it is 1 and the button
      // appears.
      header: (header) => titleHeader(header, { isBackButtonVisible: header.navigation.state.index > 0 }),
      titles: () => {
        const { reviewOrderTitle } = context.labels.pharmacy.navigation;
        return {
          Confirmation: reviewOrderTitle,
          GeneralCheckout: reviewOrderTitle,
          ReviewOrderMedicalProfile: reviewOrderTitle,
        };
      },
    }),
  routesByAction: { [ReviewOrderActions.ADD_OR_EDIT_EMAIL_PRESSED]: "ContactInfoEmailAddresses" },
  // The requests run one after another, and the first entry of each answer is taken. An empty
  // answer gives undefined: the profile below would then hold memberDetails alone, and the address
  // or payment method would be stored as undefined.
  async prepare(context) {
    const executor = context.getServiceExecutor();
    const [profile] = await executor.execute(GET_MEDICAL_PROFILES);
    const [address] = await executor.execute(GET_ADDRESSES);
    const [paymentMethod] = await executor.execute(GET_PAYMENT_ACCOUNTS);
    const { cart, medicalProfiles } = context.appStateActions;
    // memberDetails comes after the spread so that it replaces the profile's own. The profile then
    // belongs to the same member as the refill in the cart.
    await medicalProfiles.setMedicalProfiles([{ ...profile, memberDetails: refill.prescribedTo }]);
    // The cart receives all four prescriptions in one call. Each change to the state is awaited,
    // so the next one starts after it has finished and a failure stops the rest.
    await cart.togglePrescriptions([refill, renewal, ...specialty]);
    await cart.setDeliveryAddress(address);
    // Pharmacy and specialty orders keep separate delivery addresses, so the same address is
    // stored for both.
    await cart.setDeliveryAddressSpecialty(address);
    await cart.setPaymentMethod(paymentMethod);
  },
});
