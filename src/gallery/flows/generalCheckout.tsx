import { ScrollView } from "react-native";
import { BaseComponent } from "../../app/base/BaseComponent";
import { AutoEnrollmentOffer } from "../../features/checkout/confirmation/AutoEnrollmentOffer";
import { MedicalProfiles } from "../../features/checkout/review/general/MedicalProfiles";
import { OrderSummary } from "../../features/checkout/review/general/OrderSummary";
import { PrescriptionList } from "../../features/checkout/review/general/PrescriptionList";
import { ReviewOrderLinks } from "../../features/checkout/review/general/ReviewOrderLinks";
import { ReviewOrderActions } from "../../navigation/actions";
import { titleHeader } from "../../navigation/stacks/headers";
import { prescriptions } from "../../navigation/stacks/screens/prescriptions";
import { createStack } from "../../navigation/tree/createNavigators";
import { GET_MEDICAL_PROFILES } from "../../network/endpoints";
import { PrescriptionCartCheckout } from "../../types";
import { samplePrescription } from "../samplePrescription";
import type { Flow } from "./Flow";

const ignore = () => {};
const refill = samplePrescription("ATORVASTATIN", { autoPrescriptionPreferences: { isAutoRefillEligible: true } });
const renewal = samplePrescription("METFORMIN", {
  eligibility: { renew: true },
  refillStatus: "",
  renewStatus: "Available now",
});

class Pieces extends BaseComponent {
  render() {
    const { selectedPharmacyPrescriptions } = new PrescriptionCartCheckout(this.appState.prescriptionCart);
    return (
      <ScrollView>
        <PrescriptionList prescriptions={selectedPharmacyPrescriptions} />
        <MedicalProfiles onDisabledContinue={ignore} />
        <OrderSummary onDisabledContinue={ignore} />
        <ReviewOrderLinks isUpdateMedicalProfileVisible />
        <AutoEnrollmentOffer prescriptions={selectedPharmacyPrescriptions} />
      </ScrollView>
    );
  }
}

/** The pieces of checkout that this brand doesn't show, on one page. */
export const generalCheckout = (): Flow => ({
  createStack: (context) =>
    createStack({
      first: "GeneralCheckout",
      routes: { GeneralCheckout: () => Pieces, ReviewOrderMedicalProfile: prescriptions.MedicalProfile },
      header: (header) => titleHeader(header, { isBackButtonVisible: header.navigation.state.index > 0 }),
      titles: () => {
        const { reviewOrderTitle } = context.labels.pharmacy.navigation;
        return { GeneralCheckout: reviewOrderTitle, ReviewOrderMedicalProfile: reviewOrderTitle };
      },
    }),
  routesByAction: { [ReviewOrderActions.ADD_OR_EDIT_EMAIL_PRESSED]: "ContactInfoEmailAddresses" },
  async prepare(context) {
    const [profile] = await context.getServiceExecutor().execute(GET_MEDICAL_PROFILES);
    const { cart, medicalProfiles } = context.appStateActions;
    await medicalProfiles.setMedicalProfiles([{ ...profile, memberDetails: refill.prescribedTo }]);
    await cart.togglePrescriptions([refill, renewal]);
  },
});
