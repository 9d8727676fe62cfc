import { Component, type ReactNode } from "react";
import { AppState, Keyboard, Platform, StyleSheet, View } from "react-native";

interface Props {
  children: ReactNode;
  /** After this time without a touch or a key the member counts as away. */
  timeForInactivity: number;
  /** False when the time has passed, true at the first event after that. */
  onAction(active: boolean): void;
}

/** A device that sleeps runs no timers, and may wake without a word. So the clock is looked at this often. */
const CLOCK_INTERVAL = 10_000;

/** How long loads in a frame may keep a member signed in: some pages load themselves anew as long as they are open. */
const LONGEST_FRAMED_STAY = 3_600_000;

/** Tells when the member stops using the app. It sees every touch and takes none from the controls beneath. */
export class InactivityWatcher extends Component<Props> {
  private clock?: ReturnType<typeof setInterval>;
  private lastUse = Date.now();
  /** The last sign that only a member gives. */
  private lastAction = Date.now();
  private away = false;
  private subscriptions: { remove(): void }[] = [];

  componentDidMount() {
    this.subscriptions = [
      Keyboard.addListener("keyboardDidShow", this.noteAction),
      Keyboard.addListener("keyboardDidHide", this.noteAction),
      AppState.addEventListener("change", this.lookAtClock),
    ];
    if (Platform.OS === "web") this.followBrowser();
    this.clock = setInterval(this.lookAtClock, CLOCK_INTERVAL);
  }

  componentWillUnmount() {
    clearInterval(this.clock);
    for (const subscription of this.subscriptions) subscription.remove();
  }

  /** Dialogs are drawn beside the app, and within a framed page nothing can be seen but that it is entered or loads. */
  private followBrowser() {
    const listening = new AbortController();
    this.subscriptions.push({ remove: () => listening.abort() });
    const options = { capture: true, signal: listening.signal };
    for (const event of ["keydown", "pointerdown", "wheel"]) window.addEventListener(event, this.noteAction, options);
    // Some browsers tell only afterwards what has the focus now.
    window.addEventListener(
      "blur",
      () => setTimeout(() => isFrame(document.activeElement) && this.noteAction()),
      options,
    );
    document.addEventListener("load", ({ target }) => isFrame(target) && this.noteFramedLoad(), options);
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
    this.noteAction();
    return false;
  };

  private noteAction = () => {
    this.noteUse();
    this.lastAction = this.lastUse;
  };

  private noteFramedLoad() {
    if (!this.away && Date.now() - this.lastAction < LONGEST_FRAMED_STAY) this.noteUse();
  }

  private noteUse() {
    this.lookAtClock();
    this.lastUse = Date.now();
    if (!this.away) return;
    this.away = false;
    this.props.onAction(true);
  }

  private lookAtClock = () => {
    this.lastUse = Math.min(this.lastUse, Date.now()); // the clock may have been set back
    if (this.away || Date.now() - this.lastUse < this.props.timeForInactivity) return;
    this.away = true;
    this.props.onAction(false);
  };
}

const isFrame = (target: unknown) => target instanceof HTMLIFrameElement;

const styles = StyleSheet.create({ whole: { flex: 1 } });
