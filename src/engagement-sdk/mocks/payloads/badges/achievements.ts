/**
 * Fixed progress in the five badge categories, not computed from badgeTargets. LEARN, with 0
 * points, has neither earnedBadge nor targetBadge; elsewhere the target is the level right after
 * the earned one.
 */
export const achievements = {
  achievements: [
    { achievementId: "LEARN", earnedPoints: 0, targetPoints: 12 },
    { achievementId: "PARTICIPATE", earnedPoints: 1, targetPoints: 12, earnedBadge: "NOVICE", targetBadge: "BRONZE" },
    { achievementId: "TAKE_ACTION", earnedPoints: 5, targetPoints: 12, earnedBadge: "GOLD", targetBadge: "ELITE" },
    { achievementId: "ACHIEVE", earnedPoints: 6, targetPoints: 12, earnedBadge: "BASIC", targetBadge: "NOVICE" },
    { achievementId: "STEP_UP", earnedPoints: 7, targetPoints: 12, earnedBadge: "SILVER", targetBadge: "GOLD" },
  ],
  xVirtualApi: { version: "2019-11-07a" },
};
