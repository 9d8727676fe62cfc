/*
 * Draws the address chooser from its props: a dismissible success message, a selectable row for
 * each address, and the Save and Cancel buttons. Selecting, adding and editing are passed up
 * through callbacks, so the parent holds the choice and hands it back as `selectedType`. A row
 * shows as selected when its type equals that value.
 */
import { View } from "react-native";
import { BaseComponent } from "../../../../app/base/BaseComponent";
import type { AddressType } from "../../../../types";
import { BodyCopy, FormButtons, H1, ScreenLevelSuccess } from "../../../../ui";
import type { EditableAddressType } from "../../../common/addresses";
import { FormPage } from "../../../common/forms";
import { type AddressOfRow, SelectableShippingAddress } from "./SelectableShippingAddress";

interface Props {
  /**
   * Types must not repeat: each serves as the React key of its row, and two rows of the selected
   * type would both show as selected.
   */
  allAddresses: AddressOfRow[];
  onCloseSuccessAlert: () => void;
  onPressAddOrEdit: (type: EditableAddressType) => void;
  onPressCancel: () => void;
  onPressSave: () => void;
  onSelect: (type: AddressType) => void;
  /**
   * Undefined disables Save. The parent leaves it out while nothing is chosen, and also when the
   * row of the chosen type has no street on file.
   */
  selectedType?: AddressType;
  successMessage?: string;
}

const listStyle = { marginTop: 10 };

export class ReviewOrderPhysicalAddressesView extends BaseComponent<Props> {
  render() {
    const { allAddresses, onPressAddOrEdit, onSelect, selectedType, successMessage } = this.props;
    const { buttonRow, pageHeader, subHeading } = this.labels.pharmacy.shippingAddressLanding;
    return (
      <>
        {successMessage ? (
          <ScreenLevelSuccess message={successMessage} onDismissAlert={this.props.onCloseSuccessAlert} />
        ) : null}
        <FormPage>
          <H1>{pageHeader}</H1>
          <BodyCopy>{subHeading}</BodyCopy>
          <View style={listStyle}>
            {allAddresses.map((address) => (
              <SelectableShippingAddress
                isSelected={address.addressType === selectedType}
                key={address.addressType}
                onPressAddOrEdit={onPressAddOrEdit}
                onSelect={onSelect}
                shippingAddress={address}
              />
            ))}
          </View>
          <FormButtons
            isPrimaryDisabled={!selectedType}
            onPrimaryButtonOnPress={this.props.onPressSave}
            onSecondaryButtonOnPress={this.props.onPressCancel}
            primaryButtonTitle={buttonRow.submit}
            secondaryButtonTitle={buttonRow.cancel}
          />
        </FormPage>
      </>
    );
  }
}
