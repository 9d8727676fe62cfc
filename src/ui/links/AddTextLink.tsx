/*
 * Puts an add icon and a text link side by side in a row, with both leading to the same
 * onPressAdd. The icon comes from the getIcon method of the base class, while TextLink draws field
 * as the text of the button. The row itself handles no press, so a press on either part calls the
 * handler once.
 */
import type { Ref } from "react";
import { type Text, type TextStyle, View, type ViewStyle } from "react-native";
import { StyledComponent, type StyleFunction } from "../../app/base/StyledComponent";
import { IconNames } from "../theme/IconNames";
import { TextLink } from "./TextLink";

interface AddTextLinkStyle {
  addTextLink: TextStyle;
  iconLeft: TextStyle;
  rootContainer: ViewStyle;
}

const defaultStyle: StyleFunction<AddTextLinkStyle> = ({ colorSchema }) => ({
  addTextLink: { flexShrink: 1, fontSize: 16 },
  iconLeft: { color: colorSchema.pages.formColors.links, fontSize: colorSchema.iconSizes.medium, marginRight: 10 },
  rootContainer: { alignItems: "center", flexDirection: "row", flexGrow: 1, marginBottom: 30 },
});

interface Props {
  field?: string;
  isTextLinkUnderlined?: boolean;
  onPressAdd?: () => void;
  provideRef?: Ref<Text>;
}

/** Adds one more entry to a list. */
export class AddTextLink extends StyledComponent<Props, AddTextLinkStyle> {
  /**
   * TextLink is not underlined by default, so the line is switched on here unless the owner passes
   * false.
   */
  static defaultProps = { isTextLinkUnderlined: true };
  name = "AddTextLink";
  defaultStyle = defaultStyle;

  render() {
    const { field, isTextLinkUnderlined, onPressAdd, provideRef } = this.props;
    const { addTextLink, iconLeft, rootContainer } = this.style;
    return (
      <View style={rootContainer}>
        {/* the text beside it speaks for both */}
        {this.getIcon(IconNames.FORM_ADD_ITEM_ICON, {
          accessible: false,
          "aria-hidden": true,
          importantForAccessibility: "no",
          // Hidden from screen readers, the icon still takes touches; without onPressAdd a press
          // does nothing.
          onPress: () => onPressAdd?.(),
          style: iconLeft,
        })}
        <TextLink
          accessibilityRole="button"
          isUnderlined={isTextLinkUnderlined}
          onPress={onPressAdd}
          provideRef={provideRef}
          style={{ textLink: addTextLink }}
        >
          {field}
        </TextLink>
      </View>
    );
  }
}
