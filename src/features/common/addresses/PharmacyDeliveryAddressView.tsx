/*
 * Draws the delivery address form without holding any field value itself. The values come in
 * through `address`, and a change goes out through `onChange` as an object with one field. The
 * owner merges it, works out the validity flags and passes both down again. Those flags feed the
 * error messages and also decide whether the submit button can be pressed.
 */
import { View, type ViewStyle } from "react-native";
import { StyledComponent, type StyleFunction } from "../../../app/base/StyledComponent";
import { editZipCode } from "../../../app/shared/inputFilters";
import type { Address } from "../../../types";
import { BodyCopy, FormButtons, H1 } from "../../../ui";
import { ValidatedField } from "../forms/ValidatedField";
import { AddressRow } from "./AddressRow";

type PharmacyDeliveryAddressStyle = Record<"readOnlyField" | "rootContainer", ViewStyle>;

/**
 * The disabled colour only makes the state field look locked. The lock itself is the `readOnly`
 * prop in `render`.
 */
const defaultStyle: StyleFunction<PharmacyDeliveryAddressStyle> = ({ colorSchema: { pages } }) => ({
  readOnlyField: { backgroundColor: pages.formColors.disableable.disabledColor },
  rootContainer: { paddingBottom: 30, paddingHorizontal: pages.layout.paddingHorizontal, paddingTop: 10 },
});

interface Props {
  /**
   * Missing lines are allowed: street, city and ZIP code fall back to an empty string, which keeps
   * their inputs controlled. The `state` is filled in by the owner, as the member can't type it
   * here.
   */
  address: Address;
  /**
   * There is a flag for each line that must be filled in. The second street line is optional, so
   * it has neither a flag nor an error message.
   */
  isCityValid: boolean;
  isStreetValid: boolean;
  /**
   * Can be true for a code that isn't five digits: the owner also accepts the code on file, such
   * as one of nine digits, for as long as it is unchanged.
   */
  isZipValid: boolean;
  /** Gets the one field that changed. */
  onChange: (change: Address) => void;
  /**
   * A press need not close the form, since the owner asks for confirmation first when the street,
   * city or ZIP code has text.
   */
  onPressCancel: () => void;
  onPressSubmit: () => void;
  subHeading: string;
  title: string;
}

export class PharmacyDeliveryAddressView extends StyledComponent<Props, PharmacyDeliveryAddressStyle> {
  name = "PharmacyDeliveryAddress";
  defaultStyle = defaultStyle;

  render() {
    const { address, isCityValid, isStreetValid, isZipValid, onChange, onPressCancel, onPressSubmit } = this.props;
    const texts = this.labels.pharmacy.deliveryAddress;
    // The ZIP text passes through `editZipCode`, together with the code shown before, on its way
    // to `onChange`. The stored code can therefore differ from what was typed, and the field then
    // shows the stored one.
    return (
      <View style={this.style.rootContainer}>
        <H1>{this.props.title}</H1>
        <BodyCopy>{this.props.subHeading}</BodyCopy>
        <ValidatedField
          errorMessage={texts.validation.street}
          isValid={isStreetValid}
          label={texts.streetAddress1}
          onChangeText={(streetAddress1) => onChange({ streetAddress1 })}
          textContentType="streetAddressLine1"
          value={address.streetAddress1 ?? ""}
        />
        <ValidatedField
          label={texts.streetAddress2}
          onChangeText={(streetAddress2) => onChange({ streetAddress2 })}
          textContentType="streetAddressLine2"
          value={address.streetAddress2 ?? ""}
        />
        <ValidatedField
          errorMessage={texts.validation.city}
          isValid={isCityValid}
          label={texts.city}
          onChangeText={(city) => onChange({ city })}
          textContentType="addressCity"
          value={address.city ?? ""}
        />
        <AddressRow
          left={
            <ValidatedField
              inputContainerStyle={this.style.readOnlyField}
              label={texts.state}
              onChangeText={() => {}}
              readOnly
              value={address.state}
            />
          }
          right={
            <ValidatedField
              errorMessage={texts.validation.zip}
              isValid={isZipValid}
              keyboardType="number-pad"
              label={this.labels.registration.eligibility.zipCodeInput.label}
              onChangeText={(text) => onChange({ zipCode: editZipCode(address.zipCode ?? "", text) })}
              textContentType="postalCode"
              value={address.zipCode ?? ""}
            />
          }
        />
        <FormButtons
          isPrimaryDisabled={!isStreetValid || !isCityValid || !isZipValid}
          onPrimaryButtonOnPress={onPressSubmit}
          onSecondaryButtonOnPress={onPressCancel}
          primaryButtonTitle={texts.buttonRow.submit}
          secondaryButtonTitle={texts.buttonRow.cancel}
        />
      </View>
    );
  }
}
