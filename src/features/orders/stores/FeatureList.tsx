/*
 * Draws a bulleted list from finished texts, one row with an icon and a text for each entry of
 * `lines`, with list roles for screen readers.
 */
import { type TextStyle, View, type ViewStyle } from "react-native";
import { StyledComponent, type StyleFunction } from "../../../app/base/StyledComponent";
import { BodyCopy } from "../../../ui";
import { IconNames } from "../../../ui/theme";

interface FeatureListStyle {
  bullet: TextStyle;
  line: ViewStyle;
  text: TextStyle;
}

const defaultStyle: StyleFunction<FeatureListStyle> = ({ colorSchema }) => ({
  bullet: { color: colorSchema.pages.text.paragraph, fontSize: 8 },
  line: { alignItems: "center", columnGap: 10, flexDirection: "row", paddingVertical: 2 },
  text: { marginTop: 0 },
});

/**
 * A line's text is also its React key, so `lines` must not hold the same text twice. An empty
 * array would still draw an empty list, so both detail views check the length first.
 */
export class FeatureList extends StyledComponent<{ lines: string[] }, FeatureListStyle> {
  name = "FeatureList";
  defaultStyle = defaultStyle;

  render() {
    const { style } = this;
    return (
      <View role="list">
        {this.props.lines.map((line) => (
          <View key={line} role="listitem" style={style.line}>
            {this.getIcon(IconNames.BULLET_FILLED, { style: style.bullet })}
            <BodyCopy style={{ bodyCopy: style.text }}>{line}</BodyCopy>
          </View>
        ))}
      </View>
    );
  }
}
