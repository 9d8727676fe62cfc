/*
 * Collects a new bank account, or shows a stored one with the parts around it that can still
 * change. The inherited form keeps the draft and its errors, while this class supplies the
 * starting draft, the rules and the fields. All edits, also those made in `PageFormEnd`, come back
 * through `onChange`, and saving needs a draft that is both changed and valid.
 */
import { View } from "react-native";
import { BankAccountType, type PaymentMethod, PaymentType } from "../../../../types";
import { H5, InlineAlert, RadioButtonGroup } from "../../../../ui";
import { DigitsField } from "../forms/DigitsField";
import { ExampleCheck } from "../forms/ExampleCheck";
import { PaymentMethodForm } from "../forms/PaymentMethodForm";
import { PageFormEnd } from "./PageFormEnd";
import { getBankAccountErrors, toBillingAddress } from "./pageFormRules";
import { StoredBankAccount } from "./StoredBankAccount";

/**
 * The kind starts as NONE, which isn't among `accountTypes`. `indexOf` then gives -1 and neither
 * radio button is active until the member chooses.
 */
const newAccount: PaymentMethod = {
  accountID: "",
  accountName: "",
  bankAccountType: BankAccountType.NONE,
  firstName: "",
  isDefaultMethod: false,
  isExclusiveToMember: true,
  lastName: "",
  paymentType: PaymentType.BANK_ACCOUNT,
};

/**
 * The radio buttons report an index into this list, so its order must match that of their labels:
 * checking first, then savings.
 */
const accountTypes = [BankAccountType.CHECKING_ACCOUNT, BankAccountType.SAVINGS_ACCOUNT];

/** A checking or savings account on a page. Of a stored one the numbers can't be changed. */
export class BankAccountForm extends PaymentMethodForm<{ editablePaymentMethod?: PaymentMethod }> {
  protected getInitialDraft(): PaymentMethod {
    const { editablePaymentMethod: account = newAccount, isSpecialty } = this.props;
    // Only a specialty account needs a billing address here. It is filled up with empty texts at
    // the start, so that the later comparison with the draft doesn't take a missing field for a
    // change.
    return isSpecialty ? { ...account, billingAddress: toBillingAddress(account.billingAddress) } : account;
  }

  protected getErrors(draft: PaymentMethod) {
    // The fields of a stored account aren't rendered, so an error in them could not be corrected
    // and would block saving for good.
    return this.props.editablePaymentMethod ? {} : getBankAccountErrors(this.labels, draft);
  }

  /**
   * Focusing a field checks the ones above it: the routing number checks the kind, and the account
   * number checks both. A skipped entry is thus reported when the member moves on, not before.
   */
  private renderFields() {
    const { draft, errors } = this.state;
    const texts = this.labels.pharmacy.bankAccountForm;
    const { checkingAccount, savingsAccount, title } = texts.accountTypeContainer;
    return (
      <>
        <View style={this.style.field}>
          <H5>{title}</H5>
          <RadioButtonGroup
            activeIndex={accountTypes.indexOf(draft.bankAccountType ?? BankAccountType.NONE)}
            onPress={(index) => this.onChange({ bankAccountType: accountTypes[index] })}
            radioButtonGroupAccessibilityLabel={title}
            radioButtonItems={[checkingAccount, savingsAccount]}
          />
          {errors.bankAccountType && (
            <InlineAlert alertType="error" useMiniIcon>
              {errors.bankAccountType}
            </InlineAlert>
          )}
        </View>
        <View style={this.style.field}>
          <H5>{texts.exampleContainer}</H5>
          <ExampleCheck />
        </View>
        <DigitsField
          {...this.getFieldProps("routingNumber")}
          accessibilityLabel={texts.routingNumberContainer.accessibilityLabel}
          label={texts.routingNumberContainer.label}
          maxDigits={9}
          onFocus={() => this.check("bankAccountType")}
        />
        <DigitsField
          {...this.getFieldProps("accountNumber")}
          accessibilityLabel={texts.accountNumberContainer.accessibilityLabel}
          label={texts.accountNumberContainer.label}
          maxDigits={20}
          onFocus={() => this.check("bankAccountType", "routingNumber")}
        />
      </>
    );
  }

  render() {
    // For a stored account the changes can only come from `PageFormEnd`, that is from the default
    // switch or the billing address.
    const { editablePaymentMethod: stored, isSpecialty } = this.props;
    return (
      <>
        {stored ? <StoredBankAccount account={stored} /> : this.renderFields()}
        <PageFormEnd
          analyticsName="BankAccountForm"
          canSave={this.isChanged && this.isValid}
          draft={this.state.draft}
          isSpecialty={isSpecialty}
          onChange={this.onChange}
          onPressSave={this.onPressSave}
          saveTitle={this.labels.pharmacy.bankAccountForm.primaryButtonText}
        />
      </>
    );
  }
}
