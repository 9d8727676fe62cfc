/*
 * Draws the stack header from parts that a caller may rearrange. `render` sets up the outer frame
 * and calls `children` with the view itself; the default layout takes the parts from it and puts
 * back button, title and icons in one row under the status bar strip. The parts read the view's
 * current props and style, so they need no props for their content.
 */
import type { ReactNode } from "react";
import { Pressable, Text, View } from "react-native";
import { SafeAreaView } from "react-native-safe-area-context";
import { StyledComponent } from "../../app/base/StyledComponent";
import { ScreenHeading } from "../../platform/accessibility/ScreenHeading";
import { wholeText } from "../elements/wholeText";
import { IconNames } from "../theme/IconNames";
import { HeaderIcon, type HeaderIconProps } from "./HeaderIcon";
import type { HeaderProps } from "./HeaderProps";
import { defaultStyle, type MedicaidHeaderStyleSchema } from "./MedicaidHeader.style";
import { StatusBar } from "./StatusBar";

export interface RightIcon extends Pick<HeaderIconProps, "icon" | "iconAccessibilityLabel" | "isDisabled"> {
  count?: number;
  label?: string;
  onPress?: () => void;
  style?: HeaderIcon["props"]["style"];
}

export interface ViewProps {
  /**
   * Receives the view, so a custom layout can pick `BackButton`, `Title`, `RightIcon` and
   * `Container` from it and leave out what it does not need.
   */
  children?: (view: MedicaidHeaderView) => ReactNode;
  headerProps: HeaderProps;
  isBackButtonVisible?: boolean;
  onPressBackButton?: () => void;
  rightIcons?: RightIcon[];
}

export class MedicaidHeaderView extends StyledComponent<ViewProps, MedicaidHeaderStyleSchema> {
  static defaultProps = {
    children: ({ BackButton, Container, RightIcon, Title }: MedicaidHeaderView) => (
      <>
        <StatusBar />
        <Container>
          <BackButton />
          <Title />
          <RightIcon />
        </Container>
      </>
    ),
    isBackButtonVisible: true,
    rightIcons: [],
  };
  name = "MedicaidHeader";
  defaultStyle = defaultStyle;

  /**
   * The parts are arrow functions in fields for two reasons: they keep `this` when a layout takes
   * them out of the view, and they stay the same component from one render to the next. Created
   * inside `render`, they would be mounted anew every time.
   */
  BackButton = () => {
    const { isBackButtonVisible, onPressBackButton } = this.props;
    if (!isBackButtonVisible) return null;
    return (
      <Pressable
        accessibilityLabel={this.labels.header.accessibilityLabels.back}
        accessibilityRole="button"
        hitSlop={4}
        onPress={onPressBackButton}
        style={this.style.backButton}
      >
        {this.getIcon(IconNames.APP_SUB_NAVIGATE_BACKWARD_ICON, { style: this.style.backIcon })}
      </Pressable>
    );
  };

  /**
   * Without a title an empty view holds the place, so that icons stay on the right even when there
   * is no back button. A title of 24 characters may still grow by half, from the default size 18
   * to 27; one of 25 does not grow at all. The changing `key` mounts a new text node, so `offer`
   * receives that node as well.
   */
  Title = () => {
    const { headerProps, isBackButtonVisible } = this.props;
    const { title } = headerProps.scene.descriptor.options;
    const style = [this.style.title, !isBackButtonVisible && this.style.titleWithoutBackButton];
    if (!title) return <View style={style} />;
    return (
      <ScreenHeading.Consumer>
        {(offer) => (
          <Text
            {...wholeText}
            accessibilityRole="header"
            aria-level={1}
            key={title} // a new title is a new place for the screen reader
            maxFontSizeMultiplier={title.length > 24 ? 1 : 1.5} // a long one would push the page out of sight
            ref={offer}
            style={style}
          >
            {title}
          </Text>
        )}
      </ScreenHeading.Consumer>
    );
  };

  /**
   * Nothing is drawn only when both the back button and the icons are absent; the title then has
   * the row to itself. The icon name serves as key, so one header must not list the same icon
   * twice.
   */
  RightIcon = () => {
    const { isBackButtonVisible, rightIcons = [] } = this.props;
    if (!isBackButtonVisible && !rightIcons.length) return null;
    // Without icons it has the width of the back button, so that the title stands in the middle.
    return (
      <View style={this.style.rightIconContainer}>
        {rightIcons.map(({ count, icon, iconAccessibilityLabel, isDisabled, label, onPress, style }) => (
          <HeaderIcon
            darkBackground
            icon={icon}
            iconAccessibilityLabel={iconAccessibilityLabel}
            isDisabled={isDisabled}
            itemCount={count}
            key={icon}
            onPressIcon={onPress}
            style={style}
            title={label}
          />
        ))}
      </View>
    );
  };

  Container = ({ children }: { children?: ReactNode }) => <View style={this.style.container}>{children}</View>;

  /**
   * The top edge is left out here because `StatusBar` covers it in the default layout. The escape
   * action takes the same handler as the arrow and does nothing when none is given.
   */
  render() {
    return (
      <SafeAreaView
        accessibilityActions={[{ label: "escape", name: "escape" }]}
        edges={["left", "right"]}
        onAccessibilityAction={() => this.props.onPressBackButton?.()}
        style={this.style.rootContainer}
      >
        {this.props.children?.(this)}
      </SafeAreaView>
    );
  }
}
