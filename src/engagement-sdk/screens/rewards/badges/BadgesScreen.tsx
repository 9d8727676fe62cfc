/*
 * Loads the member's badges and lists them as cards, with a button for the details below. The view
 * model holds the state and handles the presses, while `WhenLoaded` stands between that state and
 * the page and offers a reload through the same `load` as the first visit.
 */
import { ScrollView, View } from "react-native";
import { Button, ButtonType } from "../../../../components";
import { useContent, useNavFocusEffect, useStyles } from "../../../core/hooks";
import { EngagementRoutes } from "../../../core/navigation/EngagementRoutes";
import { useViewModel } from "../../../core/useViewModel";
import { describeFailure } from "../../../utils/describeFailure";
import { Notice } from "../blocks/Notice";
import { PageSummary } from "../blocks/PageSummary";
import { WhenLoaded } from "../blocks/WhenLoaded";
import { BadgeCard } from "./BadgeCard";

/** A card for each kind of badge, with how far the member is. */
export function BadgesScreen() {
  const [viewModel, state] = useViewModel("badges");
  // The content has a `badges` slice inside its `badges` slice: the inner one holds the page's own
  // texts, the outer one the loading and error texts.
  const { ajaxPendingText, badges: texts, errors } = useContent().badges;
  const styles = useStyles().badges;
  // `void` drops the result of the load, so neither the focus effect nor the reload handler
  // receives it.
  const load = () => void viewModel.load();
  useNavFocusEffect(() => {
    viewModel.track(EngagementRoutes.BADGES, "view");
    load();
  });

  // A 404 counts as having no rewards, so its alert is "info" and not "error". A load that
  // succeeds with an empty list shows the same 404 text in a notice, and the button stays below
  // it.
  return (
    <ScrollView style={[styles.container, styles.rootContainer]}>
      <WhenLoaded
        alertType={describeFailure(state.error).status === 404 ? "info" : "error"}
        errors={errors}
        loadingText={ajaxPendingText}
        onReload={load}
        state={state}
      >
        <View style={styles.rootContainerContent}>
          <View style={styles.headSection}>
            <PageSummary description={texts.description} styles={styles} title={texts.title} />
          </View>
          <View style={styles.headSeperator} />
          <View style={styles.badgeSection}>
            {!state.badges.length && <Notice text={errors.apiErrors.err404} />}
            {state.badges.map((badge) => (
              <BadgeCard
                badge={badge}
                key={badge.achievementId}
                onPress={() => viewModel.onPressBadge(badge.achievementId)}
              />
            ))}
          </View>
          <View style={styles.buttonSection}>
            <Button
              buttonText={texts.howToEarnBadges}
              onPress={() => viewModel.onPressViewBadges()}
              type={ButtonType.LARGE_PRIMARY_ACTIVE}
            />
          </View>
        </View>
      </WhenLoaded>
    </ScrollView>
  );
}
