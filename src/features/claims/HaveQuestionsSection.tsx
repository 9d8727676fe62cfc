/*
 * Picks the phone number by kind of claim, fits it to the member's context and hands it to
 * `CallUsSection`.
 */
import { BaseComponent } from "../../app/base/BaseComponent";
import { contextSpecificLabels } from "../../app/shared/memberContext";
import { CallUsSection } from "../../ui";

/** The number to call about a medical or a pharmacy claim. */
export class HaveQuestionsSection extends BaseComponent<{ isPharmacy: boolean }> {
  render() {
    const { memberServicesNumber, memberServicesPharmacyNumber, pharmacy } = this.labels;
    // Both kinds share the title and the TTY text; the number is all that differs.
    const number = this.props.isPharmacy ? memberServicesPharmacyNumber : memberServicesNumber;
    // The margin equals the page's horizontal padding, which lines the section up with the claim's
    // blocks.
    return (
      <CallUsSection
        content={pharmacy.landingPage.tty}
        phoneNumber={contextSpecificLabels(number, this.appState.memberContext)}
        style={{ rootContainer: { margin: this.appContext.colorSchema.pages.layout.paddingHorizontal } }}
        title={pharmacy.landingPage.contactUsTitle}
      />
    );
  }
}
