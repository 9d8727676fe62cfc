export const selfReportedActivitiesContent = {
  ajaxSelfReported: "Loading self reported activity...",
  errors: {
    apiErrors: {
      uknGet:
        "We’re sorry, but we encountered an error while retrieving self reporting info. Please try again or contact us for support.",
    },
  },
};
