/**
 * Gives the general English message for content that could not be retrieved, under the
 * errors.apiErrors keys that the feature trees use too.
 */
export const commonErrors = {
  errors: {
    apiErrors: {
      uknGet:
        "We’re sorry, but we encountered an error while retrieving your content. Please try again or contact us for support.",
    },
  },
};
