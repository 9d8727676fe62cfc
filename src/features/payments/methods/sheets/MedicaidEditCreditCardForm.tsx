/*
 * Edits the expiry and the default flag of a stored card; its number and logo are only displayed.
 * The draft starts as a copy of the card, and the dropdowns and the switch change it through
 * onChange. PaymentMethodForm supplies that handler, the save handler and isChanged, which drives
 * both the unsaved-changes state of the sheet and the Save button.
 */
import { formatText } from "../../../../app/base/formatLabel";
import { contextSpecificLabels } from "../../../../app/shared/memberContext";
import { formatExpirationDate } from "../../../../app/shared/paymentMethods";
import { formatPhoneNumber } from "../../../../app/shared/phoneNumbers";
import type { LabelTree } from "../../../../labels/types";
import type { PaymentMethod } from "../../../../types";
import { BodyCopy, PhoneLink } from "../../../../ui";
import { MenuSectionHeader } from "../../../../ui/menuPages/MenuSectionHeader";
import { getPharmacyHelpNumber } from "../../../common/prescriptions/pharmacyHelpNumber";
import { CompanyLogo } from "../forms/cardLogos";
import { DefaultMethodSwitch } from "../forms/DefaultMethodSwitch";
import { PaymentMethodForm } from "../forms/PaymentMethodForm";
import { StoredValue } from "../forms/StoredValue";
import { getLastDigits, getMethodName } from "../methodTexts";
import { ExpiryDropdowns } from "./ExpiryDropdowns";
import { isExpiryComplete } from "./expiry";
import { FormSheet } from "./FormSheet";

export const getEditCardTitle = (labels: LabelTree, card: PaymentMethod) =>
  formatText(labels.pharmacy.creditCardForm.editCard.title, getMethodName(labels, card));

/** The sheet that changes a stored card's expiry and whether it is the default. */
export class MedicaidEditCreditCardForm extends PaymentMethodForm<{ creditCard?: PaymentMethod }> {
  /**
   * The expiry is reformatted because the dropdowns split it at the slash into month and year.
   * Without a date it becomes an empty string, which shows both as not chosen. Without a card the
   * draft holds nothing but that string.
   */
  protected getInitialDraft(): PaymentMethod {
    const { creditCard } = this.props;
    return { ...creditCard, expirationDate: formatExpirationDate(creditCard?.expirationDate, true) ?? "" };
  }

  render() {
    const { draft } = this.state;
    const { editCard, secondaryButtonText } = this.labels.pharmacy.creditCardForm;
    const headerStyle = { rootContainer: this.style.sectionHeader };
    // Passed to formatLabel below, which puts the link into the fine print.
    const phoneLink = (
      <PhoneLink finePrint isUnderlined key="phone">
        {formatPhoneNumber(getPharmacyHelpNumber(this))}
      </PhoneLink>
    );
    // Save needs a change and also a complete expiry, since a new month can empty the year. In
    // October 2030, changing "11/2030" to month 09 gives "09/": the draft has changed, but Save
    // stays disabled until a year is picked. For a specialty card the default switch is left out,
    // so only the expiry can be edited.
    return (
      <FormSheet
        cancelTitle={secondaryButtonText}
        hasChanges={this.isChanged}
        isEditScreen
        isSaveDisabled={!this.isChanged || !isExpiryComplete(draft.expirationDate)}
        onPressSave={this.onPressSave}
        saveTitle={editCard.primaryButton}
        title={getEditCardTitle(this.labels, draft)}
      >
        {!this.props.isSpecialty && (
          <>
            <MenuSectionHeader style={headerStyle} text={editCard.setPaymentPreferences} />
            <DefaultMethodSwitch analyticsName="CreditCardForm" method={draft} onChange={this.onChange} />
          </>
        )}
        <MenuSectionHeader style={headerStyle} text={editCard.cardDetails.header} />
        <StoredValue
          label={editCard.cardDetails.label}
          picture={<CompanyLogo accountName={draft.accountName} />}
          value={formatText(editCard.cardDetails.maskedCardNumber, getLastDigits(draft))}
        />
        <ExpiryDropdowns expirationDate={draft.expirationDate} onChange={this.onChange} />
        <BodyCopy style={{ bodyCopy: this.style.finePrint }}>
          {this.formatLabel(contextSpecificLabels(editCard, this.appState.memberContext), phoneLink)}
        </BodyCopy>
      </FormSheet>
    );
  }
}
