/*
 * Supplies the Spanish menu text, matching the shape of the English labels.
 */
import type { moreMenuHot as en } from "../en/moreMenuHot";

export const moreMenuHot: typeof en = {
  manageHealthcare: {
    engagement: "Mi panel de salud",
  },
};
