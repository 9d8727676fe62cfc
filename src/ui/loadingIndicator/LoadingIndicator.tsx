/*
 * Shows a busy sign in a modal, switched on and off through LoadingIndicatorHandler. The static
 * methods call the handler, and the mounted instance registers with it so that it can be shown and
 * hidden. The visible state drives the rest: showing starts the wait for the screen reader, hiding
 * cancels it and starts a late check of the screen. Each of these delays, and the one before
 * registering, has its own timer, and all three end on unmount.
 */
import { createRef } from "react";
import { ActivityIndicator, View, type ViewStyle } from "react-native";
import { StyledComponent, type StyleFunction } from "../../app/base/StyledComponent";
import { LoadingIndicatorHandler } from "../../app/shared/handlers/LoadingIndicatorHandler";
import { setAccessibilityFocus } from "../../app/shared/setAccessibilityFocus";
import { noOutline } from "../../platform/interaction/noOutline";
import { Modal } from "../modals/Modal";

interface LoadingIndicatorStyle {
  indicator: ViewStyle;
  overlay: ViewStyle;
  rootContainer: ViewStyle;
}

const defaultStyle: StyleFunction<LoadingIndicatorStyle> = ({ colorSchema }) => ({
  indicator: {
    alignSelf: "center",
    backgroundColor: colorSchema.pages.backgroundColor,
    borderRadius: 36,
    boxShadow: "0 1px 8px rgba(0, 0, 0, 0.35)",
    margin: 10, // the modal cuts off what reaches beyond it
    padding: 18,
    ...noOutline,
  },
  overlay: { backgroundColor: "transparent" },
  rootContainer: { backgroundColor: "transparent", elevation: 0, padding: 0, paddingBottom: 0 },
});

/**
 * Milliseconds between a hide and the extra redraw that follows it.
 */
const HIDDEN_CHECK_DELAY = 1000;
/** A start that is over sooner needs no busy sign: it would only flash. */
const STARTING_DELAY = 200;

interface Props {
  /** How long the overlay must have shown before the screen reader is told of it, in milliseconds. */
  waitForAccessibilityTime?: number;
}

/** A busy sign over the whole screen, which takes no presses meanwhile. */
export class LoadingIndicator extends StyledComponent<Props, LoadingIndicatorStyle, { isVisible: boolean }> {
  static defaultProps = { waitForAccessibilityTime: 2000 };
  static show = () => LoadingIndicatorHandler.show();
  static hide = () => LoadingIndicatorHandler.hide();

  name = "LoadingIndicator";
  defaultStyle = defaultStyle;
  state = { isVisible: false };
  indicator = createRef<View>();
  private announcing?: ReturnType<typeof setTimeout>;
  private checking?: ReturnType<typeof setTimeout>;
  private starting?: ReturnType<typeof setTimeout>;

  componentDidMount() {
    // Until this runs the handler doesn't know the instance, so a show from the first 200 ms takes
    // effect at their end, if it still holds then.
    this.starting = setTimeout(() => LoadingIndicatorHandler.register(this), STARTING_DELAY);
  }

  /**
   * Only a change of visibility counts. A second show during a wait must not restart the timer, or
   * repeated calls would put off the announcement again and again. An overlay hidden after 1500 ms
   * has its timer cleared before the default 2000 and is never announced.
   */
  componentDidUpdate(_: object, before: { isVisible: boolean }) {
    const { isVisible } = this.state;
    if (isVisible === before.isVisible) return;
    clearTimeout(this.announcing);
    if (isVisible) {
      this.announcing = setTimeout(
        () => setAccessibilityFocus(this.indicator.current),
        this.props.waitForAccessibilityTime,
      );
    }
  }

  /**
   * A timer left running would register, focus or redraw a component that is gone.
   */
  componentWillUnmount() {
    clearTimeout(this.announcing);
    clearTimeout(this.checking);
    clearTimeout(this.starting);
  }

  show() {
    this.setState({ isVisible: true });
  }

  hide() {
    // The check starts as the callback of setState, once the hidden state has been applied.
    this.setState({ isVisible: false }, this.startLoadingIndicatorTimeout);
  }

  /** Removes an overlay that a missed redraw left on the screen. */
  startLoadingIndicatorTimeout = () => {
    // Several hides in a row leave one check, counted from the last.
    clearTimeout(this.checking);
    this.checking = setTimeout(() => {
      // A new show may have come within the second, and its overlay has to stay.
      if (!this.state.isVisible) this.forceUpdate();
    }, HIDDEN_CHECK_DELAY);
  };

  /**
   * The modal's own focus handling is off because componentDidUpdate moves the focus after the
   * wait. The view around the spinner carries the role and the label, so the spinner itself is
   * hidden from screen readers.
   */
  render() {
    const { indicator, overlay, rootContainer } = this.style;
    const { accessibilityLabel } = this.labels.loadingIndicator;
    return (
      <Modal
        accessibilityLabel={accessibilityLabel}
        animationType="none"
        isVisible={this.state.isVisible}
        setAccessibilityFocus={false}
        style={{ backdrop: overlay, rootContainer }}
      >
        <View
          accessibilityLabel={accessibilityLabel}
          accessibilityRole="progressbar"
          accessible
          ref={this.indicator}
          style={indicator}
          tabIndex={-1}
        >
          <ActivityIndicator
            aria-hidden
            color={this.appContext.colorSchema.loadingIndicatorColor}
            size="large"
            testID="activityIndicator"
          />
        </View>
      </Modal>
    );
  }
}
