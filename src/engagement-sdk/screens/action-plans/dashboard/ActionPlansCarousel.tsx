/*
 * Heads the dashboard's block and chooses what stands in it: ActionPlanHeaderCard for a member
 * with an active plan, PlanSlides for one without. Plans load on focus, and that outcome decides
 * the branch. ActionPlanInAppModal joins at the end if its feature is on.
 */
import { Text, View } from "react-native";
import { BodyCopy, BodyLink, IconNames } from "../../../../components";
import { useContent, useFeatures, useNavFocusEffect, useStyles } from "../../../core/hooks";
import { EngagementRoutes } from "../../../core/navigation/EngagementRoutes";
import { useViewModel } from "../../../core/useViewModel";
import { EngagementFeatures } from "../../../model/EngagementFeatures";
import { LoadError } from "../../common/status/LoadError";
import { Loading } from "../../common/status/Loading";
import { ActionPlanHeaderCard } from "./ActionPlanHeaderCard";
import { ActionPlanInAppModal } from "./ActionPlanInAppModal";
import { PlanSlides } from "./PlanSlides";

/** The dashboard's block: the active plan, or else the plans on offer. */
export function ActionPlansCarousel() {
  const [viewModel, { actionPlans, error, hasActivePlan, loading }] = useViewModel("actionPlansCarousel");
  const texts = useContent().actionPlans.dashboard;
  const styles = useStyles().actionPlansCarousel;
  // The modal is mounted in the last return alone, so it doesn't load its message while the block
  // shows an error, Loading or nothing.
  const hasMessages = useFeatures(EngagementFeatures.ACTIONPLAN_INAPP_MODAL);
  const load = () => void viewModel.load();
  useNavFocusEffect(load);

  // With an active plan these states are passed over, because the card below loads and reports for
  // itself.
  if (!hasActivePlan) {
    // Error and loading come before the empty list. Otherwise a failed or unfinished load without
    // plans would make the block vanish, and Reload with it.
    if (error) return <LoadError error={error} onReload={load} reloadText={texts.tryAgain} />;
    if (loading) return <Loading text={texts.loading} />;
    if (actionPlans.length === 0) return null;
  }

  const viewAll = () => {
    // Members without a plan choose from the select screen, and this press isn't tracked here;
    // those with one go to the change screen.
    if (!hasActivePlan) return viewModel.navigate(EngagementRoutes.ACTION_PLAN_SELECT);
    viewModel.track(EngagementRoutes.ACTION_PLAN_CHANGE, "My Health Dashboard - View All Action Plans");
    viewModel.navigate(EngagementRoutes.ACTION_PLAN_CHANGE);
  };

  return (
    <View style={styles.rootContainer}>
      <View style={styles.headContainer}>
        <Text accessibilityRole="header" aria-level={2} maxFontSizeMultiplier={1.5} style={styles.title}>
          {texts.header}
        </Text>
        <BodyLink
          accessibilityLabel={`${texts.viewAll} (${texts.header})`}
          accessibilityRole="button"
          iconName={IconNames.CIRCLED_RIGHT}
          onPress={viewAll}
          styleOverrides={{ bodyLink: styles.viewAll, linkIcon: styles.menuIcon }}
        >
          {texts.viewAll}
        </BodyLink>
      </View>
      <BodyCopy style={styles.bodyCopy}>{texts.subHeader}</BodyCopy>
      {hasActivePlan ? (
        <ActionPlanHeaderCard />
      ) : (
        <PlanSlides
          onPressPlan={({ actionPlanId }) =>
            viewModel.navigate(EngagementRoutes.ACTION_PLAN_SETUP, { params: { actionPlanId } })
          }
          plans={actionPlans}
        />
      )}
      {hasMessages && <ActionPlanInAppModal />}
    </View>
  );
}
