/** The screens of checkout. Each is loaded on its first visit. */
export const checkout = {
  // The call returns the component itself and not an element, so `given` can wrap it and add
  // properties. A loaded module is kept, so later calls hand back the same component.
  MedicaidConfirmation: () =>
    (
      require("../../../features/checkout/confirmation/MedicaidConfirmation") as typeof import("../../../features/checkout/confirmation/MedicaidConfirmation")
    ).MedicaidConfirmation,
  MedicaidReviewOrder: () =>
    (
      require("../../../features/checkout/review/MedicaidReviewOrder") as typeof import("../../../features/checkout/review/MedicaidReviewOrder")
    ).MedicaidReviewOrder,
  ReviewOrderPaymentMethod: () =>
    (
      require("../../../features/checkout/payment/ReviewOrderPaymentMethod") as typeof import("../../../features/checkout/payment/ReviewOrderPaymentMethod")
    ).ReviewOrderPaymentMethod,
};
