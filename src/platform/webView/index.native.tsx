import type { ComponentType, Ref } from "react";
import { Platform } from "react-native";
import { type WebViewProps as NativeProps, WebView as Untyped } from "react-native-webview";
import type { WebViewHandle, WebViewProps } from "./types";

export type * from "./types";

export const isFramed: boolean = false;

// The library's type takes its properties from their use and then finds them all undefined.
const NativeWebView = Untyped as unknown as ComponentType<NativeProps & { ref?: Ref<WebViewHandle> }>;

function withoutEmptyHeaders(source: WebViewProps["source"]) {
  if (!("uri" in source)) return source;
  const headers = Object.entries(source.headers ?? {}).filter(
    (header): header is [string, string] => header[1] != null,
  );
  return { uri: source.uri, headers: Object.fromEntries(headers) };
}

export function WebView({
  ref,
  source,
  onShouldLoad,
  onMessage,
  sharedCookiesEnabled = true,
  ...others
}: WebViewProps) {
  return (
    <NativeWebView
      {...others}
      // An iPhone keeps the cookies of web pages apart from the app's, where a logout would not reach them.
      incognito={Platform.OS === "ios"}
      onMessage={onMessage && (({ nativeEvent }) => onMessage(nativeEvent.data))}
      onShouldStartLoadWithRequest={({ url }) => !url || !onShouldLoad || onShouldLoad(url)}
      originWhitelist={["*"]}
      ref={ref}
      sharedCookiesEnabled={sharedCookiesEnabled}
      source={withoutEmptyHeaders(source)}
      thirdPartyCookiesEnabled={sharedCookiesEnabled}
    />
  );
}
