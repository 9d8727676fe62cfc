/*
 * Renders the profile's section description with the pharmacy help number in it as a phone link.
 */
import { BaseComponent } from "../../../app/base/BaseComponent";
import { contextSpecificLabels } from "../../../app/shared/memberContext";
import { formatPhoneNumber } from "../../../app/shared/phoneNumbers";
import { BodyCopy, PhoneLink } from "../../../ui";
import { getPharmacyHelpNumber } from "../prescriptions/pharmacyHelpNumber";

/** Whom to call about an allergy or a condition that the lists don't offer. */
export class UnlistedConditionsNote extends BaseComponent {
  render() {
    const { sectionDescription } = this.labels.profile.medicalProfile;
    const link = (
      <PhoneLink isUnderlined key="number">
        {formatPhoneNumber(getPharmacyHelpNumber(this))}
      </PhoneLink>
    );
    // The member context picks the wording first, and the link then goes into that wording, so the
    // two calls can't change places.
    return (
      <BodyCopy>
        {this.formatLabel(contextSpecificLabels(sectionDescription, this.appState.memberContext), link)}
      </BodyCopy>
    );
  }
}
