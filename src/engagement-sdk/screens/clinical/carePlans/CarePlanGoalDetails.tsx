/*
 * Opens a goal's article in the details view model, shows it with a button to complete the goal
 * and a link to the nurse line, and closes it again on leaving. Three view models work together:
 * one holds the article and the saving, the care-plan dashboard's knows whether the goal is
 * closed, and the questionnaire dashboard's supplies the nurse's phone number and hours. Links to
 * other articles open in the modal at the end.
 */
import { useEffect } from "react";
import { View } from "react-native";
import { ButtonType } from "../../../../components";
import { useContent, useStyles } from "../../../core/hooks";
import { EngagementRoutes } from "../../../core/navigation/EngagementRoutes";
import { useNavigationParams } from "../../../core/navigation/routeHooks";
import { useViewModel } from "../../../core/useViewModel";
import { CarePlanAnalytics } from "../../../view-models/clinical/carePlans/CarePlanAnalytics";
import { BusyPage } from "../../common/status/BusyPage";
import { LoadError } from "../../common/status/LoadError";
import { Loading } from "../../common/status/Loading";
import { NurseLine } from "../nurse/NurseLine";
import { WideButton } from "../WideButton";
import { Article } from "./Article";
import { LinkedArticleModal } from "./LinkedArticleModal";

/** A goal's article, with the button that marks the goal as done. */
export function CarePlanGoalDetails() {
  const { data, topicId } = useNavigationParams<EngagementRoutes.CAREPLAN_GOAL_DETAILS>();
  const [viewModel, { articleHtml, isSaving, saveError }] = useViewModel("carePlanDetailsViewModel");
  const [plans] = useViewModel("carePlanDashboard");
  const [nurse, { phone, workingHours }] = useViewModel("questionnaireDashboard");
  const texts = useContent().carePlan.carePlanGoalDetailsContent;
  const styles = useStyles().carePlan.carePlanGoalDetails;
  const { track } = viewModel;

  // Opens the article, fetches the nurse's details and records the view. When the goal or topic
  // changes, React runs the cleanup first, so the old article is closed before the next one opens.
  useEffect(() => {
    // Hooks run before the early returns below, so the effect needs its own check for a missing
    // goal.
    if (!data) return;
    viewModel.open(data, topicId);
    void nurse.getNurseContent();
    const extra = { articleTitle: data.memberText };
    track(EngagementRoutes.CAREPLAN_GOAL_DETAILS, CarePlanAnalytics.CAREPLAN_ARTICLE, extra, "trackState");
    return () => viewModel.close();
  }, [data, nurse, topicId, track, viewModel]);

  if (!data) return <LoadError text={texts.notAvailable} />;
  // Compares with undefined on purpose: an empty article is loaded, and a plain falsy test would
  // leave it showing the loading state forever.
  if (articleHtml === undefined) return <Loading />;

  // Decides the button's text, colours, type and spoken label, and which tap is recorded.
  const isClosed = plans.isClosed(data);
  // Doesn't wait for the save, so the tap is recorded even if saving fails. The failure shows up
  // separately as `saveError` above the buttons, while the article stays readable.
  const complete = () => {
    void viewModel.complete();
    const text = isClosed ? CarePlanAnalytics.ARTICLE_COMPLETED_BUTTON : CarePlanAnalytics.ARTICLE_DONE_BUTTON;
    track(EngagementRoutes.CAREPLAN_COMPLETED, text);
  };
  return (
    <BusyPage isBusy={isSaving} style={styles.rootContainer}>
      <View style={styles.article}>
        <Article html={articleHtml} />
      </View>
      {saveError ? <LoadError error={saveError} text={texts.saveError} /> : null}
      <View style={styles.buttonsContainer}>
        <WideButton
          accessibilityLabel={isClosed ? `${texts.completedButtonText}. ${texts.buttonAccLabel}` : undefined}
          buttonText={isClosed ? texts.completedButtonText : texts.doneButtonText}
          onPress={complete}
          styleOverrides={{
            buttonContainer: isClosed ? styles.disbledButton : styles.enabledButton,
            buttonText: isClosed ? styles.disbledButtonText : {},
            stretchGuard: styles.buttonView,
          }}
          type={isClosed ? ButtonType.LARGE_PRIMARY_INACTIVE : ButtonType.LARGE_PRIMARY_ACTIVE}
        />
        <NurseLine
          onPress={() => track("dial-pad", CarePlanAnalytics.TALK_NURSE_LINK, { phoneNumber: phone, workingHours })}
        />
      </View>
      <LinkedArticleModal />
    </BusyPage>
  );
}
