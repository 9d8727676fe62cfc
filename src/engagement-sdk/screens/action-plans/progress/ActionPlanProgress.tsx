/*
 * Shows the active plan as a scrolling page and leads on to its steps. The view model loads on
 * focus and supplies both the plan's state and the list of steps. Until there is a plan, only a
 * bare header stands above the spinner or the error. The chart and the tracker section both depend
 * on the device feature.
 */
import { ScrollView, View } from "react-native";
import { BodyCopy, BodyLink, H3 } from "../../../../components";
import { useContent, useContentImage, useFeatures, useNavFocusEffect, useStyles } from "../../../core/hooks";
import { EngagementRoutes } from "../../../core/navigation/EngagementRoutes";
import { useViewModel } from "../../../core/useViewModel";
import { EngagementFeatures } from "../../../model/EngagementFeatures";
import { LoadError } from "../../common/status/LoadError";
import { Loading } from "../../common/status/Loading";
import { DeviceSourceCard } from "../../devices/cards/DeviceSourceCard";
import { ProgressGraphView } from "../../devices/charts/ProgressGraphView";
import { ActionPlanHeaderImage } from "../common/ActionPlanHeaderImage";
import { Step } from "./Step";

/** The home of the active plan: its chart, its steps and the member's trackers. */
export function ActionPlanProgress() {
  const [viewModel, { activeActionPlan: plan, error, loading }] = useViewModel("actionPlanProgress");
  const texts = useContent().actionPlans.progress;
  const styles = useStyles().actionPlans.progress;
  const getImage = useContentImage();
  // Decides on two places at once: the picture and chart in the header, and the tracker section at
  // the end.
  const hasDevices = useFeatures(EngagementFeatures.DEVICE_SOURCE);
  // Drops the promise, so that the focus effect gets nothing back that it could take for a cleanup
  // function.
  const load = () => void viewModel.load();
  // Loading on focus and not just on mount brings the steps up to date when the member returns
  // from one of them.
  useNavFocusEffect(load);

  // Built once for two places: in place of the page when there is no plan, and above the steps
  // when a plan is there but a load failed. The reload is the same function as on focus.
  const alert = <LoadError error={error} onReload={load} text={texts.somethingWrong} />;
  // Past this point plan is known to exist. No plan and no loading shows the alert even if error
  // is empty, so the screen never ends up blank.
  if (loading || !plan) {
    return (
      <>
        <ActionPlanHeaderImage />
        {loading ? <Loading /> : alert}
      </>
    );
  }

  // With devices, a plan that has a metricType gets the header style for a chart and the chart
  // itself; one without gets the plain style and the picture alone. Without devices the header has
  // just the plan's name. Each step passes its id on as stepId, which is what ActionPlanStepScreen
  // loads by.
  return (
    <ScrollView style={styles.rootContainer}>
      {hasDevices ? (
        <ActionPlanHeaderImage
          headerText={plan.planName}
          image={getImage(plan.images.progress)}
          style={plan.metricType ? styles.headerWithChart : styles.header}
        >
          {plan.metricType && <ProgressGraphView darkMode metricType={plan.metricType} showHeader />}
        </ActionPlanHeaderImage>
      ) : (
        <ActionPlanHeaderImage headerText={plan.planName} />
      )}
      {error ? alert : null}
      <View style={styles.descriptionContainer}>
        <H3 maxFontSizeMultiplier={1.5}>{texts.title}</H3>
        <BodyCopy style={styles.description}>{texts.description1}</BodyCopy>
        <BodyCopy style={styles.description}>{texts.description2}</BodyCopy>
      </View>
      {viewModel.steps.map((step) => (
        <Step
          key={step.id}
          onPress={() => viewModel.navigate(EngagementRoutes.ACTION_PLAN_STEP, { params: { stepId: step.id } })}
          step={step}
        />
      ))}
      {hasDevices && (
        <View style={styles.yourDevicesContainer}>
          <View style={styles.yourDevicesTitleContainer}>
            <H3 maxFontSizeMultiplier={1.5} styleOverrides={{ h3: { flexShrink: 1 } }}>
              {texts.devicesTitle}
            </H3>
          </View>
          <DeviceSourceCard inActionPlan />
          <BodyLink
            onPress={() => viewModel.navigate(EngagementRoutes.MANAGE_DEVICE_ADD)}
            styleOverrides={{ bodyLink: styles.manageDevices, rootContainer: styles.manageDevicesContainer }}
          >
            {texts.manageDevices}
          </BodyLink>
        </View>
      )}
    </ScrollView>
  );
}
