import { useLayoutEffect, useState } from "react";
import { Platform, type TextInputChangeEvent } from "react-native";

const countDigits = (text: string) => text.replace(/\D/g, "").length;

/** Where the caret stands after a change. Android and iOS tell it, though React Native's types don't. */
const readCaret = ({ nativeEvent, target }: TextInputChangeEvent) =>
  Platform.OS === "web"
    ? (target as unknown as HTMLInputElement).selectionEnd
    : (nativeEvent as { selection?: { end: number } }).selection?.end;

/**
 * The props of a field whose `value` is written otherwise than it was typed, such as "(404) 555-0100". They keep the
 * caret behind the same digit: each platform would put it somewhere else, and the next digit with it.
 */
export function useDigitCaret(value = "") {
  const [change, setChange] = useState<{ rest: string; text: string }>();
  // A selection that stays would hold the caret when the member moves it.
  useLayoutEffect(() => {
    if (change) setChange(undefined);
  }, [change]);

  const onChange = (event: TextInputChangeEvent) => {
    const { text } = event.nativeEvent;
    const caret = readCaret(event);
    if (typeof caret === "number") setChange({ rest: text.slice(caret), text });
  };

  if (!change || change.text === value) return { onChange };
  const digitsBefore = countDigits(value) - countDigits(change.rest);
  const start = change.rest ? (RegExp(`^(\\D*\\d){${digitsBefore}}`).exec(value)?.[0].length ?? 0) : value.length;
  return { onChange, selection: { end: start, start } };
}
