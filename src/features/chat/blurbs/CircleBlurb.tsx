/*
 * Draws one answer as a round button that reports its own caption when pressed, so one handler can
 * serve a whole row of circles.
 */
import { Pressable, Text, type TextStyle, type ViewStyle } from "react-native";
import { StyledComponent, type StyleFunction } from "../../../app/base/StyledComponent";

interface CircleBlurbStyle {
  circle: ViewStyle;
  disabled: ViewStyle;
  pressed: ViewStyle;
  text: TextStyle;
}

const defaultStyle: StyleFunction<CircleBlurbStyle> = ({ colorSchema }) => {
  const { agent, menu } = colorSchema.chatBot.message;
  // The smallest width and height are 52 and the radius is half of that, so a short caption such
  // as "5" gives a true circle: the padding takes 28 and leaves 24 for the text. A longer caption
  // makes it a pill, at most as wide as its container.
  return {
    // A word stretches the circle.
    circle: {
      alignItems: "center",
      backgroundColor: agent.backgroundColor,
      borderRadius: 26,
      boxShadow: "0 1px 3px rgba(0, 0, 0, 0.35)",
      justifyContent: "center",
      maxWidth: "100%",
      minHeight: 52,
      minWidth: 52,
      paddingHorizontal: 14,
    },
    disabled: { backgroundColor: menu.disabledBackgroundColor },
    pressed: { opacity: 0.2 },
    text: { color: agent.foregroundColor, fontFamily: colorSchema.typeFaceParagraph, fontSize: 16 },
  };
};

interface Props {
  isDisabled?: boolean;
  /**
   * Shown, spoken and handed to `onClick`, so this text is all that identifies the answer.
   */
  labelText: string;
  onClick: (text: string) => void;
}

/** One answer to a question of the survey. */
export class CircleBlurb extends StyledComponent<Props, CircleBlurbStyle> {
  name = "CircleBlurb";
  defaultStyle = defaultStyle;

  /**
   * While disabled, the button reports no press and changes its background; the caption keeps its
   * colour.
   */
  render() {
    const { isDisabled, labelText, onClick } = this.props;
    const { style } = this;
    return (
      <Pressable
        accessibilityLabel={`${this.labels.chatBot.accessibilityLabels.agentRating} ${labelText}`}
        accessibilityRole="button"
        disabled={isDisabled}
        onPress={() => onClick(labelText)}
        style={({ pressed }) => [style.circle, isDisabled && style.disabled, pressed && style.pressed]}
      >
        <Text style={style.text}>{labelText}</Text>
      </Pressable>
    );
  }
}
