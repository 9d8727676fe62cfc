/**
 * Holds the cart screen's text, with separate sentences for zero, one and several prescriptions.
 * Keep the leading space in renewal and renewals, which lets them follow other text directly.
 */
export const cartPage = {
  bottomNav: {
    goToPharmacyPage: "Go to Pharmacy Landing Page",
    Checkout: "Checkout",
  },
  heading: "Your cart",
  subheading: {
    zeroPrescription:
      "You have %1 prescriptions in your cart. You may add prescriptions that are ready for refill to your cart.",
    singularPrescription: "You have %1 prescription in your cart.",
    manyPrescriptions: "You have %1 prescriptions in your cart.",
    renewal: " requires renewal.",
    renewals: " require renewal.",
  },
  totalEstimatedCopay: "Total Estimated Copay: ",
};
