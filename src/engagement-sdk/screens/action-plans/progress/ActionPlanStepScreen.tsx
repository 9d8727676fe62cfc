/*
 * Lists the activities of the step named by the route, each with its title and status. Focus
 * starts the load, and leaving the screen or changing the step runs the view model's cleanup. The
 * list is drawn once the loaded step is the requested one, and a press hands the whole item back
 * to the view model, which decides where it leads.
 */
import { Fragment } from "react";
import { ScrollView, View } from "react-native";
import { BodyCopy, H1, Icon, IconNames } from "../../../../components";
import { Touchable } from "../../../../platform/interaction/Touchable";
import { useContent, useNavFocusEffect, useStyles } from "../../../core/hooks";
import type { EngagementRoutes } from "../../../core/navigation/EngagementRoutes";
import { useNavigationParams } from "../../../core/navigation/routeHooks";
import { useViewModel } from "../../../core/useViewModel";
import { ActivityType } from "../../../model/actionPlans/Activity";
import { colorNames } from "../../../styles";
import { LoadError } from "../../common/status/LoadError";
import { Loading } from "../../common/status/Loading";
import { useFallbackTitle } from "../common/useFallbackTitle";

/** The activities of one step, of which the member does one. */
export function ActionPlanStepScreen() {
  const { stepId } = useNavigationParams<EngagementRoutes.ACTION_PLAN_STEP>();
  const [viewModel, { error, extra, loading }] = useViewModel("actionPlanStep");
  const { common, progress } = useContent().actionPlans;
  const styles = useStyles().actionPlans.step;
  const load = () => void viewModel.loadStepScreen(stepId);
  // The returned function is the cleanup, which runs on losing focus and before a load for another
  // stepId. It is passed on without its object, so leave has to work when called on its own.
  useNavFocusEffect(() => {
    load();
    return viewModel.leave;
  }, [stepId]);
  // After an error there is no step to take a title from.
  useFallbackTitle(Boolean(error));

  if (error) return <LoadError error={error} onReload={load} />;
  // The loading flag alone is not enough, since the state may still hold the step opened before.
  // If the route asks for step B while the state has step A, the spinner shows and not A's
  // activities.
  if (loading || extra.step?.id !== stepId) return <Loading text={common.loadingSingle} />;
  // Borders stand between rows only: three activities get two, as the first has none. The status
  // doubles as the key of its text in progress, so a new status needs a text there too.
  return (
    <ScrollView>
      <H1 maxFontSizeMultiplier={1.4} styleOverrides={{ h1: styles.title }}>
        {progress.challengesTitle}
      </H1>
      <View style={styles.container}>
        {extra.activities?.map((item, index) => (
          <Fragment key={item.activity.activityId}>
            {index > 0 && <View style={styles.rowBorder} />}
            <Touchable accessibilityRole="button" onPress={() => viewModel.onActivityPressed(item)} style={styles.row}>
              <Icon
                name={item.activity.activityType === ActivityType.VIDEO ? IconNames.PLAY_ROUND : IconNames.MENU}
                size={24}
                style={styles.action}
              />
              <View style={styles.rowContent}>
                <BodyCopy>{item.title}</BodyCopy>
                <BodyCopy style={styles.action}>{progress[item.status]}</BodyCopy>
              </View>
              <Icon color={colorNames.spanishGrey} name={IconNames.ANGLE_RIGHT} size={15} />
            </Touchable>
          </Fragment>
        ))}
      </View>
    </ScrollView>
  );
}
