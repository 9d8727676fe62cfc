/*
 * Supplies the Spanish name that DC gives its member services.
 */
import type { memberServicesLabel as en } from "../en/memberServicesLabel";

/**
 * Other states have no entry and read the general name from another layer.
 */
export const memberServicesLabel: typeof en = {
  stateSpecificContent: {
    DC: "Servicios para Inscritos",
  },
};
