/*
 * Works out the list of SDK features for the current member from the app's switches and the
 * member's restrictions. The result is a snapshot, so it has to be computed again when either
 * changes.
 */
import { EngagementFeatures as Features } from "../../engagement-sdk";
import { MemberRestrictions } from "../../types";
import { FeatureNames } from "../features/FeatureNames";
import type { EngagementHost } from "./EngagementHost";

/** Each feature with its switch, and the restriction that takes it from a member. All others stay off. */
const featureMap: [Features, FeatureNames, MemberRestrictions?][] = [
  [Features.ACTION_PLANS, FeatureNames.ENGAGEMENT_ACTION_PLANS],
  [Features.BADGES, FeatureNames.ENGAGEMENT_BADGES],
  [Features.VODU_MANAGE_MY_REWARDS, FeatureNames.ENGAGEMENT_VODU_REWARDS_MANAGE_MY_REWARDS],
  [Features.PROGRAMS_CHOOSE_HEALTHY, FeatureNames.ENGAGEMENT_CHOOSE_HEALTHY],
  [Features.DEVICE_SOURCE, FeatureNames.ENGAGEMENT_DEVICE_SOURCE],
  [Features.HEALTH_NEWS, FeatureNames.ENGAGEMENT_HEALTH_NEWS],
  [Features.INTERESTS, FeatureNames.ENGAGEMENT_INTERESTS],
  [Features.NON_MONETARY_REWARDS, FeatureNames.ENGAGEMENT_NON_MONETARY_REWARDS],
  [Features.PROGRAMS, FeatureNames.ENGAGEMENT_PROGRAMS],
  [Features.PROGRAMS_WEBMD_HEALTH_RISK, FeatureNames.ENGAGEMENT_WEBMD_HEALTH_RISK, MemberRestrictions.MINOR_MEMBER],
  [Features.PROGRAMS_YOUR_CARE, FeatureNames.ENGAGEMENT_YOUR_CARE, MemberRestrictions.YOUR_CARE_PLAN],
  [Features.REWARDS_BENEFIT_HUB, FeatureNames.ENGAGEMENT_REWARDS_BENEFIT_HUB],
  [Features.SUPPORT_STATUS_BAR, FeatureNames.ENGAGEMENT_SUPPORT_STATUS_BAR],
  [Features.YOUR_HEALTH, FeatureNames.ENGAGEMENT_YOUR_HEALTH],
];

/**
 * A member without restriction details counts as unrestricted, so then the switches alone decide.
 */
export function getFeatures({ features, state }: Pick<EngagementHost, "features" | "state">): Features[] {
  const restrictions = state.memberContext.restrictionInfo?.restrictions ?? [];
  // With the switch for PROGRAMS_YOUR_CARE on, a member who has YOUR_CARE_PLAN still loses that
  // feature but keeps PROGRAMS, whose row names no restriction.
  const switchedOn = featureMap.filter(
    ([, name, restriction]) => features.isRendered(name) && !(restriction && restrictions.includes(restriction)),
  );
  // Added outside the table, so neither a switch nor a restriction can remove it.
  return [...switchedOn.map(([feature]) => feature), Features.DISABLE_MISSING_STEPS_MESSAGE];
}
