/*
 * Draws a bare back arrow over the page and listens to the phone's back button while the screen is
 * in front. `ScreenFocus` drives the listening: coming to the front adds the listener, leaving or
 * unmounting removes it. The subscription is kept on the instance between the two calls.
 */
import { BackHandler, Pressable, type TextStyle, View, type ViewStyle } from "react-native";
import { NavigableComponent } from "../../app/base/NavigableComponent";
import type { StyleFunction } from "../../app/base/StyledComponent";
import { Icon } from "../icons/Icon";
import { IconNames } from "../theme/IconNames";
import type { HeaderProps } from "./HeaderProps";
import { ScreenFocus } from "./ScreenFocus";
import { StatusBar } from "./StatusBar";

interface TransparentHeaderStyle {
  backIcon: TextStyle;
  backIconContainer: ViewStyle;
  rootContainer: ViewStyle;
}

const defaultStyle: StyleFunction<TransparentHeaderStyle> = ({ colorSchema }) => ({
  backIcon: { color: colorSchema.pageTransparentHeader.backIcon, fontSize: colorSchema.iconSizes.medium },
  backIconContainer: { alignItems: "center", justifyContent: "center", minHeight: 48, width: "20%" },
  rootContainer: { backgroundColor: colorSchema.pageTransparentHeader.backgroundColor },
});

interface Props {
  /** Removes the screen even when it is the stack's first. */
  forceStackPop?: boolean;
  headerProps: HeaderProps;
  onPressBack?: () => void;
}

/** A header with nothing but the way back. While its screen is in front, the phone's back button does the same. */
export class MedicaidTransparentHeader extends NavigableComponent<Props, object, TransparentHeaderStyle> {
  name = "MedicaidTransparentHeader";
  defaultStyle = defaultStyle;
  /**
   * The subscription of the latest focus, unset until the screen first comes to the front.
   */
  private hardwareBack?: { remove(): void };

  /**
   * A function in the navigation parameters wins over the `onPressBack` prop, and either one
   * replaces the stack's own movement. Otherwise index 1 pops, and index 0 calls `goBack` unless
   * `forceStackPop` is set.
   */
  goBack = () => {
    const { forceStackPop, headerProps, onPressBack } = this.props;
    const { goBack, pop, state } = headerProps.navigation;
    const ownWay = this.getNavigationParams().onPressBack ?? onPressBack;
    if (ownWay) ownWay();
    else if (state.index > 0 || forceStackPop) pop();
    else goBack();
  };

  /**
   * Relies on `ScreenFocus` to call focus and blur in turn; two focus calls in a row would
   * overwrite the first subscription and leave its listener behind. Props are read at the time of
   * the press, so a later render needs no new listener. Returning true marks the press as handled,
   * which keeps earlier listeners and the system's default from acting on it.
   */
  private followHardwareBack = () => {
    this.hardwareBack = BackHandler.addEventListener("hardwareBackPress", () => {
      (this.props.onPressBack ?? this.goBack)();
      return true;
    });
  };

  /**
   * Must run when the screen loses the front, or this header would go on catching the back button
   * for the screens above it.
   */
  private leaveHardwareBack = () => this.hardwareBack?.remove();

  render() {
    const { backIcon, backIconContainer, rootContainer } = this.style;
    return (
      <View style={rootContainer}>
        <ScreenFocus onBlur={this.leaveHardwareBack} onFocus={this.followHardwareBack} />
        <StatusBar isTransparent lightBackground />
        <Pressable
          accessibilityActions={[{ label: "escape", name: "escape" }]}
          accessibilityLabel={this.labels.transparentHeader.backButton}
          accessibilityRole="button"
          hitSlop={10}
          onAccessibilityAction={this.goBack}
          onPress={this.goBack}
          style={({ pressed }) => pressed && { opacity: 0.7 }}
        >
          <View style={backIconContainer}>
            <Icon name={IconNames.APP_GO_BACK_NAVIGATE_ICON} style={{ rootItem: backIcon }} />
          </View>
        </Pressable>
      </View>
    );
  }
}
