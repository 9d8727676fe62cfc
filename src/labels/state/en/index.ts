/*
 * Builds the English rewards texts for seven states and offers them by name and by state code.
 * Small shared pieces are assembled into tables, so a change to earnRewardsDollars reaches all
 * seven.
 */
import type { StateTable } from "../StateTable";

const earnRewardsDollars = {
  title: "Zelbrona Rewards",
  description:
    "Zelbrona Rewards is an optional program for eligible members. It doesn't cost you anything. The more activities you complete, the more rewards you earn. Visit the Zelbrona Rewards Hub to see what you earned.",
  manageRewardsLink: "Go to the Zelbrona Rewards Hub",
};

const yourRewards = (content: string): StateTable["engagement"]["dashboard"] => ({
  yourHealth: { earnRewards: { labels: { title: "YOUR REWARDS", content } } },
});

const rewardsAndBenefits = yourRewards(
  "Earn rewards for completing healthy activities, and see the extra benefits you are eligible for.",
);

const common: StateTable = { engagement: { dashboard: rewardsAndBenefits, rewards: { earnRewardsDollars } } };

/**
 * These five names refer to one object, so changing it through one would change it for the others.
 */
export const gaLabels = common;
export const iaLabels = common;
export const mdLabels = common;
export const njLabels = common;
export const txLabels = common;

/**
 * Leaves out the mention of extra benefits that rewardsAndBenefits has.
 */
export const tnLabels: StateTable = {
  engagement: {
    dashboard: yourRewards("Earn rewards for completing healthy activities."),
    rewards: { earnRewardsDollars },
  },
};

/**
 * Sets only cardContent, the one required text of the optional benefitsHub.
 */
export const waLabels: StateTable = {
  engagement: {
    dashboard: rewardsAndBenefits,
    rewards: {
      earnRewardsDollars,
      benefitsHub: {
        cardContent:
          "You can get extra benefits, called value-added services, at no cost to you. You can order some of them online, and we'll mail them to you.",
      },
    },
  },
};

/**
 * An unlisted code gives undefined, as the value type says, so callers need a fallback.
 */
export const stateLabels: Record<string, StateTable | undefined> = {
  GA: gaLabels,
  IA: iaLabels,
  MD: mdLabels,
  NJ: njLabels,
  TN: tnLabels,
  TX: txLabels,
  WA: waLabels,
};
