/*
 * Provides three address reducers, each built by `replace` for its own key.
 */
import { replace } from "./Reducer";

export const AddressReducers = {
  setDefaultAddress: replace("defaultAddress"),
  setMemberAddresses: replace("memberAddresses"),
  setSelectedAddress: replace("selectedAddress"),
};
