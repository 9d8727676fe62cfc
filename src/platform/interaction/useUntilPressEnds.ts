import { useEffect, useState } from "react";
import { Platform } from "react-native";

/**
 * Follows `value`, but in a browser not before a press has ended. A browser moves the focus when a press begins: content
 * that came or went at that moment would move the pressed control from under the pointer.
 */
export function useUntilPressEnds<T>(value: T) {
  const [kept, keep] = useState<{ value: T }>();

  useEffect(() => {
    if (Platform.OS !== "web") return;
    const listening = new AbortController();
    const options = { capture: true, signal: listening.signal };
    const release = () => setTimeout(() => keep(undefined)); // after the click
    const hold = ({ target }: MouseEvent) => {
      if (target instanceof HTMLSelectElement) return; // it opens at once, and its list may swallow the press's end
      keep({ value });
    };
    document.addEventListener("mousedown", hold, options);
    for (const end of ["mouseup", "contextmenu", "dragend"]) document.addEventListener(end, release, options);
    return () => listening.abort();
  }, [value]);

  return kept ? kept.value : value;
}
