/*
 * Looks up the plan named by the route's actionPlanId and lets the member start it. Gaining focus
 * loads it through the view model, and losing focus calls the view model's leave. Until the plan
 * in the state matches the route, the page shows an error or Loading. Pressing the button may
 * raise a question about switching, which ConfirmPopup hands back to the view model as yes or no.
 */
import { BodyCopy, Button, ButtonType, H1, PageAlert } from "../../../../components";
import { useContent, useContentImage, useNavFocusEffect, useStyles } from "../../../core/hooks";
import { EngagementRoutes } from "../../../core/navigation/EngagementRoutes";
import { useNavigationParams } from "../../../core/navigation/routeHooks";
import { useViewModel } from "../../../core/useViewModel";
import { NO_SUCH_PLAN } from "../../../view-models/action-plans/ActionPlanBaseViewModel";
import { BusyPage } from "../../common/status/BusyPage";
import { LoadError } from "../../common/status/LoadError";
import { Loading } from "../../common/status/Loading";
import { ActionPlanHeaderImage } from "../common/ActionPlanHeaderImage";
import { ConfirmPopup } from "../common/ConfirmPopup";

const WITHOUT_ID = "ActionPlanSetup navigated to without actionPlanID in the navigation params!";

/** Describes one plan, and starts it. */
export function ActionPlanSetup() {
  const { actionPlanId } = useNavigationParams<EngagementRoutes.ACTION_PLAN_SETUP>();
  const [viewModel, { data, error, extra, loading, selectedPlan: plan }] = useViewModel("actionPlanSetup");
  const texts = useContent().actionPlans.setup;
  const styles = useStyles().actionPlans.setup;
  const getImage = useContentImage();
  const load = () => void viewModel.load(actionPlanId);
  useNavFocusEffect(() => {
    if (!actionPlanId) viewModel.engagement.logger.warn(WITHOUT_ID);
    viewModel.track(EngagementRoutes.ACTION_PLAN_SETUP, "view", { id: actionPlanId });
    // Runs without an id too; the page then shows NO_SUCH_PLAN, whatever the load brings.
    load();
    return viewModel.leave;
  }, [actionPlanId]);

  const failure = actionPlanId ? error : NO_SUCH_PLAN;
  // The state can still hold the plan of an earlier visit. Comparing the ids keeps that plan, and
  // its start button, off the page until the requested one is there.
  if (failure || !data || !plan || plan.actionPlanId !== actionPlanId) {
    return (
      <>
        <ActionPlanHeaderImage />
        {failure ? (
          <LoadError error={failure} onReload={load} text={failure === NO_SUCH_PLAN ? texts.noSuchPlan : undefined} />
        ) : (
          <Loading />
        )}
      </>
    );
  }

  // From here on, loading no longer removes the plan: BusyPage wraps it. A failed update shows as
  // an alert above the title, while a failed load replaces the page.
  return (
    <BusyPage isBusy={loading}>
      <ActionPlanHeaderImage
        headerText={plan.planName}
        image={getImage(plan.images.details)}
        style={styles.rootContainer}
      >
        {extra.updateError ? <PageAlert headline={texts.networkError} showing type="error" /> : null}
        <H1 maxFontSizeMultiplier={1.4} styleOverrides={{ h1: styles.title }}>
          {plan.planDetailTitle}
        </H1>
        <BodyCopy style={styles.description}>{plan.planDetailDesc}</BodyCopy>
        <Button
          buttonText={texts.startNow}
          onPress={() => viewModel.onPressActionButton()}
          styleOverrides={{ buttonContainer: styles.actionButton, stretchGuard: styles.actionButtonStretchGuard }}
          type={ButtonType.LARGE_SECONDARY_WHITE}
        />
      </ActionPlanHeaderImage>
      <ConfirmPopup
        dialog={data.dialogs.switchActionPlan}
        isVisible={extra.isShowingModal}
        onAnswer={(isConfirmed) => viewModel.changeActionPlanDialog(isConfirmed)}
        onDismiss={() => viewModel.hideModal()}
      />
    </BusyPage>
  );
}
