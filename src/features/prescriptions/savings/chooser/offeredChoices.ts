/*
 * Derives the chooser's buttons from the opportunity's type and two flags. A type other than the
 * three compared here gets none, and only "Choice" can be declined.
 */
import { type OpportunityInfo, OpportunityType } from "../../../../types";

/** Which ways out of paying the full price an opportunity has. */
export function getOfferedChoices({ filled90DayAtZOD, opportunityType, optOutEligible }: OpportunityInfo) {
  const isChoice = opportunityType === OpportunityType.CHOICE;
  const isZODOffer = isChoice || opportunityType === OpportunityType.COMPLETE;
  const isRXM90 = opportunityType === OpportunityType.RXM90;
  return {
    hasHomeDelivery: isZODOffer || isRXM90,
    hasOptOut: isChoice && Boolean(optOutEligible),
    hasRetailPickup: isRXM90 || (isZODOffer && !filled90DayAtZOD),
    isRXM90,
  };
}
