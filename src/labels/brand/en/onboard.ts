/**
 * Holds the onboarding message about finding care within the plan.
 */
export const onboard = {
  onboardingPages: {
    findCare: {
      findCareMessage: "Find doctors, hospitals and pharmacies that take your Zelbrona plan.",
    },
  },
};
