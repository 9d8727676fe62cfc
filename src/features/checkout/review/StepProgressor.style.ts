/*
 * Derives the look of the step line from the theme's progressor colours. The plain entries
 * describe a step that isn't selected. The selected ones hold nothing but a colour and are laid
 * over their plain counterparts, so they have to come later in a style array.
 */
import type { TextStyle, ViewStyle } from "react-native";
import type { StyleFunction } from "../../../app/base/StyledComponent";

export interface StepProgressorStyleSchema {
  /**
   * The negative top margin pulls the name 8 into the container's bottom padding of 14. That
   * leaves 14 - 8 = 6, the same gap that rowGap puts between a number and its name.
   */
  onlyStepName: ViewStyle;
  onlyStepText: TextStyle;
  selectedStepNumber: TextStyle;
  selectedStepNumberContainer: ViewStyle;
  selectedStepText: TextStyle;
  step: ViewStyle;
  stepNumber: TextStyle;
  stepNumberContainer: ViewStyle;
  stepText: TextStyle;
  stepsContainer: ViewStyle;
}

export const StepProgressorStyle: StyleFunction<StepProgressorStyleSchema> = ({ colorSchema }) => {
  // The selected name takes active.container, the colour of its circle, because it stands on the
  // bar's background; active.color is for the number inside the circle.
  const { active, backgroundColor, inactive } = colorSchema.progressor;
  return {
    onlyStepName: {
      flexDirection: "row",
      marginBottom: 14,
      marginHorizontal: colorSchema.pages.layout.paddingHorizontal,
      marginTop: -8,
    },
    onlyStepText: { flexShrink: 1 },
    selectedStepNumber: { color: active.color },
    selectedStepNumberContainer: { backgroundColor: active.container },
    selectedStepText: { color: active.container },
    step: { alignItems: "center", flex: 1, rowGap: 6 },
    stepNumber: { color: inactive.color, fontFamily: colorSchema.typeFaceBold, fontSize: 13 },
    stepNumberContainer: {
      alignItems: "center",
      backgroundColor: inactive.container,
      borderRadius: 15,
      height: 30,
      justifyContent: "center",
      width: 30,
    },
    stepText: { color: inactive.color, fontSize: 13, textAlign: "center" },
    stepsContainer: { backgroundColor, flexDirection: "row", paddingHorizontal: 8, paddingVertical: 14 },
  };
};
