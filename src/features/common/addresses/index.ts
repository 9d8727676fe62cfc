export { AddressFields } from "./AddressFields";
export { AddressInformation } from "./AddressInformation";
export { isAddressComplete } from "./addressChecks";
export * from "./addressLines";
export * from "./addressLists";
export { isAddressPOBox } from "./isAddressPOBox";
export { medicaidOpenAddress } from "./medicaidOpenAddress";
export { PharmacyDeliveryAddress } from "./PharmacyDeliveryAddress";
export * from "./unitedStates";
