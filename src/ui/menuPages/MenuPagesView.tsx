/*
 * Draws a scrolling page of menu items and reports presses to its owner without navigating itself.
 * The page's content comes from the function in children, which receives the view and composes its
 * parts, such as Menu and HeaderText. Menu turns each item into a MenuItem through
 * provideComponent and sets the dividers. A press then hands the item's action and parameters to
 * onMenuItemPress.
 */
import { Fragment, type ReactNode } from "react";
import { View } from "react-native";
import { StyledComponent } from "../../app/base/StyledComponent";
import type { ActionParams, NavigationActionName } from "../../navigation/actions";
import { PeloraScrollView } from "../chat/PeloraScrollView";
import { HorizontalRule } from "../links/HorizontalRule";
import { MenuItem } from "../lists/MenuItem";
import { IconNames } from "../theme/IconNames";
import { P } from "../typography/P";
import { MenuPagesStyle, type MenuPagesStyleSchema } from "./MenuPages.style";

/** The navigation action raised by a press, without which nothing happens, and its parameters. */
type Move =
  | { action?: NavigationActionName; param?: undefined }
  | { [Action in keyof ActionParams]: { action: Action; param: ActionParams[Action] } }[keyof ActionParams];

/**
 * Through the union an item with parameters must name the action that they belong to.
 */
export type MenuPagesItem = Move & {
  iconLeft?: IconNames;
  /** An arrow when not given, none for null. `EXTERNAL_LINK` marks an item that leaves the app. */
  iconRight?: IconNames | null;
  /**
   * Needed where items come and go: without it an item is known by its place, and the next one
   * would take over its mounted state.
   */
  key?: string;
  subtext?: ReactNode;
  text: string;
};

export interface Props {
  children?: (view: MenuPagesView) => ReactNode;
  /** Lines between items run across the whole page. */
  hasFullLineDivider?: boolean;
  onMenuItemPress: (action?: NavigationActionName, param?: MenuPagesItem["param"]) => void;
}

interface MenuProps {
  hasFooter?: boolean;
  hasHeader?: boolean;
  menuItems: MenuPagesItem[];
}

/**
 * MenuPages uses the same object, so both fall back to the full line.
 */
export const defaultProps = { hasFullLineDivider: true };

export class MenuPagesView extends StyledComponent<Props, MenuPagesStyleSchema> {
  static defaultProps = defaultProps;
  name = "MenuPages";
  defaultStyle = MenuPagesStyle;

  Container = ({ children }: { children?: ReactNode }) => (
    <PeloraScrollView contentContainerStyle={this.style.rootContainer}>{children}</PeloraScrollView>
  );

  /**
   * A divider stands before an item and one after the last. Three items get 1 + 2 + 1 = 4 lines,
   * or only the 2 between them without header and footer. An empty list draws none. Two menus in a
   * row would double the line where they meet unless one of them leaves out its own.
   */
  Menu = ({ hasFooter = true, hasHeader = true, menuItems }: MenuProps) => (
    <View>
      {menuItems.map((item, index) => (
        // Not its text: an item keeps the focus through a change of the language.
        <Fragment key={item.key ?? index}>
          {(index > 0 || hasHeader) && this.HorizontalDivider()}
          {this.provideComponent(item)}
        </Fragment>
      ))}
      {hasFooter && menuItems.length > 0 && this.HorizontalDivider()}
    </View>
  );

  provideComponent = (item: MenuPagesItem) => {
    // The default applies to undefined only. A null stays null here and is turned into undefined
    // below, as MenuItem's type knows no null.
    const { action, iconLeft, iconRight = IconNames.LIST_ITEM_NAVIGATE_ICON, param, subtext, text } = item;
    const { menuIconLeft, menuIconRight, menuItemContainer, menuItemText, textContainer } = this.style;
    return (
      <MenuItem
        iconLeft={iconLeft}
        iconRight={iconRight ?? undefined}
        isExternal={iconRight === IconNames.EXTERNAL_LINK}
        onPress={() => this.props.onMenuItemPress(action, param)}
        style={{
          iconLeft: menuIconLeft,
          iconRight: menuIconRight,
          rootContainer: menuItemContainer,
          textContainer,
          title: menuItemText,
        }}
        subtext={subtext}
        title={text}
      />
    );
  };

  /**
   * Menu calls this as a plain function, so the divider becomes part of Menu's own output.
   */
  HorizontalDivider = () => {
    const { horizontalRule, horizontalRuleWithPadding } = this.style;
    return (
      <HorizontalRule
        style={{ horizontalRule: this.props.hasFullLineDivider ? horizontalRule : horizontalRuleWithPadding }}
      />
    );
  };

  HeaderText = ({ headerText }: { headerText: string }) => (
    <View style={this.style.pageTextContainer}>
      <P>{headerText}</P>
    </View>
  );

  /**
   * Container is a field, not a function made in render: a new type in each draw would mount the
   * page afresh and lose its scroll position.
   */
  render() {
    const { Container } = this;
    return <Container>{this.props.children?.(this)}</Container>;
  }
}
