import { Component, type ReactNode } from "react";
import { AppState, Keyboard, Platform, StyleSheet, View } from "react-native";

interface Props {
  children: ReactNode;
  /** After this time without a touch or a key the member counts as away. */
  timeForInactivity: number;
  /** False when the time has passed, true at the first event after that. */
  onAction(active: boolean): void;
}

/** Signs of a member in a browser that are no touches within the app: dialogs are drawn beside it. */
const browserEvents = Platform.OS === "web" ? ["keydown", "pointerdown", "wheel"] : [];

/** Tells when the member stops using the app. It sees every touch and takes none from the controls beneath. */
export class InactivityWatcher extends Component<Props> {
  private timer?: ReturnType<typeof setTimeout>;
  private lastEvent = Date.now();
  private away = false;
  private subscriptions: { remove(): void }[] = [];

  componentDidMount() {
    this.subscriptions = [
      Keyboard.addListener("keyboardDidShow", this.restart),
      Keyboard.addListener("keyboardDidHide", this.restart),
      AppState.addEventListener("change", this.catchUp),
    ];
    for (const event of browserEvents) window.addEventListener(event, this.restart, true);
    this.restart();
  }

  componentWillUnmount() {
    clearTimeout(this.timer);
    for (const subscription of this.subscriptions) subscription.remove();
    for (const event of browserEvents) window.removeEventListener(event, this.restart, true);
  }

  render() {
    return (
      <View
        style={styles.whole}
        onStartShouldSetResponderCapture={this.handleTouch}
        onMoveShouldSetResponderCapture={this.handleTouch}
      >
        {this.props.children}
      </View>
    );
  }

  private handleTouch = () => {
    this.restart();
    return false;
  };

  private restart = () => {
    const { onAction, timeForInactivity } = this.props;
    clearTimeout(this.timer);
    const now = Date.now();
    // A device that sleeps runs no timers.
    if (!this.away && now - this.lastEvent > timeForInactivity) this.leave();
    this.lastEvent = now;
    this.timer = setTimeout(this.leave, timeForInactivity);
    if (!this.away) return;
    this.away = false;
    onAction(true);
  };

  /** Takes the time that the device slept off the timer, so that nobody who wakes it finds the member's screen. */
  private catchUp = () => {
    if (this.away) return;
    const left = this.lastEvent + this.props.timeForInactivity - Date.now();
    clearTimeout(this.timer);
    this.timer = setTimeout(this.leave, Math.max(left, 0));
  };

  private leave = () => {
    this.away = true;
    this.props.onAction(false);
  };
}

const styles = StyleSheet.create({ whole: { flex: 1 } });
