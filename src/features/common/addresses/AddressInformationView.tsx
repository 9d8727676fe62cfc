/*
 * Draws the address form from its props and hands every edit, toggle and press back to the owner.
 * Given an address to edit, it prints that address as plain lines; otherwise it shows the input
 * fields. The default switch, its explanation and the save button follow in both cases.
 */
import type { TextStyle, ViewStyle } from "react-native";
import { StyledComponent, type StyleFunction } from "../../../app/base/StyledComponent";
import type { Address } from "../../../types";
import { BodyCopy, H1, HorizontalRule, PrimaryButton } from "../../../ui";
import { FormPage } from "../forms/FormPage";
import { SwitchRow } from "../forms/SwitchRow";
import { AddressFields } from "./AddressFields";
import { propsFromShippingAddress } from "./addressLines";

interface AddressInformationStyle {
  rule: ViewStyle;
  saveButton: ViewStyle;
  shippingInfo: TextStyle;
  shippingInfoDetail: TextStyle;
}

/**
 * `shippingInfoDetail` drops its top margin to stay close to the switch it explains.
 */
const defaultStyle: StyleFunction<AddressInformationStyle> = ({ colorSchema }) => ({
  rule: { marginTop: 30 },
  saveButton: { marginTop: 25 },
  shippingInfo: { fontFamily: colorSchema.typeFaceBold },
  shippingInfoDetail: { marginTop: 0 },
});

interface Props {
  addressToEdit?: Address | null;
  isDefaultAddress: boolean;
  isSaveDisabled: boolean;
  isToggleDisabled: boolean;
  /**
   * Matters only while adding, as does `showAllErrors`: with `addressToEdit` set, the input fields
   * aren't rendered.
   */
  newAddress: Address;
  onChangeAddress: (address: Address) => void;
  onPressSubmit: () => void;
  onToggleDefault: () => void;
  /**
   * Falls back to the title for adding, even when an address is being edited, so an owner that
   * edits should pass one.
   */
  screenTitle?: string;
  showAllErrors: boolean;
}

export class AddressInformationView extends StyledComponent<Props, AddressInformationStyle> {
  /**
   * The same name that `AddressInformation` gives when it tracks the toggle, and not the name of
   * this class.
   */
  name = "AddressInformation";
  defaultStyle = defaultStyle;

  render() {
    // The explanation under the switch follows `addressToEdit.isDefaultAddress`, the flag on file,
    // and not the switch. Turning the switch on for an address that isn't the default therefore
    // leaves the text as it is.
    const { addressToEdit, newAddress, onChangeAddress, screenTitle, showAllErrors } = this.props;
    const { isDefaultAddress, isSaveDisabled, isToggleDisabled, onPressSubmit, onToggleDefault } = this.props;
    const texts = this.labels.addresses.addressInformation;
    const { style } = this;
    return (
      <FormPage>
        <H1>{screenTitle ?? texts.addNewTitle}</H1>
        {addressToEdit ? (
          <>
            <BodyCopy>{propsFromShippingAddress(addressToEdit)?.join("\n")}</BodyCopy>
            <BodyCopy>{texts.editAddressInfo}</BodyCopy>
          </>
        ) : (
          <AddressFields address={newAddress} onChange={onChangeAddress} showAllErrors={showAllErrors} />
        )}
        <HorizontalRule style={{ horizontalRule: style.rule }} />
        <SwitchRow
          isDisabled={isToggleDisabled}
          label={texts.shippingInfo}
          onToggle={onToggleDefault}
          style={{ label: style.shippingInfo }}
          value={isDefaultAddress}
        />
        <BodyCopy style={{ bodyCopy: style.shippingInfoDetail }}>
          {addressToEdit?.isDefaultAddress ? texts.shippingInfoEditDetail : texts.shippingInfoDetail}
        </BodyCopy>
        <PrimaryButton
          isDisabled={isSaveDisabled}
          onPress={onPressSubmit}
          style={{ buttonContainer: style.saveButton }}
          title={this.labels.profile.planInformation.saveButton}
        />
      </FormPage>
    );
  }
}
