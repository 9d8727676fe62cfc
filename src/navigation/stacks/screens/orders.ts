import { placeholder } from "../placeholder";

/** The screens of orders, delivery addresses and pharmacy search. Each is loaded on its first visit. */
export const orders = {
  MedicaidCheckOrderStatus: placeholder(),
  MedicaidOrderDetails: placeholder(),
  MedicaidPharmacySearch: placeholder(),
  MedicaidShippingOptions: placeholder(),
  OrderDetails: placeholder(),
  OrderTrackingExternal: placeholder(({ pharmacy }) => pharmacy.orderDetails.trackShipment),
  PharmacyDetails: placeholder(),
  ReviewOrderAddNewAddress: placeholder(),
  ReviewOrderAddressListing: placeholder(),
  ReviewOrderEditAddress: placeholder(),
  ReviewOrderPharmacySearchResults: placeholder(),
  ReviewOrderSpecialtyAddressListing: placeholder(),
  StoreDetails: placeholder(),
};
