/*
 * Draws the picker page from its props and reports presses through callbacks, keeping no state of
 * its own. What appears below the heading depends on paymentMethods: while it is undefined there
 * is nothing, or a retry message once loading has failed; an empty array gives a text and the link
 * for adding; a filled one adds the card list, the bank account list and, with radio buttons,
 * Save.
 */
import { View, type ViewStyle } from "react-native";
import { StyledComponent, type StyleFunction } from "../../../../app/base/StyledComponent";
import { findSameMethod, getBankAccounts, getCreditCards, getMethodKey } from "../../../../app/shared/paymentMethods";
import type { PaymentMethod } from "../../../../types";
import { BodyCopy, H1, H5, HorizontalRule, IconTextLink, PrimaryButton } from "../../../../ui";
import { IconNames } from "../../../../ui/theme";
import { FormPage } from "../../../common/forms/FormPage";
import { LoadFailure } from "../../../common/LoadFailure";
import { ChangesLink } from "./ChangesLink";
import { MemberSelection, type MemberSelectionProps } from "./MemberSelection";
import { PaymentRadioSelector } from "./PaymentRadioSelector";

type Style = Record<"addLink" | "buttonContainer" | "list" | "loadFailure", ViewStyle>;

const defaultStyle: StyleFunction<Style> = ({ colorSchema: { pages } }) => ({
  addLink: { marginTop: 14 },
  buttonContainer: { alignItems: "center", marginTop: 20 },
  list: { marginVertical: 20, rowGap: 12 },
  // It brings the page's margins.
  loadFailure: { marginHorizontal: -pages.layout.paddingHorizontal },
});

export interface HostProps {
  /** Also shows the Save button. */
  hasRadioButtons?: boolean;
  /** For a household with several specialty accounts. */
  memberSelection?: MemberSelectionProps;
  /**
   * Falls back to the general text only when null or undefined; an empty string would be kept.
   */
  saveButtonText?: string;
  /** Shows while there are methods. */
  subHeaderLabel?: string;
}

interface Props extends HostProps {
  /**
   * Matters only while paymentMethods is undefined. Once a list is there it stays on show, even if
   * a later load fails.
   */
  hasLoadFailed: boolean;
  helpNumber: string;
  isSpecialty: boolean;
  onPressAdd: () => void;
  onPressEdit: (method: PaymentMethod) => void;
  onPressRetry: () => void;
  onPressSave: () => void;
  onSelect: (method: PaymentMethod) => void;
  /** Undefined until a list has arrived. */
  paymentMethods?: PaymentMethod[];
  /**
   * Need not be the same object as the list's record. Without it Save is disabled.
   */
  selectedMethod?: PaymentMethod;
}

export class ChangePaymentMethodView extends StyledComponent<Props, Style> {
  name = "ChangePaymentMethod";
  defaultStyle = defaultStyle;

  private renderList(title: string, methods: PaymentMethod[]) {
    const { hasRadioButtons = false, isSpecialty, onPressEdit, onSelect, selectedMethod } = this.props;
    // The choice can come from an earlier load or from the host, so its counterpart in the current
    // list is looked up first and the rows are then compared by identity. The search covers the
    // whole list: with a bank account selected, no row of the card list matches.
    const selected = findSameMethod(this.props.paymentMethods ?? [], selectedMethod);
    return (
      <View style={this.style.list}>
        <H5>{title}</H5>
        {methods.map((method) => (
          <PaymentRadioSelector
            hasRadioButtons={hasRadioButtons}
            isSelected={method === selected}
            isSpecialty={isSpecialty}
            item={method}
            key={getMethodKey(method, methods)}
            onActionPress={onPressEdit}
            onRadioPress={onSelect}
          />
        ))}
      </View>
    );
  }

  /**
   * Expects at least one method. Both headings appear even if one kind is missing, so a member
   * with cards only sees an empty bank account section.
   */
  private renderMethods(paymentMethods: PaymentMethod[]) {
    const { hasRadioButtons, helpNumber, onPressSave, saveButtonText, selectedMethod } = this.props;
    const texts = this.labels.pharmacy.changePaymentMethods;
    return (
      <>
        {this.renderList(texts.paymentMethodsContainer.creditCard, getCreditCards(paymentMethods))}
        <HorizontalRule />
        {this.renderList(texts.paymentMethodsContainer.bankAccount, getBankAccounts(paymentMethods))}
        <ChangesLink helpNumber={helpNumber} />
        {hasRadioButtons && (
          <View style={this.style.buttonContainer}>
            <PrimaryButton
              isDisabled={!selectedMethod}
              onPress={onPressSave}
              title={saveButtonText ?? texts.saveButtonText}
            />
          </View>
        )}
      </>
    );
  }

  render() {
    const { hasLoadFailed, isSpecialty, memberSelection, onPressAdd, onPressRetry, paymentMethods } = this.props;
    const { changePaymentMethods: texts, changeSpecialtyPaymentMethods } = this.labels.pharmacy;
    const { paymentMethodsNotPresent, paymentMethodsPresent } = texts.subHeader;
    // The key under which the label tables hold the texts for each pharmacy.
    const pharmacy = isSpecialty ? "specialty" : "pbm";
    // An empty label from the host also gives way to the default text here, because of ||.
    const subHeader = this.props.subHeaderLabel || paymentMethodsPresent[pharmacy];
    // False for an undefined list as well as for an empty one. The branch below therefore tests
    // paymentMethods itself, since an empty array is truthy and means that the answer is known.
    const hasMethods = Boolean(paymentMethods?.length);
    return (
      <FormPage>
        <H1>{isSpecialty ? changeSpecialtyPaymentMethods.pageTitle : texts.titles.pbm}</H1>
        {hasMethods && subHeader ? <BodyCopy>{subHeader}</BodyCopy> : null}
        {memberSelection && <MemberSelection {...memberSelection} />}
        {paymentMethods ? (
          <>
            {!hasMethods && <BodyCopy>{paymentMethodsNotPresent[pharmacy]}</BodyCopy>}
            <IconTextLink
              iconName={IconNames.LIST_ITEM_ACTIONABLE_ICON}
              onPress={onPressAdd}
              style={{ rootContainer: this.style.addLink }}
            >
              {texts.iconLink.label}
            </IconTextLink>
            {hasMethods && this.renderMethods(paymentMethods)}
          </>
        ) : (
          hasLoadFailed && (
            <View style={this.style.loadFailure}>
              <LoadFailure message={this.labels.loadFailure.payments} onPressRetry={onPressRetry} />
            </View>
          )
        )}
      </FormPage>
    );
  }
}
