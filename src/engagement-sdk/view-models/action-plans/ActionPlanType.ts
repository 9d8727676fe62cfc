/**
 * Names the kinds of plan, which getActionPlanType finds by id in a fixed table.
 */
export enum ActionPlanType {
  EatHealthy,
  GetActive,
  HealthyWeight,
  IncreaseEnergy,
  ReduceStress,
  SleepBetter,
  Unknown,
}

const typesById = new Map([
  ["ap1eatkvovr1", ActionPlanType.EatHealthy],
  ["ap2loskvovr1", ActionPlanType.HealthyWeight],
  ["ap3getkvovr1", ActionPlanType.GetActive],
  ["ap4inckvovr1", ActionPlanType.IncreaseEnergy],
  ["ap5redkvovr1", ActionPlanType.ReduceStress],
  ["ap6slekvovr1", ActionPlanType.SleepBetter],
]);

/**
 * The keys are lower-case, so the id is lowered first. An id outside the table gives Unknown, not
 * undefined.
 */
export const getActionPlanType = (actionPlanId: string) =>
  typesById.get(actionPlanId.toLowerCase()) ?? ActionPlanType.Unknown;
