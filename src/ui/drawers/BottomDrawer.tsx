/*
 * Shows one of several children in a bottom sheet and switches between them by drag, key, tap or a
 * new childrenIndex from the owner. The current index picks both the child and its entry in
 * childrenTransitions, which says where each move leads and how the sheet is framed. All movement
 * goes through one animated offset, where 0 is in place and the window's height is off the screen.
 * Callbacks handed to an animation run only if it finishes, so a drag that interrupts it also
 * cancels them.
 */
import { Children, createRef, type ReactNode } from "react";
import { Animated, Dimensions, PanResponder, Platform, ScrollView, StyleSheet, View } from "react-native";
import { type EdgeInsets, SafeAreaInsetsContext } from "react-native-safe-area-context";
import { StyledComponent } from "../../app/base/StyledComponent";
import { setAccessibilityFocus } from "../../app/shared/setAccessibilityFocus";
import { noOutline } from "../../platform/interaction/noOutline";
import { DRAG_SLOP } from "../../platform/interaction/touchArea";
import { Overlay } from "../../platform/overlay/Overlay";
import { InputWrapper } from "../forms/InputWrapper";
import { type BottomDrawerStyleSchema, defaultStyle } from "./BottomDrawer.style";
import { SheetHandle } from "./SheetHandle";

/**
 * The values serve as keys of a transitions map. A missing key means that the move isn't possible
 * from that child; index 0 is a valid target, so lookups compare with undefined.
 */
export enum TransitionTypes {
  CLOSE = 0,
  COLLAPSE = 1,
  EXPAND = 2,
}

interface ChildTransitions {
  config?: {
    fullScreen?: boolean;
    /** Dims the screen around the sheet and keeps it out of reach. */
    hasOverlay?: boolean;
    shouldDrawerReceiveAccessibilityFocus?: boolean;
  };
  /** The child that each move leads to. */
  transitions: { [move in TransitionTypes]?: number };
}

interface Props {
  /** What the sheet is about. */
  accessibilityLabel?: string;
  additionalSafeAreaBottomOffset?: number;
  children?: ReactNode | ((drawer: BottomDrawer) => ReactNode);
  childrenIndex?: number;
  childrenTransitions?: ChildTransitions[];
  hasInputFields?: boolean;
  isVisible?: boolean;
  onClose?: () => void;
  onCollapse?: () => void;
  onExpand?: () => void;
  /** The sheet went back to its place because it may not collapse. */
  onResetExpansionComplete?: () => void;
  /**
   * Hands the owner a function that slides the sheet away. It doesn't call onClose, as the owner
   * started the closing.
   */
  setCloseDrawerCallback?: (close: () => void) => void;
  shouldCollapse?: () => boolean;
  usesScrollView?: boolean;
  /** Drawn under the sheet, and alone while the sheet is hidden. */
  wrapperContent?: ReactNode;
}

/** A sheet at the bottom of a screen that changes between its children as it is dragged. */
export class BottomDrawer extends StyledComponent<
  Props,
  BottomDrawerStyleSchema,
  { childrenIndex: number; isClosed: boolean }
