/*
 * Shows how far the active plan has come, a way to change it, today's date and the next step. The
 * view model supplies the plan, its texts and the next task, and is asked to load whenever the
 * dashboard gains focus. Presses are tracked first and then passed to the view model, which does
 * the navigating. Whether all tasks are completed decides both the wording of the card and where
 * its button leads.
 */
import { Text, View } from "react-native";
import { BodyLink, Icon, IconNames, IllustrationCard, IllustrationCardType } from "../../../../components";
import { Touchable } from "../../../../platform/interaction/Touchable";
import { sprintf } from "../../../content";
import { useContent, useContentImage, useLanguage, useNavFocusEffect, useStyles } from "../../../core/hooks";
import { Screen } from "../../../core/Screen";
import { useViewModel } from "../../../core/useViewModel";
import { getFormattedDate } from "../../../utils/dates";
import { LoadError } from "../../common/status/LoadError";
import { Loading } from "../../common/status/Loading";

/** The active plan's progress and its next step. */
export function ActionPlanHeaderCard() {
  const [viewModel, state] = useViewModel("actionPlanHeaderCard");
  const { activeActionPlan: plan, data, error, loading, nextTask, nextTaskTitle } = state;
  const { dashboard: texts, progress } = useContent().actionPlans;
  const styles = useStyles().actionPlansHeaderCard;
  const getImage = useContentImage();
  // The hook useLanguage is called inside the arguments, so this line has to stay above the early
  // returns: React needs the same hooks in the same order on each render.
  const today = getFormattedDate(new Date(), texts.todayPattern, useLanguage());
  const load = () => void viewModel.load();
  useNavFocusEffect(load);

  // Stands before the check for loading because a failed load may leave no plan. The other way
  // round, such a failure would show Loading and offer no way to try again.
  if (error) return <LoadError error={error} onReload={load} reloadText={texts.tryAgain} />;
  // A reload hides the card even if a plan is already there.
  if (loading || !plan || !data) return <Loading text={texts.loading} />;

  const widget = data.widget.active;
  // Builds a press handler and runs nothing yet. On a press it records the tag under the
  // dashboard's name and then calls move, so the event is logged before the screen changes.
  const tracked = (tag: string, move: () => void) => () => {
    viewModel.track(Screen.dashboard, `My Health Dashboard - ${tag}`);
    move();
  };

  // With 2 of 5 steps done, the card reads "2/5 Steps", shows the subtitle and leads to the
  // progress screen. With 5 of 5, it shows the plan's name and leads to the rating. The row for
  // the next step is left out when there is no nextTask, and falls back to a numbered label when
  // the task has no title.
  return (
    <View style={styles.rootContainer}>
      <IllustrationCard
        backgroundImage={getImage(plan.images.current)}
        buttonText={plan.getDashboardButtonText(widget)}
        content={plan.allTasksAreCompleted ? plan.planName : plan.widgetSubtitle}
        onPressButton={tracked("View Action Plan", () =>
          plan.allTasksAreCompleted ? viewModel.handleActionPlanRates() : viewModel.handleActionPlanProgress(),
        )}
        percentComplete={plan.percentComplete}
        styleOverrides={{ rootContainer: styles.card }}
        title={plan.getDashboardTitle(texts)}
        topText={sprintf(progress.stepsProgress, plan.tasksCompleted, plan.totalTasks)}
        type={IllustrationCardType.LARGE_HORIZONTAL_CENTER}
      />
      <View style={styles.footer}>
        <Text maxFontSizeMultiplier={1.5} style={styles.notLovingYourPlan}>
          {widget.footerText.text}
        </Text>
        <BodyLink
          accessibilityLabel={`${widget.footerCtaText.text} (${texts.header})`}
          accessibilityRole="button"
          iconName={IconNames.CIRCLED_RIGHT}
          onPress={tracked("Try a New Action Plan", () => viewModel.handleActionPlanChange())}
        >
          {widget.footerCtaText.text}
        </BodyLink>
      </View>
      <View style={styles.today}>
        <Icon name={IconNames.CALENDAR} size={24} style={styles.calendar} />
        <Text style={styles.todaysDate}>{sprintf(texts.todayHeader, today)}</Text>
      </View>
      <Text style={styles.readyForHealthierYou}>{texts.headerCard.comment}</Text>
      {nextTask && (
        <Touchable
          accessibilityRole="button"
          onPress={tracked("Choose a Three Day Challenge", () => viewModel.handleMoveToActionPlan(nextTask))}
          style={styles.stepContainer}
        >
          <View style={styles.iconContainer}>
            <Icon name={IconNames.REFRESH} size={14} style={styles.icon} />
          </View>
          <View style={styles.stepTexts}>
            <Text maxFontSizeMultiplier={1.5} style={styles.stepTitle}>
              {nextTaskTitle || sprintf(progress.stepLabel, nextTask.taskOrder)}
            </Text>
            <Text maxFontSizeMultiplier={1.5} style={styles.content}>
              {nextTask.description}
            </Text>
          </View>
        </Touchable>
      )}
    </View>
  );
}
