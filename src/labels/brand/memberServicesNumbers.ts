/*
 * Arranges the member services numbers by plan and by state in the shape that the label lookup
 * reads, one table for general and one for pharmacy calls.
 */
import { memberServices, pharmacyMemberServices } from "../contacts";

// The numbers are the same in both languages.

export const memberServicesNumber: {
  /**
   * Optional, and not set below, so readers must expect undefined.
   */
  accessibilityPhoneNumber?: string;
  /**
   * The number for members whose plan has none of its own.
   */
  content: string;
  /**
   * Both plans are required: leaving one out doesn't compile.
   */
  planSpecificContent: Record<"STAR_KIDS" | "TENN_CARE_CHOICES", string>;
} = {
  content: memberServices.general,
  planSpecificContent: {
    STAR_KIDS: memberServices.starKids,
    TENN_CARE_CHOICES: memberServices.tennCareChoices,
  },
};

/**
 * Has no general number, and TN has no entry. A STAR Kids member in TX gets the plan's number, not
 * the one for TX.
 */
export const memberServicesPharmacyNumber = {
  stateSpecificContent: {
    DC: pharmacyMemberServices.DC,
    GA: pharmacyMemberServices.GA,
    IA: pharmacyMemberServices.IA,
    MD: pharmacyMemberServices.MD,
    NJ: pharmacyMemberServices.NJ,
    TX: pharmacyMemberServices.TX,
    WA: pharmacyMemberServices.WA,
  },
  planSpecificContent: {
    STAR_KIDS: pharmacyMemberServices.starKids,
  },
};
