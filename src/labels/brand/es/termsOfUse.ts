/*
 * Supplies the Spanish liability wording that names the brand, for the menu and for the title.
 */
import type { termsOfUse as en } from "../en/termsOfUse";

/**
 * The menu entry is the longer of the two.
 */
export const termsOfUse: typeof en = {
  landingPage: {
    menuItems: {
      liability: "Responsabilidad de Zelbrona y de sus licenciantes y proveedores",
    },
    title: {
      liability: "Responsabilidad de Zelbrona",
    },
  },
};
