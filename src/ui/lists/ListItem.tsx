/*
 * Lays out one line in three columns: an optional icon button, a title with the children below it,
 * and an icon button or a component at the end. The same content goes into either a plain View or
 * a Pressable, depending on isSelfPressable. The icons have press handlers of their own, apart
 * from the one for the line. ListItemWithButton uses it with a button as componentRight.
 */
import type { ReactElement, ReactNode } from "react";
import { Pressable, Text, type TextStyle, View, type ViewStyle } from "react-native";
import { StyledComponent, type StyleFunction } from "../../app/base/StyledComponent";
import { IconButton } from "../icons/IconButton";
import type { IconNames } from "../theme/IconNames";

interface ListItemStyleSchema {
  leftIcon: TextStyle;
  middleColumn: ViewStyle;
  rightColumn: ViewStyle;
  rightIcon: TextStyle;
  rootContainer: ViewStyle;
  title: TextStyle;
}

export const defaultStyle: StyleFunction<ListItemStyleSchema> = ({ colorSchema }) => {
  const color = colorSchema.pages.formColors.actionButtons.backgroundColor;
  return {
    leftIcon: { color, fontSize: 18 },
    middleColumn: { flex: 1, marginLeft: 5 },
    rightColumn: { justifyContent: "center" },
    rightIcon: { color, fontSize: 18, fontWeight: "bold" },
    rootContainer: { alignItems: "center", flexDirection: "row", minHeight: 44 },
    title: { color: "#3d3d3d", fontSize: 14, fontWeight: "bold" },
  };
};

interface ListItemProps {
  /** Whether the line is read as one piece. */
  accessible?: boolean;
  children?: ReactNode;
  /** The right column when there is no icon for it. */
  componentRight?: ReactElement;
  iconLeft?: IconNames;
  iconRight?: IconNames;
  /**
   * Has to be set for onPress to work, as the plain view ignores that handler.
   */
  isSelfPressable?: boolean;
  onPress?: () => void;
  onPressIconLeft?: () => void;
  onPressIconRight?: () => void;
  title?: string;
}

/** A line of a list: an icon, texts, and an icon or a control at its end. */
export class ListItem extends StyledComponent<ListItemProps, ListItemStyleSchema> {
  /**
   * By default the line is grouped into one element for screen readers. A line whose inner
   * controls must be reached one by one needs accessible set to false.
   */
  static defaultProps = { accessible: true, isSelfPressable: false };
  name = "ListItem";
  defaultStyle = defaultStyle;

  /**
   * The icon is named by the title, so a line with an icon but no title gives its button no label.
   * Without onPressIconLeft a press does nothing.
   */
  renderLeftColumn = () => {
    const { iconLeft, onPressIconLeft, title } = this.props;
    if (!iconLeft) return null;
    return (
      <IconButton
        accessibilityLabel={title}
        iconStyle={this.style.leftIcon}
        name={iconLeft}
        onPress={() => onPressIconLeft?.()}
      />
    );
  };

  /**
   * When both are given, iconRight wins and componentRight is not drawn. The column's view is
   * rendered even if it stays empty.
   */
  renderRightColumn = () => {
    const { componentRight, iconRight, onPressIconRight } = this.props;
    const { accessibilityLabel } = this.labels.listItem.renderRightColumn;
    return (
      <View style={this.style.rightColumn}>
        {iconRight ? (
          <IconButton
            accessibilityLabel={accessibilityLabel}
            iconStyle={this.style.rightIcon}
            name={iconRight}
            onPress={() => onPressIconRight?.()}
          />
        ) : (
          componentRight
        )}
      </View>
    );
  };

  render() {
    const { accessible, children, iconLeft, iconRight, isSelfPressable, onPress, title } = this.props;
    // Built once, so the pressable and the plain line cannot differ in what they show. An empty
    // title draws no Text at all.
    const content = (
      <>
        {this.renderLeftColumn()}
        <View style={this.style.middleColumn}>
          {title ? <Text style={this.style.title}>{title}</Text> : null}
          {children}
        </View>
        {this.renderRightColumn()}
      </>
    );
    if (!isSelfPressable) {
      return (
        <View accessible={accessible} style={this.style.rootContainer}>
          {content}
        </View>
      );
    }
    // With an icon on either side the line stays pressable but has no button role.
    return (
      <Pressable
        accessible={accessible}
        // a button can't hold other buttons
        accessibilityRole={iconLeft || iconRight ? undefined : "button"}
        onPress={() => onPress?.()}
        style={this.style.rootContainer}
      >
        {content}
      </Pressable>
    );
  }
}
