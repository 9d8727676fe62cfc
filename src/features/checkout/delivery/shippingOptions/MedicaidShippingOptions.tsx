/*
 * Fetches the shipping options for the cart's delivery address, keeps the member's choice in
 * component state, and writes it to the cart only on save. The choice is held as a shipping type,
 * and the matching option is looked up in the loaded list whenever it is needed. Loading starts on
 * mount and again from the failure page. Saving needs a loaded list that contains the chosen type,
 * while leaving compares that type with the one from the start.
 */
import { NavigableComponent } from "../../../../app/base/NavigableComponent";
import { PrescriptionsActions, ReviewOrderActions } from "../../../../navigation/actions";
import { GET_SHIPPING_OPTIONS } from "../../../../network/endpoints";
import { OrderType, PrescriptionCartCheckout, type ShippingOption, ShippingType } from "../../../../types";
import { confirmLeaving } from "../../../common/forms";
import { NotLoaded } from "../../steps/NotLoaded";
import { MedicaidShippingOptionsView } from "./MedicaidShippingOptionsView";

interface State {
  hasLoadFailed: boolean;
  selectedShippingType: ShippingOption["shippingType"];
  /** Absent until it is known what is offered. */
  shippingOptions?: ShippingOption[];
}

/** Chooses how fast the home-delivery half of the order travels. */
export class MedicaidShippingOptions extends NavigableComponent<object, State> {
  /**
   * Read once, when the component is created, as the baseline for the question on leaving. A cart
   * without an option counts as standard delivery.
   */
  private readonly originalShippingType =
    this.appState.prescriptionCart.pharmacy.selectedShippingOption?.shippingType ?? ShippingType.STANDARD_DELIVERY;

  /**
   * Fields are initialised from top to bottom, so originalShippingType has to stay above this one.
   */
  state: State = { hasLoadFailed: false, selectedShippingType: this.originalShippingType };

  componentDidMount() {
    this.loadOptions();
    this.setNavigationParams({ onPressBack: this.onPressCancel });
  }

  private loadOptions = () => {
    const { prescriptionCart } = this.appState;
    const address = prescriptionCart.pharmacy.deliveryAddress;
    // Without an address no request is sent. The empty list, unlike an absent one, tells the view
    // that nothing is offered.
    if (!address) return this.setState({ shippingOptions: [] });
    const shipsWithColdPack = new PrescriptionCartCheckout(prescriptionCart).pbmShipsWithColdPack;
    const payload = { address, includeSpecialtyDates: false, orderType: OrderType.NEW, shipsWithColdPack };
    this.execute(GET_SHIPPING_OPTIONS, { payload }).then(
      ({ shippingOptions }) => {
        // An option without a type is only logged. It stays in the list and is shown.
        for (const { cost, shippingType } of shippingOptions) {
          if (!shippingType) this.logger.warn("shipping label not found for", { cost, shippingType });
        }
        // For a cold pack the service has already turned two-day shipping into the free standard one.
        this.setState({ hasLoadFailed: false, shippingOptions: [...shippingOptions].reverse() });
      },
      () => this.setState({ hasLoadFailed: true }),
    );
  };

  private get selectedOption() {
    const { selectedShippingType, shippingOptions } = this.state;
    // Undefined while the list is loading and when the cart's type is not among those offered. The
    // view disables saving in both cases.
    return shippingOptions?.find(({ shippingType }) => shippingType === selectedShippingType);
  }

  private onPressShippingOption = ({ shippingType }: ShippingOption) =>
    this.setState({ selectedShippingType: shippingType });

  private onPressSave = () => {
    this.appStateActions.cart.updateSelectedShippingOption(this.selectedOption);
    const { isFromHomeDeliveryScreen } =
      this.getNavigationParams<PrescriptionsActions.SAVING_OPPORTUNITY_HOME_DELIVERY_MORE_OPTIONS_PRESSED>();
    this.navigate(
      isFromHomeDeliveryScreen
        ? PrescriptionsActions.SAVING_OPPORTUNITY_HOME_DELIVERY_PRESSED
        : ReviewOrderActions.SAVE_BUTTON_PRESSED,
    );
  };

  private onPressCancel = () =>
    confirmLeaving(this.state.selectedShippingType !== this.originalShippingType, () => this.navigateBack());

  render() {
    // Only a successful answer clears the flag, so this page stays up while a retry is running.
    if (this.state.hasLoadFailed) return <NotLoaded onPressRetry={this.loadOptions} />;
    return (
      <MedicaidShippingOptionsView
        onPressCancel={this.onPressCancel}
        onPressSave={this.onPressSave}
        onPressShippingOption={this.onPressShippingOption}
        selectedOption={this.selectedOption}
        shippingOptions={this.state.shippingOptions}
      />
    );
  }
}
