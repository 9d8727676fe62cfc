import type { BaseComponent } from "../../../app/base/BaseComponent";
import { VALIDATE_ADDRESS } from "../../../network/endpoints";
import { PrescriptionCartCheckout } from "../../../types";
import { loadStandardShipping } from "../loadStandardShipping";

type Screen = Pick<BaseComponent, "appState" | "appStateActions" | "execute" | "executeService" | "logger">;

/** Whether `manageAutoCart` would send a cold pack to a P.O. box. An address that can't be checked counts as none. */
export async function isColdPackToPOBox(screen: Screen, screenName: string) {
  const cart = screen.appState.manageAutoCart;
  const payload = cart.pharmacy.deliveryAddress;
  if (!payload) return false;
  try {
    const { isPOBox = false } = await screen.execute(VALIDATE_ADDRESS, { payload });
    return isPOBox && new PrescriptionCartCheckout(cart).pbmShipsWithColdPack;
  } catch (failure) {
    screen.logger.warn(`VALIDATE_ADDRESS threw an error in ${screenName}: `, failure as object);
    return false;
  }
}

/** Gives `manageAutoCart` the standard delivery for its address and its prescription. */
export function updateShippingOption(screen: Screen) {
  const cart = screen.appState.manageAutoCart;
  const address = cart.pharmacy.deliveryAddress;
  if (!address) return;
  const shipsWithColdPack = new PrescriptionCartCheckout(cart).hasColdPack();
  loadStandardShipping(
    screen,
    { address, includeSpecialtyDates: false, shipsWithColdPack },
    screen.appStateActions.manageAutoCart.updateSelectedShippingOption,
  );
}
