import { View, type ViewStyle } from "react-native";
import { StyledComponent, type StyleFunction } from "../../../app/base/StyledComponent";
import { CircleBlurb } from "./CircleBlurb";

interface CirclesBlurbStyle {
  rootContainer: ViewStyle;
}

const defaultStyle: StyleFunction<CirclesBlurbStyle> = () => ({
  rootContainer: { flexDirection: "row", flexWrap: "wrap", gap: 8, marginBottom: 20, marginHorizontal: 20 },
});

interface Props {
  answerText: string[];
  isDisabled?: boolean;
  onClick: (text: string) => void;
}

/** The answers to a question of the survey, side by side. */
export class CirclesBlurb extends StyledComponent<Props, CirclesBlurbStyle> {
  name = "CirclesBlurb";
  defaultStyle = defaultStyle;

  render() {
    const { answerText, isDisabled, onClick } = this.props;
    return (
      <View style={this.style.rootContainer}>
        {answerText.map((text) => (
          <CircleBlurb isDisabled={isDisabled} key={text} labelText={text} onClick={onClick} />
        ))}
      </View>
    );
  }
}
