import { NavigableComponent } from "../../../app/base/NavigableComponent";
import { FeatureNames } from "../../../app/features/FeatureNames";
import { DrawerHandler } from "../../../app/shared/handlers/DrawerHandler";
import { GET_ADDRESSES, UPDATE_MEDICAID_ADDRESS } from "../../../network/endpoints";
import type { CallOptions } from "../../../network/ServiceExecutor";
import { type Address, AddressType } from "../../../types";
import { LoadFailure } from "../LoadFailure";
import { silent } from "../silent";
import { PharmacyDeliveryAddress } from "./PharmacyDeliveryAddress";

export type EditableAddressType = AddressType.ALTERNATE_ADDRESS | AddressType.PHARMACY_HOME_DELIVERY;

const kinds = {
  [AddressType.ALTERNATE_ADDRESS]: {
    add: { event: "Add Alternate Address Button Pressed", message: "addAlternateAddressMessage" },
    edit: { event: "Edit Alternate Address Button Pressed", message: "editAlternateAddressMessage" },
  },
  [AddressType.PHARMACY_HOME_DELIVERY]: {
    add: { event: "Add Pharmacy Home Delivery Address Button Pressed", message: "addHomeDeliveryMessage" },
    edit: { event: "Edit Pharmacy Home Delivery Address Button Pressed", message: "editHomeDeliveryAddress" },
  },
} as const;

interface State {
  /** No response has come yet. A later failure leaves the addresses as they are. */
  hasLoadFailed?: boolean;
  /** Absent until the first response. */
  storedAddresses?: Address[];
  successMessage?: string;
}

/** A screen that shows the member's two delivery addresses, and adds or edits them in the bottom sheet. */
export abstract class DeliveryAddressesScreen<S = object, P = object> extends NavigableComponent<P, State & S> {
  componentDidMount() {
    this.fetchAddresses();
  }

  /** Called after a successful save, when `getStoredAddress` already gives the new lines. */
  protected onAddressSaved(_type: EditableAddressType) {}

  protected getStoredAddress(type: EditableAddressType) {
    return this.state.storedAddresses?.find(({ addressType }) => addressType === type);
  }

  /** For the time while the state says `hasLoadFailed`. */
  protected renderLoadFailure() {
    return <LoadFailure message={this.labels.loadFailure.addresses} onPressRetry={() => this.fetchAddresses()} />;
  }

  protected onCloseSuccessAlert = () => this.update({ successMessage: undefined });

  /** Edits the address of this type, or adds one when none is on file. */
  protected openAddressForm = (addressType: EditableAddressType) => {
    const stored = this.getStoredAddress(addressType);
    const address = stored?.streetAddress1 ? stored : undefined;
    const { event, message } = kinds[addressType][address ? "edit" : "add"];
    const { pharmacy } = this.labels;
    this.trackEvent({ name: this.name }, event);
    DrawerHandler.show({
      accessibilityLabel: pharmacy.shippingAddressLanding.cardTitle[addressType],
      content: (
        <PharmacyDeliveryAddress
          address={address}
          editAddressCallback={(fields) =>
            this.save(addressType, fields, pharmacy.deliveryAddress.successAlert[message])
          }
          isAlternate={addressType === AddressType.ALTERNATE_ADDRESS}
          onPressCancel={() => DrawerHandler.hide()}
        />
      ),
    });
  };

  private save = this.guarded(async (addressType: EditableAddressType, fields: Address, successMessage: string) => {
    // An edit keeps the state on file; a new address lies in the member's own.
    const state = fields.state || this.appState.memberContext.stateLob?.slice(0, 2);
    const payload = { ...fields, addressType, state };
    try {
      await this.execute(UPDATE_MEDICAID_ADDRESS, { payload });
    } catch (failure) {
      // It may have been saved all the same, and the member must not choose lines that are no longer on file.
      this.fetchAddresses(silent);
      throw failure;
    }
    this.appStateActions.address.replaceInCarts(payload);
    DrawerHandler.hide();
    // Should the reload fail, the screen must not go on offering the old lines.
    const others = this.state.storedAddresses?.filter((address) => address.addressType !== addressType) ?? [];
    this.update({ storedAddresses: [...others, payload], successMessage }, () => this.onAddressSaved(addressType));
    this.fetchAddresses();
  });

  private fetchAddresses(options?: CallOptions<undefined>) {
    if (!this.features.isRendered(FeatureNames.PHARMACY)) return;
    this.execute(GET_ADDRESSES, options).then(
      (storedAddresses) => {
        this.appStateActions.address.refreshInCarts(storedAddresses);
        this.update({ hasLoadFailed: false, storedAddresses });
      },
      () => this.update({ hasLoadFailed: !this.state.storedAddresses }),
    );
  }

  private update(change: State, onUpdated?: () => void) {
    this.setState((state) => ({ ...state, ...change }), onUpdated);
  }
}
