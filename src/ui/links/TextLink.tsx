/*
 * Draws pressable text and holds the rule for what a press does. A press hands the current props
 * to pressLink, which stops at a disabled link, opens href if there is one and then calls the
 * owner. For its looks, render layers styles by the flags and asks InsideText whether the link
 * stands within other text. EmailLink and PhoneLink build on this by passing their own onPress.
 */
import type { Ref } from "react";
import { Platform, StyleSheet, Text, type TextProps, type TextStyle } from "react-native";
import { StyledComponent, type StyleFunction } from "../../app/base/StyledComponent";
import { linkKeys } from "../../platform/interaction/linkKeys";
import { TOUCH_HEIGHT, withTouchHeight } from "../../platform/interaction/touchArea";
import { links } from "../../platform/links";
import { InsideText } from "../../platform/text";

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
    isDisabled: { color: pages.text.disabled, textDecorationColor: pages.text.disabled },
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
  provideRef?: Ref<Text>;
  smallText?: boolean;
}

/**
 * React also fills in a default for a prop passed as undefined, so AddTextLink can hand on an
 * onPressAdd that it was never given.
 */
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

/** What a press on a link does. */
export function pressLink({ href, isDisabled, onPress }: TextLinkProps) {
  if (isDisabled) return;
  // The opening is not awaited: onPress runs right after it starts, whether or not it succeeds.
  // The empty catch keeps a failed opening from becoming an unhandled rejection.
  if (href) links.open(href).catch(() => {});
  onPress?.();
}

/** Text that does something when pressed. One that is not accessible belongs to a control that speaks for it. */
export class TextLink extends StyledComponent<TextLinkProps, TextLinkStyleSchema> {
  static defaultProps = defaultProps;
  name = "TextLink";
  defaultStyle = TextLinkStyle;

  /**
   * Reads the props at the time of the press and drops the press event, so the owner's handler
   * gets no arguments.
   */
  onPress = () => pressLink(this.props);

  /** A browser's own button can't break over two lines, so inside a paragraph a link stands in for it. */
  private getRole(isInside: boolean) {
    return isInside && Platform.OS === "web" ? "link" : this.props.accessibilityRole || "button";
  }

  render() {
    const { accessible, accessibilityHint, accessibilityLabel, children, testID } = this.props;
    const { alternateColor, finePrint, h3, h5, isDisabled, isUnderlined, smallText } = this.props;
    const { style } = this;
    // Later entries win, so their order matters. The disabled colour comes after alternateColor
    // and replaces it, and h3 beats h5. With finePrint and smallText together, the font size is 14
    // but the line height stays at 16.
    const look = StyleSheet.flatten([
      style.textLink,
      isUnderlined && style.underlinedStyle,
      alternateColor && style.alternateColor,
      finePrint && style.finePrint,
      h5 && style.h5,
      h3 && style.h3,
      isDisabled && style.isDisabled,
      smallText && style.smallText,
    ]);
    // Within a paragraph the link keeps the plain text style, without the touch sizes that a link
    // standing alone gets. There minWidth comes before the spread, so a minWidth in the style
    // overrides it. A link that is not accessible gets neither a role nor the link keys.
    return (
      <InsideText.Consumer>
        {(isInside) => (
          <Text
            accessible={accessible}
            accessibilityHint={accessibilityHint}
            accessibilityLabel={accessibilityLabel || (typeof children === "string" ? children : "")}
            accessibilityRole={accessible ? this.getRole(isInside) : undefined}
            aria-disabled={isDisabled}
            onPress={this.onPress}
            ref={this.props.provideRef}
            style={isInside ? look : withTouchHeight({ minWidth: TOUCH_HEIGHT, ...look })}
            testID={testID}
            {...(accessible && this.getRole(isInside) === "link" && linkKeys)}
          >
            {children}
          </Text>
        )}
      </InsideText.Consumer>
    );
  }
}
