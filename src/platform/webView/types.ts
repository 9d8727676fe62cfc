import type { Ref } from "react";
import type { StyleProp, ViewStyle } from "react-native";

export interface WebViewHandle {
  /** One page back or forward in the view's own history. */
  goBack(): void;
  goForward(): void;
}

export interface WebViewProps {
  /** A browser sends no `headers`. One without a value is not sent. */
  source: { uri: string; headers?: Record<string, string | undefined> } | { html: string };
  /** What the screen reader calls the page. */
  accessibilityLabel: string;
  ref?: Ref<WebViewHandle>;
  /** Share cookies with the app's requests; on when not given. */
  sharedCookiesEnabled?: boolean;
  cacheEnabled?: boolean;
  /**
   * Asked before each load that a page starts; false keeps the view where it is. A browser can only ask for the first
   * address, the source's.
   */
  onShouldLoad?: (url: string) => boolean;
  onLoadStart?: () => void;
  onLoadEnd?: () => void;
  /** What Android says when it saves a file that the page offers. */
  downloadingMessage: string;
  /** What it says when the member doesn't let it. */
  lackPermissionToDownloadMessage: string;
  /** A text that the page posted. */
  onMessage?: (data: string) => void;
  style?: StyleProp<ViewStyle>;
}
