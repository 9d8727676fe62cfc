/*
 * Draws a text box with an optional icon button at its end. A box of one line treats its height as
 * a minimum, while a multiline box stores the height of its content in the state and grows or
 * shrinks with it. When that height changes, the surrounding scroll view is moved by a line, so
 * that the end of the text stays in sight. The owner holds the text and receives the events of the
 * input.
 */
import {
  Platform,
  Pressable,
  StyleSheet,
  TextInput,
  type TextInputContentSizeChangeEvent,
  type TextInputProps,
  type TextStyle,
  View,
  type ViewStyle,
} from "react-native";
import { StyledComponent, type StyleFunction } from "../../app/base/StyledComponent";
import { Icon } from "../icons/Icon";
import type { IconNames } from "../theme/IconNames";
import type { FormScroll } from "./InputWrapper";

interface InputStyle {
  multiline: TextStyle;
  /**
   * Added to the measured height of the content before it is stored: 20 on iOS, nothing elsewhere.
   */
  multilineHeight: { height: number };
  placeholderText: TextStyle;
  rightIcon: TextStyle;
  rightIconContainer: ViewStyle;
  rightIconDisabled: TextStyle;
  rightIconTouchableContainer: ViewStyle;
  rootContainer: ViewStyle;
  textInput: TextStyle;
  textStyle: TextStyle;
}

const defaultStyle: StyleFunction<InputStyle> = ({ colorSchema }) => {
  const { inputBorders, inputIcons, inputTexts } = colorSchema.pages.formColors.formField;
  return {
    multiline: { paddingVertical: 8, textAlignVertical: "top" },
    multilineHeight: { height: Platform.select({ ios: 20, default: 0 }) },
    placeholderText: { color: inputBorders },
    rightIcon: { color: inputIcons, fontSize: 20 },
    rightIconContainer: {
      borderLeftColor: inputBorders,
      borderLeftWidth: 1,
      bottom: 1,
      position: "absolute",
      right: 0,
      top: 1,
    },
    rightIconDisabled: { color: inputBorders, fontSize: 20 },
    rightIconTouchableContainer: { alignItems: "center", flex: 1, justifyContent: "center", width: 44 },
    rootContainer: { alignItems: "center", flexDirection: "row", width: "100%" },
    textInput: { borderColor: inputBorders, borderRadius: 10, borderWidth: 1, height: 50 },
    textStyle: { color: inputTexts, flex: 1, minWidth: 0 },
  };
};

/**
 * The props of TextInput that a caller may set. The render method passes each on by name, so a
 * name added here has no effect until it is added there as well.
 */
type PassedOn =
  | "maxLength"
  | "onBlur"
  | "onChangeText"
  | "onFocus"
  | "placeholder"
  | "placeholderTextColor"
  | "showSoftInputOnFocus"
  | "textAlignVertical"
  | "value";

/** A finger or a mouse on the text box itself. */
const onPressed = (press: () => void): object =>
  Platform.OS === "web" ? { onClick: () => press() } : { onTouchEndCapture: () => press() };

interface Props extends Pick<TextInputProps, PassedOn> {
  /**
   * May be undefined but not left out, so a caller has to think of it. Undefined is read as "Text
   * input".
   */
  accessibilityLabel: string | undefined;
  /** Read once, when the box is created. */
  height?: number;
  isEditable?: boolean;
  multiline?: boolean;
  /** How far the page is scrolled when a line comes or goes. */
  newLineHeight?: number;
  onPress?: () => void;
  onPressRightIcon?: () => void;
  rightIcon?: IconNames;
  rightIconAccessibilityLabel?: string;
  /** The scroll view around it, to keep the growing end in sight. */
  scrollRef?: FormScroll | null;
}

/** A text box of one line, or one that grows with its text, with an optional icon button at its end. */
export class Input extends StyledComponent<Props, InputStyle, { height: number }> {
  static defaultProps = {
    height: 40,
    isEditable: true,
    multiline: false,
    newLineHeight: Platform.select({ ios: 22, default: 20 }),
    onPressRightIcon: () => {},
  };
  name = "Input";
  defaultStyle = defaultStyle;
  /**
   * A box of one line keeps this value, because the handler below returns early for it.
   */
  state = { height: this.props.height ?? 40 };

