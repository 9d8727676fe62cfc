import type { LabelTree } from "../../../../labels/types";
import { IconNames } from "../../../../ui/theme";

/** How the specialty pharmacy writes the days it offers, and how the cart keeps the chosen one. */
export const SPECIALTY_DATE = "MM-DD-YYYY";

/** The icon and the texts of a date card. */
export const getDateCardLook = ({ pharmacy }: LabelTree, isPickup?: boolean) =>
  isPickup
    ? { icon: IconNames.PICKUP_ICON, texts: pharmacy.shippingOptionsStorePickp }
    : { icon: IconNames.PHARMACY_LANDING_PAGE_ORDER_STATUS, texts: pharmacy.shippingOptionsCard };
