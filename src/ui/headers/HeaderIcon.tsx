/*
 * Draws a pressable icon with an optional count and title, in an arrangement that the owner can
 * replace. The parts are components kept on the instance, and `render` hands the instance to the
 * `children` function, which puts them in place. The parts read props and styles from the instance
 * themselves, so a layout has nothing to pass on to them.
 */
import type { ReactNode } from "react";
import { Pressable, type TextStyle, View, type ViewStyle } from "react-native";
import { formatText } from "../../app/base/formatLabel";
import { StyledComponent, type StyleFunction } from "../../app/base/StyledComponent";
import { Badge } from "../elements/Badge";
import type { IconNames } from "../theme/IconNames";
import { DisclaimerCopy } from "../typography/DisclaimerCopy";

interface HeaderIconStyle {
  badge: ViewStyle;
  badgeContainer: ViewStyle;
  badgeText: TextStyle;
  disabled: TextStyle;
  icon: TextStyle;
  iconContainer: ViewStyle;
  iconDark: TextStyle;
  title: TextStyle;
  titleDark: TextStyle;
}

const defaultStyle: StyleFunction<HeaderIconStyle> = ({ colorSchema }) => {
  const { iconSizes, pageHeader, pages, typeFaceBold, typeFaceParagraph } = colorSchema;
  return {
    badge: { backgroundColor: colorSchema.cart.badgeBackground, height: 14, minWidth: 14 },
    badgeContainer: { position: "absolute", right: 5, top: -6 },
    badgeText: { fontFamily: typeFaceParagraph, fontSize: 9, paddingHorizontal: 3 },
    disabled: { color: pages.formColors.actionButtons.disabled },
    icon: { color: pages.formColors.links, fontSize: iconSizes.small },
    iconContainer: { alignItems: "center", justifyContent: "center", minHeight: 44, minWidth: 44 },
    iconDark: { color: pageHeader.backIcon },
    title: { color: pages.formColors.links, fontFamily: typeFaceBold, fontSize: 12, lineHeight: 16 },
    titleDark: { color: pages.backgroundColor },
  };
};

export interface HeaderIconProps {
  /**
   * A function given here replaces the whole default layout, so it must place `Container` itself
   * if the icon is to be pressable.
   */
  children?: (view: HeaderIcon) => ReactNode;
  darkBackground?: boolean;
  icon: IconNames;
  /** "%1" stands for the count. */
  iconAccessibilityLabel: string;
  isDisabled?: boolean;
  /**
   * A function is called at each reading, up to three times in one render of the default layout:
   * once for the spoken name and twice for the badge. It should be quick and free of side effects.
   */
  itemCount?: number | (() => number | undefined);
  onPressIcon?: () => void;
  title?: string;
}

/** An icon button of a header with a count and a small title, such as the cart. */
export class HeaderIcon extends StyledComponent<HeaderIconProps, HeaderIconStyle> {
  /**
   * `column-reverse` draws the first child lowest, so the title is written first and shown at the
   * bottom. The badge is positioned absolutely and takes no room in the column.
   */
  static defaultProps = {
    children: ({ Container, Icon, ItemCount, Title }: HeaderIcon) => (
      <Container>
        {/* The title stands under the icon but before the count, as in the spoken name. */}
        <View style={{ alignItems: "center", alignSelf: "stretch", flexDirection: "column-reverse" }}>
          <Title />
          <Icon />
          <ItemCount />
        </View>
      </Container>
    ),
    darkBackground: false,
    isDisabled: false,
  };
  name = "HeaderIcon";
  defaultStyle = defaultStyle;

  get count() {
    const { itemCount } = this.props;
    return typeof itemCount === "function" ? itemCount() : itemCount;
  }

  /**
   * The parts are fields and not made in `render`, so their identity lasts as long as the
   * instance. A new function at each render would be a new component type to React, which would
   * mount the part afresh.
   */
  Container = ({ children }: { children?: ReactNode }) => {
    // A count of 0 or undefined is spoken as nothing: with 3 the "%1" of the label becomes 3, with
    // 0 it becomes empty, in step with the badge, which is missing then.
    const { iconAccessibilityLabel, isDisabled, onPressIcon } = this.props;
    return (
      <Pressable
        accessibilityLabel={formatText(iconAccessibilityLabel, this.count || "")}
        accessibilityRole="button"
        aria-disabled={isDisabled}
        disabled={isDisabled}
        hitSlop={4}
        onPress={onPressIcon}
        style={this.style.iconContainer}
      >
        {children}
      </Pressable>
    );
  };

  Icon = () => {
    const { darkBackground, icon, isDisabled } = this.props;
    const { disabled, icon: plain, iconDark } = this.style;
    // Later styles win, so the disabled colour beats the one for dark backgrounds, which beats the
    // plain one. Entries that are false are skipped.
    return this.getIcon(icon, { style: [plain, darkBackground && iconDark, isDisabled && disabled] });
  };

  ItemCount = () => {
    const { badge, badgeContainer, badgeText } = this.style;
    // Leaves out the badge for 0 as well as for undefined.
    if (!this.count) return null;
    return <Badge badgeStyle={badge} containerStyle={badgeContainer} textStyle={badgeText} value={this.count} />;
  };

  Title = () => {
    const { darkBackground, isDisabled, title } = this.props;
    const { disabled, title: plain, titleDark } = this.style;
    if (!title) return null;
    // Hidden from screen readers because the label of `Container` already speaks for the whole
    // button. This style is merged into one object, in the same order as the icon's: plain, dark,
    // disabled.
    return (
      <DisclaimerCopy
        accessible={false}
        aria-hidden
        importantForAccessibility="no"
        maxFontSizeMultiplier={1.3}
        numberOfLines={1}
        style={{ disclaimerCopy: { ...plain, ...(darkBackground && titleDark), ...(isDisabled && disabled) } }}
      >
        {title}
      </DisclaimerCopy>
    );
  };

  render() {
    // The default layout steps in only where `children` is undefined; null draws nothing.
    return this.props.children?.(this);
  }
}
