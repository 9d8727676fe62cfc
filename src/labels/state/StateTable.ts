/** The texts of the engagement screens that a state words in its own way. */
export interface StateTable {
  engagement: {
    dashboard: { yourHealth: { earnRewards: { labels: { title: string; content: string } } } };
    rewards: {
      earnRewardsDollars: { title: string; description: string; manageRewardsLink: string };
      benefitsHub?: { cardContent: string; mainTitle?: string; manageRewardsButton?: string; redeemTitle?: string };
    };
  };
}
