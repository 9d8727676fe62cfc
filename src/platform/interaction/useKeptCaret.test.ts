/*
 * Replays one keystroke per row: the field reports the typed text with its caret, then the owner
 * writes its own version of the text.
 */
import { act, renderHook } from "@testing-library/react-native";
import type { TextInputChangeEvent } from "react-native";
import { useKeptCaret } from "./useKeptCaret";

/** "|" stands for the caret. */
test.each([
  ["(51|) 555-0123", "(515) 550-123", "(51|5) 550-123"],
  ["(404) 55|-0", "(404) 550", "(404) 55|0"],
  ["4045|", "(404) 5", "(404) 5|"],
  ["12|25", "12/25", "12|/25"],
  ["1/|", "01/", "01/|"],
  ["5|$12.50", "$512.50", "$5|12.50"],
  ["41x|11", "4111", "41|11"],
  ["239|218", "23218", "23|218"],
  ["33|3218", "33218", "3|3218"],
  ["ana@ |mail.org", "ana@mail.org", "ana@|mail.org"],
  ["Ana$|-María", "Ana-María", "Ana|-María"],
  ["12|25", "1225", undefined],
])("typed as %s and written %s, the caret is moved to %s", (typed, value, expected) => {
  // Collects the caret of each render, because the hook gives a selection only briefly. For
  // "5|$12.50" written "$512.50", one of five signs stands before the caret, so it lands after
  // "$5".
  const carets: string[] = [];
  const { rerender, result } = renderHook(
    (text: string) => {
      const props = useKeptCaret(text);
      if (props.selection) carets.push(`${text.slice(0, props.selection.start)}|${text.slice(props.selection.start)}`);
      return props;
    },
    { initialProps: "" },
  );
  const caret = typed.indexOf("|");
  const nativeEvent = { selection: { end: caret, start: caret }, text: typed.replace("|", "") };
  act(() => {
    // Both steps share one `act`; apart, the change would be cleared before the new value came.
    result.current.onChange({ nativeEvent } as unknown as TextInputChangeEvent);
    rerender(value);
  });
  expect(carets.at(-1)).toBe(expected);
  expect(result.current.selection).toBeUndefined();
});
