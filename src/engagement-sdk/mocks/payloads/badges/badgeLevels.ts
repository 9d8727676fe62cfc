/** Lowest first. */
export const badgeLevels = ["BASIC", "NOVICE", "BRONZE", "SILVER", "GOLD", "ELITE"];

/** How many tasks earn each level. */
export const badgeTargets = {
  LEARN: [1, 12, 36, 52, 100, 200],
  PARTICIPATE: [1, 12, 48, 84, 180, 300],
  TAKE_ACTION: [1, 4, 8, 12, 16, 24],
  ACHIEVE: [1, 4, 8, 12, 16, 24],
  STEP_UP: [1, 30, 90, 180, 270, 330],
};

export type BadgeCategory = keyof typeof badgeTargets;
