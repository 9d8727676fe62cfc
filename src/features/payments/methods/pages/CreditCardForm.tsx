/*
 * Collects a card number and expiry, or only the expiry when the card is already stored. The draft
 * lives in the inherited form, and the rules come from `getCardErrors`. `PageFormEnd` adds the
 * default switch or billing address and passes its edits back through the same `onChange`.
 */
import { formatExpirationDate } from "../../../../app/shared/paymentMethods";
import { type PaymentMethod, PaymentType } from "../../../../types";
import { BodyCopy, FormField } from "../../../../ui";
import { AcceptedCards, CompanyLogo } from "../forms/cardLogos";
import { DigitsField } from "../forms/DigitsField";
import { PaymentMethodForm } from "../forms/PaymentMethodForm";
import { StoredValue } from "../forms/StoredValue";
import { PageFormEnd } from "./PageFormEnd";
import { formatTypedExpiry, getCardErrors, toBillingAddress } from "./pageFormRules";

/**
 * The empty `accountName` marks the card as new, and `getCardErrors` checks the number only in
 * that case.
 */
const newCard: PaymentMethod = {
  accountName: "",
  accountNumber: "",
  companyName: "",
  isDefaultMethod: false,
  isExclusiveToMember: true,
  paymentType: PaymentType.CREDIT_CARD,
};

/** A new or a stored card on a page. The expiry is typed, and `onSave` gets it as "MM/YY". */
export class CreditCardForm extends PaymentMethodForm<{ editablePaymentMethod?: PaymentMethod }> {
  protected getInitialDraft(): PaymentMethod {
    const { editablePaymentMethod: card = newCard, isSpecialty } = this.props;
    // The order of the spreads matters: the address and the expiry must come after the card's own
    // values to replace them. For home delivery the middle spread adds nothing. The expiry is
    // brought into the form's typed format here, and a missing one becomes an empty text.
    return {
      ...card,
      ...(isSpecialty && { billingAddress: toBillingAddress(card.billingAddress) }),
      expirationDate: formatExpirationDate(card.expirationDate) ?? "",
    };
  }

  protected getErrors(draft: PaymentMethod) {
    // A stored card keeps its `accountName` in the draft, so its hidden number raises no error and
    // only the expiry can block saving.
    return getCardErrors(this.labels, draft);
  }

  render() {
    // A stored card that is already the default has its switch disabled, so it can't be unset
    // here. The member would have to make another method the default.
    const { editablePaymentMethod: stored, isSpecialty } = this.props;
    const { draft } = this.state;
    const texts = this.labels.pharmacy.creditCardForm;
    return (
      <>
        {stored ? (
          <StoredValue
            label={texts.creditCardNumberContainer}
            picture={<CompanyLogo accountName={stored.accountName} />}
            value={stored.accountName}
          />
        ) : (
          <>
            <BodyCopy>{isSpecialty ? texts.subHeader.specialty : texts.subHeader.pbm}</BodyCopy>
            <AcceptedCards />
            <DigitsField
              {...this.getFieldProps("accountNumber")}
              label={texts.creditCardInput}
              maxDigits={19}
              textContentType="creditCardNumber"
            />
          </>
        )}
        <FormField
          {...this.getFieldProps("expirationDate", formatTypedExpiry)}
          containerStyle={this.style.shortField}
          keyboardType="number-pad"
          label={texts.expirationDateContainer.label}
          maxLength={5}
          onFocus={() => this.check("accountNumber")}
          placeholder={texts.expirationDateContainer.placeholder}
        />
        <PageFormEnd
          analyticsName="CreditCardForm"
          canSave={this.isChanged && this.isValid}
          draft={draft}
          isSpecialty={isSpecialty}
          isToggleDisabled={stored?.isDefaultMethod}
          onChange={this.onChange}
          onPressSave={this.onPressSave}
          saveTitle={texts.primaryButtonText}
        />
      </>
    );
  }
}
