/*
 * Collects the holder's name, the routing number and the account number of a checking account in a
 * bottom sheet. The draft, the field props and the save handler come from PaymentMethodForm; this
 * class supplies the starting draft, the error texts and the layout. The rules for errors and for
 * the Save button are separate functions, so a field can show an error while Save stays enabled.
 */
import { nameFormatter } from "../../../../app/shared/inputFilters";
import { BankAccountType, type PaymentMethod, PaymentType } from "../../../../types";
import { AnimatedCollapsible, FormField, HorizontalRule } from "../../../../ui";
import { MenuSectionHeader } from "../../../../ui/menuPages/MenuSectionHeader";
import { DefaultMethodSwitch } from "../forms/DefaultMethodSwitch";
import { DigitsField } from "../forms/DigitsField";
import { ExampleCheck } from "../forms/ExampleCheck";
import { PaymentMethodForm } from "../forms/PaymentMethodForm";
import { canSaveCheck, getCheckErrors } from "./electronicCheckRules";
import { FormSheet } from "./FormSheet";

interface Props {
  /** Shows the example check without the member having to unfold it. */
  showExampleContainer?: boolean;
}

/** The sheet that adds an electronic check, which is always a checking account. */
export class MedicaidBankAccountForm extends PaymentMethodForm<Props> {
  /**
   * The account type is fixed here and no field changes it. For a specialty account the default
   * switch is hidden as well, so the form offers no way to turn isDefaultMethod on.
   */
  protected getInitialDraft(): PaymentMethod {
    return {
      bankAccountType: BankAccountType.CHECKING_ACCOUNT,
      isDefaultMethod: false,
      paymentType: PaymentType.BANK_ACCOUNT,
    };
  }

  protected getErrors(draft: PaymentMethod) {
    return getCheckErrors(this.labels.pharmacy.bankAccountForm.errors, draft);
  }

  render() {
    const { draft } = this.state;
    const texts = this.labels.pharmacy.bankAccountForm;
    // One element, used both above and below the default switch.
    const rule = <HorizontalRule style={{ horizontalRule: this.style.rule }} />;
    // Only the four typed fields count as changes, so moving the default switch alone doesn't. The
    // limits of 9 and 17 digits match the lengths that canSaveCheck accepts. With
    // showExampleContainer the example check appears in addition to the one that can be unfolded.
    return (
      <FormSheet
        cancelTitle={texts.buttonContainer.cancel}
        hasChanges={Boolean(draft.accountNumber || draft.firstName || draft.lastName || draft.routingNumber)}
        isSaveDisabled={!canSaveCheck(draft)}
        onPressSave={this.onPressSave}
        saveTitle={texts.buttonContainer.save}
        subtitle={texts.subtitle}
        title={texts.title}
      >
        <MenuSectionHeader style={{ rootContainer: this.style.sectionHeader }} text={texts.accountDetails} />
        <FormField
          {...this.getFieldProps("firstName", nameFormatter)}
          label={texts.firstNameInputLabel}
          textContentType="givenName"
        />
        <FormField
          {...this.getFieldProps("lastName", nameFormatter)}
          label={texts.lastNameInputLabel}
          textContentType="familyName"
        />
        <DigitsField {...this.getFieldProps("routingNumber")} label={texts.routingNumberInputLabel} maxDigits={9} />
        <AnimatedCollapsible style={{ collapsibleContainer: this.style.collapsible }} title={texts.findRoutingNumber}>
          <ExampleCheck />
        </AnimatedCollapsible>
        {this.props.showExampleContainer && <ExampleCheck />}
        <DigitsField {...this.getFieldProps("accountNumber")} label={texts.accountNumberInputLabel} maxDigits={17} />
        {!this.props.isSpecialty && (
          <>
            {rule}
            <DefaultMethodSwitch method={draft} onChange={this.onChange} />
            {rule}
          </>
        )}
      </FormSheet>
    );
  }
}
