/*
 * Picks the specialty pharmacy's element out of the list of options and caches its delivery days,
 * written with slashes.
 */
import { GET_SPECIALTY_SHIPPING_OPTIONS } from "../../network/endpoints";
import { AbstractService } from "../AbstractService";
import { ReadCache } from "../ReadCache";
import { asText, ifList } from "../readers";

/** The days on which the specialty pharmacy can deliver. */
export class SpecialtyShippingOptionsService extends AbstractService {
  private readonly dates = new ReadCache<string[] | undefined>();

  getSpecialtyShippingOptions(): Promise<string[] | undefined> {
    return this.dates.read(async () => {
      const options = await this.askList(GET_SPECIALTY_SHIPPING_OPTIONS);
      // The missing code marks the element. Without such an element the result is undefined; an
      // element without dates gives an empty list.
      const specialty = options.find(({ shippingCode }) => !asText(shippingCode));
      return (
        specialty && (ifList(specialty.specialtyShippingDates, asText) ?? []).map((date) => date.replaceAll("-", "/"))
      );
    });
  }
}
