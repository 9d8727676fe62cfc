/*
 * Draws a second-level heading whose growth is limited so that its longest word fits a line. Only
 * the listed props reach the text, so unlike in `H1` a caller can't set the multiplier.
 */
import { Text, type TextProps, type TextStyle } from "react-native";
import { StyledComponent, type StyleFunction } from "../../app/base/StyledComponent";
import { getHeadingScale } from "./getHeadingScale";

interface H2Style {
  h2: TextStyle;
  h2Dark: TextStyle;
}

/**
 * `h2Dark` holds a colour alone, since it is laid over `h2` and leaves the font as it is.
 */
const defaultStyle: StyleFunction<H2Style> = ({ colorSchema }) => ({
  h2: { color: colorSchema.pages.text.h2, fontFamily: colorSchema.typeFace, fontSize: 18, fontWeight: "500" },
  h2Dark: { color: colorSchema.pages.text.paragraph },
});

type Props = Pick<
  TextProps,
  "accessible" | "accessibilityLabel" | "accessibilityRole" | "children" | "numberOfLines"
> & {
  isDark?: boolean;
};

export class H2 extends StyledComponent<Props, H2Style> {
  static defaultProps = { accessibilityRole: "header", isDark: false };
  name = "H2";
  defaultStyle = defaultStyle;

  /**
   * On a column 320 wide, "Prescriptions" counts 13 x 0.55 = 7.15, which fits at (320 - 64) /
   * 7.15, about 35.8 points, so the multiplier is about 1.99 at 18 points.
   */
  render() {
    const { accessible, accessibilityLabel, accessibilityRole, children, isDark, numberOfLines } = this.props;
    return (
      <Text
        accessible={accessible}
        accessibilityLabel={accessibilityLabel}
        accessibilityRole={accessibilityRole}
        aria-level={accessibilityRole === "header" ? 2 : undefined}
        maxFontSizeMultiplier={getHeadingScale(children, this.style.h2)}
        numberOfLines={numberOfLines}
        style={[this.style.h2, isDark && this.style.h2Dark]}
      >
        {children}
      </Text>
    );
  }
}
