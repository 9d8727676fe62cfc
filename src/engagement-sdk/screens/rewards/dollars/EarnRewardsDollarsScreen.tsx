/*
 * Loads the member's rewards on focus and turns the view model's state into props for the shared
 * blocks. Feature flags decide on the hub and the manage link, enrolment on the figures, and a
 * pending key activity on the lock. Presses go back to the view model, which opens links or moves
 * to the activities.
 */
import { ScrollView, View } from "react-native";
import { FootNote } from "../../../../components";
import { useContent, useFeatures, useNavFocusEffect, useStyles } from "../../../core/hooks";
import { useViewModel } from "../../../core/useViewModel";
import { EngagementFeatures } from "../../../model/EngagementFeatures";
import { formatApiDate } from "../../../utils/dates";
import { fillTemplate } from "../../../utils/fillTemplate";
import { formatReward } from "../../../view-models/rewards/incentiveRules";
import { RewardItemType } from "../../../view-models/rewards/RewardListItem";
import { BalanceCard } from "../blocks/BalanceCard";
import { GatekeeperCard } from "../blocks/GatekeeperCard";
import { PageSummary } from "../blocks/PageSummary";
import { WaysToEarn } from "../blocks/WaysToEarn";
import { WhenLoaded } from "../blocks/WhenLoaded";
import { BenefitsHub } from "./BenefitsHub";

/**
 * Sent as the benefit type from the hub's button; the balance card sends none.
 */
const VALUE_ADDED_BENEFITS = "vab";

/** The member's extra benefits, the dollars that they have earned, and the ways to earn more. */
export function EarnRewardsDollarsScreen() {
  const [viewModel, state] = useViewModel("earnRewardsDollars");
  const { benefitsHub, earnRewardsDollars: texts, gatekeeperCard } = useContent().rewards;
  const styles = useStyles().earnRewards.eearnRewardsDollars;
  const hasHub = useFeatures(EngagementFeatures.REWARDS_BENEFIT_HUB);
  const canManage = useFeatures(EngagementFeatures.VODU_MANAGE_MY_REWARDS);
  // Serves both the focus effect and the reload button. `void` drops the promise, so neither
  // caller gets one back.
  const load = () => void viewModel.load();
  useNavFocusEffect(load);

  const isEnrolled = viewModel.isVitalPerksEnabled;
  // True while a key activity is still open and its feature is on. It disables the activity button
  // and explains why on the card.
  const isLocked = viewModel.isShowKeyActivity();
  // A missing amount counts as 0, and so does any amount of a member who isn't enrolled: 25 of 100
  // then reads "$0 /$0".
  const dollars = (amount = 0) => formatReward(isEnrolled ? amount : 0);
  // An empty result leaves out the footnote about the reset.
  const resetDate = formatApiDate(state.renewalDate);
  // Runs on every render, outside `WhenLoaded`, so `incentives` has to be a list even before the
  // first answer. Its order is kept.
  const waysToEarn = state.incentives.map(({ description, rewardData, title }) => ({
    buttonText: rewardData.ssoConfig?.lnkText,
    description,
    // Without an `ssoConfig` the row gets no button text either.
    onPress: () => viewModel.onProgramActionPress(rewardData.ssoConfig),
    rewardData,
    title,
    type: RewardItemType.MONETARY,
  }));

  return (
    <ScrollView style={styles.rootContainer}>
      <WhenLoaded errors={texts.errors} loadingText={texts.ajaxRewardDollars} onReload={load} state={state}>
        {hasHub && (
          <BenefitsHub
            hideActivityButton={!isEnrolled}
            onPressManageRewards={() => viewModel.onManageBenefitRewardsPress()}
            onPressViewActivity={() => viewModel.onViewActivityPress(VALUE_ADDED_BENEFITS)}
            texts={benefitsHub}
          />
        )}
        <View style={styles.activityCardContainer}>
          <PageSummary description={texts.description} title={texts.title} />
          <GatekeeperCard />
          <BalanceCard
            buttonText={texts.viewActivity}
            currentValue={dollars(state.earnedAmount)}
            goalValue={dollars(state.totalAmout)}
            isButtonDisabled={isLocked}
            keyActivityText={isLocked ? gatekeeperCard.milestoneDescription : undefined}
            linkText={canManage ? texts.manageRewardsLink : undefined}
            metric={isEnrolled ? texts.dollarCollected : ""}
            onPressLink={() => viewModel.onManageDollarRewardsPress()}
            onPressViewActivity={() => viewModel.onViewActivityPress()}
          />
          {resetDate ? (
            <FootNote style={styles.footNote}>
              {fillTemplate(texts.creditResetMessage, { "{resetDate}": resetDate })}
            </FootNote>
          ) : null}
        </View>
        <WaysToEarn items={waysToEarn} title={texts.waysToEarn} />
      </WhenLoaded>
    </ScrollView>
  );
}
