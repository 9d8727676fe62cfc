/*
 * Lays out the specialty review from its props and reports presses through callbacks, keeping no
 * state of its own. The content grows in stages: without prescriptions there is only a notice,
 * without a method only the title and the radio buttons, and a chosen method adds the cards and
 * the prescription list. A failed load puts a retry block above the choice. Dates that are not yet
 * known are treated differently from an empty offer.
 */
import { type TextStyle, View, type ViewStyle } from "react-native";
import { StyledComponent, type StyleFunction } from "../../../../app/base/StyledComponent";
import { type PrescriptionCart, PrescriptionCartCheckout } from "../../../../types";
import { BodyCopy, H4, HorizontalRule, InlineAlert, RadioButtonGroup } from "../../../../ui";
import { MedicaidShippingAddressInfo } from "../../../common/orderCards";
import {
  MedicaidDeliveryDateCard,
  MedicaidPaymentInfoNotRequired,
  MedicaidStorePickupCard,
  PriceDisclaimer,
  SummaryCards,
} from "../../review/summary";
import { NotLoaded } from "../NotLoaded";
import { MedicaidReviewOrderPrescriptionList } from "../prescriptionList/MedicaidReviewOrderPrescriptionList";
import { StepSection } from "../StepSection";
import { StepTitle } from "../StepTitle";
import { getShippingAddress, type ShippingMethod } from "./specialtyReviewRules";

interface SpecialtyReviewStyle {
  noDatesAlert: ViewStyle;
  optionLabel: TextStyle;
  optionsContainer: ViewStyle;
}

const defaultStyle: StyleFunction<SpecialtyReviewStyle> = () => ({
  noDatesAlert: { marginBottom: 20 },
  optionLabel: { fontSize: 16 },
  optionsContainer: { marginBottom: 12, marginTop: 20, rowGap: 8 },
});

/**
 * The position is the radio button's index: 0 is homeDelivery and 1 is storePickup. Labels, active
 * index and press handler all read this array, so a reordering stays consistent.
 */
const methods: ShippingMethod[] = ["homeDelivery", "storePickup"];

interface Props {
  cart: PrescriptionCart;
  hasLoadFailed: boolean;
  /**
   * Goes to the address card only, so it has no effect while storePickup is chosen.
   */
  isPOBoxSelected: boolean;
  /**
   * Undefined until the member has chosen; the cards and the prescription list stay hidden that
   * long.
   */
  method?: ShippingMethod;
  onPressAddAddress: () => void;
  onPressAddLocation: () => void;
  onPressRetry: () => void;
  onPressShippingOptions: (method: ShippingMethod) => void;
  onRemovePrescription: () => void;
  onSelectDate: (date: string) => void;
  /** Absent while those of the current address are not known. */
  shippingDates?: string[];
}

export class MedicaidSpecialtyReviewView extends StyledComponent<Props, SpecialtyReviewStyle> {
  name = "SpecialtyReview";
  defaultStyle = defaultStyle;

  private renderMethods() {
    const { method, onPressShippingOptions } = this.props;
    const texts = this.labels.pharmacy.reviewOrder.specialtyReview.deliveryOptionsSelector;
    // `method &&` leaves the active index undefined when nothing is chosen, where a bare indexOf
    // would give -1. A press on index 1 is turned back into "storePickup" before it is reported.
    return (
      <StepSection style={this.style.optionsContainer}>
        <H4 isBold>{texts.subTitle}</H4>
        <RadioButtonGroup
          activeIndex={method && methods.indexOf(method)}
          onPress={(index) => onPressShippingOptions(methods[index])}
          radioButtonGroupAccessibilityLabel={texts.subTitle}
          radioButtonItems={methods.map((name) => texts[name])}
          style={{ buttonLabel: this.style.optionLabel }}
        />
      </StepSection>
    );
  }

  /**
   * Called only when a method is set, which is why anything other than pickup can be treated as
   * home delivery here.
   */
  private renderCards() {
    const { cart, isPOBoxSelected, method, onPressAddAddress, onPressAddLocation, onSelectDate, shippingDates } =
      this.props;
    // A missing address becomes null, so both cards receive its absence in the same form.
    const address = getShippingAddress(cart, method) ?? null;
    const isPickup = method === "storePickup";
    // While shippingDates is undefined, the date card gets an empty list and no selected date,
    // even if the cart still holds one from the previous address. Once the answer is an empty
    // array, the alert below the card appears as well. The strict comparison with 0 keeps the
    // alert away while the dates are unknown.
    return (
      <SummaryCards>
        {isPickup ? (
          <MedicaidStorePickupCard onActionPress={onPressAddLocation} storeAddress={address} />
        ) : (
          <MedicaidShippingAddressInfo
            isPOBoxSelected={isPOBoxSelected}
            onActionPress={onPressAddAddress}
            shippingAddress={address}
          />
        )}
        <View>
          <MedicaidDeliveryDateCard
            dates={shippingDates ?? []}
            hasAddress={Boolean(address)}
            isPickup={isPickup}
            onSelectDate={onSelectDate}
            selectedDate={shippingDates && cart.specialty.selectedShippingDate}
          />
          {shippingDates?.length === 0 && (
            <InlineAlert style={{ container: this.style.noDatesAlert }}>
              {this.labels.pharmacy.reviewOrder.specialtyReview.noDates}
            </InlineAlert>
          )}
        </View>
        <MedicaidPaymentInfoNotRequired isSpecialty />
      </SummaryCards>
    );
  }

  render() {
    const { cart, hasLoadFailed, method, onPressRetry, onRemovePrescription } = this.props;
    const { reviewOrder, specialtyReview } = this.labels.pharmacy;
    const { title } = reviewOrder.specialtyReview;
    // Derived from the cart at each render, so removing the last specialty prescription leads
    // straight to the notice below.
    const prescriptions = new PrescriptionCartCheckout(cart).selectedSpecialtyPrescriptions;
    // Comes before the method choice: with nothing to ship, neither the options nor a retry is
    // shown.
    if (!prescriptions.length) {
      return (
        <StepTitle title={title}>
          <BodyCopy>{specialtyReview.title.alerts.noPrescriptionsSelected}</BodyCopy>
        </StepTitle>
      );
    }
    // A failed load adds the retry block without hiding the rest, so the method can still be
    // changed.
    return (
      <>
        <StepTitle title={title} />
        {hasLoadFailed && <NotLoaded onPressRetry={onPressRetry} />}
        {this.renderMethods()}
        {method && (
          <>
            <StepSection>
              <HorizontalRule />
            </StepSection>
            {this.renderCards()}
            <MedicaidReviewOrderPrescriptionList
              isSpecialty
              onRemovePrescription={onRemovePrescription}
              prescriptions={prescriptions}
            />
            <PriceDisclaimer />
          </>
        )}
      </>
    );
  }
}
