/*
 * Loads one plan by the `id` of the route and invites the member to open it. Each time the screen
 * gets the focus it loads again and tracks the visit. Until the plan is there it shows a loading
 * state, and a failed or empty answer ends in `CarePlanErrorModal`. The button hands the first
 * loaded plan to the view-model, which does the navigation.
 */
import { useState } from "react";
import { ScrollView, View } from "react-native";
import { BodyCopy, ButtonType, H2 } from "../../../../components";
import { FillImage } from "../../../../components/shared/FillImage";
import { useContent, useImages, useNavFocusEffect, useStyles } from "../../../core/hooks";
import { EngagementRoutes } from "../../../core/navigation/EngagementRoutes";
import { useNavigationParams } from "../../../core/navigation/routeHooks";
import { useViewModel } from "../../../core/useViewModel";
import { CarePlanAnalytics } from "../../../view-models/clinical/carePlans/CarePlanAnalytics";
import { Loading } from "../../common/status/Loading";
import { WideButton } from "../WideButton";
import { CarePlanErrorModal } from "./CarePlanErrorModal";

/** Introduces the plan that follows from the check-in after a hospital stay. */
export function CarePlanStart() {
  const { id } = useNavigationParams<EngagementRoutes.CAREPLAN_START>();
  const [viewModel, { data, error, loading, wcsContent }] = useViewModel("carePlanDashboard");
  const { planStartButton, planText, title } = useContent().carePlan.carePlanDashboardContent;
  const styles = useStyles().carePlan.careplanStart;
  const { welcomeView } = useImages().png;
  // The dashboard's card shares the view-model: only while this screen is in front is the state that of its own load.
  const [isFocused, setFocused] = useState(false);

  // The returned function runs when the focus is lost, so `isFocused` spans just the time in
  // front.
  useNavFocusEffect(() => {
    void viewModel.load(id);
    viewModel.track(EngagementRoutes.CAREPLAN_START, CarePlanAnalytics.CAREPLAN_START, undefined, "trackState");
    setFocused(true);
    return () => setFocused(false);
  }, [id]);

  // Comes before the check for errors, so that an error or an empty list from an earlier load
  // isn't shown while a new one is running.
  if (loading) return <Loading />;
  // Before the first focus the list may be empty simply because nothing has been requested yet.
  // Without `isFocused` the error modal would appear at once.
  if (error || !data.length) return isFocused ? <CarePlanErrorModal /> : <Loading />;

  const texts = wcsContent?.content?.startPlan;
  const open = () => {
    // The name is sent with `planText` in front, like the heading here. `CarePlanGoals` takes that
    // text out again and shows the rest as its title.
    viewModel.handleNavigation(planText + title, data[0]);
    viewModel.track(EngagementRoutes.CAREPLAN_GOALS, CarePlanAnalytics.VIEW_PLAN_BUTTON);
  };
  return (
    <View style={styles.rootContainer}>
      <FillImage source={welcomeView} style={styles.imageContainer} />
      <ScrollView contentContainerStyle={styles.bodyContainer}>
        <View style={styles.headerContainer}>
          <H2 maxFontSizeMultiplier={1.2} styleOverrides={{ h2: styles.title }}>
            {planText + title}
          </H2>
          <View style={styles.contentContainer}>
            <BodyCopy style={styles.contentText}>{texts?.description?.text}</BodyCopy>
          </View>
        </View>
        <WideButton
          buttonText={texts?.navigateBtnText || planStartButton}
          onPress={open}
          styleOverrides={{ buttonContainer: styles.buttonNegative, stretchGuard: styles.button }}
          type={ButtonType.LARGE_SECONDARY_WHITE}
        />
      </ScrollView>
    </View>
  );
}
