import equal from "fast-deep-equal";
import { NavigableComponent } from "../../../app/base/NavigableComponent";
import { EnvironmentConfig } from "../../../app/config/EnvironmentConfig";
import { isOnDomain, isSessionHost } from "../../../app/shared/sessionHosts";
import type { Deeplinks } from "../../../network/content/AppContent";
import { http } from "../../../platform/http";
import { isFramed } from "../../../platform/webView";
import { StateLob } from "../../../types";
import { InAppBrowserView } from "./InAppBrowserView";

/** Where the gateway signs a member in to a portal. */
const BOOTSTRAP_PATH = "public/auth/bootstrap";

const { baseUrl, webDomains } = EnvironmentConfig;
const { bostrel, halvik, zelbrona } = webDomains.portals;
const portalDomains = Object.values(webDomains.portals);

const portalDomainByState: { [state in StateLob]?: string } = {
  [StateLob.GA]: zelbrona,
  [StateLob.IA]: zelbrona,
  [StateLob.MD]: zelbrona,
  [StateLob.NJ]: zelbrona,
  [StateLob.NY]: halvik,
  [StateLob.TN]: zelbrona,
  [StateLob.TX]: zelbrona,
  [StateLob.WA]: zelbrona,
  [StateLob.WV]: bostrel,
};

export interface InAppBrowserProps {
  /** Only pages of the member portals start at the gateway; without it every page does. */
  checkForPortalDeeplink?: boolean;
  goBack?: () => void;
  /** A text that the page posted. */
  onMessage?: (data: string) => void;
  /** As the content names it. Anything but a text counts as none. */
  url?: Deeplinks[string];
  /** Pages of the plan know the member. */
  useSMCookie?: boolean;
}

interface WebSource {
  headers?: Record<string, string | undefined>;
  uri: string;
}

/** A web page inside the app. Pages of the plan's own hosts get the member's session, all others load without. */
export class InAppBrowser extends NavigableComponent<InAppBrowserProps, { isReady: boolean }> {
  static defaultProps = { checkForPortalDeeplink: true, useSMCookie: true };
  state = { isReady: false };
  private asked?: unknown[];
  private source?: WebSource;

  componentDidMount() {
    // What an earlier member's pages have left behind must be gone before this one loads.
    const goOn = () => this.setState({ isReady: true });
    http.resetCookies().then(goOn, goOn);
  }

  private get url() {
    const { url } = this.props;
    return typeof url === "string" ? url : "";
  }

  /** The same record until another page is asked for: the web view loads each new one. */
  private getSource() {
    const { checkForPortalDeeplink, useSMCookie } = this.props;
    const asked = [checkForPortalDeeplink, this.url, useSMCookie];
    if (!this.source || !equal(asked, this.asked)) this.source = this.getWebViewSource();
    this.asked = asked;
    return this.source;
  }

  getWebViewSource(): WebSource {
    const { url } = this;
    if (!url) return { uri: "" };
    this.logger.info("opening web page: ", url.split(/[?#]/)[0]);
    if (isFramed) return { uri: url };
    if (this.props.checkForPortalDeeplink && !this.isPortalDeeplink(url)) {
      const session = this.getCookie(url);
      return { headers: { Cookie: session, "Set-Cookie": session }, uri: url };
    }
    const uri = this.replaceDomain(baseUrl + BOOTSTRAP_PATH);
    return { headers: { portalUrl: url, "zuv-smsession": this.getCookie(uri) }, uri };
  }

  /** The member's session, if the address may have it. */
  private getCookie(address: string) {
    if (!this.props.useSMCookie || !isSessionHost(address)) return undefined;
    return this.appContext.getSessionHandler().siteminderSession;
  }

  isPortalDeeplink(url: string) {
    return isOnDomain(url, portalDomains);
  }

  /** The gateway's address on the portal of the member's state, for cookies that the portal can read. */
  replaceDomain(url: string) {
    const portal = portalDomainByState[this.appState.memberContext.stateLob as StateLob];
    if (!portal) {
      this.logger.warn("no relevant domain found for webviw url");
      return url;
    }
    const adjusted = url.replace(webDomains.corporate, portal);
    this.logger.info("adjusted webview url: ", adjusted);
    return adjusted;
  }

  goBack = () => {
    this.navigateBack();
  };

  render() {
    const { goBack = this.goBack, onMessage, style } = this.props;
    const Override = this.appContext.getComponentOverride("InAppBrowser");
    if (Override) return <Override {...this.props} />;
    return (
      <InAppBrowserView
        goBack={goBack}
        onMessage={onMessage}
        source={this.state.isReady ? this.getSource() : undefined}
        style={style}
        url={this.url}
      />
    );
  }
}
