/*
 * Writes delivery dates with slashes: "04-30-2019" becomes "04/30/2019", and a missing list
 * becomes empty.
 */
import type { ShippingOptionDto } from "./ShippingOptionsAdapter";

export const SpecialtyShippingOptionsAdapter = {
  /** "MM/DD/YYYY" texts. */
  fromDTO({ specialtyShippingDates }: Pick<ShippingOptionDto, "specialtyShippingDates">): string[] {
    return (specialtyShippingDates ?? []).map((date) => date.replaceAll("-", "/"));
  },
};
