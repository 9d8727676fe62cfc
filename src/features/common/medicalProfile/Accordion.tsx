/*
 * Shows a title row with a body below it and keeps in its own state whether that body is open. A
 * press on the row goes through `onPress`, which flips `expanded`; the next render hands the flag
 * to the collapsible as a controlled value, tints the container and mounts the children. Closing
 * unmounts the children again, so anything they must remember belongs to the owner.
 */
import type { ReactNode } from "react";
import { type TextStyle, View, type ViewStyle } from "react-native";
import { StyledComponent, type StyleFunction } from "../../../app/base/StyledComponent";
import { AnimatedCollapsible } from "../../../ui";
import { IconNames } from "../../../ui/theme";

interface AccordionStyle {
  content: ViewStyle;
  expandedContainer: ViewStyle;
  rootContainer: ViewStyle;
  subtitle: TextStyle;
  title: TextStyle;
}

/**
 * The `13` added to the button's colour is a hex alpha, 19 of 255 or about 7%, so the tint needs a
 * colour written as six hex digits.
 */
const defaultStyle: StyleFunction<AccordionStyle> = ({ colorSchema: { pages, typeFace } }) => ({
  content: { marginTop: 12 },
  expandedContainer: { backgroundColor: `${pages.formColors.actionButtons.backgroundColor}13` },
  rootContainer: { paddingHorizontal: pages.layout.paddingHorizontal, paddingVertical: 12 },
  subtitle: { marginTop: 2 },
  title: { fontFamily: typeFace, fontSize: 18, lineHeight: 24, textDecorationLine: "none" },
});

interface Props {
  children?: ReactNode;
  /**
   * Empty or absent, it becomes an empty list for the collapsible, not a list with a blank entry.
   */
  subtitleCollapsed?: string;
  subtitleExpanded?: string;
  title: string;
}

/** A section of the page's full width that starts closed and is tinted while it is open. */
export class Accordion extends StyledComponent<Props, AccordionStyle, { expanded: boolean }> {
  name = "Accordion";
  defaultStyle = defaultStyle;
  state = { expanded: false };

  /**
   * Works from the previous state, so two presses handled before a render cancel out.
   */
  private onPress = () => this.setState(({ expanded }) => ({ expanded: !expanded }));

  render() {
    const { children, subtitleCollapsed, subtitleExpanded, title } = this.props;
    const { expanded } = this.state;
    const { style } = this;
    // The content stands outside the collapsible, whose icon would take a column's width from it.
    return (
      <View style={[style.rootContainer, expanded && style.expandedContainer]}>
        <AnimatedCollapsible
          areChildrenPressable={false}
          controlled
          expanded={expanded}
          iconCollapsed={IconNames.FILTER_CATEGORY_COLLAPSED}
          iconExpanded={IconNames.FILTER_CATEGORY_EXPANDED}
          isIconPositionLeft={false}
          isSelfPressable={false}
          onPressCallback={this.onPress}
          style={{ subtitle: style.subtitle, title: style.title }}
          subtitleCollapsed={subtitleCollapsed ? [subtitleCollapsed] : []}
          subtitleExpanded={subtitleExpanded ? [subtitleExpanded] : []}
          title={title}
        />
        {expanded && <View style={style.content}>{children}</View>}
      </View>
    );
  }
}
