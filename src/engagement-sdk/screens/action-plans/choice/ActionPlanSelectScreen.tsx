/*
 * Lists the plans that a member can start and passes the chosen one to the view model. Focus
 * records a view and loads the plans; a failed load and an empty result share one notice with a
 * reload.
 */
import { ScrollView } from "react-native";
import { useContent, useNavFocusEffect, useStyles } from "../../../core/hooks";
import { EngagementRoutes } from "../../../core/navigation/EngagementRoutes";
import { useViewModel } from "../../../core/useViewModel";
import { LoadError } from "../../common/status/LoadError";
import { Loading } from "../../common/status/Loading";
import { ListHeading } from "./ListHeading";
import { PlanCards } from "./PlanCards";

export function ActionPlanSelectScreen() {
  const [viewModel, { actionPlans, error, loading }] = useViewModel("actionPlansSelect");
  const { apiErrors, select } = useContent().actionPlans;
  const styles = useStyles().actionPlans.select;
  const load = () => void viewModel.load();
  useNavFocusEffect(() => {
    viewModel.track(EngagementRoutes.ACTION_PLAN_SELECT, "view");
    load();
  });

  // Without this return, a list that is still empty during loading would bring up the notice for
  // no plans.
  if (loading) return <Loading />;
  // With an error, `text` stays undefined and `LoadError` gets the error itself; with no error and
  // zero plans it gets the `emptyUnknownGet` text. If an error comes while plans are present, the
  // notice and the cards both show.
  return (
    <ScrollView contentContainerStyle={styles.container}>
      <ListHeading description={select.description} screen="select" title={select.title} />
      {(error || actionPlans.length === 0) && (
        <LoadError error={error} onReload={load} text={error ? undefined : apiErrors.apiErrors.emptyUnknownGet} />
      )}
      <PlanCards onPressPlan={(plan) => viewModel.handlePlanSelected(plan)} plans={actionPlans} screen="select" />
    </ScrollView>
  );
}
