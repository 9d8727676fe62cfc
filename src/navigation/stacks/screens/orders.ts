import { placeholder } from "../placeholder";

/** The screens of orders, delivery addresses and pharmacy search. Each is loaded on its first visit. */
export const orders = {
  MedicaidCheckOrderStatus: placeholder("MedicaidCheckOrderStatus"),
  MedicaidOrderDetails: placeholder("MedicaidOrderDetails"),
  MedicaidPharmacySearch: placeholder("MedicaidPharmacySearch"),
  MedicaidShippingOptions: placeholder("MedicaidShippingOptions"),
  OrderDetails: placeholder("OrderDetails"),
  OrderTrackingExternal: placeholder("OrderTrackingExternal"),
  PharmacyDetails: placeholder("PharmacyDetails"),
  ReviewOrderAddNewAddress: placeholder("ReviewOrderAddNewAddress"),
  ReviewOrderAddressListing: placeholder("ReviewOrderAddressListing"),
  ReviewOrderEditAddress: placeholder("ReviewOrderEditAddress"),
  ReviewOrderPharmacySearchResults: placeholder("ReviewOrderPharmacySearchResults"),
  ReviewOrderSpecialtyAddressListing: placeholder("ReviewOrderSpecialtyAddressListing"),
  StoreDetails: placeholder("StoreDetails"),
};
