/**
 * Gives three milestones, one completed, one at 30 of 200 points and one locked. Flags are
 * strings, so "false" is truthy and must be compared as text.
 */
const milestone = (
  milestoneCd: string,
  pointsEarned: number,
  totalPoints: number,
  status: string,
  isKeyActivitycompleted: string,
) => ({
  milestoneCd,
  rewardAmount: "50",
  pointsEarned,
  totalPoints,
  status,
  isKeyActivitycompleted,
});

export const milestones = {
  milestones: [
    milestone("KVO100", 100, 100, "COMPLETED", "true"),
    milestone("KVO200", 30, 200, "INPROGRESS", "false"),
    milestone("KVO300", 0, 300, "LOCKED", "true"),
  ],
  creditType: null,
  renewalDate: "2020-01-20",
};
