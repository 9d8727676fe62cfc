import { useLayoutEffect, useState } from "react";
import { Platform, type TextInputChangeEvent } from "react-native";

const countSigns = (text: string) => text.replace(/\W/g, "").length;

/** Where the caret stands after a change. Android and iOS tell it, though React Native's types don't. */
const readCaret = ({ nativeEvent, target }: TextInputChangeEvent) =>
  Platform.OS === "web"
    ? (target as unknown as HTMLInputElement).selectionEnd
    : (nativeEvent as { selection?: { end: number } }).selection?.end;

/** The place in `value` that belongs to the caret between `before` and `after`. */
function findCaret(value: string, before: string, after: string) {
  const isShortened = value.length < before.length + after.length;
  if (!after || (isShortened && value.endsWith(after))) return value.length - after.length;
  if (value.startsWith(before)) return before.length;
  const signsBefore = countSigns(value) - countSigns(after);
  return RegExp(`^(\\W*\\w){${signsBefore}}`).exec(value)?.[0].length ?? 0;
}

/**
 * For a text field whose owner may write the text otherwise than it was typed: "(404) 555-0100", or without a sign that
 * doesn't belong there. These props keep the caret where the member types. Each platform would put it somewhere else,
 * and what is typed next with it.
 */
export function useKeptCaret(value: string | undefined) {
  const [change, setChange] = useState<{ after: string; before: string }>();
  // A selection that stays would hold the caret when the member moves it.
  useLayoutEffect(() => {
    if (change) setChange(undefined);
  }, [change]);

  const onChange = (event: TextInputChangeEvent) => {
    const { text } = event.nativeEvent;
    const caret = readCaret(event);
    if (typeof caret === "number") setChange({ after: text.slice(caret), before: text.slice(0, caret) });
  };

  if (!change || value === undefined || value === change.before + change.after) return { onChange };
  const start = findCaret(value, change.before, change.after);
  return { onChange, selection: { end: start, start } };
}
