/*
 * Draws a section with an icon button, a title, subtitles and the content, all from props. The
 * icon button is what keyboard and screen reader use, while title and content are larger press
 * areas that call the same onPress. The expanded prop selects the icon's label and style, the
 * subtitles, and whether the content exists at all. The animated value from the owner only shifts
 * the content vertically.
 */
import type { ReactNode } from "react";
import { Animated, Platform, Pressable, Text, View } from "react-native";
import { StyledComponent } from "../../app/base/StyledComponent";
import { IconButton } from "../icons/IconButton";
import { IconNames } from "../theme/IconNames";
import { H2 } from "../typography/H2";
import { P } from "../typography/P";
import { AnimatedCollapsibleStyle, type AnimatedCollapsibleStyleSchema } from "./AnimatedCollapsible.style";

export interface SharedProps {
  areChildrenPressable?: boolean;
  /** Shows the subtitles below each other. */
  hasMoreSubtitles?: boolean;
  iconCollapsed?: IconNames;
  iconExpanded?: IconNames;
  /**
   * False puts the icon after the content and drops the negative margin.
   */
  isIconPositionLeft?: boolean;
  /** Title and content both open and close the section. */
  isSelfPressable?: boolean;
  /**
   * Counts only while isSelfPressable is false, and areChildrenPressable likewise, since
   * isSelfPressable switches on both areas.
   */
  isTitlePressable?: boolean;
  subtitleCollapsed?: string[];
  subtitleExpanded?: string[];
  title?: string;
}

export interface ViewProps extends SharedProps {
  /**
   * Drives translateY of the content: 0 is its resting place, negative values lie above it.
   */
  animatedHeight: Animated.Value;
  collapsibleComponent?: ReactNode;
  expanded: boolean;
  /**
   * The icon for the present state, drawn on whichever side isIconPositionLeft selects.
   */
  iconLeft?: IconNames;
  onPress: () => void;
}

export const defaultProps = {
  areChildrenPressable: true,
  expanded: false,
  hasMoreSubtitles: false,
  iconCollapsed: IconNames.LIST_ITEM_EXPAND_ICON,
  iconExpanded: IconNames.LIST_ITEM_COLLAPSE_ICON,
  isIconPositionLeft: true,
  isSelfPressable: true,
  isTitlePressable: true,
  subtitleCollapsed: [] as string[],
  subtitleExpanded: [] as string[],
};

/** An area that can be pressed, but that keyboard and screen reader pass over: the icon is there for them. */
const PressArea = ({ children, onPress }: { children: ReactNode; onPress?: () => void }) =>
  onPress ? (
    <Pressable accessible={false} onPress={() => onPress()} tabIndex={-1}>
      {children}
    </Pressable>
  ) : (
    <View>{children}</View>
  );

export class AnimatedCollapsibleView extends StyledComponent<ViewProps, AnimatedCollapsibleStyleSchema> {
  static defaultProps = defaultProps;
  name = "AnimatedCollapsible";
  defaultStyle = AnimatedCollapsibleStyle;

  /**
   * For the title "Asthma", a closed section is labelled "Asthma collapsed" on a phone, with a
   * hint on how to open it. In a browser the label stays "Asthma" and aria-expanded is false.
   */
  IconButton = () => {
    const { expanded, iconLeft, onPress, title } = this.props;
    const { iconCollapsed, iconContainer, iconExpanded, leftIcon } = this.style;
    const { accessibilityHint, accessibilityLabel } = this.labels.collapsible[expanded ? "expanded" : "collapsed"];
    // Browsers have a state for it, elsewhere the label tells.
    const spoken =
      Platform.OS === "web"
        ? { accessibilityLabel: title, "aria-expanded": expanded }
        : { accessibilityHint, accessibilityLabel: `${title} ${accessibilityLabel}` };
    // The style for the present state comes last, so it can override colour and size from
    // leftIcon.
    return (
      <IconButton
        {...spoken}
        containerStyle={iconContainer}
        iconStyle={{ ...leftIcon, ...(expanded ? iconExpanded : iconCollapsed) }}
        name={iconLeft}
        onPress={() => onPress()}
      />
    );
  };

  /**
   * An empty list still yields a paragraph, but one that a screen reader does not stop at.
   */
  private drawOneLine(subtitles: string[], separator: string) {
    return (
      <P accessible={subtitles.length > 0} onPress={null} style={{ paragraph: this.style.subtitle }}>
        {subtitles.join(separator)}
      </P>
    );
  }

  Subtitles = () => {
    const { expanded, hasMoreSubtitles, subtitleCollapsed = [], subtitleExpanded = [] } = this.props;
    // Checks both lists, not just the one for the present state, so a section with subtitles in
    // only one state keeps its paragraph in the other.
    if (!subtitleCollapsed.length && !subtitleExpanded.length) return null;
    if (!hasMoreSubtitles) {
      return expanded ? this.drawOneLine(subtitleExpanded, ",") : this.drawOneLine(subtitleCollapsed, ", ");
    }
    if (!expanded) return this.drawOneLine(subtitleCollapsed, ",");
    // Open, the first collapsed subtitle becomes a heading and each expanded one gets its own
    // line: ["a", "b"] with ["c", "d"] shows a, then c and d, while b is left out. An empty string
    // keeps its spaced row but has no text.
    return (
      <View style={this.style.hasMoreSubtitles}>
        <H2>{subtitleCollapsed[0]}</H2>
        {subtitleExpanded.map((subtitle, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: a line is known by its place.
          <View key={index} style={this.style.hasMoreSubtitles}>
            {subtitle ? <P onPress={null}>{subtitle}</P> : null}
          </View>
        ))}
      </View>
    );
  };

  /**
   * Passing no onPress to a PressArea turns it into a plain view, so presses there do nothing.
   */
  render() {
    const { animatedHeight, areChildrenPressable, collapsibleComponent, expanded, isIconPositionLeft } = this.props;
    const { isSelfPressable, isTitlePressable, onPress, title } = this.props;
    const { collapsibleContainer, collapsibleContentContainer, mainContent } = this.style;
    // Closed content is left out of the tree and not just hidden, so components in it lose their
    // state and mount anew on the next opening. The view around it stays, which gives the animated
    // offset something to act on in either state.
    return (
      <View style={collapsibleContainer}>
        {isIconPositionLeft && this.IconButton()}
        <View style={mainContent}>
          <PressArea onPress={isTitlePressable || isSelfPressable ? onPress : undefined}>
            <View style={{ justifyContent: "center", minHeight: 44 }}>
              <Text accessibilityRole="header" accessible aria-level={3} style={this.style.title}>
                {title}
              </Text>
              {this.Subtitles()}
            </View>
          </PressArea>
          <PressArea onPress={areChildrenPressable || isSelfPressable ? onPress : undefined}>
            <Animated.View
              style={[
                isIconPositionLeft && collapsibleContentContainer,
                { transform: [{ translateY: animatedHeight }] },
              ]}
            >
              {expanded && collapsibleComponent}
            </Animated.View>
          </PressArea>
        </View>
        {!isIconPositionLeft && this.IconButton()}
      </View>
    );
  }
}
