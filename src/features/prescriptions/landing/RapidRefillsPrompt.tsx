/*
 * Renders the collapsed form of the quick refill: a bold line with the number of prescriptions
 * and, if the parent wants it, a button that opens the details. It keeps no state, so the text
 * follows the list it is given.
 */
import { View, type ViewStyle } from "react-native";
import { formatText } from "../../../app/base/formatLabel";
import { StyledComponent, type StyleFunction } from "../../../app/base/StyledComponent";
import type { PrescriptionInfo } from "../../../types";
import { H5, PrimaryButton } from "../../../ui";

interface RapidRefillsPromptStyle {
  half: ViewStyle;
  rootContainer: ViewStyle;
}

/**
 * With normal text the line and the button share a row in equal halves. Large text would be
 * squeezed there, so the parts stack in a column at their natural size.
 */
const defaultStyle: StyleFunction<RapidRefillsPromptStyle> = ({ isTextLarge }) => ({
  half: isTextLarge ? {} : { flex: 1, justifyContent: "center" },
  rootContainer: { flexDirection: isTextLarge ? "column" : "row", gap: 12, marginBottom: 20, marginHorizontal: 20 },
});

interface Props {
  /**
   * False while the details are open; the text then has the row to itself.
   */
  isViewRefillsButtonVisible: boolean;
  onPressViewRefills: () => void;
  prescriptions: PrescriptionInfo[];
}

/** Says how many prescriptions can be ordered now. */
export class RapidRefillsPrompt extends StyledComponent<Props, RapidRefillsPromptStyle> {
  name = "RapidRefillsPrompt";
  defaultStyle = defaultStyle;

  render() {
    const { isViewRefillsButtonVisible, onPressViewRefills, prescriptions } = this.props;
    const texts = this.labels.pharmacy.rapidRefill.prompt;
    const count = prescriptions.length;
    const { half, rootContainer } = this.style;
    return (
      <View style={rootContainer}>
        <View style={half}>
          <H5 isBold>
            {formatText(count === 1 ? texts.prescriptionsReadySingle : texts.prescriptionsReadyMultiple, count)}
          </H5>
        </View>
        {isViewRefillsButtonVisible && (
          <View style={half}>
            <PrimaryButton onPress={onPressViewRefills} title={texts.primaryButtonText} />
          </View>
        )}
      </View>
    );
  }
}
