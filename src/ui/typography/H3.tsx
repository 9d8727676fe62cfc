/*
 * Draws a third-level heading that passes on all text props but `isDark`. At 16 points a short
 * heading may grow to 48 / 16 = 3 times its size.
 */
import { Text, type TextProps, type TextStyle } from "react-native";
import { StyledComponent, type StyleFunction } from "../../app/base/StyledComponent";
import { getHeadingScale } from "./getHeadingScale";

interface H3Style {
  h3: TextStyle;
  h3Dark: TextStyle;
}

const defaultStyle: StyleFunction<H3Style> = ({ colorSchema }) => ({
  h3: { color: colorSchema.pages.text.h3, fontFamily: colorSchema.typeFace, fontSize: 16, fontWeight: "500" },
  h3Dark: { color: colorSchema.pages.text.paragraph },
});

type Props = Omit<TextProps, "style"> & { isDark?: boolean };

export class H3 extends StyledComponent<Props, H3Style> {
  static defaultProps = { accessible: true, accessibilityRole: "header", isDark: false };
  name = "H3";
  defaultStyle = defaultStyle;

  /**
   * `isDark` is taken out so that it doesn't reach `Text`. The remaining props follow the level
   * and the multiplier and can replace them; `style` comes last and stays the component's own.
   */
  render() {
    const { isDark, ...props } = this.props;
    return (
      <Text
        aria-level={props.accessibilityRole === "header" ? 3 : undefined}
        maxFontSizeMultiplier={getHeadingScale(props.children, this.style.h3)}
        {...props}
        style={[this.style.h3, isDark && this.style.h3Dark]}
      />
    );
  }
}
