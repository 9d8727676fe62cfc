/** Where the sample answers get the time and their random numbers; tests put their own functions here. */
export const environment = {
  now: () => new Date(),
  random: () => Math.random(),
};
