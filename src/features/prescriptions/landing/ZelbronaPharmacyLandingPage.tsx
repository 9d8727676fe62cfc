/*
 * Loads what the pharmacy landing page shows and turns its presses into navigation. On mount it
 * asks in the background for data that checkout will use; on focus it fetches orders and
 * prescriptions. The answers set the order count and open the refill drawer, whose contents are
 * taken from the app state at render. The view reports back through callbacks, which keep the
 * drawer's flags here up to date.
 */
import { NavigableComponent } from "../../../app/base/NavigableComponent";
import { reportBug } from "../../../app/shared/reportBug";
import { _get } from "../../../app/shared/values";
import {
  ActionablePrescriptionsActions,
  type NavigationActionName,
  PharmacyLandingPageActions,
} from "../../../navigation/actions";
import type { Deeplinks } from "../../../network/content/AppContent";
import {
  GET_ADDRESSES,
  GET_MEDICAL_PROFILES,
  GET_ORDERS,
  GET_PAYMENT_ACCOUNTS,
  GET_SHIPPING_OPTIONS,
} from "../../../network/endpoints";
import { type Address, OrderType } from "../../../types";
import { ScreenFocus } from "../../../ui/headers/ScreenFocus";
import { getDefaultAddress, getHomeAddress } from "../../common/addresses/addressLists";
import { getOrderablePrescriptions, loadPrescriptions } from "../../common/prescriptions";
import { silent } from "../../common/silent";
import { countActiveOrders } from "./countActiveOrders";
import { PharmacyLandingPageView } from "./PharmacyLandingPageView";

interface State {
  /** Absent while the orders are not known. */
  activeOrderCount?: number;
  /**
   * Says that the drawer is wanted. `render` also requires at least one orderable prescription
   * before it shows.
   */
  isRapidRefillModalVisible: boolean;
  isRapidRefillsViewRefillsButtonVisible: boolean;
}

/**
 * A success handler for requests whose answer this page doesn't use itself.
 */
const leaveInCache = () => {};

/** The first screen of the Pharmacy tab. */
export class ZelbronaPharmacyLandingPage extends NavigableComponent<object, State> {
  state: State = {
    isRapidRefillModalVisible: false,
    isRapidRefillsViewRefillsButtonVisible: true,
  };

  /** Checkout needs these answers; asked for now, they are there when it opens. */
  componentDidMount() {
    // Shipping options depend on an address, so they are requested from this answer's handler and
    // not beside it.
    this.executeService(GET_ADDRESSES, this.loadShippingOptions, silent);
    this.executeService(GET_MEDICAL_PROFILES, this.appStateActions.medicalProfiles.setMedicalProfiles, silent);
    this.executeService(GET_PAYMENT_ACCOUNTS, leaveInCache, silent);
  }

  private loadShippingOptions = (addresses: Address[]) => {
    // The default address wins and the home address stands in for it. With neither there is
    // nothing to ask shipping options for, and the request is left out.
    const address = getDefaultAddress(addresses) ?? getHomeAddress(addresses);
    if (!address) return;
    const payload = { address, orderType: OrderType.NEW, shipsWithColdPack: false };
    this.executeService(GET_SHIPPING_OPTIONS, leaveInCache, { ...silent, payload });
  };

  /**
   * The two requests run side by side and settle on their own, so a failure of one doesn't hold
   * back the other. A failed order request clears an earlier count, so that the menu doesn't keep
   * showing an outdated number.
   */
  private onFocus = () => {
    this.execute(GET_ORDERS).then(
      ({ ordersInfo }) => this.setState({ activeOrderCount: countActiveOrders(ordersInfo) }),
      () => this.setState({ activeOrderCount: undefined }),
    );
    // Each successful load shows the drawer again, even if the member closed it before leaving the
    // page. After a failure the flags stay as they were.
    loadPrescriptions(this).then(
      () => this.setState({ isRapidRefillModalVisible: true, isRapidRefillsViewRefillsButtonVisible: true }),
      reportBug,
    );
  };

  /** Without a page for the member's plan, the general pharmacy finder serves. */
  private getPlanSpecificFindPharmacyLink() {
    const { deeplinks } = this.appContent;
    const { stateLob, stateSpecificContext } = this.appState.memberContext;
    // For state GA and plan type PATHWAYS the path is `findPharmacyPlanSpecificLinks.GA.PATHWAYS`.
    // A missing context puts the word "undefined" in the path, which finds no entry and so leads
    // to the general link.
    const path = `findPharmacyPlanSpecificLinks.${stateLob}.${stateSpecificContext?.zelbronaPlanType}`;
    return _get<Deeplinks[string]>(deeplinks, path) ?? deeplinks.findPharmacy;
  }

  /**
   * Two actions open web pages and need a `url`; the others navigate by name alone. They must be
   * tested before the general branch, which would send them off without it. A press without an
   * action does nothing.
   */
  private onMenuItemPress = (action?: NavigationActionName) => {
    if (action === PharmacyLandingPageActions.FIND_A_PHARMACY_PRESSED) {
      this.navigate(action, { url: this.getPlanSpecificFindPharmacyLink() });
    } else if (action === PharmacyLandingPageActions.ACCOUNT_BALANCE_PRESSED) {
      this.navigate(action, { url: this.appContent.deeplinks.managePharmacy });
    } else if (action) {
      this.navigate<NavigationActionName>(action);
    }
  };

  private onCloseRapidRefills = () => this.setState({ isRapidRefillModalVisible: false });

  /** Without its button only a drag would open the prompt again. */
  private onCollapseRapidRefills = () => this.setState({ isRapidRefillsViewRefillsButtonVisible: true });

  /**
   * Opening the details also records in the app state that the refills were seen; closing the
   * drawer doesn't undo that.
   */
  private onExpandRapidRefills = () => {
    this.setState({ isRapidRefillsViewRefillsButtonVisible: false });
    this.appStateActions.pharmacies.setRapidRefillViewed(true);
  };

  /**
   * Hides the drawer before leaving, which also puts the view back to its prompt. The cart is left
   * untouched for checkout.
   */
  private onPressCheckoutRapidRefills = () => {
    this.onCloseRapidRefills();
    this.navigate(ActionablePrescriptionsActions.CHECKOUT_PRESSED);
  };

  render() {
    const prescriptions = getOrderablePrescriptions(this.appState);
    return (
      <>
        <ScreenFocus onFocus={this.onFocus} />
        <PharmacyLandingPageView
          {...this.state}
          isRapidRefillModalVisible={this.state.isRapidRefillModalVisible && prescriptions.length > 0}
          onCloseRapidRefills={this.onCloseRapidRefills}
          onCollapseRapidRefills={this.onCollapseRapidRefills}
          onExpandRapidRefills={this.onExpandRapidRefills}
          onMenuItemPress={this.onMenuItemPress}
          onPressCheckoutRapidRefills={this.onPressCheckoutRapidRefills}
          prescriptions={prescriptions}
        />
      </>
    );
  }
}
