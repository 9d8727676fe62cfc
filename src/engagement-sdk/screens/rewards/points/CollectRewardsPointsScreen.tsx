/*
 * Shows the member's milestones, with the gatekeeper card above them and a link to the ways of
 * earning below. The view model loads on focus and its state decides what is drawn; presses go
 * back to it, and a press on View Activity carries the code of that milestone. The praise and the
 * empty notice depend on separate facts: the first on allMilestonesCompleted, the second on an
 * empty list. A member without milestones is therefore told that there are no rewards, and is not
 * congratulated.
 */
import { ScrollView, View } from "react-native";
import { BodyCopy, BodyLink } from "../../../../components";
import { useContent, useNavFocusEffect, useStyles, useSvgs } from "../../../core/hooks";
import { useViewModel } from "../../../core/useViewModel";
import { formatApiDate } from "../../../utils/dates";
import { fillTemplate } from "../../../utils/fillTemplate";
import { GatekeeperCard } from "../blocks/GatekeeperCard";
import { Notice } from "../blocks/Notice";
import { PageSummary } from "../blocks/PageSummary";
import { WhenLoaded } from "../blocks/WhenLoaded";
import { MilestoneCard } from "./MilestoneCard";

/** The milestones of a member who collects points. */
export function CollectRewardsPointsScreen() {
  const [viewModel, state] = useViewModel("collectRewardsPoints");
  // The text for an empty list lies beside the texts of this screen, not among them.
  const { collectRewardsPoints: texts, noRewards } = useContent().rewards;
  const styles = useStyles().earnRewards.collectRewardPoints;
  const { RewardsCompleted } = useSvgs();
  // The void makes this return undefined. A focus effect may return a cleanup function, and the
  // promise from the view model is not one.
  const load = () => void viewModel.load();
  // Loading on focus rather than on mount fetches the milestones again when the member returns, by
  // when the points may have changed.
  useNavFocusEffect(load);

  return (
    <ScrollView>
      <WhenLoaded errors={texts.errors} loadingText={texts.ajaxRewardPoints} onReload={load} state={state}>
        <View style={[styles.rootContainer, styles.milestoneContainer]}>
          <PageSummary description={state.mainDescription} title={texts.title} />
          <GatekeeperCard showKeyActivityDisclaimer />
          {state.allMilestonesCompleted && (
            <View style={styles.allMilestoneCompleted}>
              <View aria-hidden>
                <RewardsCompleted height={60} width={60} />
              </View>
              <BodyCopy style={styles.allMilestoneCompletedText}>
                {fillTemplate(texts.allCompletionMessage, { "{renewalDate}": formatApiDate(state.renewalDate) })}
              </BodyCopy>
            </View>
          )}
          <View style={styles.milestones}>
            {!state.milestones.length && <Notice text={noRewards} />}
            {state.milestones.map((milestone, position) => (
              <MilestoneCard
                // biome-ignore lint/suspicious/noArrayIndexKey: the server repeats ids.
                key={`${position} ${milestone.milestoneCd}`}
                milestone={milestone}
                onManageRewardsPress={() => viewModel.onManageRewardsPress()}
                onViewActivityPress={() => viewModel.onViewActivityPress(milestone.milestoneCd)}
              />
            ))}
          </View>
        </View>
        <View style={styles.howToEarnContainer}>
          <BodyLink onPress={() => viewModel.onHowToEarnPress()} styleOverrides={{ bodyLink: styles.howToEarnTitle }}>
            {texts.howToEarnPoints}
          </BodyLink>
          <BodyCopy style={styles.howToEarnDescription}>{texts.howToEarnPointsDescription}</BodyCopy>
        </View>
      </WhenLoaded>
    </ScrollView>
  );
}
