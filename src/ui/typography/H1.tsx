/*
 * Draws the top heading of a screen and hands its text element to `ScreenHeading`, whose consumer
 * supplies the ref. Its growth with the phone's text size is limited by `getHeadingScale`: at 26
 * points a short title stops at 48 / 26, about 1.85 times.
 */
import { Text, type TextProps, type TextStyle } from "react-native";
import { StyledComponent, type StyleFunction } from "../../app/base/StyledComponent";
import { ScreenHeading } from "../../platform/accessibility/ScreenHeading";
import { getHeadingScale } from "./getHeadingScale";

interface H1Style {
  h1: TextStyle;
}

const defaultStyle: StyleFunction<H1Style> = ({ colorSchema }) => ({
  h1: { color: colorSchema.pages.text.h1, fontFamily: colorSchema.typeFace, fontSize: 26 },
});

export class H1 extends StyledComponent<Omit<TextProps, "style">, H1Style> {
  static defaultProps = { accessibilityRole: "header" };
  name = "H1";
  defaultStyle = defaultStyle;

  /**
   * Props spread after the level and the multiplier let a caller replace both, while `ref` and
   * `style` come last and can't be replaced. A role other than header drops the level.
   */
  render() {
    const { accessibilityRole } = this.props;
    return (
      <ScreenHeading.Consumer>
        {(offer) => (
          <Text
            aria-level={accessibilityRole === "header" ? 1 : undefined}
            maxFontSizeMultiplier={getHeadingScale(this.props.children, this.style.h1)}
            {...this.props}
            ref={offer}
            style={this.style.h1}
          />
        )}
      </ScreenHeading.Consumer>
    );
  }
}
