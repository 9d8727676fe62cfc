export interface Plan {
  number: number;
  actionPlanId: string;
  category: string;
}

const plan = (number: number, word: string, category: string): Plan => ({
  number,
  actionPlanId: `ap${number}${word}kvovr1`,
  category,
});

export const plans = {
  eatHealthy: plan(1, "eat", "EAT_HEALTHY"),
  loseWeight: plan(2, "los", "LOSE_WEIGHT"),
  getActive: plan(3, "get", "GET_ACTIVE"),
  increaseEnergy: plan(4, "inc", "INCREASE_ENERGY"),
  reduceStress: plan(5, "red", "REDUCE_STRESS"),
  sleepWell: plan(6, "sle", "SLEEP_WELL"),
};

/** The days that the five tasks of every plan last; 0 stands for an article or a video. */
export const taskDurations = [3, 0, 5, 0, 3];

/** Tasks and activities count from 1. */
export const taskIdOf = ({ number }: Plan, task: number) => `ap${number}tk${task}kvovr1`;
export const activityIdOf = ({ number }: Plan, task: number, activity: number) =>
  `ap${number}tk${task}act${activity}kvovr1`;
