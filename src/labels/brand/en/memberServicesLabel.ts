/**
 * Gives DC its own name for member services, keyed by state.
 */
export const memberServicesLabel = {
  stateSpecificContent: {
    DC: "Enrollee Services",
  },
};
