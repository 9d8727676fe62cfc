/*
 * Supplies the Spanish health panel text, matching the shape of the English labels.
 */
import type { dashboard as en } from "../en/dashboard";

export const dashboard: typeof en = {
  engagement: {
    content: "Vea sus programas de salud y recompensas",
    title: "Mi panel de salud",
  },
};
