/*
 * Mounts the shared address form for the address handed over by its caller, with the title for
 * editing and the same action as the form for additions.
 */
import { BaseComponent } from "../../../../app/base/BaseComponent";
import { ReviewOrderActions } from "../../../../navigation/actions";
import type { Address } from "../../../../types";
import { AddressInformation } from "../../../common/addresses";

export class ReviewOrderEditAddress extends BaseComponent<{ addressToEdit?: Address | null }> {
  render() {
    return (
      <AddressInformation
        action={ReviewOrderActions.CHANGE_ADDRESS_OPTION_PRESSED}
        addressToEdit={this.props.addressToEdit}
        screenTitle={this.labels.addresses.addressInformation.editTitle}
      />
    );
  }
}