> {
  static defaultProps = {
    additionalSafeAreaBottomOffset: 12,
    childrenIndex: 0,
    childrenTransitions: [
      {
        config: { hasOverlay: true, shouldDrawerReceiveAccessibilityFocus: true },
        transitions: { [TransitionTypes.CLOSE]: 0 },
      },
    ],
    hasInputFields: false,
    isVisible: true,
    onResetExpansionComplete: () => {},
    shouldCollapse: () => true,
    usesScrollView: true,
  };
  name = "BottomDrawer";
  defaultStyle = defaultStyle;
  /**
   * A copy of the owner's index, because a drag can change the child before the owner knows of it.
   * Later changes of the prop are brought in by componentDidUpdate.
   */
  state = { childrenIndex: this.props.childrenIndex ?? 0, isClosed: false };
  private handle = createRef<View>();
  /**
   * Limits the focus move to once per opening, so that a sheet that appears again without having
   * been closed doesn't pull the reader back to its handle. Hiding and closing both reset it.
   */
  private hasMovedFocus = false;
  /** How far the sheet is below its place. */
  private offset = new Animated.Value(Dimensions.get("window").height);

  private panResponder = PanResponder.create({
    onPanResponderMove: (_, { dy }) => this.follow(dy),
    onPanResponderRelease: (_, { dy }) => this.release(dy),
    // When something else takes over the gesture there is no release, so the sheet has to spring
    // back from here.
    onPanResponderTerminate: () => this.place(),
    onStartShouldSetPanResponder: () => true,
  });

  private get current() {
    return this.props.childrenTransitions?.[this.state.childrenIndex];
  }

  componentDidMount() {
    this.props.setCloseDrawerCallback?.(() => this.close());
    if (this.props.isVisible) this.appear();
  }

  /**
   * Handles visibility first, then a changed index. Which callback follows depends on the child
   * being left: if its EXPAND target equals the new index, onExpand runs after the spring, and
   * likewise onCollapse for COLLAPSE. Any other jump is shown without a callback.
   */
  componentDidUpdate(before: Props) {
    const { childrenIndex = 0, childrenTransitions = [], isVisible, onCollapse, onExpand } = this.props;
    if (isVisible && !before.isVisible) this.appear();
    if (!isVisible && before.isVisible) this.hasMovedFocus = false;
    if (childrenIndex === before.childrenIndex) return;
    const moves = childrenTransitions[before.childrenIndex ?? 0]?.transitions;
    const isMove = (move: TransitionTypes) => moves?.[move] === childrenIndex;
    this.show(
      childrenIndex,
      isMove(TransitionTypes.EXPAND) ? onExpand : isMove(TransitionTypes.COLLAPSE) ? onCollapse : undefined,
    );
  }

  /**
   * Starts from below the screen, also when an earlier spring left the offset elsewhere. The focus
   * waits for the setState callback, because the handle exists only once the sheet has been drawn.
   */
  private appear() {
    this.offset.setValue(Dimensions.get("window").height);
    this.setState({ isClosed: false }, () => {
      if (this.hasMovedFocus || !this.current?.config?.shouldDrawerReceiveAccessibilityFocus) return;
      this.hasMovedFocus = true;
      setAccessibilityFocus(this.handle.current);
    });
    this.place();
  }

  private show(childrenIndex: number, done?: () => void) {
    // A sheet that changes its frame ends the movements of the old one, so the new one starts after it is drawn.
    this.setState({ childrenIndex, isClosed: false }, () => this.place(done));
  }

  /**
   * Springs the sheet to its place from wherever a drag or an earlier animation left it.
   */
  private place(done?: () => void) {
    Animated.spring(this.offset, { bounciness: 4, speed: 14, toValue: 0, useNativeDriver: false }).start(
      ({ finished }) => finished && done?.(),
    );
  }

  /** Takes the sheet off the screen. Whether it comes back is for its owner to say. */
  close(done?: () => void) {
    const toValue = Dimensions.get("window").height;
    // The spring counts as finished within 40 units of its goal and below a speed of 100, so done
    // needn't wait for the last invisible movements.
    const rest = { restDisplacementThreshold: 40, restSpeedThreshold: 100 };
    Animated.spring(this.offset, { ...rest, toValue, useNativeDriver: false }).start(({ finished }) => {
      if (!finished) return;
      // Needed because the owner may leave isVisible true. The sheet then stays away until
      // isVisible goes from false to true or another childrenIndex arrives.
      this.setState({ isClosed: true });
      this.hasMovedFocus = false;
      done?.();
    });
  }

  /**
   * Swaps in the expanded child during the drag, as soon as the finger is past the slop. The
   * offset never goes below 0: a drag of 60 down moves the sheet by 60, one of 60 up leaves it in
   * place.
   */
  private follow(dy: number) {
    const expanded = this.current?.transitions[TransitionTypes.EXPAND];
    if (dy < -DRAG_SLOP && expanded !== undefined) this.setState({ childrenIndex: expanded });
    this.offset.setValue(Math.max(0, dy));
  }

  /** A tap does the same as a drag down, for those who can't drag. */
  private release(dy: number) {
    if (dy < -DRAG_SLOP) this.place(this.props.onExpand);
    else this.collapse();
  }

  private onKeyDown = ({ key }: { key: string }) => {
    if (key === "Escape") this.collapse();
  };

  /**
   * Asks shouldCollapse first; a refusal springs the sheet back and then calls
   * onResetExpansionComplete. Otherwise CLOSE wins over COLLAPSE when a child has both, and a
   * child with neither returns to its place.
   */
  private collapse = () => {
    const { onClose, onCollapse, onResetExpansionComplete, shouldCollapse } = this.props;
    const moves = this.current?.transitions ?? {};
    const collapsed = moves[TransitionTypes.COLLAPSE];
    if (!shouldCollapse?.()) {
      this.place(onResetExpansionComplete);
    } else if (moves[TransitionTypes.CLOSE] !== undefined) {
      this.close(onClose);
    } else if (collapsed !== undefined) {
      this.show(collapsed, onCollapse);
    } else {
      this.place();
    }
  };

  /**
   * Unlike a drag down, a press beside the sheet goes straight to closing, whatever the child's
   * transitions are, and does nothing when shouldCollapse refuses.
   */
  private pressBackdrop = () => {
    if (this.props.shouldCollapse?.()) this.close(this.props.onClose);
  };

  /**
   * The input wrapper takes precedence over usesScrollView, so the child isn't put in this
   * ScrollView as well.
   */
  private content(child: ReactNode) {
    const { hasInputFields, usesScrollView } = this.props;
    if (hasInputFields) return <InputWrapper automaticScrollEnabled={["android", "ios"]}>{child}</InputWrapper>;
    if (!usesScrollView) return child;
    return (
      <ScrollView bounces={false} showsVerticalScrollIndicator={false} style={{ flexGrow: 0, flexShrink: 1 }}>
        {child}
      </ScrollView>
    );
  }

  private sheet(child: ReactNode, insets: EdgeInsets | null) {
    const { contentContainer, fullScreen, modalHeader, modalHook, rootContainer, shadows } = this.style;
    const { config = {} } = this.current ?? {};
    // Extra room applies only to a sheet with an overlay on a device with a bottom inset: an inset
    // of 34 and the default offset of 12 give 46, while an inset of 0 gives 0, not 12.
    const lift =
      config.hasOverlay && insets?.bottom ? insets.bottom + (this.props.additionalSafeAreaBottomOffset ?? 0) : 0;
    // A full-screen sheet stops below the top inset: a window of 800 with an inset of 50 gives
    // 750. Otherwise undefined lets the content set the height.
    const height = config.fullScreen ? Number(fullScreen.height) - (insets?.top ?? 0) : undefined;
    return (
      <Animated.View
        // The sheet keeps the focus, and so hears the key, when something in it is clicked that can't have the focus.
        {...(Platform.OS === "web" && !config.hasOverlay && { onKeyDown: this.onKeyDown, tabIndex: -1 })}
        style={[
          rootContainer,
          noOutline,
          !config.hasOverlay && shadows,
          { height, paddingBottom: lift, transform: [{ translateY: this.offset }] },
        ]}
      >
        <View style={modalHeader}>
          <SheetHandle
            accessibilityLabel={this.labels.bottomDrawer.handler.accessibilityClose}
            onActivate={() => this.close(this.props.onClose)}
            panHandlers={this.panResponder.panHandlers}
            ref={this.handle}
            style={modalHook}
          />
        </View>
        <View style={contentContainer}>{this.content(child)}</View>
      </Animated.View>
    );
  }

  render() {
    const { children, isVisible, wrapperContent } = this.props;
    const { childrenIndex, isClosed } = this.state;
    const drawn = typeof children === "function" ? children(this) : children;
    // toArray leaves out null, undefined and booleans, so the index counts the children that
    // remain. A conditional child that disappears shifts those after it.
    const child = Children.toArray(drawn)[childrenIndex];
    if (!isVisible || !child || isClosed) return wrapperContent ?? null;
    const { modalBackdrop, modalContainer } = this.style;
    return (
      <SafeAreaInsetsContext.Consumer>
        {(insets) => (
          <>
            {wrapperContent}
            {this.current?.config?.hasOverlay ? (
              <Overlay
                accessibilityLabel={
                  this.props.accessibilityLabel ?? this.labels.bottomDrawer.handler.accessibilityClose
                }
                backdropStyle={modalBackdrop}
                isVisible
                onBackdropPress={this.pressBackdrop}
                overlayStyle={modalContainer}
              >
                {this.sheet(child, insets)}
              </Overlay>
            ) : (
              <View pointerEvents="box-none" style={[StyleSheet.absoluteFill, { justifyContent: "flex-end" }]}>
                {this.sheet(child, insets)}
              </View>
            )}
          </>
        )}
      </SafeAreaInsetsContext.Consumer>
    );
  }
}
