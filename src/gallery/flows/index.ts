import { addressList } from "./addressList";
import type { Flow } from "./Flow";
import { paymentPicker } from "./paymentPicker";
import { prescriptions } from "./prescriptions";

/** `?flow=<name>` opens one. */
export const flows: Record<string, () => Flow> = {
  addressList,
  paymentPicker,
  prescriptions,
};
