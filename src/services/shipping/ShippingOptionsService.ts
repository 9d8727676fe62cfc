import { GET_SHIPPING_OPTIONS } from "../../network/endpoints";
import type { ShippingOption, ShippingOptionsRequest, ShippingOptionsResponse } from "../../types";
import { AbstractService } from "../AbstractService";
import { getAddressKey } from "../addresses/getAddressKey";
import { ReadCache } from "../ReadCache";
import { ShippingOptionsAdapter } from "./ShippingOptionsAdapter";

/** How, when and for how much an order can reach an address. */
export class ShippingOptionsService extends AbstractService {
  private readonly options = new ReadCache<ShippingOption[]>();

  /** Asks once for each address. Only the specialty pharmacy's option has no cost. */
  async getShippingOptions(request: ShippingOptionsRequest): Promise<ShippingOptionsResponse> {
    const key = [getAddressKey(request.address), request.orderType, request.shipsWithColdPack].join("\n");
    const options = await this.options.read(async () => {
      const dtos = await this.askList(
        GET_SHIPPING_OPTIONS,
        ShippingOptionsAdapter.shippingOptionsRequestToDto(request),
      );
      return request.shipsWithColdPack
        ? ShippingOptionsAdapter.fromDTOWithColdPack(dtos)
        : dtos.map((dto) => ShippingOptionsAdapter.fromDTO(dto));
    }, key);
    return { shippingOptions: options.filter(({ cost }) => request.includeSpecialtyDates || cost) };
  }
}
