/** The screens of orders, delivery addresses and pharmacy search. Each is loaded on its first visit. */
export const orders = {
  MedicaidCheckOrderStatus: () =>
    (
      require("../../../features/orders/list/MedicaidCheckOrderStatus") as typeof import("../../../features/orders/list/MedicaidCheckOrderStatus")
    ).MedicaidCheckOrderStatus,
  // Do not swap this for `billPay.OrderDetails`: that would mean importing `billPay`, which the
  // stacks must not do.
  MedicaidOrderDetails: () =>
    (
      require("../../../features/orders/details/MedicaidOrderDetails") as typeof import("../../../features/orders/details/MedicaidOrderDetails")
    ).MedicaidOrderDetails,
  MedicaidPharmacySearch: () =>
    (
      require("../../../features/checkout/stores/search/MedicaidPharmacySearch") as typeof import("../../../features/checkout/stores/search/MedicaidPharmacySearch")
    ).MedicaidPharmacySearch,
  MedicaidShippingOptions: () =>
    (
      require("../../../features/checkout/delivery/shippingOptions/MedicaidShippingOptions") as typeof import("../../../features/checkout/delivery/shippingOptions/MedicaidShippingOptions")
    ).MedicaidShippingOptions,
  OrderTrackingExternal: () =>
    (
      require("../../../features/orders/list/OrderTrackingExternal") as typeof import("../../../features/orders/list/OrderTrackingExternal")
    ).OrderTrackingExternal,
  // `PharmacyDetails` and `StoreDetails` lie side by side in one folder but are two components.
  // There is no fallback from one to the other, so a route must name the one it means.
  PharmacyDetails: () =>
    (
      require("../../../features/orders/stores/PharmacyDetails") as typeof import("../../../features/orders/stores/PharmacyDetails")
    ).PharmacyDetails,
  ReviewOrderAddNewAddress: () =>
    (
      require("../../../features/checkout/delivery/addressList/ReviewOrderAddNewAddress") as typeof import("../../../features/checkout/delivery/addressList/ReviewOrderAddNewAddress")
    ).ReviewOrderAddNewAddress,
  // Key and export differ here: `ReviewOrderAddressListing` hands out
  // `ReviewOrderPhysicalAddresses`. Stacks use the first name and the module the second, so a
  // search for the key alone does not lead to the component.
  ReviewOrderAddressListing: () =>
    (
      require("../../../features/checkout/delivery/addressChooser/ReviewOrderPhysicalAddresses") as typeof import("../../../features/checkout/delivery/addressChooser/ReviewOrderPhysicalAddresses")
    ).ReviewOrderPhysicalAddresses,
  ReviewOrderEditAddress: () =>
    (
      require("../../../features/checkout/delivery/addressList/ReviewOrderEditAddress") as typeof import("../../../features/checkout/delivery/addressList/ReviewOrderEditAddress")
    ).ReviewOrderEditAddress,
  ReviewOrderPharmacySearchResults: () =>
    (
      require("../../../features/checkout/stores/results/ReviewOrderPharmacySearchResults") as typeof import("../../../features/checkout/stores/results/ReviewOrderPharmacySearchResults")
    ).ReviewOrderPharmacySearchResults,
  // Loads the same module as `ReviewOrderAddressListing` but takes another export, whose name does
  // match the key. Once either page has been opened, the module is in memory for both, along with
  // whatever it keeps at module level.
  ReviewOrderSpecialtyAddressListing: () =>
    (
      require("../../../features/checkout/delivery/addressChooser/ReviewOrderPhysicalAddresses") as typeof import("../../../features/checkout/delivery/addressChooser/ReviewOrderPhysicalAddresses")
    ).ReviewOrderSpecialtyAddressListing,
  StoreDetails: () =>
    (
      require("../../../features/orders/stores/StoreDetails") as typeof import("../../../features/orders/stores/StoreDetails")
    ).StoreDetails,
};
