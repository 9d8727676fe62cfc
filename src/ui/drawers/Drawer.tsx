/*
 * Shows one sheet over the whole app, opened and closed through static functions that pass by
 * DrawerHandler to the mounted instance. The content and its rules live in state, and one animated
 * position drives both the sheet's place and the backdrop's opacity. A user's attempt to close
 * goes through closeIfAllowed, which asks canClose, while hide closes without asking. Closing
 * takes three steps: a short delay, a spring to 0, and remove, which clears the state and reports
 * success.
 */
import { createRef, type ReactNode } from "react";
import { Animated, Dimensions, Keyboard, Modal, PanResponder, Pressable, View } from "react-native";
import { SafeAreaInsetsContext, SafeAreaView } from "react-native-safe-area-context";
import { StyledComponent } from "../../app/base/StyledComponent";
import { DrawerHandler, type DrawerOptions, type DrawerState } from "../../app/shared/handlers/DrawerHandler";
import { setAccessibilityFocus } from "../../app/shared/setAccessibilityFocus";
import { accessibility } from "../../platform/accessibility";
import { AboveModals } from "../../platform/overlay/AboveModals";
import { InputWrapper } from "../forms/InputWrapper";
import { IconNames } from "../theme/IconNames";
import { type DrawerStyleSchema, defaultStyle } from "./Drawer.style";
import { SheetHandle } from "./SheetHandle";

/** The gap between the status bar and the sheet. */
const TOP = 20;
/** Lets the keyboard go before the sheet does, in milliseconds. */
const CLOSING_DELAY = 150;

/** The app-wide sheet, around the overlays that may show above it. */
export class Drawer extends StyledComponent<{ children?: ReactNode }, DrawerStyleSchema, DrawerState> {
  static show = (options: DrawerOptions) => DrawerHandler.show(options);
  static hide = () => DrawerHandler.hide();
  static setCanClose = (canClose: () => boolean) => DrawerHandler.setCanClose(canClose);
  static setOnCloseFailure = (onCloseFailure: () => void) => DrawerHandler.setOnCloseFailure(onCloseFailure);
  static setOnCloseSuccess = (onCloseSuccess: () => void) => DrawerHandler.setOnCloseSuccess(onCloseSuccess);

  name = "Drawer";
  defaultStyle = defaultStyle;
  state: DrawerState = {};
  private openness?: Animated.Value;
  private handle = createRef<View>();
  private closing?: ReturnType<typeof setTimeout>;
  /**
   * True from the start of hide until a sheet opens again. It keeps a second drag or tap from
   * asking canClose anew and restarting the delay.
   */
  private isClosing = false;
  private returnFocus?: () => void;

  private panResponder = PanResponder.create({
    // Turns the drag into a share of the sheet's height: with a height of 800, 200 down gives 1 -
    // 200 / 800 = 0.75. Dragging up is capped at 1, so the sheet can't leave its top edge.
    onPanResponderMove: (_, { dy }) => this.position.setValue(Math.min(1, 1 - dy / this.height)),
    onPanResponderRelease: (_, { dy }) => {
      if (dy > 0) this.closeIfAllowed();
    },
    onPanResponderTerminate: () => this.open(),
    onStartShouldSetPanResponder: () => true,
  });

  /** 0 is closed, 1 is open. Made for the first sheet, so that the app starts without animations. */
  private get position() {
    this.openness ??= new Animated.Value(0);
    return this.openness;
  }

  private get height() {
    return Dimensions.get("window").height - TOP;
  }

  componentDidMount() {
    // The static functions depend on this registration to reach an instance.
    DrawerHandler.register(this);
    DrawerHandler.followRules((rules) => this.setState(rules));
  }

  componentWillUnmount() {
    // A pending close would otherwise start its animation after the component is gone.
    clearTimeout(this.closing);
  }

  show(options: DrawerOptions) {
    // A sheet shown during the closing delay cancels that close, which would otherwise take the
    // new content away.
    clearTimeout(this.closing);
    this.trackEvent({ name: "Open bottom drawer" });
    const wasOpen = Boolean(this.state.content);
    // Remembered only for the first sheet. When content is replaced in an open sheet, the focus is
    // already inside it, and remembering that would lose the place to return to.
    if (!wasOpen) this.returnFocus = accessibility.rememberFocus();
    // Spreading closed first wipes what the previous sheet set, so its canClose or callbacks can't
    // act on this one. Opening and focusing wait until the new content is drawn.
    this.setState({ ...closed, ...options }, () => {
      this.open();
      if (!wasOpen) setAccessibilityFocus(this.handle.current);
    });
  }

