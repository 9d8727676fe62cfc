import { useEffect, useImperativeHandle, useRef, useState } from "react";
import { StyleSheet, View } from "react-native";
import type { WebViewProps } from "./types";

export type * from "./types";

/** Whether pages sit in a frame of the browser: it sends them no headers, and some pages refuse to show there. */
export const isFramed: boolean = true;

/** All that a page needs, but no way to replace the app around it. */
const SANDBOX = "allow-downloads allow-forms allow-modals allow-popups allow-scripts";

export function WebView(props: WebViewProps) {
  const { source, accessibilityLabel, onShouldLoad, onLoadStart, onLoadEnd, onMessage, style } = props;
  const frame = useRef<HTMLIFrameElement>(null);
  const url = "uri" in source ? source.uri : undefined;
  const [shownUrl, setShownUrl] = useState<string>();

  // A page of another origin keeps its history to itself, yet its steps are part of the whole tab's. Only those that
  // were seen may be taken back: one more would leave the screen around the frame.
  const steps = useRef({ at: 0, last: 0, moving: 0 });
  const move = (by: number) => {
    const { at, last } = steps.current;
    if (at + by < 1 || at + by > last) return;
    steps.current.moving = by;
    window.history.go(by);
  };
  const countStep = () => {
    const { at, last, moving } = steps.current;
    steps.current = moving ? { at: at + moving, last, moving: 0 } : { at: at + 1, last: at + 1, moving: 0 };
    onLoadEnd?.();
  };
  useImperativeHandle(props.ref, () => ({ goBack: () => move(-1), goForward: () => move(1) }));

  // biome-ignore lint/correctness/useExhaustiveDependencies: a load starts with a new address only.
  useEffect(() => {
    if (url && onShouldLoad && !onShouldLoad(url)) return;
    onLoadStart?.();
    setShownUrl(url);
  }, [url]);

  useEffect(() => {
    if (!onMessage) return;
    const receive = (event: MessageEvent) => {
      if (event.source === frame.current?.contentWindow) onMessage(String(event.data));
    };
    window.addEventListener("message", receive);
    return () => window.removeEventListener("message", receive);
  }, [onMessage]);

  return (
    <View style={[styles.box, style]}>
      {("html" in source || shownUrl) && (
        <iframe
          onLoad={countStep}
          ref={frame}
          // Given HTML would have the app's own origin, and with it the app's storage and a way out of the sandbox.
          sandbox={"html" in source ? SANDBOX : `${SANDBOX} allow-same-origin`}
          src={shownUrl}
          srcDoc={"html" in source ? source.html : undefined}
          style={{ border: 0, flex: 1, width: "100%" }}
          title={accessibilityLabel}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ box: { flex: 1 } });
