import { GET_SPECIALTY_SHIPPING_OPTIONS } from "../../network/endpoints";
import { AbstractService } from "../AbstractService";
import { ReadCache } from "../ReadCache";
import type { ShippingOptionDto } from "./ShippingOptionsAdapter";

/** The days on which the specialty pharmacy can deliver. */
export class SpecialtyShippingOptionsService extends AbstractService {
  private readonly dates = new ReadCache<string[] | undefined>();

  getSpecialtyShippingOptions(): Promise<string[] | undefined> {
    return this.dates.read(async () => {
      const options = await this.ask<ShippingOptionDto[]>(GET_SPECIALTY_SHIPPING_OPTIONS);
      const specialty = options.find(({ shippingCode }) => !shippingCode);
      return specialty && (specialty.specialtyShippingDates ?? []).map((date) => date.replaceAll("-", "/"));
    });
  }
}
