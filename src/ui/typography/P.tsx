/*
 * Draws a paragraph that, unless told otherwise, swallows presses so that they don't trigger a
 * pressable area around it. The default handler doubles as a marker: `render` recognises it and
 * puts in what suits the platform. A component override registered under this component's name
 * takes over the drawing entirely.
 */
import { Platform, Text, type TextProps, type TextStyle } from "react-native";
import { StyledComponent, type StyleFunction } from "../../app/base/StyledComponent";

interface ParagraphStyle {
  bold: TextStyle;
  darkBackground: TextStyle;
  paragraph: TextStyle;
}

/**
 * `bold` and `darkBackground` change one property each and are laid over `paragraph`, so they
 * combine freely.
 */
const defaultStyle: StyleFunction<ParagraphStyle> = ({ colorSchema }) => ({
  bold: { fontFamily: colorSchema.typeFaceParagraphBold },
  darkBackground: { color: colorSchema.pages.text.darkBackground },
  paragraph: { color: colorSchema.pages.text.paragraph, fontFamily: colorSchema.typeFace, fontSize: 16 },
});

type Props = Pick<
  TextProps,
  | "accessible"
  | "accessibilityLabel"
  | "accessibilityRole"
  | "adjustsFontSizeToFit"
  | "children"
  | "maxFontSizeMultiplier"
  | "numberOfLines"
  | "testID"
> & {
  isBold?: boolean;
  darkBackground?: boolean;
  /** A paragraph keeps presses to itself. Null lets them through to the pressable area around it. */
  onPress?: (() => void) | null;
};

/**
 * Compared by identity in `render`, so the default prop has to be this very function. An equal
 * empty function from a caller would count as a real press handler.
 */
const keepPress = () => {};
// With a press handler the browser would show every paragraph under the pointing hand.
const keepingPress =
  Platform.OS === "web"
    ? { onClick: (event: { stopPropagation(): void }) => event.stopPropagation() }
    : { onPress: keepPress };

export class P extends StyledComponent<Props, ParagraphStyle> {
  static defaultProps = { accessible: true, darkBackground: false, isBold: false, onPress: keepPress };
  /**
   * Style and component overrides are looked up by this string, not by the class name, so their
   * keys must say "Paragraph".
   */
  name = "Paragraph";
  defaultStyle = defaultStyle;

  render() {
    const { accessible, accessibilityLabel, accessibilityRole, children, darkBackground, isBold, testID } = this.props;
    const { adjustsFontSizeToFit, maxFontSizeMultiplier, numberOfLines, onPress } = this.props;
    // The replacement gets this instance as `context` and the owner's `style` as passed in, not
    // the resolved slots. It has to draw the children and handle presses itself.
    const Override = this.appContext.getComponentOverride(this.name);
    if (Override) return <Override context={this} style={this.props.style} />;
    return (
      <Text
        accessible={accessible}
        accessibilityLabel={accessibilityLabel}
        accessibilityRole={accessibilityRole}
        adjustsFontSizeToFit={adjustsFontSizeToFit}
        maxFontSizeMultiplier={maxFontSizeMultiplier}
        numberOfLines={numberOfLines}
        {...(onPress === keepPress ? keepingPress : { onPress: onPress ?? undefined })}
        style={[this.style.paragraph, isBold && this.style.bold, darkBackground && this.style.darkBackground]}
        testID={testID}
      >
        {children}
      </Text>
    );
  }
}
