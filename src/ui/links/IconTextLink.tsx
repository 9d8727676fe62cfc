/*
 * Draws an icon and a text inside one Pressable, so that both act as a single button. The flag
 * isIconRight decides on which side of the text the icon is placed, and isDisabled recolours both
 * parts and stops the press. The icon element is made once in render and put into one of two
 * places.
 */
import type { ReactNode } from "react";
import { Pressable, Text, type TextStyle, View, type ViewStyle } from "react-native";
import { StyledComponent, type StyleFunction } from "../../app/base/StyledComponent";
import { TOUCH_HEIGHT } from "../../platform/interaction/touchArea";
import { Icon } from "../icons/Icon";
import type { IconNames } from "../theme/IconNames";

interface IconTextLinkStyle {
  disabledIcon: TextStyle;
  disabledText: TextStyle;
  icon: TextStyle;
  rootContainer: ViewStyle;
  text: TextStyle;
  textContainer: ViewStyle;
}

const defaultStyle: StyleFunction<IconTextLinkStyle> = ({ colorSchema }) => {
  const { disabled } = colorSchema.pages.text;
  const { links } = colorSchema.pages.formColors;
  return {
    disabledIcon: { color: disabled },
    disabledText: { color: disabled, textDecorationColor: disabled },
    icon: { color: links, fontSize: 22 },
    rootContainer: { flexDirection: "row", flexGrow: 0 },
    text: { color: links, fontSize: 16, fontWeight: "500" },
    textContainer: {},
  };
};

interface Props {
  accessibilityLabel?: string;
  children?: ReactNode;
  iconName?: IconNames;
  isDisabled?: boolean;
  isIconRight?: boolean;
  onPress?: () => void;
}

/** Link text with an icon on one side. */
export class IconTextLink extends StyledComponent<Props, IconTextLinkStyle> {
  /**
   * The empty label becomes undefined in render, which leaves the button to be named by its text.
   */
  static defaultProps = { accessibilityLabel: "", isDisabled: false, isIconRight: false };
  name = "IconTextLink";
  defaultStyle = defaultStyle;

  render() {
    const { accessibilityLabel, children, iconName, isDisabled, isIconRight, onPress } = this.props;
    // With the icon on the right, the gap has to change sides too: a textContainer style with a
    // marginLeft of 8 ends up with 0 on the left and 8 on the right. The default textContainer
    // sets no margin.
    const { disabledIcon, disabledText, icon, rootContainer, text, textContainer } = this.style;
    // The disabled style is spread last, so its colour replaces that of the icon while the font
    // size of 22 stays.
    const drawnIcon = <Icon name={iconName} style={{ rootItem: isDisabled ? { ...icon, ...disabledIcon } : icon }} />;
    return (
      <Pressable
        accessibilityLabel={accessibilityLabel || undefined}
        accessibilityRole="button"
        aria-disabled={isDisabled}
        disabled={isDisabled}
        onPress={() => onPress?.()}
        style={[{ minHeight: TOUCH_HEIGHT }, rootContainer]}
      >
        {!isIconRight && drawnIcon}
        <View style={[textContainer, isIconRight && { marginLeft: 0, marginRight: textContainer.marginLeft }]}>
          <Text style={[text, isDisabled && disabledText]}>{children}</Text>
        </View>
        {isIconRight && drawnIcon}
      </Pressable>
    );
  }
}
