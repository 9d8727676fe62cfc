/*
 * Scrolls a form's content and pads it by the height that the keyboard covers. When the keyboard
 * shows, its top edge is stored, the scroll view is measured in the window and the overlap goes
 * into state; once that padding is rendered, the focused field is measured and scrolled up if it
 * is hidden. Scroll events keep the current offset in the same object that fields get through
 * `provideRef`, so both sides work from one position.
 */
import { createRef, type ReactNode } from "react";
import {
  Keyboard,
  type KeyboardEvent,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  Platform,
  ScrollView,
  type ScrollViewProps,
  TextInput,
  type View,
  type ViewStyle,
} from "react-native";
import { StyledComponent } from "../../app/base/StyledComponent";
import { moveChatIcon } from "../chat/moveChatIcon";

/** What a form hands to fields that scroll it, such as a text box that grows. */
export interface FormScroll {
  readonly position: { x: number; y: number };
  scrollToPosition(x: number, y: number, animated?: boolean): void;
}

interface InputWrapperStyle {
  rootContainer: ViewStyle;
}

interface Props extends Omit<ScrollViewProps, "children" | "style"> {
  /** Platforms on which the focused field is scrolled into sight. */
  automaticScrollEnabled?: string[];
  children?: ReactNode;
  provideRef?: (scroll: FormScroll) => void;
}

const defaultStyle = () => ({ rootContainer: { flexGrow: 1, flexShrink: 1 } });

const MARGIN = 20;

/** The scroll view of form pages: it makes room for the keyboard. */
export class InputWrapper extends StyledComponent<Props, InputWrapperStyle, { covered: number }> {
  static defaultProps = { automaticScrollEnabled: ["ios"], scrollEventThrottle: 8 };
  name = "InputWrapper";
  defaultStyle = defaultStyle;
  state = { covered: 0 };

  private scrollView = createRef<ScrollView>();
  /**
   * Infinity stands for no keyboard: a field's hidden height against it comes out as minus
   * infinity, so a focus without a keyboard scrolls nothing.
   */
  private keyboardTop = Number.POSITIVE_INFINITY;
  private subscriptions: { remove(): void }[] = [];
  /**
   * Handed out once, on mounting. Change its `position` but keep the object itself, or fields
   * would go on reading the old one.
   */
  private scroll = {
    position: { x: 0, y: 0 },
    scrollToPosition: (x: number, y: number, animated = true) => this.scrollView.current?.scrollTo({ animated, x, y }),
  };

  componentDidMount() {
    this.subscriptions = [
      Keyboard.addListener("keyboardDidShow", this.onKeyboardShow),
      Keyboard.addListener("keyboardDidHide", this.onKeyboardHide),
    ];
    this.props.provideRef?.(this.scroll);
  }

  componentWillUnmount() {
    for (const subscription of this.subscriptions) subscription.remove();
  }

  private onKeyboardHide = () => {
    this.keyboardTop = Number.POSITIVE_INFINITY;
    this.setState({ covered: 0 });
  };

  private onKeyboardShow = ({ endCoordinates }: KeyboardEvent) => {
    this.keyboardTop = endCoordinates.screenY;
    const view = this.scrollView.current?.getNativeScrollRef() as View | null | undefined;
    view?.measureInWindow((_x, top, _width, height) => {
      // Where the system has made room itself, nothing is covered.
      const covered = Math.max(0, top + height - this.keyboardTop);
      // A view at 100 that is 700 high ends at 800; with the keyboard's top at 500, 300 are
      // covered. The field is measured only after this state is rendered, because without the
      // padding the last fields have no room to scroll up.
      this.setState({ covered }, this.showFocusedField);
    });
  };

  private showFocusedField = () => {
    if (!this.props.automaticScrollEnabled?.includes(Platform.OS)) return;
    const field = TextInput.State.currentlyFocusedInput() as View | null;
    field?.measureInWindow((_x, top, _width, height) => {
      // A field at 480 that is 40 high ends at 520; with the margin and a keyboard top of 500, 40
      // are hidden, so the page moves from y to y + 40.
      const hidden = top + height + MARGIN - this.keyboardTop;
      const { x, y } = this.scroll.position;
      if (hidden > 0) this.scroll.scrollToPosition(x, y + hidden);
    });
  };

  private onScroll = (event: NativeSyntheticEvent<NativeScrollEvent>) => {
    this.scroll.position = event.nativeEvent.contentOffset;
    this.props.onScroll?.(event);
    moveChatIcon(event);
  };

  render() {
    // What the scroll view itself doesn't take is picked out here. The rest is spread before the
    // wrapper's own handlers, so an owner's `onScroll` can't replace the one that tracks the
    // position.
    const { automaticScrollEnabled, children, className, contentContainerStyle, provideRef, style, ...props } =
      this.props;
    return (
      <ScrollView
        keyboardShouldPersistTaps="handled"
        showsVerticalScrollIndicator={false}
        {...props}
        contentContainerStyle={[contentContainerStyle, this.state.covered > 0 && { paddingBottom: this.state.covered }]}
        // Android doesn't tell of a keyboard that stays for the next field.
        onFocus={this.showFocusedField}
        onScroll={this.onScroll}
        ref={this.scrollView}
        style={(style?.rootContainer as ViewStyle) ?? this.style.rootContainer}
      >
        {children}
      </ScrollView>
    );
  }
}
