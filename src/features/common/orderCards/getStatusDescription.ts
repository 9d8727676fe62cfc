import type { LabelTree } from "../../../labels/types";
import type { PrescriptionInfo } from "../../../types";

const simplify = (status = "") => status.toLowerCase().replaceAll(" ", "");

/** The gateway's English status, translated where the labels know it. English keeps the gateway's own spelling. */
export function getStatusDescription(
  { statuses }: LabelTree["pharmacy"]["orderItem"],
  prescription?: PrescriptionInfo,
) {
  const received = prescription?.statusDetails.statusDescription ?? "";
  const [, text] = Object.entries(statuses).find(([key]) => simplify(key) === simplify(received)) ?? [];
  return text && simplify(text) !== simplify(received) ? text : received;
}
