import { addressList } from "./addressList";
import { engagement } from "./engagement";
import type { Flow } from "./Flow";
import { generalCheckout } from "./generalCheckout";
import { paymentPicker } from "./paymentPicker";
import { prescriptions } from "./prescriptions";

/** `?flow=<name>` opens one. */
export const flows: Record<string, () => Flow> = {
  addressList,
  paymentPicker,
  generalCheckout,
  engagement,
  prescriptions,
};
