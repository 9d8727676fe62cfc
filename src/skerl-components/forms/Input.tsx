/*
 * Joins a `TextInput` to the look of `InputFrame` and to the field around it. The frame passes
 * down the style for the current state, and the focus events of the input feed `isFocused` back to
 * the frame.
 */
import { type Ref, useRef, useState } from "react";
import { TextInput, type TextInputProps } from "react-native";
import { useField } from "./FieldContext";
import { InputFrame, type InputLook } from "./InputFrame";

export interface InputHandle {
  blur(): void;
  focus(): void;
  handleLabelPress(): void;
}

interface Props extends InputLook, Omit<TextInputProps, "style"> {
  accessibilityLabel: string;
  ref?: Ref<InputHandle>;
}

/** A line to type on. Inside a `Field` it shows that field's error, and a press on the label gives it the focus. */
export function Input({
  accessoryEnd,
  accessoryStart,
  disabled,
  inverted,
  onBlur,
  onFocus,
  ref,
  styles,
  ...props
}: Props) {
  const input = useRef<TextInput>(null);
  const [isFocused, setFocused] = useState(false);
  const focus = () => input.current?.focus();
  // One handle serves both the owner's `ref` and the field, whose label press calls
  // `handleLabelPress` and so focuses the input.
  useField(ref, { blur: () => input.current?.blur(), focus, handleLabelPress: focus });
  // The order of the spreads matters: a caller's props may replace the look and `editable`, but
  // not the focus handlers or the inner ref.
  return (
    <InputFrame {...{ accessoryEnd, accessoryStart, disabled, inverted, styles }} focused={isFocused}>
      {(look) => (
        <TextInput
          {...look}
          aria-disabled={disabled}
          editable={!disabled}
          {...props}
          onBlur={(event) => {
            // The caller's `onBlur` was taken out of `props`, so it has to be called by hand here,
            // as `onFocus` is below.
            setFocused(false);
            onBlur?.(event);
          }}
          onFocus={(event) => {
            setFocused(true);
            onFocus?.(event);
          }}
          ref={input}
        />
      )}
    </InputFrame>
  );
}
