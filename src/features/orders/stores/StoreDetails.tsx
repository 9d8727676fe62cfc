/*
 * Finds an order's store and feeds it to the view. Mounting starts `loadStore`, which searches by
 * store number and ends in `showStore` or with `isUnavailable` set. `showStore` puts the record on
 * the screen first and asks for the member's position afterwards, so the distance comes with a
 * later render. A press on the address returns here to open a map.
 */
import { NavigableComponent } from "../../../app/base/NavigableComponent";
import { GlobalModalHandler } from "../../../app/shared/handlers/GlobalModalHandler";
import { currentLocation, openLatLong } from "../../../app/shared/location";
import type { OrderStatusActions } from "../../../navigation/actions";
import { GET_PHARMACIES } from "../../../network/endpoints";
import { alert } from "../../../platform/alert";
import type { PharmacyInfo } from "../../../types";
import { medicaidOpenAddress } from "../../common/addresses";
import { mapPharmacyToMapItem } from "../../common/stores";
import { isKnownFeature } from "./getFeatureLines";
import { MedicaidStoreDetailsView } from "./MedicaidStoreDetailsView";
import { getRoundedDistance, isStoreOfOrder } from "./storeRules";

const SEARCH_RADIUS_IN_MILES = 20;

interface State {
  isUnavailable: boolean;
  miles?: number;
  pharmacy?: PharmacyInfo;
}

/** The store where an order is picked up. Takes the route parameters `order` and `storeNumber`. */
export class StoreDetails extends NavigableComponent<object, State> {
  state: State = { isUnavailable: false };
  /**
   * Set on unmount and read after the search, as the screen can be gone before the answer arrives.
   */
  private hasLeft = false;

  componentDidMount() {
    this.loadStore();
  }

  componentWillUnmount() {
    this.hasLeft = true;
  }

  private async loadStore() {
    const { order, storeNumber } = this.getNavigationParams<OrderStatusActions.STORE_DETAILS>();
    const zipCode = order?.shippingAddress?.zipCode;
    // With no number to search for, the view gets its message without a request or a dialog.
    if (!storeNumber) return this.setState({ isUnavailable: true });
    const payload = {
      address: { zipCode },
      distance: SEARCH_RADIUS_IN_MILES,
      isZOD: "true",
      pharmacyName: String(storeNumber),
    };
    // A failed request becomes undefined, while an empty answer stays `[]`. Both make the store
    // unavailable, but only an answer leads to `showNotFound`.
    const found = await this.execute(GET_PHARMACIES, { payload }).catch(() => undefined);
    // The dialog's button goes back, which must not close another screen.
    if (this.hasLeft) return;
    // Checks the first result alone: the right store in second place counts as not found.
    if (found?.[0] && isStoreOfOrder(found[0], storeNumber, zipCode)) return this.showStore(found[0]);
    this.setState({ isUnavailable: true });
    if (found) this.showNotFound();
  }

  private showStore(pharmacy: PharmacyInfo) {
    this.setState({ pharmacy });
    for (const code of pharmacy.features ?? []) {
      if (!isKnownFeature(code)) this.logger.warn(`no matching label found for ${code}`);
    }
    const point = mapPharmacyToMapItem(pharmacy);
    // Without a point there is nothing to measure to, so the position is not requested and `miles`
    // stays undefined.
    if (!point) return;
    currentLocation(
      ({ coords }) => this.setState({ miles: getRoundedDistance(coords, point) }),
      () => this.logger.warn("Failed getting current location"),
      this.labels.locationAlert,
    );
  }

  private showNotFound() {
    const { body, primaryButton, title } = this.labels.pharmacy.orderDetails.storeDetails.errorModal;
    GlobalModalHandler.show({
      bodyText: body,
      onPressPrimaryButton: () => {
        this.navigateBack();
        GlobalModalHandler.hide();
      },
      primaryButtonTitle: primaryButton,
      title,
    });
  }

  /**
   * Opens the map by coordinates when the record yields a point, otherwise by the address alone.
   * Both ways report a failure through the same alert.
   */
  private onPressAddress = () => {
    const { pharmacy } = this.state;
    if (!pharmacy?.address) return;
    const point = mapPharmacyToMapItem(pharmacy);
    if (point) openLatLong(pharmacy.address, point.latitude, point.longitude, this.onOpenAddressError);
    else medicaidOpenAddress(pharmacy.address, this.onOpenAddressError);
  };

  private onOpenAddressError = () => {
    const { errorModal, unableToOpenMap } = this.labels.pharmacy.orderDetails.storeDetails;
    alert.show(unableToOpenMap, "", errorModal.primaryButton);
  };

  /**
   * The spread passes state by name, so the fields of `State` must keep the names of the view's
   * props.
   */
  render() {
    return <MedicaidStoreDetailsView {...this.state} onPressAddress={this.onPressAddress} />;
  }
}
