const trackedNames = new Map([
  ["ACHIEVE A HEALTHY WEIGHT", "Achieve Healthy Weight"],
  ["EAT HEALTHY", "Eat Healthy"],
  ["GET ACTIVE", "Get Active"],
  ["INCREASE ENERGY", "Increase Energy"],
  ["REDUCE STRESS", "Reduce Stress"],
  ["SLEEP BETTER", "Sleep Better"],
]);

/** What analytics call a plan. A plan with another name, a Spanish one included, has no events of its own. */
export const getTrackedPlanName = (planName = "") => trackedNames.get(planName.toUpperCase());
