import { type ShippingOption, type ShippingOptionsRequest, ShippingType } from "../../types";
import { AddressAdapter, type AddressDto } from "../addresses/AddressAdapter";

/** A way to ship, as far as the app reads it. The one of the specialty pharmacy has neither code nor cost. */
export interface ShippingOptionDto {
  estimatedDeliveryDate?: string;
  estimatedShippingDate?: string;
  placeOrderAddresses?: AddressDto[] | null;
  shippingCode?: string | null;
  shippingCost?: string | null;
  signatureRequiredForDelivery?: boolean;
  specialtyShippingDates?: string[];
}

const typesByCode: ReadonlyMap<string, ShippingType> = new Map([
  ["D", ShippingType.NEXT_DAY_DELIVERY],
  ["J", ShippingType.TWO_DAY_DELIVERY],
  ["B", ShippingType.STANDARD_DELIVERY],
]);

export const ShippingOptionsAdapter = {
  fromDTO(dto: ShippingOptionDto): ShippingOption {
    const address = dto.placeOrderAddresses?.[0];
    return {
      address: address ? AddressAdapter.fromDTO(address) : null,
      cost: dto.shippingCost,
      endDate: dto.estimatedDeliveryDate,
      possibleDeliveryDates: dto.specialtyShippingDates,
      shippingType: getShippingTypeFromDto(dto.shippingCode),
      signatureRequired: dto.signatureRequiredForDelivery,
      startDate: dto.estimatedShippingDate,
    };
  },

  /** What must stay cold travels two days at most; the member gets that as the free standard delivery. */
  fromDTOWithColdPack(dtos: ShippingOptionDto[]): ShippingOption[] {
    return dtos
      .map((dto) => ShippingOptionsAdapter.fromDTO(dto))
      .filter(({ shippingType }) => shippingType !== ShippingType.STANDARD_DELIVERY)
      .map((option) =>
        option.shippingType === ShippingType.TWO_DAY_DELIVERY
          ? { ...option, cost: "0", shippingType: ShippingType.STANDARD_DELIVERY }
          : option,
      );
  },

  /** Undoes what `fromDTOWithColdPack` showed to the member. */
  toDtoWithColdPack(option: ShippingOption): ShippingOption {
    return option.shippingType === ShippingType.STANDARD_DELIVERY
      ? { ...option, shippingType: ShippingType.TWO_DAY_DELIVERY }
      : option;
  },

  shippingOptionsRequestToDto({ address }: ShippingOptionsRequest): AddressDto {
    return AddressAdapter.toDTO(address);
  },
};

function getShippingTypeFromDto(code?: string | null) {
  if (!code) return null;
  const type = typesByCode.get(code);
  if (!type) console.warn(`Shipping code ${code} not found`);
  return type;
}
