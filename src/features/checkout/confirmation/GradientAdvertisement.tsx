/*
 * Draws a text and an optional button on a gradient. The angle is turned into the start and end
 * points that the gradient takes, as fractions of the card's width and height.
 */
import { Text, type TextStyle, type ViewStyle } from "react-native";
import { StyledComponent, type StyleFunction } from "../../../app/base/StyledComponent";
import { LinearGradient, type LinearGradientProps } from "../../../platform/gradient";
import { SecondaryButton } from "../../../ui";

interface GradientAdvertisementStyle {
  button: ViewStyle;
  rootContainer: ViewStyle;
  text: TextStyle;
}

const defaultStyle: StyleFunction<GradientAdvertisementStyle> = ({ colorSchema }) => ({
  button: { backgroundColor: colorSchema.pages.backgroundColor },
  rootContainer: { borderRadius: 10, marginVertical: 20, padding: 20, rowGap: 16 },
  text: { color: colorSchema.pages.text.darkBackground, fontFamily: colorSchema.typeFaceBold, fontSize: 24 },
});

/** Start and end of a gradient that is turned clockwise from "upwards". */
function getDirection(degrees: number) {
  const radians = (degrees * Math.PI) / 180;
  // Half a unit each way from the centre. The cosine is negated because y grows downwards: 180
  // degrees runs from (0.5, 0) to (0.5, 1), and 45 degrees from about (0.15, 0.85) to (0.85,
  // 0.15), up to the right.
  const [x, y] = [Math.sin(radians) / 2, -Math.cos(radians) / 2];
  return { end: { x: 0.5 + x, y: 0.5 + y }, start: { x: 0.5 - x, y: 0.5 - y } };
}

interface Props extends Pick<LinearGradientProps, "colors"> {
  advertisementText: string;
  /** In degrees. Without it the gradient runs downwards. */
  angle?: number;
  /**
   * Without a text, or with an empty one, no button is drawn, even if there is a handler.
   */
  buttonText?: string;
  onButtonPress?: () => void;
}

/** An offer on a coloured card. */
export class GradientAdvertisement extends StyledComponent<Props, GradientAdvertisementStyle> {
  name = "GradientAdvertisement";
  defaultStyle = defaultStyle;

  render() {
    const { advertisementText, angle = 180, buttonText, colors, onButtonPress } = this.props;
    const { button, rootContainer, text } = this.style;
    return (
      <LinearGradient colors={colors} style={rootContainer} {...getDirection(angle)}>
        <Text style={text}>{advertisementText}</Text>
        {buttonText ? <SecondaryButton onPress={onButtonPress} style={{ button }} title={buttonText} /> : null}
      </LinearGradient>
    );
  }
}
