/**
 * Supplies the English texts for self-reported activities: the loading line, a failed submission,
 * an activity that can't be reported, and a failed fetch.
 */
export const selfReportedActivitiesContent = {
  ajaxSelfReported: "Loading self reported activity...",
  sendFailed: "We’re sorry, but your report didn’t go through. Please submit it again or contact us for support.",
  unknownActivity: "This activity can’t be reported here.",
  errors: {
    apiErrors: {
      uknGet:
        "We’re sorry, but we encountered an error while retrieving self reporting info. Please try again or contact us for support.",
    },
  },
};
