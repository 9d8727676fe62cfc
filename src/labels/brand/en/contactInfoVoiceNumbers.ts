/**
 * Tells members why their voice numbers are used for calls.
 */
export const contactInfoVoiceNumbers = {
  subHeading: "We'll call you at these numbers about your Zelbrona plan and your prescriptions.",
};
