/*
 * Lays out the confirmation from the cart it is given. A PrescriptionCartCheckout around that cart
 * tells which prescriptions are selected, and the specialty and pharmacy halves are each drawn
 * only if they have some. Within a half come the address, delivery and payment cards, then the
 * refills and the renewals. The view keeps no state: dismissing the banner and leaving the screen
 * go through callbacks.
 */
import { ScrollView, type TextStyle, type ViewStyle } from "react-native";
import { StyledComponent, type StyleFunction } from "../../../app/base/StyledComponent";
import { type PrescriptionCart, PrescriptionCartCheckout } from "../../../types";
import { BodyCopy, H1, PrimaryButton } from "../../../ui";
import { MenuSectionHeader } from "../../../ui/menuPages/MenuSectionHeader";
import { MedicaidShippingAddressInfo } from "../../common/orderCards";
import { ScreenLevelTitledAlert } from "../review/ScreenLevelTitledAlert";
import {
  MedicaidDeliveryDateCardDisplayOnly,
  MedicaidPaymentInfo,
  MedicaidPaymentInfoNotRequired,
  MedicaidShippingOptionsInfo,
  MedicaidStorePickupCard,
  SummaryCards,
} from "../review/summary";
import { StepSection } from "../steps/StepSection";
import { OrderedPrescriptions } from "./OrderedPrescriptions";

interface ConfirmationStyle {
  button: ViewStyle;
  header: ViewStyle;
  rootContainer: ViewStyle;
  subtitle: TextStyle;
}

const defaultStyle: StyleFunction<ConfirmationStyle> = ({ colorSchema }) => ({
  button: { marginVertical: 30 },
  header: { marginBottom: 20, marginTop: 30 },
  rootContainer: { backgroundColor: colorSchema.pages.backgroundColor, flex: 1 },
  subtitle: { marginTop: 8 },
});

interface Props {
  /** The order, with only the prescriptions that were received. */
  cart: PrescriptionCart;
  /**
   * Also true when nothing at all was received.
   */
  hasPartialError: boolean;
  /**
   * The parent has to answer by passing `hasPartialError` as false, since the view doesn't hide
   * the banner itself.
   */
  onDismissBanner: () => void;
  onPressReturnToPharmacy: () => void;
}

export class MedicaidConfirmationView extends StyledComponent<Props, ConfirmationStyle> {
  name = "Confirmation";
  defaultStyle = defaultStyle;

  /**
   * The delivery address decides between delivery and pickup throughout: with one, the address
   * card and the delivery texts are shown; without one, the store card and the pickup texts. The
   * date card is told the same. Payment is shown as not required in either case.
   */
  private renderSpecialtyOrder({ cart, specialtyShipsWithColdPack }: PrescriptionCartCheckout) {
    const texts = this.labels.pharmacy.confirmation.specialty;
    // Refills and renewals are passed on without a check for empty lists, because
    // OrderedPrescriptions renders nothing for those.
    const { deliveryAddress, pickupAddress, prescriptionRefills, prescriptionRenewals, selectedShippingDate } =
      cart.specialty;
    return (
      <>
        <MenuSectionHeader text={texts.header} />
        <SummaryCards>
          {deliveryAddress ? (
            <MedicaidShippingAddressInfo hasColdPack={specialtyShipsWithColdPack} shippingAddress={deliveryAddress} />
          ) : (
            <MedicaidStorePickupCard storeAddress={pickupAddress} />
          )}
          <MedicaidDeliveryDateCardDisplayOnly isPickup={!deliveryAddress} selectedDate={selectedShippingDate} />
          <MedicaidPaymentInfoNotRequired isSpecialty />
        </SummaryCards>
        <OrderedPrescriptions
          labelSource={deliveryAddress ? texts.prescriptionsDelivery : texts.prescriptionsPickup}
          prescriptions={prescriptionRefills}
        />
        <OrderedPrescriptions labelSource={texts.renewPrescriptions} prescriptions={prescriptionRenewals} />
      </>
    );
  }

  /**
   * Unlike the specialty half, this one has no pickup. The payment method is shown only if
   * something is due for the pharmacy half: with a single prescription whose copay is 0.00, the
   * card says that no payment is required, even if a payment method was chosen.
   */
  private renderPharmacyOrder(checkout: PrescriptionCartCheckout) {
    const texts = this.labels.pharmacy.confirmation.pharmacy;
    const { deliveryAddress, paymentMethod, prescriptionRefills, prescriptionRenewals, selectedShippingOption } =
      checkout.cart.pharmacy;
    return (
      <>
        <MenuSectionHeader text={texts.header} />
        <SummaryCards>
          <MedicaidShippingAddressInfo hasColdPack={checkout.pbmShipsWithColdPack} shippingAddress={deliveryAddress} />
          <MedicaidShippingOptionsInfo selectedShippingOption={selectedShippingOption} />
          {checkout.pharmacyAmountDue > 0 ? (
            <MedicaidPaymentInfo paymentMethod={paymentMethod} />
          ) : (
            <MedicaidPaymentInfoNotRequired />
          )}
        </SummaryCards>
        <OrderedPrescriptions labelSource={texts.prescriptions} prescriptions={prescriptionRefills} />
        <OrderedPrescriptions labelSource={texts.renewPrescriptions} prescriptions={prescriptionRenewals} />
      </>
    );
  }

  render() {
    const { cart, hasPartialError, onDismissBanner, onPressReturnToPharmacy } = this.props;
    const { header, partialError, primaryButton, subheader } = this.labels.pharmacy.confirmation;
    const { style } = this;
    // Built from the received cart, not from the one in the app's state, which by now may hold the
    // failed prescriptions.
    const checkout = new PrescriptionCartCheckout(cart);
    // If nothing was received, there are no thanks and the banner can't be dismissed; otherwise
    // the screen could end up with nothing but its button.
    const isAnyReceived = checkout.selectedPrescriptions.length > 0;
    return (
      <ScrollView showsVerticalScrollIndicator={false} style={style.rootContainer}>
        {hasPartialError && (
          <ScreenLevelTitledAlert
            {...partialError}
            alertType="error"
            isDismissAlertDisabled={!isAnyReceived}
            onDismissAlert={onDismissBanner}
          />
        )}
        {isAnyReceived && (
          <StepSection style={style.header}>
            <H1>{header}</H1>
            <BodyCopy style={{ bodyCopy: style.subtitle }}>{subheader}</BodyCopy>
          </StepSection>
        )}
        {checkout.selectedSpecialtyPrescriptions.length > 0 && this.renderSpecialtyOrder(checkout)}
        {checkout.selectedPharmacyPrescriptions.length > 0 && this.renderPharmacyOrder(checkout)}
        <StepSection style={style.button}>
          <PrimaryButton onPress={onPressReturnToPharmacy} title={primaryButton} />
        </StepSection>
      </ScrollView>
    );
  }
}
