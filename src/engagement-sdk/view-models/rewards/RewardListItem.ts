import type { RewardData } from "../../model/rewards/incentives";

/** How a row shows its amount. */
export enum RewardItemType {
  MONETARY,
  POINTS,
}

/** One way to earn, as a row shows it. */
export interface RewardListItem {
  buttonText?: string;
  description?: string;
  onPress?: () => void;
  rewardData: Partial<RewardData> & { alreadyEarned?: string };
  title?: string;
  type: RewardItemType;
}
