import type { BaseComponent } from "../../app/base/BaseComponent";
import { GET_SHIPPING_OPTIONS } from "../../network/endpoints";
import { OrderType, type ShippingOption, type ShippingOptionsRequest, ShippingType } from "../../types";

/** Calls back with the standard delivery of a new order, or with nothing when the address has none. */
export function loadStandardShipping(
  screen: Pick<BaseComponent, "executeService">,
  request: Omit<ShippingOptionsRequest, "orderType">,
  onLoaded: (option?: ShippingOption) => void,
) {
  screen.executeService(
    GET_SHIPPING_OPTIONS,
    ({ shippingOptions }) =>
      onLoaded(shippingOptions.find(({ shippingType }) => shippingType === ShippingType.STANDARD_DELIVERY)),
    { payload: { ...request, orderType: OrderType.NEW } },
  );
}
