/*
 * Collects a card number and an expiry for a new card, either from the fields or from the camera.
 * Both ways feed the same draft through onChange, and PaymentMethodForm supplies that handler, the
 * field props and the save handler. Save is enabled by the validators directly and not by the
 * error texts.
 */
import { View } from "react-native";
import type { ScannedCard } from "../../../../platform/cardScanner";
import { type PaymentMethod, PaymentType } from "../../../../types";
import { H5, HorizontalRule } from "../../../../ui";
import { invalidDateChecker, isCreditCardNumberInvalid } from "../../../common/forms/cardValidators";
import { AcceptedCards } from "../forms/cardLogos";
import { DefaultMethodSwitch } from "../forms/DefaultMethodSwitch";
import { DigitsField } from "../forms/DigitsField";
import { PaymentMethodForm } from "../forms/PaymentMethodForm";
import { ExpiryDropdowns } from "./ExpiryDropdowns";
import { FormSheet } from "./FormSheet";
import { ScanCardLink } from "./ScanCardLink";

/** The sheet that adds a card, typed or scanned. */
export class MedicaidCreditCardForm extends PaymentMethodForm {
  /**
   * Number and expiry start as empty strings, which also means "no changes" to the sheet.
   */
  protected getInitialDraft(): PaymentMethod {
    return { accountNumber: "", expirationDate: "", isDefaultMethod: false, paymentType: PaymentType.CREDIT_CARD };
  }

  /**
   * Reports on the number only; an expiry that isn't valid gets no text here but disables Save.
   */
  protected getErrors({ accountNumber = "" }: PaymentMethod) {
    if (!isCreditCardNumberInvalid(accountNumber)) return {};
    const texts = this.labels.pharmacy.creditCardForm.creditCardError;
    // An empty number counts as invalid and not as short. Of the numbers the validator rejects,
    // one with 12 digits gets the text about too few digits and one with 13 gets the general text.
    const isShort = accountNumber !== "" && accountNumber.length < 13;
    return { accountNumber: isShort ? texts.creditCardNumberFewDigits : texts.creditCardNumberInvalid };
  }

  private onScan = ({ cardNumber, expiryMonth, expiryYear }: ScannedCard) => {
    this.onChange({ accountNumber: cardNumber });
    // A scan may lack the expiry. The date is then left alone, so one chosen earlier in the
    // dropdowns isn't overwritten.
    if (expiryMonth) this.onChange({ expirationDate: `${expiryMonth}/${expiryYear}` });
    // Scanned digits don't pass through the field, so the check of the number is started here.
    this.check("accountNumber");
  };

  render() {
    const { draft } = this.state;
    const { addCreditCardForm: texts, creditCardForm } = this.labels.pharmacy;
    const rule = <HorizontalRule style={{ horizontalRule: this.style.rule }} />;
    return (
      <FormSheet
        cancelTitle={creditCardForm.secondaryButtonText}
        hasChanges={Boolean(draft.accountNumber || draft.expirationDate)}
        isSaveDisabled={isCreditCardNumberInvalid(draft.accountNumber) || invalidDateChecker(draft.expirationDate)}
        onPressSave={this.onPressSave}
        saveTitle={texts.primaryButtonText}
        subtitle={texts.subtitle}
        title={texts.title}
      >
        <View style={this.style.field}>
          <H5>{texts.iconsHeader}</H5>
          <AcceptedCards />
        </View>
        <DigitsField
          {...this.getFieldProps("accountNumber")}
          label={texts.cardNumberInputLabel}
          maxDigits={16}
          textContentType="creditCardNumber"
        />
        <ScanCardLink onScan={this.onScan} />
        <ExpiryDropdowns expirationDate={draft.expirationDate} onChange={this.onChange} />
        {!this.props.isSpecialty && (
          <>
            {rule}
            <DefaultMethodSwitch analyticsName="CreditCardForm" method={draft} onChange={this.onChange} />
            {rule}
          </>
        )}
      </FormSheet>
    );
  }
}
