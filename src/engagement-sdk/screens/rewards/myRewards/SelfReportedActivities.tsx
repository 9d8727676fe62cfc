/*
 * Loads the form for the activity in the navigation parameters and connects it to the view model,
 * which holds the values, the validation flag and the outcome of sending. ReportForm reports edits
 * and submits upward, and the new state flows back down as props. The scroll view's ref is shared
 * by two jumps: to a missing field, and to the top after a failed send. The form needs both
 * activityContent and content; if either is absent after loading, a notice takes its place.
 */
import { useEffect, useRef } from "react";
import { type ScrollView, View } from "react-native";
import { ModalLoadingIndicator } from "../../../../components";
import { FormScrollView } from "../../../../platform/interaction/FormScrollView";
import { useContent, useNavFocusEffect, useStyles } from "../../../core/hooks";
import { EngagementRoutes } from "../../../core/navigation/EngagementRoutes";
import { useNavigationParams } from "../../../core/navigation/routeHooks";
import { useViewModel } from "../../../core/useViewModel";
import { Notice } from "../blocks/Notice";
import { WhenLoaded } from "../blocks/WhenLoaded";
import { Analytics } from "./Analytics";
import { ReportForm } from "./ReportForm";

/** The form for an activity that the member reports. The content says which fields it has. */
export function SelfReportedActivities() {
  const { activityId, navigateToActivityTracker } = useNavigationParams<EngagementRoutes.SELF_REPORTED>();
  const [viewModel, state] = useViewModel("selfReported");
  const { commonErrors, selfReported: texts } = useContent();
  const styles = useStyles().earnRewards.selfReported;
  // Used for the first load and for the reload that WhenLoaded offers.
  const load = () => void viewModel.load(activityId);
  // Tracks the page and loads on focus, and again if the screen is given another activityId.
  useNavFocusEffect(() => {
    viewModel.track(EngagementRoutes.SELF_REPORTED, Analytics.SELF_REPORTED);
    load();
  }, [activityId]);
  // The outer arrow does nothing but return the cleanup, so clear runs on unmount or when the view
  // model is replaced, not when the screen opens.
  useEffect(() => () => viewModel.clear(), [viewModel]);

  const { activityContent, content, sendFailed } = state;
  const scrollView = useRef<ScrollView>(null);
  useEffect(() => {
    // The failure notice is the first thing in the content, while the submit button is at the
    // bottom, so without this jump the member could miss it. The effect runs when sendFailed
    // changes, so a second failure scrolls again if the flag was reset in between.
    if (sendFailed) scrollView.current?.scrollTo({ y: 0 });
  }, [sendFailed]);

  return (
    <FormScrollView contentContainerStyle={styles.contentContainer} ref={scrollView}>
      <WhenLoaded errors={commonErrors.errors} loadingText={texts.ajaxSelfReported} onReload={load} state={state}>
        <View style={styles.mainContainer}>
          {sendFailed && (
            <View style={styles.alertContainer}>
              <Notice text={texts.sendFailed} type="error" />
            </View>
          )}
          {activityContent && content ? (
            <ReportForm
              content={content}
              doValidation={state.doValidation}
              form={activityContent}
              onChange={(name, value) => viewModel.setValue(name, value)}
              onMissingField={(y) => scrollView.current?.scrollTo({ y })}
              onSubmit={() => viewModel.onSubmit(navigateToActivityTracker)}
              values={state.values}
            />
          ) : (
            <Notice text={texts.unknownActivity} />
          )}
        </View>
      </WhenLoaded>
      <ModalLoadingIndicator isVisible={state.apiLoading} />
    </FormScrollView>
  );
}
