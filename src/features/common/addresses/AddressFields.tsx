/*
 * Renders the inputs of an address that the owner holds, and decides when their errors may show.
 * Each edit goes up through `onChange` as a whole new address and comes back as a prop. The
 * component itself remembers only which fields have been checked; whether a field is valid is
 * worked out from the current address at render. An error therefore needs both an invalid value
 * and a field that is checked, unless the owner asks for all errors.
 */
import { Text, type TextStyle, View, type ViewStyle } from "react-native";
import { StyledComponent, type StyleFunction } from "../../../app/base/StyledComponent";
import { editZipCode } from "../../../app/shared/inputFilters";
import { getUnique, removeFromArray } from "../../../app/shared/lists";
import { type Address, StateCodes } from "../../../types";
import { FormField, InlineAlert } from "../../../ui";
import { DropDown } from "../../../ui/dropDowns/DropDown";
import { AddressRow } from "./AddressRow";
import { type AddressField, fieldsBefore, getInvalidFields } from "./addressChecks";

interface AddressFieldsStyle {
  field: ViewStyle;
  stateError: ViewStyle;
  stateLabel: TextStyle;
}

const defaultStyle: StyleFunction<AddressFieldsStyle> = ({ colorSchema: { pages, typeFaceBold } }) => ({
  field: { marginTop: 24 },
  stateError: { marginTop: 6 },
  stateLabel: {
    color: pages.formColors.formField.inputLabels,
    fontFamily: typeFaceBold,
    fontSize: 16,
    marginBottom: 6,
  },
});

interface Props {
  /** The owner keeps it. `state` is empty while none is chosen. */
  address: Address;
  isEditable?: boolean;
  /**
   * Gets a copy of the address with one field changed, and has to store it, or the inputs keep
   * showing the old value.
   */
  onChange: (address: Address) => void;
  /** Shows every error at once, such as after a press on Save. */
  showAllErrors?: boolean;
}

interface State {
  /** The fields whose errors show. */
  checkedFields: AddressField[];
}

/** Level with the text field beside it. */
const fieldHeight = { picker: { minHeight: 38 }, pickerAndroid: { minHeight: 40 } };

/**
 * The code is both the text shown and the value stored in `address.state`.
 */
const stateItems = Object.values(StateCodes).map((code) => ({ label: code, value: code }));

/** The fields of a US address. A field is checked when the member leaves it or moves past it. */
export class AddressFields extends StyledComponent<Props, AddressFieldsStyle, State> {
  name = "AddressFields";
  defaultStyle = defaultStyle;
  state: State = { checkedFields: [] };

  /**
   * Adds to the latest state through an updater, because several calls can be queued in one event,
   * as in `onChange`. Checking a field twice leaves a single entry.
   */
  private check(...fields: AddressField[]) {
    this.setState(({ checkedFields }) => ({ checkedFields: getUnique([...checkedFields, ...fields]) }));
  }

  /**
   * Unchecks the edited field, so its error hides while the member types, and checks the fields
   * before it. Typing in `city` thus hides the city's error, but reveals that of a street line
   * which was skipped.
   */
  private onChange(field: AddressField, text: string) {
    this.setState(({ checkedFields }) => ({ checkedFields: removeFromArray(checkedFields, field) }));
    this.check(...fieldsBefore(field));
    const { address, onChange } = this.props;
    // The zip code goes through `editZipCode` with both the old value and the new text; the other
    // fields are stored as typed.
    onChange({ ...address, [field]: field === "zipCode" ? editZipCode(address.zipCode ?? "", text) : text });
  }

  /**
   * Validity isn't kept in state, so a corrected value loses its error at the next render. With
   * `showAllErrors` set, even the field being typed in shows its error for as long as it is
   * invalid.
   */
  private hasError(field: AddressField) {
    const { address, showAllErrors } = this.props;
    return (showAllErrors || this.state.checkedFields.includes(field)) && getInvalidFields(address).includes(field);
  }

  /**
   * The props that the text fields share. Without an `errorMessage` a field shows no error text
   * even when invalid, as with `streetAddress2`.
   */
  private getFieldProps(field: AddressField, errorMessage = "") {
    const { address, isEditable = true } = this.props;
    return {
      containerStyle: this.style.field,
      errorMessage: this.hasError(field) ? errorMessage : "",
      maxLength: 30,
      // Leaving a field checks the field itself too, which entering it doesn't.
      onBlur: () => this.check(...fieldsBefore(field), field),
      onChangeText: (text: string) => this.onChange(field, text),
      // Leaves out the field itself, so an empty field doesn't complain the moment it is entered.
      onFocus: () => this.check(...fieldsBefore(field)),
      readOnly: !isEditable,
      value: address[field] ?? "",
    };
  }

  /**
   * The drop-down has no blur or focus handler here, so a state left unchosen shows its error only
   * after the member reaches a later field, or when `showAllErrors` is set. The visible label is
   * hidden from screen readers because the drop-down has an accessibility label of its own.
   */
  private renderState() {
    const { address, isEditable = true } = this.props;
    const { cityAndState, dropDownInitialValue, errorMessages, inputField } = this.labels.addresses.addressInformation;
    const { field, stateError, stateLabel } = this.style;
    return (
      <View style={field}>
        <Text aria-hidden style={stateLabel}>
          {inputField.state}
        </Text>
        <DropDown
          accessibilityLabel={cityAndState.accessibilityLabel}
          isDisabled={!isEditable}
          items={stateItems}
          placeholder={dropDownInitialValue}
          style={fieldHeight}
          onChange={({ value }) => this.onChange("state", value)}
          value={address.state}
        />
        {this.hasError("state") && (
          <InlineAlert alertType="error" style={{ container: stateError }} useMiniIcon>
            {errorMessages.stateError}
          </InlineAlert>
        )}
      </View>
    );
  }

  render() {
    const { addressField, addressFieldOptional, cityAndState, errorMessages, zipCode } =
      this.labels.addresses.addressInformation;
    return (
      <>
        <FormField
          {...this.getFieldProps("streetAddress1", errorMessages.addressError)}
          label={addressField.primaryLabel}
          textContentType="streetAddressLine1"
        />
        <FormField
          {...this.getFieldProps("streetAddress2")}
          label={`${addressFieldOptional.primaryLabel} ${addressFieldOptional.addressFieldOptional}`}
          textContentType="streetAddressLine2"
        />
        <AddressRow
          left={
            <FormField
              {...this.getFieldProps("city", errorMessages.cityNameError)}
              label={cityAndState.city}
              textContentType="addressCity"
            />
          }
          right={this.renderState()}
        />
        <AddressRow
          left={
            <FormField
              {...this.getFieldProps("zipCode", errorMessages.zipCodeError)}
              keyboardType="number-pad"
              label={zipCode.zipCodeLabel}
              textContentType="postalCode"
            />
          }
        />
      </>
    );
  }
}
