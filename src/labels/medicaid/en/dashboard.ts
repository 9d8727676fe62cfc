/**
 * Words the dashboard's health programs and rewards entry.
 */
export const dashboard = {
  engagement: {
    content: "See your health programs and rewards",
    title: "My Health Dashboard",
  },
};
