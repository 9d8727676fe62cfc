/**
 * Words the health dashboard entry; dashboard.ts holds its own copy of this title, so change both
 * together.
 */
export const moreMenuHot = {
  manageHealthcare: {
    engagement: "My Health Dashboard",
  },
};
