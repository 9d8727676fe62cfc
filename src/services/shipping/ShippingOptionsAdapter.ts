/*
 * Converts shipping options between the server's records and the app's model. A single table of
 * codes serves both directions. For orders with a cold pack, one pair of methods relabels the
 * options for display and turns the chosen one back, which must happen before `toDTO` looks up its
 * code.
 */
import { readDay } from "../../platform/dates";
import { type ServerRecord, type ShippingOption, type ShippingOptionsRequest, ShippingType } from "../../types";
import { AddressAdapter, type AddressDto } from "../addresses/AddressAdapter";
import { asFlag, asRecords, asText, ifList } from "../readers";

/**
 * Types must stay unique as well as codes, since the table is also searched by type and the first
 * match wins.
 */
const typesByCode: ReadonlyMap<string, ShippingType> = new Map([
  ["D", ShippingType.NEXT_DAY_DELIVERY],
  ["J", ShippingType.TWO_DAY_DELIVERY],
  ["B", ShippingType.STANDARD_DELIVERY],
]);

export const ShippingOptionsAdapter = {
  /** The option of the specialty pharmacy has neither code nor cost. */
  fromDTO(dto: ServerRecord): ShippingOption {
    // Only the first address counts; with none, the model holds null.
    const [address] = asRecords(dto.placeOrderAddresses);
    return {
      address: address ? AddressAdapter.fromDTO(address) : null,
      cost: asText(dto.shippingCost),
      endDate: asText(dto.estimatedDeliveryDate),
      possibleDeliveryDates: ifList(dto.specialtyShippingDates, asText),
      shippingType: getShippingTypeFromDto(asText(dto.shippingCode)),
      signatureRequired: asFlag(dto.signatureRequiredForDelivery),
      startDate: asText(dto.estimatedShippingDate),
    };
  },

  toDTO(option: ShippingOption) {
    return {
      deliveryAddress: false,
      deliveryMessage: null,
      deliveryType: null,
      estimatedDeliveryDate: readDay(option.endDate)?.format("YYYY-MM-DD"),
      estimatedShippingDate: readDay(option.startDate)?.format("YYYY-MM-DD"),
      placeOrderAddresses: option.address ? [AddressAdapter.toDTO(option.address)] : null,
      shippingCode: getShippingTypeToDto(option.shippingType),
      shippingCost: option.cost,
      shippingType: option.shippingType,
      shipToStoreNumber: null,
      signatureRequiredForDelivery: option.signatureRequired,
    };
  },

  /** What must stay cold travels two days at most; the member gets that as the free standard delivery. */
  fromDTOWithColdPack(dtos: ServerRecord[]): ShippingOption[] {
    // Standard delivery must be removed before two-day delivery takes over its name, or the
    // relabelled option would be removed too. Options D at "23.0", J at "17.0" and B at "0.0"
    // become next-day at "23.0" and standard at "0".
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
    // Only the type is turned back; the cost stays as the member saw it. The result is still a
    // model, which `toDTO` then sends with code "J".
    return option.shippingType === ShippingType.STANDARD_DELIVERY
      ? { ...option, shippingType: ShippingType.TWO_DAY_DELIVERY }
      : option;
  },

  shippingOptionsRequestToDto({ address }: ShippingOptionsRequest): AddressDto {
    return AddressAdapter.toDTO(address);
  },
};

function getShippingTypeToDto(type?: ShippingType | null): string {
  // Searches the table by value. A type without an entry, null included, gives an empty code and a
  // warning.
  const [code = ""] = [...typesByCode].find(([, known]) => known === type) ?? [];
  if (!code) console.warn(`No code is set for shipping type ${type}`);
  return code;
}

function getShippingTypeFromDto(code?: string) {
  // No code is normal for the specialty pharmacy and gives null without a warning. An unknown code
  // gives undefined and is logged.
  if (!code) return null;
  const type = typesByCode.get(code);
  if (!type) console.warn(`Shipping code ${code} not found`);
  return type;
}
