import { Linking, Text, type TextProps, type TextStyle } from "react-native";
import { StyledComponent, type StyleFunction } from "../../app/base/StyledComponent";

export interface TextLinkStyleSchema {
  alternateColor: TextStyle;
  finePrint: TextStyle;
  h3: TextStyle;
  h5: TextStyle;
  isDisabled: TextStyle;
  smallText: TextStyle;
  textLink: TextStyle;
  underlinedStyle: TextStyle;
}

export const TextLinkStyle: StyleFunction<TextLinkStyleSchema> = ({ colorSchema }) => {
  const { alerts, pages, typeFace, typeFaceHelper, typeFaceParagraphSemiBold } = colorSchema;
  const { links } = pages.formColors;
  return {
    alternateColor: { color: alerts.warningIcons, textDecorationColor: alerts.warningIcons },
    finePrint: { fontFamily: typeFaceHelper, fontSize: 12, lineHeight: 16 },
    h3: { fontFamily: typeFaceParagraphSemiBold, fontSize: 18, lineHeight: 24 },
    h5: { fontFamily: typeFaceParagraphSemiBold, fontSize: 15, lineHeight: 20 },
    isDisabled: { color: pages.text.disabled },
    smallText: { fontSize: 14 },
    textLink: { color: links, fontFamily: typeFace, fontSize: 16 },
    underlinedStyle: { textDecorationColor: links, textDecorationLine: "underline" },
  };
};

export interface TextLinkProps
  extends Pick<
    TextProps,
    "accessible" | "accessibilityHint" | "accessibilityLabel" | "accessibilityRole" | "children" | "testID"
  > {
  alternateColor?: boolean;
  finePrint?: boolean;
  h3?: boolean;
  h5?: boolean;
  /** An address to open before `onPress` is called. */
  href?: string;
  isDisabled?: boolean;
  isUnderlined?: boolean;
  onPress?: () => void;
  smallText?: boolean;
}

export const defaultProps = {
  accessible: true,
  accessibilityHint: "",
  finePrint: false,
  h5: false,
  href: "",
  isDisabled: false,
  isUnderlined: false,
  onPress: () => {},
  smallText: false,
};

/** Text that does something when pressed. */
export class TextLink extends StyledComponent<TextLinkProps, TextLinkStyleSchema> {
  static defaultProps = defaultProps;
  name = "TextLink";
  defaultStyle = TextLinkStyle;

  onPress = () => {
    const { href, isDisabled, onPress } = this.props;
    if (isDisabled) return;
    if (href) Linking.openURL(href).catch(() => {});
    onPress?.();
  };

  render() {
    const { accessible, accessibilityHint, accessibilityLabel, accessibilityRole, children, testID } = this.props;
    const { alternateColor, finePrint, h3, h5, isDisabled, isUnderlined, smallText } = this.props;
    const { style } = this;
    return (
      <Text
        accessible={accessible}
        accessibilityHint={accessibilityHint}
        accessibilityLabel={accessibilityLabel || (typeof children === "string" ? children : "")}
        accessibilityRole={accessibilityRole || "button"}
        accessibilityState={{ disabled: isDisabled }}
        onPress={this.onPress}
        style={[
          style.textLink,
          alternateColor && style.alternateColor,
          finePrint && style.finePrint,
          h5 && style.h5,
          h3 && style.h3,
          isUnderlined && style.underlinedStyle,
          isDisabled && style.isDisabled,
          smallText && style.smallText,
        ]}
        testID={testID}
      >
        {children}
      </Text>
    );
  }
}
