/** The screens of payment methods. Each is loaded on its first visit. */
export const payments = {
  // If the module throws while it is being loaded, the error comes up at this call, on the way to
  // the page, and not when the app starts.
  AddPaymentMethod: () =>
    (
      require("../../../features/payments/methods/pages/AddPaymentMethod") as typeof import("../../../features/payments/methods/pages/AddPaymentMethod")
    ).AddPaymentMethod,
  EditPaymentMethod: () =>
    (
      require("../../../features/payments/methods/pages/EditPaymentMethod") as typeof import("../../../features/payments/methods/pages/EditPaymentMethod")
    ).EditPaymentMethod,
  MedicaidPaymentInformation: () =>
    (
      require("../../../features/payments/methods/information/MedicaidPaymentInformation") as typeof import("../../../features/payments/methods/information/MedicaidPaymentInformation")
    ).MedicaidPaymentInformation,
  MedicaidPaymentMethod: () =>
    (
      require("../../../features/payments/methods/manager/MedicaidPaymentMethod") as typeof import("../../../features/payments/methods/manager/MedicaidPaymentMethod")
    ).MedicaidPaymentMethod,
  // The one entry here whose module lies in `specialtyMethods`. The pages that add, change and
  // edit such a method are listed in `billPay`; importing that object to reach them would bring
  // all its other screens along.
  SpecialtyPaymentMethod: () =>
    (
      require("../../../features/payments/specialtyMethods/SpecialtyPaymentMethod") as typeof import("../../../features/payments/specialtyMethods/SpecialtyPaymentMethod")
    ).SpecialtyPaymentMethod,
};
