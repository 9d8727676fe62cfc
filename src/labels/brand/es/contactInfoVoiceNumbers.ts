/*
 * Supplies the Spanish line that tells members why their phone numbers will be called.
 */
import type { contactInfoVoiceNumbers as en } from "../en/contactInfoVoiceNumbers";

/**
 * The type comes from the English table, so both must keep the same keys.
 */
export const contactInfoVoiceNumbers: typeof en = {
  subHeading: "Le llamaremos a estos números para hablar de su plan de Zelbrona y de sus recetas.",
};
