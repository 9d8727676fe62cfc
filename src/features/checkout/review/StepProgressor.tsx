/*
 * Draws the steps of checkout as numbered circles and decides on every render whether there is
 * room for a name under each of them. If there isn't, a row below shows the selected step's name
 * alone. Order and selection come from the props; the component itself keeps just a ref that moves
 * with the selection and receives the accessibility focus.
 */
import { createRef } from "react";
import { PixelRatio, Text, View } from "react-native";
import { formatText } from "../../../app/base/formatLabel";
import { StyledComponent } from "../../../app/base/StyledComponent";
import { setAccessibilityFocus } from "../../../app/shared/setAccessibilityFocus";
import { getColumnWidth } from "../../../platform/column";
import { HorizontalRule } from "../../../ui";
import { StepSection } from "../steps/StepSection";
import type { ReviewOrderScreen } from "./ReviewOrderScreen";
import { StepProgressorStyle, type StepProgressorStyleSchema } from "./StepProgressor.style";

/** What the longest word of a step's name needs at normal text size, with its share of the margins. */
const NAME_WIDTH = 77;

interface Props {
  data: ReviewOrderScreen[];
  selectedIndex: number;
}

/** The numbered line of steps. After a move it takes the focus, so that the member hears where they are. */
export class StepProgressor extends StyledComponent<Props, StepProgressorStyleSchema> {
  name = "StepProgressor";
  defaultStyle = StepProgressorStyle;
  private selectedStep = createRef<View>();

  /**
   * There is no counterpart on mount, so the first display doesn't take the focus. When this runs,
   * React has already moved the ref to the newly selected step.
   */
  componentDidUpdate(before: Props) {
    if (before.selectedIndex !== this.props.selectedIndex) setAccessibilityFocus(this.selectedStep.current);
  }

  /**
   * The accessibility label is given position, count and name, so the name isn't lost to a screen
   * reader when hasName is false and its text is left out.
   */
  private renderStep(step: ReviewOrderScreen, index: number, hasName: boolean) {
    const { data, selectedIndex } = this.props;
    const texts = this.labels.pharmacy.reviewOrder.stepProgressor;
    const { style } = this;
    const isSelected = index === selectedIndex;
    // The number stops growing at 13 × 1.4 = 18.2, because its circle has a fixed size of 30. The
    // name below has no such limit, which is why the font scale counts in render.
    return (
      <View
        accessibilityLabel={formatText(
          isSelected ? texts.currentStep : texts.step,
          index + 1,
          data.length,
          texts[step],
        )}
        accessible
        key={step}
        ref={isSelected ? this.selectedStep : undefined}
        role="listitem"
        style={style.step}
      >
        <View style={[style.stepNumberContainer, isSelected && style.selectedStepNumberContainer]}>
          <Text maxFontSizeMultiplier={1.4} style={[style.stepNumber, isSelected && style.selectedStepNumber]}>
            {index + 1}
          </Text>
        </View>
        {hasName && <Text style={[style.stepText, isSelected && style.selectedStepText]}>{texts[step]}</Text>}
      </View>
    );
  }

  render() {
    const { data, selectedIndex } = this.props;
    const { style } = this;
    // Four steps need 4 × 77 = 308 at normal text size, and 400.4 at a font scale of 1.3. A column
    // of 360 therefore shows the names in the first case and the single name in the second.
    const doNamesFit = data.length * NAME_WIDTH * PixelRatio.getFontScale() <= getColumnWidth();
    const rule = (
      <StepSection>
        <HorizontalRule />
      </StepSection>
    );
    // With four steps and selectedIndex 1 the spacers grow by 1 and 2, so a third of the free
    // space lies before the name. On the first step the left spacer gets nothing, on the last step
    // the right one.
    return (
      <>
        {rule}
        <View role="list" style={style.stepsContainer}>
          {data.map((step, index) => this.renderStep(step, index, doNamesFit))}
        </View>
        {!doNamesFit && (
          // The space beside the name is shared out so that the name stands under its step.
          <View aria-hidden style={style.onlyStepName}>
            <View style={{ flexGrow: selectedIndex }} />
            <Text style={[style.stepText, style.selectedStepText, style.onlyStepText]}>
              {this.labels.pharmacy.reviewOrder.stepProgressor[data[selectedIndex]]}
            </Text>
            <View style={{ flexGrow: data.length - 1 - selectedIndex }} />
          </View>
        )}
        {rule}
      </>
    );
  }
}
