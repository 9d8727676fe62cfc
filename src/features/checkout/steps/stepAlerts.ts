import type { LabelTree } from "../../../labels/types";
import type { ScreenAlert } from "./StepProps";

/** A cold pack is about to go to a post-office box. */
export function getPOBoxAlert({ pharmacy }: LabelTree): ScreenAlert {
  const { text, title } = pharmacy.reviewOrder.coldPackIndicator;
  return { alertType: "error", message: text, title };
}

export const getRemovedAlert = ({ pharmacy }: LabelTree): ScreenAlert => ({
  alertType: "confirm",
  isSticky: true,
  message: pharmacy.reviewOrder.reviewOrderPrescriptionItem.prescriptionRemoved,
});
