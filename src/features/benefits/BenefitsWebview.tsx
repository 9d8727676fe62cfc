import { NavigableComponent } from "../../app/base/NavigableComponent";
import { BenefitsActions } from "../../navigation/actions";
import { InAppBrowser, type InAppBrowserProps } from "../common/browser";

interface Props {
  route: { params?: Pick<InAppBrowserProps, "url" | "useSMCookie"> };
}

/** The plan's own page about the member's benefits. */
export class BenefitsWebview extends NavigableComponent<Props> {
  goBack = () => this.navigate(BenefitsActions.WEBVIEW_GO_BACK_PRESSED);

  render() {
    const { url, useSMCookie } = this.props.route.params ?? {};
    return <InAppBrowser goBack={this.goBack} url={url} useSMCookie={useSMCookie} />;
  }
}
