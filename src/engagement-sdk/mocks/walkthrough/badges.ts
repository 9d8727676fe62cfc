/*
 * Answers the badge requests from what the sample member has done so far. Three categories grow
 * with the member's reading and plans; the other two have fixed counts.
 */
import { type BadgeCategory, badgeLevels, badgeTargets } from "../payloads/badges/badgeLevels";
import { badgesContent } from "../payloads/badges/badgesContent";
import { contentDocument, onGet } from "./Answer";

/** The level that exactly this many tasks earn, if there is one. */
export const badgeEarnedAt = (category: BadgeCategory, count: number): string | undefined =>
  badgeLevels[badgeTargets[category].indexOf(count)];

function achievement(category: BadgeCategory, count: number) {
  const targets = badgeTargets[category];
  // Needs ascending targets. With targets 5, 10 and 20, a count of 12 reaches two: the second
  // level is earned and the third is next. Below the first target, earnedBadge is undefined.
  const reached = targets.filter((target) => target <= count).length;
  // Once all targets are reached, the last one stays the target.
  const next = Math.min(reached, targets.length - 1);
  return {
    achievementId: category,
    earnedPoints: count,
    targetPoints: targets[next],
    earnedBadge: badgeLevels[reached - 1],
    targetBadge: badgeLevels[next],
  };
}

/** Reading, starting plans and completing them move the badges on. */
export const badgeAnswers = [
  onGet("/badges", ({ member }) => ({
    achievements: [
      achievement("LEARN", 7 + member.read.size),
      achievement("PARTICIPATE", 31),
      achievement("TAKE_ACTION", member.plansStarted),
      achievement("ACHIEVE", member.plansCompleted.length),
      achievement("STEP_UP", 112),
    ],
  })),
  contentDocument("ENGAGE_BADGES_V1", badgesContent),
];
