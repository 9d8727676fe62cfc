/*
 * Draws a fourth-level heading, optionally in the bold paragraph typeface. It sets no growth limit
 * of its own, but a caller may pass `maxFontSizeMultiplier`.
 */
import { Text, type TextProps, type TextStyle } from "react-native";
import { StyledComponent, type StyleFunction } from "../../app/base/StyledComponent";

interface H4Style {
  bold: TextStyle;
  h4: TextStyle;
}

const defaultStyle: StyleFunction<H4Style> = ({ colorSchema }) => ({
  bold: { fontFamily: colorSchema.typeFaceParagraphBold },
  h4: { color: colorSchema.pages.text.h4, fontFamily: colorSchema.typeFace, fontSize: 18, fontWeight: "500" },
});

type Props = Omit<TextProps, "style"> & { isBold?: boolean };

export class H4 extends StyledComponent<Props, H4Style> {
  static defaultProps = { accessibilityRole: "header" };
  name = "H4";
  defaultStyle = defaultStyle;

  /**
   * Without `isBold` the second style is undefined, which `Text` ignores. With it just the
   * typeface changes; size, weight and colour stay those of `h4`.
   */
  render() {
    const { isBold, ...props } = this.props;
    return (
      <Text
        aria-level={props.accessibilityRole === "header" ? 4 : undefined}
        {...props}
        style={[this.style.h4, isBold && this.style.bold]}
      />
    );
  }
}
