/*
 * Shows the balance, the key activity and the ways to earn, in points or dollars.
 * `MyRewardsScreen` starts the load and mounts this once it is done; nothing is loaded here.
 * Programs come from the server and are joined by activity code with entries of the managed
 * content, which add button texts, links and frequencies. Presses are tracked first, then passed
 * to the view model.
 */
import { View } from "react-native";
import { useContent, useStyles } from "../../../core/hooks";
import { EngagementRoutes } from "../../../core/navigation/EngagementRoutes";
import { useViewModel } from "../../../core/useViewModel";
import type { BexProgram } from "../../../model/rewards/incentives";
import { recordsOf } from "../../../utils/answers";
import { formatReward } from "../../../view-models/rewards/incentiveRules";
import { RewardItemType } from "../../../view-models/rewards/RewardListItem";
import { BalanceCard } from "../blocks/BalanceCard";
import { GatekeeperCard } from "../blocks/GatekeeperCard";
import { Notice } from "../blocks/Notice";
import { PageSummary } from "../blocks/PageSummary";
import { WaysToEarn, type WayToEarn } from "../blocks/WaysToEarn";

/** The loaded page. Most of its texts come from the rewards content. */
export function MyRewards() {
  const [viewModel, state] = useViewModel("earnRewardsDollars");
  const { gatekeeperCard, myRewards: texts, noRewards } = useContent().rewards;
  const { eearnRewardsDollars: styles, page } = useStyles().earnRewards;
  const { cmsContent, earnedAmount = 0, incentives, rewardType, totalAmout = 0 } = state;
  // The managed content may be missing. Both names are then undefined, hence the optional chaining
  // below and the fallbacks to the built-in texts.
  const { incentivesprograms, labels } = cmsContent?.myRewards ?? {};
  const isPoints = rewardType === "POINTS";

  // "View Activity" is reported as "My Rewards - View Activity Button".
  const trackPress = (name: string) => viewModel.track(EngagementRoutes.MY_REWARDS, `My Rewards - ${name} Button`);

  function toWayToEarn({ activityCode, description, isSelfReported, rewardData, title }: BexProgram): WayToEarn {
    // The first entry with the program's code; a program without one still gets a row.
    const entry = recordsOf(incentivesprograms).find(({ code }) => code === activityCode);
    // Only self-reported programs have this button. `||` makes an empty text in the entry fall
    // back to the general label as well.
    const buttonText = isSelfReported ? entry?.buttonText || labels?.confirmNow : undefined;
    const tag = viewModel.getEventTag(activityCode);
    // The entry's own frequency comes first, then the label filed under the server's value; a
    // program without a value looks up the empty key.
    return {
      accessibilityLabel: entry?.accessibilityLabel,
      buttonText,
      description,
      frequency: entry?.frequency || labels?.frequency?.[rewardData.frequency ?? ""],
      // For the links of the entry. Without a tag the press isn't tracked, but the link opens all
      // the same.
      navigateSso(link) {
        if (tag) trackPress(`${tag} - ${link.lnkText}`);
        viewModel.onProgramActionPress(link);
      },
      onPress() {
        if (tag) trackPress(`${tag} - ${buttonText}`);
        // The form learns from `activityId` which activity is being reported.
        viewModel.navigate(EngagementRoutes.SELF_REPORTED, { params: { activityId: activityCode } });
      },
      rewardData,
      ssoLinks: entry?.ssoLinks,
      title,
      type: isPoints ? RewardItemType.POINTS : RewardItemType.MONETARY,
    };
  }

  // Replaces the whole page, balance included, not just the list.
  if (!incentives.length) {
    return (
      <View style={page.status}>
        <Notice text={noRewards} />
      </View>
    );
  }
  return (
    <>
      <View style={styles.activityCardContainer}>
        <PageSummary description={labels?.description} title={labels?.title} />
        <GatekeeperCard onPress={(activityCode) => trackPress(`${viewModel.getEventTag(activityCode)} - Start Now`)} />
        <BalanceCard
          buttonText={labels?.viewActivity}
          currentValue={formatReward(earnedAmount, rewardType)}
          goalValue={formatReward(totalAmout, rewardType)}
          keyActivityText={gatekeeperCard.myRewardsMileStoneDescription}
          linkText={state.manageMyRewards ? labels?.manageRewardsLink : undefined}
          metric={isPoints ? texts.pointsCollected : texts.dollarCollected}
          onPressLink={() => {
            trackPress("Manage My Rewards");
            viewModel.onManageDollarRewardsPress();
          }}
          onPressViewActivity={() => {
            trackPress("View Activity");
            // The reward type goes along as the benefit type, so that the activities screen writes
            // points without a dollar sign.
            viewModel.onViewActivityPress(rewardType);
          }}
        />
      </View>
      <WaysToEarn items={incentives.map(toWayToEarn)} title={labels?.waysToEarn || texts.waysToEarn} />
    </>
  );
}