  hide() {
    clearTimeout(this.closing);
    this.isClosing = true;
    this.trackEvent({ name: "Close bottom drawer" });
    Keyboard.dismiss();
    // The content stays mounted through the delay and the spring. If open starts a new spring
    // meanwhile, this one ends unfinished and remove doesn't run.
    this.closing = setTimeout(() => {
      Animated.spring(this.position, { overshootClamping: true, toValue: 0, useNativeDriver: false }).start(
        ({ finished }) => finished && this.remove(),
      );
    }, CLOSING_DELAY);
  }

  private open() {
    this.isClosing = false;
    Animated.spring(this.position, { bounciness: 4, speed: 14, toValue: 1, useNativeDriver: false }).start();
  }

  private remove() {
    // Read before the state is cleared, since closed sets this callback to undefined too. The
    // focus goes back once the sheet is out of the tree.
    const { onCloseSuccess } = this.state;
    this.setState(closed, this.returnFocus);
    onCloseSuccess?.();
  }

  private closeIfAllowed = () => {
    // The form of a sheet that is on its way out has been saved, or its changes given up.
    if (this.isClosing) return;
    const { canClose, onCloseFailure } = this.state;
    // Without a canClose rule, closing is allowed. A refusal springs a half-dragged sheet back
    // before onCloseFailure is told.
    if (canClose?.() ?? true) {
      this.hide();
    } else {
      this.open();
      onCloseFailure?.();
    }
  };

  private Header() {
    const { closeIconAccessibilityLabel, onPressCloseIcon } = this.state;
    const { closeIcon, closeIconContainer, headerContainer, spacer } = this.style;
    return (
      <View style={headerContainer}>
        {onPressCloseIcon && <View style={spacer} />}
        <SheetHandle
          accessibilityLabel={this.labels.bottomDrawer.handler.accessibilityClose}
          onActivate={this.closeIfAllowed}
          panHandlers={this.panResponder.panHandlers}
          ref={this.handle}
          style={onPressCloseIcon && { flex: 1 }}
        />
        {onPressCloseIcon && (
          <Pressable
            accessibilityLabel={closeIconAccessibilityLabel || this.labels.accessibility.drawer.closeIconDefault}
            accessibilityRole="button"
            onPress={onPressCloseIcon}
            style={closeIconContainer}
          >
            {this.getIcon(IconNames.DISMISS_ACTION_ICON, { style: closeIcon })}
          </Pressable>
        )}
      </View>
    );
  }

  private Sheet() {
    // Content is put in the scrolling input wrapper unless the options say false, for content that
    // does its own scrolling.
    const { accessibilityLabel, content, contentInputWrapper = true } = this.state;
    const { backdrop, contentContainer, rootContainer } = this.style;
    // Mirrors the drag calculation: with a height of 800, a position of 0.75 puts the sheet 200
    // below its place, right under the finger.
    const translateY = this.position.interpolate({ inputRange: [0, 1], outputRange: [this.height, 0] });
    return (
      <Modal
        aria-label={accessibilityLabel ?? this.labels.bottomDrawer.handler.accessibilityClose}
        onRequestClose={this.closeIfAllowed}
        statusBarTranslucent
        transparent
      >
        <Animated.View style={[backdrop, { opacity: this.position }]} />
        <SafeAreaInsetsContext.Consumer>
          {(insets) => (
            <Animated.View style={[rootContainer, { top: TOP + (insets?.top ?? 0), transform: [{ translateY }] }]}>
              <SafeAreaView edges={["left", "right"]} style={contentContainer}>
                {this.Header()}
                <AboveModals>
                  {contentInputWrapper ? (
                    <InputWrapper
                      automaticScrollEnabled={["android", "ios"]}
                      contentContainerStyle={{ paddingBottom: insets?.bottom }}
                    >
                      {content}
                    </InputWrapper>
                  ) : (
                    content
                  )}
                </AboveModals>
              </SafeAreaView>
            </Animated.View>
          )}
        </SafeAreaInsetsContext.Consumer>
      </Modal>
    );
  }

  render() {
    const { content, isCovered } = this.state;
    // The modal is also kept up while isCovered is set, even when there is no content.
    return (
      <>
        {this.props.children}
        {content || isCovered ? this.Sheet() : null}
      </>
    );
  }
}

/**
 * Lists each option as undefined because setState merges, and a key left out would keep its old
 * value. The Record type makes a new option in DrawerOptions a compile error until it is reset
 * here.
 */
const closed: Record<keyof DrawerOptions, undefined> = {
  accessibilityLabel: undefined,
  canClose: undefined,
  closeIconAccessibilityLabel: undefined,
  content: undefined,
  contentInputWrapper: undefined,
  onCloseFailure: undefined,
  onCloseSuccess: undefined,
  onPressCloseIcon: undefined,
};
