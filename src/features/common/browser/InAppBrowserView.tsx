/*
 * Draws a bar with the ways back and forward, and below it the web page, or a text when there is
 * no address. The web view mounts only once a source is given; until then, and during each load, a
 * spinner lies over the page's area. Load events switch that spinner through the state, while the
 * bar's arrows reach the web view through a ref. Addresses the web view asks about pass a filter
 * that hands links of the phone to the system. In a frame, a line with a link to open the page
 * elsewhere is added.
 */
import { createRef } from "react";
import { ActivityIndicator, Pressable, View } from "react-native";
import { StyledComponent } from "../../../app/base/StyledComponent";
import { links } from "../../../platform/links";
import { isFramed, WebView, type WebViewHandle, type WebViewProps } from "../../../platform/webView";
import { BodyCopy, TextLink } from "../../../ui";
import { FlexFill } from "../../../ui/headers";
import { IconNames } from "../../../ui/theme/IconNames";
import { defaultStyle, type InAppBrowserStyleSchema } from "./InAppBrowser.style";

interface Props {
  goBack: () => void;
  onMessage?: WebViewProps["onMessage"];
  /** None while the page can't load yet. */
  source?: { headers?: Record<string, string | undefined>; uri: string };
  /** The page that was asked for; the source may lead there by a detour. */
  url?: string;
}

/** Links that belong to the phone. */
const NATIVE_LINK = /^(geo|maps|mailto|sms|tel|telprompt):/;

/** A page that never reports its end must not stay covered. In milliseconds. */
const LONGEST_LOAD = 15_000;

export class InAppBrowserView extends StyledComponent<Props, InAppBrowserStyleSchema, { isLoading: boolean }> {
  name = "InAppBrowser";
  defaultStyle = defaultStyle;
  /**
   * True from the start, so the spinner also covers the time before there is a source and thus no
   * load event.
   */
  state = { isLoading: true };
  /**
   * Empty until the web view has mounted, hence the optional calls in the bar: an arrow pressed
   * before that does nothing.
   */
  private webView = createRef<WebViewHandle>();

  private onLoadStart = () => {
    this.setState({ isLoading: true });
    setTimeout(this.onLoadEnd, LONGEST_LOAD);
  };

  private onLoadEnd = () => this.setState({ isLoading: false });

  /**
   * True lets the web view load the address, false keeps it on its page. The answer doesn't wait
   * for the phone: for "tel:8005550100" it is false at once, and a failure to open the link is
   * only logged.
   */
  private onShouldLoad = (url: string) => {
    if (!NATIVE_LINK.test(url)) return true;
    links.open(url).catch(() => this.logger.error(`Failed to open native link: ${url}`));
    return false;
  };

  /**
   * Opens the address that was asked for, not the source's, which may be the gateway and needs
   * headers that a link can't carry.
   */
  private openInBrowser = () => {
    links.open(this.props.url ?? "").catch((failure) => this.logger.warn("unable to open the browser", failure));
  };

  /**
   * There are two ways back here: the text link calls the owner's `goBack`, while the arrows move
   * through the web view's own history and leave the screen alone.
   */
  private renderNavBar() {
    const { back: backStyle, navBar } = this.style;
    const { accessibilityLabels, back } = this.labels.inAppBrowser.navBar;
    return (
      <View style={navBar}>
        <TextLink
          accessibilityLabel={accessibilityLabels.backLabel}
          onPress={this.props.goBack}
          style={{ textLink: backStyle }}
        >
          {back}
        </TextLink>
        <FlexFill />
        {this.renderArrow(IconNames.NAVIGATE_BACK, accessibilityLabels.backBrowser, () =>
          this.webView.current?.goBack(),
        )}
        {this.renderArrow(IconNames.LIST_ITEM_NAVIGATE_ICON, accessibilityLabels.forwardBrowser, () =>
          this.webView.current?.goForward(),
        )}
      </View>
    );
  }

  /**
   * The button holds nothing but an icon, so the label is all that a screen reader can say about
   * it.
   */
  private renderArrow(icon: IconNames, accessibilityLabel: string, onPress: () => void) {
    return (
      <Pressable
        accessibilityLabel={accessibilityLabel}
        accessibilityRole="button"
        onPress={onPress}
        style={this.style.arrowContainer}
      >
        {this.getIcon(icon, { style: this.style.arrow })}
      </Pressable>
    );
  }

  /** A browser doesn't tell when a page refuses its frame. */
  private renderWayOut() {
    const { content, link } = this.labels.inAppBrowser.notShowing;
    return (
      <View style={this.style.notShowingContainer}>
        <BodyCopy style={{ bodyCopy: this.style.notShowing }}>
          {this.formatLabel(
            content,
            <TextLink accessibilityRole="link" key="link" onPress={this.openInBrowser} smallText>
              {link}
            </TextLink>,
          )}
        </BodyCopy>
      </View>
    );
  }

  private renderPage() {
    const { onMessage, source, url } = this.props;
    const { loadingIndicator, page, unavailable } = this.style;
    const { download, unavailable: unavailableText } = this.labels.inAppBrowser;
    if (!url) return <BodyCopy style={{ bodyCopy: unavailable }}>{unavailableText}</BodyCopy>;
    return (
      <View style={page}>
        {source && (
          <WebView
            accessibilityLabel={url.split("/")[2] ?? url}
            cacheEnabled={false}
            downloadingMessage={download.started}
            lackPermissionToDownloadMessage={download.refused}
            onLoadEnd={this.onLoadEnd}
            onLoadStart={this.onLoadStart}
            onMessage={onMessage}
            onShouldLoad={this.onShouldLoad}
            ref={this.webView}
            sharedCookiesEnabled
            source={source}
            style={page}
          />
        )}
        {this.state.isLoading && (
          <View pointerEvents="none" style={[{ position: "absolute" }, loadingIndicator]}>
            <ActivityIndicator
              accessibilityLabel={this.labels.loadingIndicator.accessibilityLabel}
              color={this.appContext.colorSchema.loadingIndicatorColor}
              size="large"
            />
          </View>
        )}
      </View>
    );
  }

  /**
   * The way out needs an address to open, so it is left out without one. The explicit null
   * matters: `isFramed && url` alone could yield an empty string, and React Native doesn't accept
   * text directly inside a `View`.
   */
  render() {
    const { rootContainer } = this.style;
    return (
      <View style={rootContainer}>
        {this.renderNavBar()}
        {isFramed && this.props.url ? this.renderWayOut() : null}
        {this.renderPage()}
      </View>
    );
  }
}
