/*
 * Draws a text as an `H1` inside a container that has no style of its own until an override fills
 * `rootContainer`.
 */
import { View, type ViewStyle } from "react-native";
import { StyledComponent } from "../../app/base/StyledComponent";
import { H1 } from "./H1";

interface PageTitleStyle {
  rootContainer: ViewStyle;
}

const defaultStyle = () => ({ rootContainer: {} });

export class PageTitle extends StyledComponent<{ text?: string }, PageTitleStyle> {
  static defaultProps = { text: "" };
  name = "PageTitle";
  defaultStyle = defaultStyle;

  render() {
    const { text } = this.props;
    // An empty heading would still be met by screen readers, so without text nothing is drawn.
    if (!text) return null;
    return (
      <View style={this.style.rootContainer}>
        <H1>{text}</H1>
      </View>
    );
  }
}
