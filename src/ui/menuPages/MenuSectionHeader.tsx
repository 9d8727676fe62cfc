/*
 * Draws a section's title as an H2 with the page's side padding. The props choose the text, the
 * role and whether the colour for dark backgrounds is used.
 */
import { type TextProps, type TextStyle, View, type ViewStyle } from "react-native";
import { StyledComponent, type StyleFunction } from "../../app/base/StyledComponent";
import { H2 } from "../typography/H2";

interface MenuSectionHeaderStyle {
  darkBackground: TextStyle;
  headerText: TextStyle;
  rootContainer: ViewStyle;
}

const defaultStyle: StyleFunction<MenuSectionHeaderStyle> = ({ colorSchema }) => ({
  darkBackground: { color: colorSchema.pages.text.darkBackground },
  headerText: {},
  rootContainer: {
    paddingBottom: 10,
    paddingHorizontal: colorSchema.pages.layout.paddingHorizontal,
    paddingTop: 20,
  },
});

/**
 * The role is open to the caller, for a title that should not count as a heading; by default it
 * does.
 */
interface Props extends Pick<TextProps, "accessibilityRole"> {
  darkBackground?: boolean;
  text: string;
}

/** The heading over one section of a menu. */
export class MenuSectionHeader extends StyledComponent<Props, MenuSectionHeaderStyle> {
  static defaultProps = { accessibilityRole: "header", darkBackground: false };
  name = "MenuSectionHeader";
  defaultStyle = defaultStyle;

  render() {
    const { accessibilityRole, darkBackground, text } = this.props;
    // The prop and the style entry share a name, so the style is renamed: the prop decides, the
    // style holds the colour. It is spread after headerText and therefore wins over a colour set
    // there, while a false prop spreads nothing.
    const { darkBackground: dark, headerText, rootContainer } = this.style;
    return (
      <View style={rootContainer}>
        <H2 accessibilityRole={accessibilityRole} style={{ h2: { ...headerText, ...(darkBackground && dark) } }}>
          {text}
        </H2>
      </View>
    );
  }
}
