/*
 * Draws one intervention as a row that links to its details, with a tick once it is closed. The
 * whole intervention travels in the navigation parameters, so the details page needn't look it up.
 */
import { View } from "react-native";
import { H5, Icon, IconNames } from "../../../../components";
import { spoken } from "../../../../platform/accessibility/spoken";
import { Touchable } from "../../../../platform/interaction/Touchable";
import { useContent, useNavigate, useStyles } from "../../../core/hooks";
import { EngagementRoutes } from "../../../core/navigation/EngagementRoutes";
import type { CarePlanIntervention } from "../../../model/clinical/carePlans";

/**
 * `isClosed` is the caller's to decide. The status inside `intervention` may be older than the
 * member's last change.
 */
export function Step({ intervention, isClosed }: { intervention: CarePlanIntervention; isClosed: boolean }) {
  const { completedButtonText } = useContent().carePlan.carePlanGoalDetailsContent;
  const styles = useStyles().carePlan.carePlanGoals;
  const navigate = useNavigate();
  // Takes the topic of the first detail of the first action. If any part of that path is missing,
  // the topic is an empty string and the row can still be pressed.
  const topicId = intervention.actions?.[0]?.actionDetail?.[0]?.topicId ?? "";
  // The tick is only visual, so a closed step also gets `completedButtonText` as its spoken value.
  return (
    <Touchable
      {...spoken(intervention.memberText, isClosed ? completedButtonText : undefined)}
      accessibilityRole="link"
      onPress={() => navigate(EngagementRoutes.CAREPLAN_GOAL_DETAILS, { params: { data: intervention, topicId } })}
      style={styles.stepContainer}
    >
      <View style={styles.stepIconWrapper}>
        {isClosed && (
          <View style={styles.stepIconContainer}>
            <Icon name={IconNames.CIRCLE_CHECKED_INVERSE} style={styles.stepIconCompleted} />
          </View>
        )}
        <View style={styles.stepContentContainer}>
          <H5 accessibilityRole="text" maxFontSizeMultiplier={1.5} style={styles.interventionTitle}>
            {intervention.memberText}
          </H5>
        </View>
        <Icon name={IconNames.ANGLE_RIGHT} style={styles.interventionArrow} />
      </View>
    </Touchable>
  );
}
