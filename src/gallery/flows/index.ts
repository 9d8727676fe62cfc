import { addressList } from "./addressList";
import { billPay, billPayOneMember } from "./billPay";
import { claims } from "./claims";
import { engagement } from "./engagement";
import type { Flow } from "./Flow";
import { generalCheckout } from "./generalCheckout";
import { orders } from "./orders";
import { paymentPicker } from "./paymentPicker";
import { pickerVariants } from "./pickerVariants";
import { prescriptions } from "./prescriptions";

/** `?flow=<name>` opens one. */
export const flows: Record<string, () => Flow> = {
  addressList,
  paymentPicker,
  pickerVariants,
  billPay,
  billPayOneMember,
  generalCheckout,
  engagement,
  claims,
  orders,
  prescriptions,
};
