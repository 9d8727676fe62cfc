/*
 * Draws one step of the plan as a row that can be pressed, with an icon, title and description.
 * The step's status alone picks the icon, its spoken label and its style, and decides whether the
 * row reacts to a press.
 */
import { View } from "react-native";
import { BodyCopy, H5, Icon, IconNames } from "../../../../components";
import { Touchable } from "../../../../platform/interaction/Touchable";
import { useContent, useStyles } from "../../../core/hooks";
import { type ActionPlanProgressStep, StepStatus } from "../../../view-models/action-plans/transformSteps";

/**
 * The labels and styles are key names, looked up later in the content and the sheet; "as const"
 * keeps them as exact keys, so the compiler can check both lookups. A status without an entry here
 * would make Step throw when it unpacks the look.
 */
const looks = {
  [StepStatus.Completed]: {
    icon: IconNames.CIRCLE_CHECKED_INVERSE,
    label: "completedStatus",
    style: "stepIconCompleted",
  },
  [StepStatus.InProgress]: { icon: IconNames.REFRESH, label: "inProgressStatus", style: "stepIconInProgress" },
  [StepStatus.NotPerformed]: { icon: IconNames.LOCK, label: "notPerformedStatus", style: "stepIconLocked" },
} as const;

export function Step({ onPress, step }: { onPress: () => void; step: ActionPlanProgressStep }) {
  const { accData } = useContent().actionPlans;
  const styles = useStyles().actionPlans.progress;
  const { icon, label, style } = looks[step.status];
  // A locked step stays visible but is dimmed by its style and disabled, so onPress cannot open
  // it.
  const isLocked = step.status === StepStatus.NotPerformed;
  return (
    <Touchable
      accessibilityRole="button"
      disabled={isLocked}
      onPress={onPress}
      style={[styles.stepContainer, isLocked && styles.stepLocked]}
    >
      <View style={styles.stepIconContainer}>
        <Icon accessibilityLabel={`${accData[label]}, `} name={icon} style={styles[style]} />
      </View>
      <View style={styles.stepContentContainer}>
        <H5 maxFontSizeMultiplier={1.5}>{step.title}</H5>
        <BodyCopy style={styles.stepDescription}>{step.description}</BodyCopy>
      </View>
    </Touchable>
  );
}
