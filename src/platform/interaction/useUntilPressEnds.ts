import { useEffect, useState } from "react";
import { Platform } from "react-native";

/**
 * Follows `isOn`, but in a browser stays true until a press that turned it off has ended. A browser moves the focus when
 * a press begins: content that vanished at that moment would pull the pressed control from under the pointer.
 */
export function useUntilPressEnds(isOn: boolean) {
  const [isPressed, setPressed] = useState(false);
  const isShown = isOn || isPressed;

  useEffect(() => {
    if (!isShown || Platform.OS !== "web") return;
    const listening = new AbortController();
    const options = { capture: true, signal: listening.signal };
    const release = () => setTimeout(() => setPressed(false)); // after the click
    document.addEventListener("mousedown", () => setPressed(true), options);
    for (const end of ["mouseup", "contextmenu", "dragend"]) document.addEventListener(end, release, options);
    return () => listening.abort();
  }, [isShown]);

  return isShown;
}
