/**
 * Holds the English wording for the badge list, its explanation page, and the loading and error
 * states. Its key paths are also the ones by which a host overrides a text, so renaming a key
 * silently drops the host's wording for it. Both descriptions name the Basic and Elite levels in
 * running text and must change together if the levels do.
 */
export const badgesContent = {
  badges: {
    title: "Badges",
    description:
      "Collect badges as you complete key accomplishments. Each badge type has 6 levels, starting at Basic and ending at Elite.",
    howToEarnBadges: "View Badge Details",
  },
  aboutBadges: {
    title: "How to Earn Badges",
    description:
      "As you work hard to improve your health, you'll be awarded badges. Each badge type starts at the Basic level and finishes at the Elite level, so strive for Elite status in each!",
  },
  ajaxPendingText: "Loading badges...",
  errors: {
    apiErrors: {
      uknGet:
        "We’re sorry, but we encountered an error while retrieving badges. Please try again or contact us for support.",
      err404: "No rewards found. Please try again later.",
    },
  },
};
