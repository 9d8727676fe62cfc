/*
 * Mounts the shared address form without an address to edit, for additions.
 */
import { ReviewOrderActions } from "../../../../navigation/actions";
import { AddressInformation } from "../../../common/addresses";

export const ReviewOrderAddNewAddress = () => (
  <AddressInformation action={ReviewOrderActions.CHANGE_ADDRESS_OPTION_PRESSED} />
);
