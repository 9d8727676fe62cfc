/*
 * Follows the delivery address of one half of the cart and has each new address validated. Every
 * mount and update runs through followCart, which reports whether the member may continue,
 * corrects the shipping option if need be and then starts a request. The reply lands in state, and
 * the update that this causes reports again with the verdict. Until then Continue is held back.
 */
import equal from "fast-deep-equal";
import { BaseComponent } from "../../../../app/base/BaseComponent";
import { VALIDATE_ADDRESS } from "../../../../network/endpoints";
import { type Address, PrescriptionCartCheckout, type ShippingOption } from "../../../../types";
import type { StepProps } from "../../steps/StepProps";
import { POBoxAlerts } from "./POBoxAlerts";

interface Props extends Pick<StepProps, "onDisabledContinue"> {
  /** Standard delivery: all that the home-delivery pharmacy offers for a post-office box. */
  defaultShippingOption?: ShippingOption;
  isSpecialty?: boolean;
}

interface State {
  checkedAddress?: Address;
  isPOBox: boolean;
}

/** Asks the gateway whether the delivery address is a post-office box, where no cold pack can go. */
export class AddressCheck extends BaseComponent<Props, State> {
  state: State = { isPOBox: false };
  /**
   * The address last asked about, as opposed to checkedAddress, the one last answered. It isn't
   * state, since a change to it needs no render.
   */
  private askedFor?: Address | null;

  componentDidMount() {
    this.followCart();
  }

  componentDidUpdate() {
    this.followCart();
  }

  private get half() {
    const { cart, pbmShipsWithColdPack, specialtyShipsWithColdPack } = new PrescriptionCartCheckout(
      this.appState.prescriptionCart,
    );
    return this.props.isSpecialty
      ? { address: cart.specialty.deliveryAddress, shipsWithColdPack: specialtyShipsWithColdPack }
      : { address: cart.pharmacy.deliveryAddress, shipsWithColdPack: pbmShipsWithColdPack };
  }

  /**
   * Without an address there is nothing to wait for, so this is false and Continue isn't blocked
   * from here.
   */
  private get isChecking() {
    const { address } = this.half;
    return Boolean(address) && !equal(address, this.state.checkedAddress);
  }

  /**
   * A verdict counts just for the address it was given for. Once the address changes the alert
   * disappears, although state.isPOBox may still be true.
   */
  private get isPOBox() {
    return Boolean(this.half.address) && !this.isChecking && this.state.isPOBox;
  }

  private followCart() {
    const { defaultShippingOption, onDisabledContinue } = this.props;
    onDisabledContinue(this.isChecking || (this.isPOBox && this.half.shipsWithColdPack));
    const { selectedShippingOption } = this.appState.prescriptionCart.pharmacy;
    // The comparison ends the cycle: the cart's change can bring another update, which then finds
    // the default option in place and leaves the cart alone.
    if (this.isPOBox && defaultShippingOption && !equal(selectedShippingOption, defaultShippingOption)) {
      this.appStateActions.cart.updateSelectedShippingOption(defaultShippingOption);
    }
    this.checkForPOBox();
  }

  /** Asks once for each address. After a failure the last verdict stands. */
  private async checkForPOBox() {
    const payload = this.half.address;
    if (equal(payload, this.askedFor)) return;
    // Set before the request starts, so that updates during the wait find the address already
    // asked about and send no second request.
    this.askedFor = payload;
    if (!payload) return;
    const { isPOBox = false } = await this.execute(VALIDATE_ADDRESS, { payload }).catch((failure: object) => {
      const step = this.props.isSpecialty ? "specialtyReview" : "pbmReview";
      this.logger.warn(`VALIDATE_ADDRESS threw an error in ${step}: `, failure);
      return this.state;
    });
    // A reply is dropped if the address has changed in the meantime; otherwise a slow answer could
    // overwrite that of a newer address.
    if (this.askedFor === payload) this.setState({ checkedAddress: payload, isPOBox });
  }

  render() {
    if (!this.isPOBox) return null;
    return <POBoxAlerts isSpecialty={this.props.isSpecialty} shipsWithColdPack={this.half.shipsWithColdPack} />;
  }
}
