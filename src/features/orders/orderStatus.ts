import { ORDER_STATUS, type OrderInfo, type PrescriptionInfo, StatusReasonCode } from "../../types";

/** The status in lower case, to compare with `ORDER_STATUS`. The gateway writes "pick up" also as one word. */
export const statusOf = ({ statusDetails }: PrescriptionInfo) =>
  (statusDetails.statusDescription ?? "").toLowerCase().replace("pickup", "pick up");

export const isPrescriptionForPickup = (prescription: PrescriptionInfo) =>
  statusOf(prescription) === ORDER_STATUS.READY || statusOf(prescription) === ORDER_STATUS.PICKED_UP;

export const isShipConsentRequired = ({ prescriptions }: OrderInfo) =>
  prescriptions.some(
    ({ statusDetails }) => statusDetails.statusReasonCode === StatusReasonCode.ON_HOLD_PROVIDE_CONSENT_TO_SHIP,
  );
