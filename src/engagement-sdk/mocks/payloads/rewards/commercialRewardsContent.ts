/*
 * Gathers the commercial rewards texts, in English only, by calling the shared builders with
 * `inEnglish` and the commercial flag.
 */
import { inEnglish } from "../localized";
import { collectRewardsPoints } from "./collectRewardsPoints";
import { howToEarnRewardsPoints } from "./howToEarnRewardsPoints";
import { myRewards } from "./myRewards";
import { rewardLinks } from "./rewardLinks";

/**
 * Two codes in the `sso` list share the assessment link. `lnkText` stands before the spread, so a
 * `lnkText` inside a reward link would replace the one given here.
 */
export const commercialRewardsContent = {
  collectRewardsPoints: collectRewardsPoints(inEnglish, true),
  rewardsSso: rewardLinks.rewards,
  howToEarnRewardsPoints: howToEarnRewardsPoints(inEnglish, true),
  collectRewardsDollars: {
    completed: "Completed {date}",
    sso: [
      { code: "SSO_ZIZIDAVURIZ", lnkText: "Confirm Now", ...rewardLinks.rewards },
      { code: "CMPLT_WMD_HLTH_ASMT", lnkText: "Start Now", ...rewardLinks.assessment },
      { code: "SSO_WEBMD", lnkText: "Start Now", ...rewardLinks.assessment },
    ],
  },
  myRewards: myRewards(inEnglish),
};
