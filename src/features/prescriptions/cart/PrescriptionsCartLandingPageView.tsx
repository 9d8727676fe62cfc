/*
 * Shows the cart as a header with counts, a list and a bar with the estimated copay and a button.
 * The counts are taken from the `prescriptions` prop at each render, so they follow a removal
 * without any state here. An empty cart turns the one button from checkout into the way to the
 * pharmacy page.
 */
import { Text, type TextStyle, View, type ViewStyle } from "react-native";
import { StyledComponent, type StyleFunction } from "../../../app/base/StyledComponent";
import { formatCurrency } from "../../../app/shared/texts";
import type { PrescriptionInfo } from "../../../types";
import { BodyCopy, H1, PrimaryButton } from "../../../ui";
import { LabelledValue } from "../../common/orderCards";
import { isEligibleForRenewal } from "../../common/prescriptions";
import { BottomBar } from "../list/BottomBar";
import { getCartCount } from "../list/countTexts";
import { MedicaidPrescriptionListView } from "../list/MedicaidPrescriptionListView";

interface PrescriptionsCartLandingPageStyleSchema {
  bold: TextStyle;
  line: TextStyle;
  subHeading: ViewStyle;
  textContainer: ViewStyle;
}

const defaultStyle: StyleFunction<PrescriptionsCartLandingPageStyleSchema> = ({ colorSchema }) => ({
  bold: { fontFamily: colorSchema.typeFaceParagraphBold },
  line: { marginTop: 0 },
  subHeading: { marginTop: 12 },
  textContainer: { marginBottom: 20, marginHorizontal: colorSchema.pages.layout.paddingHorizontal, marginTop: 30 },
});

interface Props {
  onPressCheckout: () => void;
  onPressPharmacy: () => void;
  prescriptions: PrescriptionInfo[];
  /**
   * Comes ready-made from the owner and is just formatted here, so it has to belong to the same
   * cart as `prescriptions`.
   */
  totalCopay: number;
}

export class PrescriptionsCartLandingPageView extends StyledComponent<Props, PrescriptionsCartLandingPageStyleSchema> {
  name = "PrescriptionsCartLandingPage";
  defaultStyle = defaultStyle;

  /** A line of text with a figure in bold in place of "%1". */
  private renderLine(label: string, figure: number) {
    // The `key` is for React, as the element is handed on to be placed among pieces of text.
    const bold = (
      <Text key="figure" style={this.style.bold}>
        {figure}
      </Text>
    );
    return <BodyCopy style={{ bodyCopy: this.style.line }}>{this.formatLabel(label, bold)}</BodyCopy>;
  }

  /**
   * The counts sit in a polite live region, so that a screen reader on Android can tell the new
   * figures after a removal without cutting off what it is saying.
   */
  private renderHeader() {
    const { prescriptions } = this.props;
    const { heading, subheading } = this.labels.cartPage;
    const { renewal, renewals } = subheading;
    // Used twice: `getCartCount` picks the wording by it, and the line then shows it as the bold
    // figure.
    const count = prescriptions.length;
    // Without renewals the second line is left out. The renewal texts hold no placeholder, so "%1"
    // is put in front of them: a count of 2 takes the plural and reads "2 require renewal.", a
    // count of 1 reads "1 requires renewal."
    const renewalCount = prescriptions.filter(isEligibleForRenewal).length;
    return (
      <View style={this.style.textContainer}>
        <H1>{heading}</H1>
        <View accessibilityLiveRegion="polite" style={this.style.subHeading}>
          {this.renderLine(getCartCount(subheading, count), count)}
          {renewalCount > 0 && this.renderLine(`%1${renewalCount === 1 ? renewal : renewals}`, renewalCount)}
        </View>
      </View>
    );
  }

  private renderBottomBar() {
    const { onPressCheckout, onPressPharmacy, prescriptions, totalCopay } = this.props;
    const { bottomNav, totalEstimatedCopay } = this.labels.cartPage;
    // Decides caption and handler together, so that the button can't offer checkout for an empty
    // cart.
    const isEmpty = !prescriptions.length;
    return (
      <BottomBar>
        <LabelledValue label={totalEstimatedCopay} value={formatCurrency(totalCopay)} />
        <PrimaryButton
          onPress={isEmpty ? onPressPharmacy : onPressCheckout}
          title={isEmpty ? bottomNav.goToPharmacyPage : bottomNav.Checkout}
        />
      </BottomBar>
    );
  }

  render() {
    return (
      <MedicaidPrescriptionListView
        bottomBar={this.renderBottomBar()}
        header={this.renderHeader()}
        isCart
        prescriptions={this.props.prescriptions}
      />
    );
  }
}
