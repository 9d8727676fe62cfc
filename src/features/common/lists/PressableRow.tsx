/*
 * Draws a full-width button with its content on the left and a navigate icon on the right, and
 * optionally a footer below. The button and the footer are siblings in one container, so a press
 * in the footer doesn't trigger `onPress`.
 */
import type { ReactNode } from "react";
import { Pressable, type TextStyle, View, type ViewStyle } from "react-native";
import { StyledComponent, type StyleFunction } from "../../../app/base/StyledComponent";
import { IconNames } from "../../../ui/theme";

interface PressableRowStyle {
  button: ViewStyle;
  /**
   * Takes all the width that the icon leaves, which keeps the icons of all rows in line at the
   * right edge.
   */
  content: ViewStyle;
  /**
   * Needs no top margin: the button's vertical padding of 16 already parts it from the texts
   * above.
   */
  footer: ViewStyle;
  icon: TextStyle;
  /**
   * Carries the bottom line, so that it runs below the footer and not between button and footer.
   */
  rootContainer: ViewStyle;
}

const defaultStyle: StyleFunction<PressableRowStyle> = ({ colorSchema: { iconSizes, menus, pages } }) => ({
  button: { alignItems: "center", columnGap: 10, flexDirection: "row", paddingVertical: 16 },
  content: { flex: 1, rowGap: 4 },
  footer: { alignItems: "flex-start", marginBottom: 16, rowGap: 12 },
  icon: { color: menus.menuItems.navigationIcons, fontSize: iconSizes.small },
  rootContainer: {
    borderBottomColor: pages.formColors.horizontalSeparators,
    borderBottomWidth: 1,
    marginHorizontal: pages.layout.paddingHorizontal,
  },
});

interface Props {
  /** Says where the row leads. Its texts are its name. */
  accessibilityHint: string;
  children: ReactNode;
  /** Stands outside the button, so it may hold controls of its own. */
  footer?: ReactNode;
  onPress: () => void;
}

/** A row of a `RowList` that opens its item. */
export class PressableRow extends StyledComponent<Props, PressableRowStyle> {
  name = "PressableRow";
  defaultStyle = defaultStyle;

  render() {
    const { accessibilityHint, children, footer, onPress } = this.props;
    const { style } = this;
    return (
      <View style={style.rootContainer}>
        <Pressable
          accessibilityHint={accessibilityHint}
          accessibilityRole="button"
          onPress={onPress}
          style={style.button}
        >
          <View style={style.content}>{children}</View>
          {this.getIcon(IconNames.LIST_ITEM_NAVIGATE_ICON, { style: style.icon })}
        </Pressable>
        {footer ? <View style={style.footer}>{footer}</View> : null}
      </View>
    );
  }
}
