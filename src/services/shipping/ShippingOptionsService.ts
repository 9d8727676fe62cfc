import { GET_SHIPPING_OPTIONS } from "../../network/endpoints";
import type { ShippingOption, ShippingOptionsRequest, ShippingOptionsResponse } from "../../types";
import { AbstractService } from "../AbstractService";
import { ReadCache } from "../ReadCache";
import { type ShippingOptionDto, ShippingOptionsAdapter } from "./ShippingOptionsAdapter";

/** How, when and for how much an order can reach an address. */
export class ShippingOptionsService extends AbstractService {
  private readonly options = new ReadCache<ShippingOption[]>();
  private readonly adapter = new ShippingOptionsAdapter();

  /** Asks once for each address, however it is written. Only the specialty pharmacy's option has no cost. */
  async getShippingOptions(request: ShippingOptionsRequest): Promise<ShippingOptionsResponse> {
    const options = await this.options.read(async () => {
      const dtos = await this.ask<ShippingOptionDto[]>(
        GET_SHIPPING_OPTIONS,
        this.adapter.shippingOptionsRequestToDto(request),
      );
      return request.shipsWithColdPack
        ? this.adapter.fromDTOWithColdPack(dtos)
        : dtos.map((dto) => this.adapter.fromDTO(dto));
    }, this.toUniqueString(request));
    return { shippingOptions: options.filter(({ cost }) => request.includeSpecialtyDates || cost) };
  }

  private toUniqueString({ address, orderType, shipsWithColdPack }: ShippingOptionsRequest): string {
    const { city, state, streetAddress1, streetAddress2, zipCode } = address;
    const parts = [city, state, streetAddress1, streetAddress2, zipCode, orderType, String(shipsWithColdPack)];
    return parts.map((part) => part?.trim().toUpperCase()).join("\n");
  }
}
