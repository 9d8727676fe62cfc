/**
 * Adds navigator titles for the privacy notices of two pharmacies.
 */
export const privacyPolicy = {
  navigator: {
    corvantixPbmPrivacy: "CorvantixRx Home Delivery Pharmacy NOPP",
    corvantixSpecialtyPrivacy: "CorvantixRx Specialty Pharmacy NOPP",
  },
};
