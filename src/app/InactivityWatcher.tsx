import { Component, type ReactNode } from "react";
import { type EmitterSubscription, Keyboard, Platform, StyleSheet, View } from "react-native";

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
  private away = false;
  private subscriptions: EmitterSubscription[] = [];

  componentDidMount() {
    this.subscriptions = [
      Keyboard.addListener("keyboardDidShow", this.restart),
      Keyboard.addListener("keyboardDidHide", this.restart),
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
    clearTimeout(this.timer);
    this.timer = setTimeout(() => {
      this.away = true;
      this.props.onAction(false);
    }, this.props.timeForInactivity);
    if (!this.away) return;
    this.away = false;
    this.props.onAction(true);
  };
}

const styles = StyleSheet.create({ whole: { flex: 1 } });
