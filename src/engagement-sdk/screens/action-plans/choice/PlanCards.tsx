/*
 * Draws one wide card per plan, in the order given, for both the select and the change screen. The
 * screen prop picks labels, styles and picture, and a press hands the whole plan back to the
 * caller.
 */
import { View } from "react-native";
import { IllustrationCard, IllustrationCardType } from "../../../../components";
import { useContent, useContentImage, useStyles } from "../../../core/hooks";
import type { ActionPlan } from "../../../model/actionPlans/ActionPlan";
import { activeDisplayHelper } from "./activeDisplayHelper";

interface Props {
  onPressPlan: (plan: ActionPlan) => void;
  plans: ActionPlan[];
  /** Picks the pictures, labels and styles. */
  screen: "change" | "select";
}

export function PlanCards({ onPressPlan, plans, screen }: Props) {
  const labels = useContent().actionPlans[screen];
  const styles = useStyles().actionPlans[screen];
  const getImage = useContentImage();
  return (
    <View style={styles.cardsContainer}>
      {plans.map((plan) => {
        // The third argument asks for totals: a plan with 2 of 5 tasks done reads "5 Steps", not
        // "2/5 Steps". A completed plan gets the completed label instead of a number.
        const { completed, stepText } = activeDisplayHelper(plan, labels, true);
        return (
          <View key={plan.actionPlanId} style={styles.cardWrapper}>
            <IllustrationCard
              backgroundImage={getImage(screen === "select" ? plan.images.current : plan.images.inactive)}
              completed={completed}
              content={plan.planListSubtitle}
              onPressButton={() => onPressPlan(plan)}
              title={plan.planName}
              topText={stepText}
              type={IllustrationCardType.LARGE_HORIZONTAL2}
            />
          </View>
        );
      })}
    </View>
  );
}