  /**
   * Off iOS, with the default styles, a new box has a state of 40 and a least height of 50.
   * Content of 72 means a growth of 72 - 50 = 22, which is over 10, so the page scrolls down by 20
   * and the state becomes 72. Content of 52 then gives -20: the page scrolls back by 20 and the
   * state becomes 52.
   */
  onContentSizeChange = ({ nativeEvent }: TextInputContentSizeChangeEvent) => {
    const { multiline, newLineHeight = 0, scrollRef } = this.props;
    if (!multiline) return;
    const { height } = nativeEvent.contentSize;
    const leastHeight = Number(this.style.textInput.height ?? 0);
    // Measured from the least height while the state is below it, as otherwise the first event
    // would count the step from 40 to 50 as a new line.
    const growth = height - Math.max(leastHeight, this.state.height);
    // Off iOS, differences of up to 10 change the height without moving the page. Without a
    // scrollRef the box still grows.
    if (scrollRef && Math.abs(growth) > Platform.select({ ios: 0, default: 10 })) {
      const { x, y } = scrollRef.position;
      // Only the direction of the growth counts here; the distance is one newLineHeight.
      scrollRef.scrollToPosition(x, y + Math.sign(growth) * newLineHeight);
    }
    // Comes after the scrolling, which compares the new content with the old height. The box
    // doesn't shrink below the least height when the text is deleted.
    this.setState({ height: Math.max(leastHeight, height + this.style.multilineHeight.height) });
  };

  RightIcon = () => {
    // Here isEditable chooses only the colour of the icon. The button still reports presses when
    // the box takes no typing.
    const { isEditable, onPressRightIcon, rightIcon, rightIconAccessibilityLabel } = this.props;
    const { rightIcon: look, rightIconContainer, rightIconDisabled, rightIconTouchableContainer } = this.style;
    // The container is placed absolutely at the right edge, over the text box, and doesn't narrow
    // it. The padding in render keeps the text clear of it.
    return (
      <View style={rightIconContainer}>
        <Pressable
          accessibilityLabel={rightIconAccessibilityLabel}
          accessibilityRole="button"
          onPress={() => onPressRightIcon?.()}
          style={rightIconTouchableContainer}
        >
          <Icon name={rightIcon} style={{ rootItem: isEditable ? look : rightIconDisabled }} />
        </Pressable>
      </View>
    );
  };

  render() {
    const { accessibilityLabel, isEditable, maxLength, multiline, onPress, placeholder, rightIcon, value } = this.props;
    const { onBlur, onChangeText, onFocus, placeholderTextColor, showSoftInputOnFocus, textAlignVertical } = this.props;
    const { multiline: multilineStyle, placeholderText, rootContainer, textInput, textStyle } = this.style;
    // The set height is dropped, as the row and the box both take theirs from the state. The
    // padding of 54 covers the icon button's width of 44 and leaves 10 before it. It stands first,
    // so a paddingRight in the styles after it would win.
    const { height: _, ...box } = StyleSheet.flatten([
      rightIcon && { paddingRight: 54 },
      textInput,
      textStyle,
      multiline && multilineStyle,
    ]);
    // One line of large text needs more than the set height.
    const height = multiline ? { height: this.state.height } : { minHeight: this.state.height };
    // The row and the input get the same height object, so the icon button, stretched between the
    // row's top and bottom, keeps up with a growing box.
    return (
      <View style={[rootContainer, height]}>
        <TextInput
          accessibilityLabel={accessibilityLabel ?? "Text input"}
          editable={isEditable}
          maxLength={maxLength}
          multiline={multiline}
          onBlur={onBlur}
          onChangeText={onChangeText}
          onContentSizeChange={this.onContentSizeChange}
          onFocus={onFocus}
          {...(onPress && onPressed(onPress))}
          placeholder={placeholder}
          placeholderTextColor={placeholderTextColor ?? placeholderText.color}
          returnKeyType="go"
          showSoftInputOnFocus={showSoftInputOnFocus}
          style={[box, height]}
          textAlignVertical={textAlignVertical}
          value={value}
        />
        {rightIcon ? this.RightIcon() : null}
      </View>
    );
  }
}
