/*
 * Loads the member's stored addresses, keeps the app state in step with them and decides which one
 * starts out selected. `load` passes the response to `showAddresses`, which fills this component's
 * state for `AddressesView` and then stores the list for the next comparison. Presses in the view
 * come back as a new selection or as a help topic, which opens the dialog beside the list.
 */
import equal from "fast-deep-equal";
import { BaseComponent } from "../../../../app/base/BaseComponent";
import { GET_ADDRESSES } from "../../../../network/endpoints";
import type { Address } from "../../../../types";
import { getDefaultAddress, getHomeAddress, removeDuplicateAddress } from "../../../common/addresses";
import { LoadOnFocus } from "../../../common/LoadOnFocus";
import { getPharmacyHelpNumber, loadPbmPhoneNumber } from "../../../common/prescriptions";
import { AddressesView } from "./AddressesView";
import { AddressHelp, type HelpTopic } from "./AddressHelp";

interface Props {
  onPressAddNewAddress: () => void;
  onPressEditAddress: (address: Address) => void;
  /** With it the list has radio buttons and Save; without it the account's address stands above the list. */
  onPressSave?: (address: Address) => void;
  subtitle?: string;
}

interface State {
  addressList: Address[];
  helpTopic?: HelpTopic;
  pbmPhoneNumber?: string;
  primaryAddress?: Address;
  /** An entry of `addressList`. */
  selectedAddress?: Address;
}

/** The member's stored addresses, loaded at each visit. */
export class Addresses extends BaseComponent<Props, State> {
  state: State = { addressList: [] };

  private load = () => {
    // Not part of the returned promise, so the list doesn't wait for the phone number.
    loadPbmPhoneNumber(this, (pbmPhoneNumber) => this.setState({ pbmPhoneNumber }));
    return this.execute(GET_ADDRESSES).then(this.showAddresses);
  };

  private showAddresses = (stored: Address[]) => {
    // Gets the full response, before duplicates are dropped, and runs for an empty one too.
    this.appStateActions.address.refreshInCarts(stored);
    // An empty response leaves the list, the selection and the stored addresses as they were.
    if (!stored.length) return;
    // The home address below is looked up in `stored` instead, so it is found even if this drops
    // it as a duplicate.
    const addressList = removeDuplicateAddress(stored);
    this.setState({
      addressList,
      primaryAddress: getHomeAddress(stored) ?? this.state.primaryAddress,
      selectedAddress: this.findSelection(addressList),
    });
    // Must come after `findSelection`, which compares with the list known before. Stored earlier,
    // the new list would equal itself and an added address would never be noticed.
    this.appStateActions.address.setMemberAddresses(addressList);
    this.appStateActions.address.setDefaultAddress(getDefaultAddress(addressList));
  };

  /** An address that has just been added, or else the one that was saved last. */
  private findSelection(addressList: Address[]) {
    const { memberAddresses, selectedAddress } = this.appState;
    // With one known address and two loaded ones, the entry that deeply equals no known one is
    // selected. On a first visit nothing is known, so the first entry is taken.
    if (addressList.length > memberAddresses.length) {
      return addressList.find((address) => !memberAddresses.some((known) => equal(known, address)));
    }
    // Addresses of different types may share an id.
    return addressList.find(
      ({ addressType, id }) => id === selectedAddress.id && addressType === selectedAddress.addressType,
    );
  }

  private onPressRadioSelection = (selectedAddress: Address) => this.setState({ selectedAddress });

  private onPressHelp = (helpTopic: HelpTopic) => this.setState({ helpTopic });

  private onCloseHelp = () => this.setState({ helpTopic: undefined });

  render() {
    // What remains after taking out the two help fields is spread into the view, so a new state
    // field would reach `AddressesView` as a prop.
    const { helpTopic, pbmPhoneNumber, ...addresses } = this.state;
    return (
      <>
        <LoadOnFocus load={this.load} message={this.labels.loadFailure.addresses}>
          {() => (
            <AddressesView
              {...this.props}
              {...addresses}
              onPressHelp={this.onPressHelp}
              onPressRadioSelection={this.onPressRadioSelection}
            />
          )}
        </LoadOnFocus>
        {helpTopic && (
          <AddressHelp
            onClose={this.onCloseHelp}
            phoneNumber={getPharmacyHelpNumber(this, pbmPhoneNumber)}
            topic={helpTopic}
          />
        )}
      </>
    );
  }
}
