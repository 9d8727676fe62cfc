/*
 * Advertises automatic refills and renewals after an order. The prescriptions are narrowed down to
 * those that can still be enrolled in at least one of the two; the advertisement comes first,
 * followed by a card of those prescriptions with their links. The button and all links lead to the
 * same navigation action, which isn't told which prescription was pressed.
 */
import { View, type ViewStyle } from "react-native";
import { NavigableComponent } from "../../../app/base/NavigableComponent";
import { ManageAutoActions } from "../../../navigation/actions";
import type { PrescriptionInfo } from "../../../types";
import { TextLink } from "../../../ui";
import { formatDate, getFullName, PrescriptionItem } from "../../common/prescriptions";
import { SummaryCards } from "../review/summary";
import { StepSection } from "../steps/StepSection";
import { GradientAdvertisement } from "./GradientAdvertisement";

const COLORS = ["#009CDC", "#007D8A"] as const;
const links: ViewStyle = { alignItems: "flex-start", marginTop: 12, rowGap: 18 };

/**
 * Being eligible isn't enough: a prescription that is already enrolled gets no link.
 */
const isAutoRefillEligible = ({ autoPrescriptionPreferences: auto }: PrescriptionInfo) =>
  auto.isAutoRefillEligible && !auto.isAutoRefillEnrolled;

const isAutoRenewEligible = ({ autoPrescriptionPreferences: auto }: PrescriptionInfo) =>
  auto.isAutoRenewEligible && !auto.isAutoRenewEnrolled;

/** For plans with automatic refills: offers them for the home-delivery prescriptions just ordered, if any qualifies. */
export class AutoEnrollmentOffer extends NavigableComponent<{ prescriptions: PrescriptionInfo[] }> {
  /**
   * An arrow function, so that `this` still holds when it is handed over as a callback.
   */
  private onPressEnrollNow = () => this.navigate(ManageAutoActions.SAVE_PRESSED);

  private renderLink(text: string) {
    return (
      <TextLink isUnderlined onPress={this.onPressEnrollNow}>
        {text}
      </TextLink>
    );
  }

  /**
   * The two checks are separate, so a prescription can show one link or both. The filter in render
   * guarantees at least one.
   */
  private renderItem(prescription: PrescriptionInfo) {
    const { autoEnrollment, content } = this.labels.pharmacy.confirmation;
    const { prescribedTo, uniqueRxId } = prescription;
    const lines = [
      `${content.for} ${getFullName(prescribedTo)}`,
      `${content.dateOfBirth} ${formatDate(prescribedTo?.dob)}`,
    ];
    return (
      <PrescriptionItem key={uniqueRxId} prescription={prescription} subText={lines}>
        <View style={links}>
          {isAutoRefillEligible(prescription) && this.renderLink(autoEnrollment.enrollInAutoRefill)}
          {isAutoRenewEligible(prescription) && this.renderLink(autoEnrollment.enrollInAutoRenewal)}
        </View>
      </PrescriptionItem>
    );
  }

  render() {
    const eligible = this.props.prescriptions.filter((item) => isAutoRefillEligible(item) || isAutoRenewEligible(item));
    // Without a candidate the advertisement goes too, not just the list.
    if (!eligible.length) return null;
    const { buttonText, text } = this.labels.pharmacy.confirmation.advertisement;
    return (
      <>
        <StepSection>
          <GradientAdvertisement
            advertisementText={text}
            angle={45}
            buttonText={buttonText}
            colors={COLORS}
            onButtonPress={this.onPressEnrollNow}
          />
        </StepSection>
        <SummaryCards>{eligible.map((prescription) => this.renderItem(prescription))}</SummaryCards>
      </>
    );
  }
}
