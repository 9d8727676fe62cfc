/*
 * Fills the state with two sample rewards built from the app's own texts, one open and one
 * completed. No service is asked, so the items are there as soon as `load` has run.
 */
import { AbstractViewModel } from "../../core/AbstractViewModel";
import { EngagementRoutes } from "../../core/navigation/EngagementRoutes";
import { fillTemplate } from "../../utils/fillTemplate";
import { RewardItemType, type RewardListItem } from "./RewardListItem";

interface State {
  rewardItems: RewardListItem[];
}

/**
 * Ready for display, with their commas; they are never calculated with.
 */
const pointGoals = ["3,000", "10,000", "20,000"];

/** The made-up programs of the preview page `EarnRewards`. */
export class EarnRewardsViewModel extends AbstractViewModel<State> {
  getInitialState(): State {
    return { rewardItems: [] };
  }

  load() {
    const { aboutIncentives, earnRewards } = this.engagement.content.value.rewards;
    const { frequency, lifestyles, tobaccoFree } = earnRewards.preview;
    // Takes the template out, so that it doesn't end up in the item along with the other texts.
    const { goal, ...texts } = lifestyles;
    // Gives one breakdown per goal: "3,000" fills `{points}`, and the title puts "$50 - " in
    // front. Three goals at $50 make up the $150 of the item.
    const breakdowns = pointGoals
      .map((points) => fillTemplate(goal, { "{points}": points }))
      .map((description) => ({ description, title: `$50 - ${description}` }));
    this.setState({
      rewardItems: [
        { ...texts, rewardData: { amount: "$150", breakdowns, frequency }, type: RewardItemType.MONETARY },
        {
          ...tobaccoFree,
          rewardData: { amount: "$50", frequency, status: "COMPLETED", statusText: aboutIncentives.completed },
          type: RewardItemType.MONETARY,
        },
      ],
    });
  }

  onPressEarnRewardDollars() {
    this.navigate(EngagementRoutes.REWARDS_CASH_SUMMARY);
  }
}
