/*
 * Draws a fifth-level heading from a short list of props. The role and the level are fixed, so a
 * caller can't turn it into plain text as with `H4`.
 */
import { Text, type TextProps, type TextStyle } from "react-native";
import { StyledComponent, type StyleFunction } from "../../app/base/StyledComponent";

interface H5Style {
  bold: TextStyle;
  h5: TextStyle;
}

/**
 * `bold` takes `typeFaceBold`, where `H4` takes the bold paragraph typeface. It is laid over `h5`
 * and must stay after it in the style list to win.
 */
const defaultStyle: StyleFunction<H5Style> = ({ colorSchema }) => ({
  bold: { fontFamily: colorSchema.typeFaceBold },
  h5: { color: colorSchema.pages.text.h5, fontFamily: colorSchema.typeFace, fontSize: 16, fontWeight: "500" },
});

type Props = Pick<TextProps, "accessible" | "accessibilityLabel" | "children"> & { isBold?: boolean };

export class H5 extends StyledComponent<Props, H5Style> {
  static defaultProps = { accessible: true };
  name = "H5";
  defaultStyle = defaultStyle;

  render() {
    const { accessible, accessibilityLabel, children, isBold } = this.props;
    return (
      <Text
        accessible={accessible}
        accessibilityLabel={accessibilityLabel}
        accessibilityRole="header"
        aria-level={5}
        style={[this.style.h5, isBold && this.style.bold]}
      >
        {children}
      </Text>
    );
  }
}
