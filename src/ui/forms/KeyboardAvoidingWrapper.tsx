/*
 * Covers its parent with a view that pads its content while the keyboard is up, and tells the
 * owner when the keyboard comes and goes. The two jobs are independent: `applyPadding` switches
 * only the padding, while the listeners report from mounting to unmounting either way.
 */
import type { ReactNode } from "react";
import { Keyboard, KeyboardAvoidingView, Platform, type ViewStyle } from "react-native";
import { StyledComponent, type StyleFunction } from "../../app/base/StyledComponent";

export interface KeyboardAvoidingWrapperStyleSchema {
  wrapperContainer: ViewStyle;
}

export const defaultStyle: StyleFunction<KeyboardAvoidingWrapperStyleSchema> = () => ({
  wrapperContainer: { bottom: 0, left: 0, position: "absolute", right: 0, top: 0 },
});

interface Props {
  /** Whether the content is lifted above the keyboard. */
  applyPadding?: boolean;
  children?: ReactNode;
  onKeyboardHidden?: () => void;
  onKeyboardVisible?: () => void;
}

/** Fills its parent and keeps its content above the keyboard. */
export class KeyboardAvoidingWrapper extends StyledComponent<Props, KeyboardAvoidingWrapperStyleSchema> {
  static defaultProps = { applyPadding: true };
  defaultStyle = defaultStyle;
  private isKeyboardVisible = false;
  private subscriptions: { remove(): void }[] = [];

  componentDidMount() {
    // Android tells only afterwards.
    const [show, hide] = Platform.select({
      ios: ["keyboardWillShow", "keyboardWillHide"] as const,
      default: ["keyboardDidShow", "keyboardDidHide"] as const,
    });
    // The listeners go through `onChange`, which reads the props at the time of the event, so new
    // callbacks need no new subscription.
    this.subscriptions = [
      Keyboard.addListener(show, () => this.onChange(true)),
      Keyboard.addListener(hide, () => this.onChange(false)),
    ];
  }

  componentWillUnmount() {
    for (const subscription of this.subscriptions) subscription.remove();
  }

  private onChange(isVisible: boolean) {
    // Only changes are passed on: a second show in a row, or a hide before the first show, calls
    // nobody.
    if (isVisible === this.isKeyboardVisible) return;
    this.isKeyboardVisible = isVisible;
    if (isVisible) this.props.onKeyboardVisible?.();
    else this.props.onKeyboardHidden?.();
  }

  render() {
    return (
      <KeyboardAvoidingView behavior="padding" enabled={this.props.applyPadding} style={this.style.wrapperContainer}>
        {this.props.children}
      </KeyboardAvoidingView>
    );
  }
}
