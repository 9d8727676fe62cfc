import { View, type ViewStyle } from "react-native";
import { StyledComponent, type StyleFunction } from "../../../app/base/StyledComponent";
import { CircleBlurb } from "./CircleBlurb";

interface CirclesBlurbStyle {
  rootContainer: ViewStyle;
}

const defaultStyle: StyleFunction<CirclesBlurbStyle> = () => ({
  // Five circles fit in one row between the list's margins on the narrowest phone.
  rootContainer: { columnGap: 5, flexDirection: "row", flexWrap: "wrap", marginBottom: 20, rowGap: 8 },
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
