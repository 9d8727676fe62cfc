/*
 * Puts the blocks of the real dollars screen together without `WhenLoaded`, feature flags or
 * enrolment checks. The rows come from the "earnRewards" view model, the balance is fixed in the
 * markup, and the balance card's activity button is the one press handler passed on here.
 */
import { ScrollView, View } from "react-native";
import { FootNote } from "../../../../components";
import { useContent, useNavFocusEffect, useStyles } from "../../../core/hooks";
import { useViewModel } from "../../../core/useViewModel";
import { BalanceCard } from "../blocks/BalanceCard";
import { PageSummary } from "../blocks/PageSummary";
import { WaysToEarn } from "../blocks/WaysToEarn";
import { BenefitsHub } from "./BenefitsHub";

/** A preview of the dollar rewards, with made-up figures and links that lead nowhere. Only a host can mount it. */
export function EarnRewards() {
  const [viewModel, { rewardItems }] = useViewModel("earnRewards");
  // `earnRewardsDollars` gives just the heading above the rows. The summary below uses the entry
  // of the same name inside `earnRewards`, so the two are easily confused.
  const { earnRewards, earnRewardsDollars } = useContent().rewards;
  const styles = useStyles().earnRewards.earnRewards;
  useNavFocusEffect(() => viewModel.load());

  // `card` serves twice: its button and link texts also label the balance card. Its two contents
  // are joined by a line break, which `BenefitsHub` splits into two paragraphs.
  const { card, title } = earnRewards.benefitsRewardsHub;
  const summary = earnRewards.earnRewardsDollars;
  return (
    <ScrollView>
      <BenefitsHub
        slice="earnRewards"
        texts={{
          cardContent: `${card.content1}\n${card.content2}`,
          mainTitle: title,
          manageRewardsButton: card.linkText,
          redeemTitle: card.title,
          viewActivityButton: card.buttonText,
        }}
      />
      <View style={styles.rootContainer}>
        <PageSummary description={summary.content} title={summary.title} />
        <BalanceCard
          buttonText={card.buttonText}
          currentValue="$50"
          goalValue="$400"
          linkText={card.linkText}
          metric={earnRewards.preview.metric}
          onPressViewActivity={() => viewModel.onPressEarnRewardDollars()}
        />
        <FootNote style={styles.footNote}>{summary.footNote}</FootNote>
      </View>
      <WaysToEarn items={rewardItems} title={earnRewardsDollars.waysToEarn} />
    </ScrollView>
  );
}
