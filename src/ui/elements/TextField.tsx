/*
 * Renders a text input between two optional icons, with an optional label above it. The kit's
 * style, noOutline and the caller's inputStyle are merged in that order, so the caller's values
 * win. The remaining props go to the input, followed by what useKeptCaret returns for the current
 * value, which therefore overrides them.
 */
import { type ReactNode, type Ref, useImperativeHandle, useRef } from "react";
import {
  type StyleProp,
  StyleSheet,
  Text,
  TextInput,
  type TextInputProps,
  type TextStyle,
  View,
  type ViewStyle,
} from "react-native";
import { noOutline } from "../../platform/interaction/noOutline";
import { useKeptCaret } from "../../platform/interaction/useKeptCaret";
import { getAutoComplete } from "./autofill";

export interface TextFieldProps extends Omit<TextInputProps, "onChange" | "selection" | "style"> {
  containerStyle?: StyleProp<ViewStyle>;
  inputContainerStyle?: StyleProp<ViewStyle>;
  inputStyle?: StyleProp<TextStyle>;
  label?: ReactNode;
  labelStyle?: StyleProp<TextStyle>;
  leftIcon?: ReactNode;
  provideRef?: Ref<TextInput>;
  rightIcon?: ReactNode;
}

/** The plain labelled field under the fields of the kit. It has at least the height of its style. */
export function TextField({
  containerStyle,
  inputContainerStyle,
  inputStyle,
  label,
  labelStyle,
  leftIcon,
  provideRef,
  rightIcon,
  ...props
}: TextFieldProps) {
  const input = useRef<TextInput>(null);
  const caret = useKeptCaret(props.value);
  // The caller's ref receives the very input that the component holds, because the press on the
  // label needs a ref of its own to move the focus.
  useImperativeHandle(provideRef, () => input.current as TextInput, []);
  // A fixed height would cut off large text, so it is taken out here and comes back as the
  // minimum. A height of 50 gives minHeight 50; without one the merged minHeight stays, 40 unless
  // inputStyle sets another.
  const { height, ...look }: TextStyle = StyleSheet.flatten<TextStyle>([styles.input, noOutline, inputStyle]);
  return (
    <View style={[styles.container, containerStyle]}>
      {label ? (
        <Text accessible={false} onPress={() => input.current?.focus()} style={[styles.label, labelStyle]}>
          {label}
        </Text>
      ) : null}
      <View style={[styles.inputContainer, inputContainerStyle]}>
        {leftIcon}
        <TextInput
          autoComplete={getAutoComplete(props.textContentType)}
          {...props}
          {...caret}
          ref={input}
          style={[look, { minHeight: height ?? look.minHeight }]}
        />
        {rightIcon}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  container: { width: "100%" },
  input: { flex: 1, minHeight: 40, minWidth: 0, paddingHorizontal: 10, paddingVertical: 0 },
  inputContainer: { alignItems: "center", flexDirection: "row" },
  label: { marginBottom: 6 },
});
