/*
 * Draws a line across the full width as the bottom border of an empty view; ExpandableDropdown
 * passes its own horizontalRule style for a thinner line without margins between its items.
 */
import { View, type ViewStyle } from "react-native";
import { StyledComponent, type StyleFunction } from "../../app/base/StyledComponent";

interface HorizontalRuleStyle {
  horizontalRule: ViewStyle;
}

const defaultStyle: StyleFunction<HorizontalRuleStyle> = ({ colorSchema }) => ({
  horizontalRule: {
    borderBottomColor: colorSchema.pages.formColors.horizontalSeparators,
    borderBottomWidth: 2,
    marginVertical: 10,
    width: "100%",
  },
});

export class HorizontalRule extends StyledComponent<object, HorizontalRuleStyle> {
  name = "HorizontalRule";
  defaultStyle = defaultStyle;

  render() {
    return <View style={this.style.horizontalRule} />;
  }
}
