/*
 * Supplies the Spanish onboarding message about finding care within the plan.
 */
import type { onboard as en } from "../en/onboard";

/**
 * Kept in the brand layer because the sentence names the brand.
 */
export const onboard: typeof en = {
  onboardingPages: {
    findCare: {
      findCareMessage: "Busque médicos, hospitales y farmacias que aceptan su plan de Zelbrona.",
    },
  },
};
