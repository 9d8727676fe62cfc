/*
 * Shows the page between a plan's card and a single goal. The plan's name and goals arrive as
 * navigation parameters, while two shared view-models supply what can change later:
 * "carePlanDashboard" says which interventions are closed, and "carePlanDetailsViewModel" holds
 * the error of an article that couldn't be opened. Each intervention becomes a `Step`, which leads
 * on to its details.
 */
import { useEffect } from "react";
import { View } from "react-native";
import { BodyCopy, H3 } from "../../../../components";
import { TextScrollView } from "../../../../platform/accessibility/TextScrollView";
import { useContent, useImages, useStyles } from "../../../core/hooks";
import { EngagementRoutes } from "../../../core/navigation/EngagementRoutes";
import { useNavigationParams } from "../../../core/navigation/routeHooks";
import { useViewModel } from "../../../core/useViewModel";
import { recordsOf } from "../../../utils/answers";
import { CarePlanAnalytics } from "../../../view-models/clinical/carePlans/CarePlanAnalytics";
import { LoadError } from "../../common/status/LoadError";
import { CustomImageBackground } from "./CustomImageBackground";
import { Step } from "./Step";

/** Lists the interventions of a plan's first goal. To the member, each of them is a goal. */
export function CarePlanGoals() {
  const { carePlanName, planDetails } = useNavigationParams<EngagementRoutes.CAREPLAN_GOALS>();
  // The ticks come from `plans.isClosed`, not from the parameters, because those keep the status
  // that the goal had when this page was opened.
  const [plans, { wcsContent }] = useViewModel("carePlanDashboard");
  const [details, { error: articleError }] = useViewModel("carePlanDetailsViewModel");
  const { carePlanDashboardContent, carePlanGoalsContent: texts } = useContent().carePlan;
  const styles = useStyles().carePlan.carePlanGoals;
  // Only the first goal counts. If there is none, `?.` passes `undefined` on instead of throwing,
  // and an empty result makes the page show `texts.noGoals`.
  const interventions = recordsOf(recordsOf(planDetails)[0]?.intervention);

  useEffect(() => {
    const data = { title: carePlanName };
    plans.track(EngagementRoutes.CAREPLAN_GOALS, CarePlanAnalytics.CAREPLAN_OVERVIEW, data, "trackState");
  }, [carePlanName, plans]);

  // Clears the error on leaving, not on arriving. It is set while the details are in front, so
  // clearing it on arrival would remove the message before the member could read it.
  useEffect(() => () => details.clearError(), [details]);

  return (
    <View style={styles.rootContainer}>
      {/* Outside the list, which may be scrolled anywhere when the member is brought back. */}
      {articleError ? <LoadError error={articleError} text={texts.articleError} /> : null}
      <TextScrollView>
        <CustomImageBackground image={useImages().png.carePlanGoal} style={styles.imageStyles} />
        <View style={styles.descriptionContainer}>
          <H3>{carePlanName?.replace(carePlanDashboardContent.planText, "") || texts.title}</H3>
          <BodyCopy style={styles.description}>
            {wcsContent?.content?.goals?.description?.text || texts.description}
          </BodyCopy>
          {!interventions.length && <BodyCopy style={styles.description}>{texts.noGoals}</BodyCopy>}
        </View>
        <View style={styles.goalsContainer}>
          {interventions.map((each) => (
            <Step intervention={each} isClosed={plans.isClosed(each)} key={each.interventionId} />
          ))}
        </View>
      </TextScrollView>
    </View>
  );
}
