/*
 * Draws a row with an icon beside a text, on the banner heading's background. Icon and text share
 * that heading's text colour, so the three change together with the colour schema. The caller
 * supplies the text, and the icon can be swapped.
 */
import { type TextStyle, View, type ViewStyle } from "react-native";
import { StyledComponent, type StyleFunction } from "../../../app/base/StyledComponent";
import { P } from "../../../ui";
import { IconNames } from "../../../ui/theme";

interface ColdPackIndicatorStyle {
  container: ViewStyle;
  icon: TextStyle;
  text: TextStyle;
}

/**
 * `flexShrink` lets a long text wrap beside the icon; in a row it would otherwise keep its full
 * width and run past the edge.
 */
const defaultStyle: StyleFunction<ColdPackIndicatorStyle> = ({ colorSchema: { iconSizes, pages } }) => ({
  container: {
    alignItems: "center",
    backgroundColor: pages.bannerHeading.gradientStart,
    columnGap: 10,
    flexDirection: "row",
    marginTop: 12,
    paddingHorizontal: 12,
    paddingVertical: 8,
  },
  icon: { color: pages.bannerHeading.textColor, fontSize: iconSizes.small },
  text: { color: pages.bannerHeading.textColor, flexShrink: 1 },
});

/** The band that tells that medicine ships cold. */
export class ColdPackIndicator extends StyledComponent<{ iconName?: IconNames; text: string }, ColdPackIndicatorStyle> {
  name = "ColdPackIndicator";
  defaultStyle = defaultStyle;

  render() {
    const { iconName = IconNames.SNOW_FLAKE, text } = this.props;
    const { style } = this;
    return (
      <View style={style.container}>
        {this.getIcon(iconName, { style: style.icon })}
        <P style={{ paragraph: style.text }}>{text}</P>
      </View>
    );
  }
}
