/*
 * Congratulates the member on a completed goal, over a background picture, and offers one button
 * back to the dashboard. The plan's name comes from the care-plan dashboard's view model and not
 * from navigation parameters, so it is whatever name that shared state holds at the time. Showing
 * the screen is itself recorded for analytics.
 */
import { useEffect } from "react";
import { Image, ScrollView, View } from "react-native";
import { BodyCopy, ButtonType, H1 } from "../../../../components";
import { useContent, useImages, useStyles } from "../../../core/hooks";
import { EngagementRoutes } from "../../../core/navigation/EngagementRoutes";
import { useViewModel } from "../../../core/useViewModel";
import { CarePlanAnalytics } from "../../../view-models/clinical/carePlans/CarePlanAnalytics";
import { WideButton } from "../WideButton";
import { CustomImageBackground } from "./CustomImageBackground";
import { useReturnToDashboard } from "./useReturnToDashboard";

export function CarePlanGoalCompleted() {
  // `track` is taken off the view model and called on its own, so it must not depend on `this`
  // being set by the call.
  const [{ track }, { carePlanName }] = useViewModel("carePlanDashboard");
  const { buttonText, completed, success } = useContent().carePlan.carePlanCompletedContent;
  const styles = useStyles().carePlan.carePlanCompleted;
  const { carePlanFlag, carePlanSuccess } = useImages().png;
  const returnToDashboard = useReturnToDashboard();

  // Records a view of the screen and not a tap, hence "trackState"; `undefined` fills the place of
  // the extra data. It runs again only if `track` changes, so `track` has to stay the same
  // function between renders.
  useEffect(
    () => track(EngagementRoutes.CAREPLAN_COMPLETED, CarePlanAnalytics.GOAL_COMPLETED, undefined, "trackState"),
    [track],
  );

  return (
    <ScrollView style={styles.rootContainer}>
      <CustomImageBackground image={carePlanSuccess}>
        <View style={styles.goalContainer}>
          <View style={styles.headerContentWrapper}>
            <View style={styles.imageContainer}>
              <Image aria-hidden resizeMode="contain" source={carePlanFlag} style={styles.image} />
            </View>
            <H1 maxFontSizeMultiplier={1.5} styleOverrides={{ h1: styles.title }}>
              {success}
            </H1>
            <BodyCopy style={styles.subTitle}>{completed}</BodyCopy>
            <BodyCopy style={styles.goalDescription}>{carePlanName}</BodyCopy>
          </View>
          <View style={styles.buttonsContainer}>
            <WideButton
              buttonText={buttonText}
              onPress={returnToDashboard}
              styleOverrides={{ buttonContainer: styles.buttonSize, stretchGuard: styles.buttonView }}
              type={ButtonType.LARGE_PRIMARY_ACTIVE}
            />
          </View>
        </View>
      </CustomImageBackground>
    </ScrollView>
  );
}
