import { Text, type TextStyle } from "react-native";
import { StyledComponent, type StyleFunction } from "../../../app/base/StyledComponent";
import { BodyCopy } from "../../../ui";

type LabelledValueStyle = Record<"line" | "value", TextStyle>;

const defaultStyle: StyleFunction<LabelledValueStyle> = ({ colorSchema }) => ({
  line: { marginTop: 0 },
  value: { fontFamily: colorSchema.typeFaceParagraphBold },
});

/** A line such as "Cost: $3.00", with the value in bold. The label brings its own colon and blank. */
export class LabelledValue extends StyledComponent<{ label: string; value?: string }, LabelledValueStyle> {
  name = "LabelledValue";
  defaultStyle = defaultStyle;

  render() {
    return (
      <BodyCopy style={{ bodyCopy: this.style.line }}>
        {this.props.label}
        <Text style={this.style.value}>{this.props.value}</Text>
      </BodyCopy>
    );
  }
}
