/*
 * Shows the member's current plan as a large card, followed by the other plans as a list of cards.
 * Gaining focus records a view and starts a load, and the view model's state then decides which
 * parts appear. Taps go back to the view model, which handles continuing the active plan and
 * choosing another one.
 */
import { ScrollView, View } from "react-native";
import { IllustrationCard, IllustrationCardType } from "../../../../components";
import { useContent, useContentImage, useNavFocusEffect, useStyles } from "../../../core/hooks";
import { EngagementRoutes } from "../../../core/navigation/EngagementRoutes";
import { useViewModel } from "../../../core/useViewModel";
import { actionPlanStringIDs } from "../../../view-models/action-plans/actionPlanStringIDs";
import { LoadError } from "../../common/status/LoadError";
import { Loading } from "../../common/status/Loading";
import { activeDisplayHelper } from "./activeDisplayHelper";
import { ListHeading } from "./ListHeading";
import { PlanCards } from "./PlanCards";

const keys = actionPlanStringIDs.listScreen;

/** The active plan, and the plans that the member could change to. */
export function ActionPlanChangeScreen() {
  // The other plans are not taken from this state but read from `viewModel.actionPlansList` while
  // rendering, so a change to that list shows once something makes the screen render again.
  const [viewModel, { activeActionPlan: plan, error, loading }] = useViewModel("actionPlansChange");
  // Needed for the step text of the active card alone; the headings and the button take their
  // texts from `getString` with `keys`.
  const labels = useContent().actionPlans.change;
  const styles = useStyles().actionPlans.change;
  const getImage = useContentImage();
  const load = () => void viewModel.load();
  // Tracking belongs to the focus and not to `load`, so a reload after an error does not count as
  // another view.
  useNavFocusEffect(() => {
    viewModel.track(EngagementRoutes.ACTION_PLAN_CHANGE, "view");
    load();
  });

  // Checked before the error and the plan, so a load in progress replaces the whole page, even
  // when an earlier plan is still in the state.
  if (loading) return <Loading />;
  // An error does not end the page: it appears on top, and the active card still follows if there
  // is a plan. The heading and cards of the other plans are drawn in either case, so with neither
  // error nor plan the page starts with them.
  return (
    <ScrollView contentContainerStyle={styles.container}>
      {error ? <LoadError error={error} onReload={load} /> : null}
      {plan && (
        <>
          <ListHeading
            description={viewModel.getString(keys.inProgressSubtitle)}
            screen="change"
            title={viewModel.getString(keys.inProgressTitle)}
          />
          <View style={[styles.cardsContainer, styles.cardWrapper]}>
            <IllustrationCard
              backgroundImage={getImage(plan.images.current)}
              buttonText={viewModel.getString(keys.continueBtnTxt)}
              content={plan.widgetSubtitle}
              onPressButton={() => viewModel.handleActivePlanSelected()}
              percentComplete={plan.percentComplete}
              title={plan.planName}
              topText={activeDisplayHelper(plan, labels).stepText}
              type={IllustrationCardType.LARGE_HORIZONTAL_CENTER}
            />
          </View>
        </>
      )}
      <ListHeading
        description={viewModel.getString(keys.lockedPlansSubtitle)}
        screen="change"
        title={viewModel.getString(keys.lockedPlansTitle)}
      />
      <PlanCards
        onPressPlan={(other) => viewModel.onActionPlanTapped(other)}
        plans={viewModel.actionPlansList}
        screen="change"
      />
    </ScrollView>
  );
}
