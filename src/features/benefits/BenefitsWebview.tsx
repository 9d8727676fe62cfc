/*
 * Shows the address from the route's params in the in-app browser, and turns the browser's way
 * back into a navigation action.
 */
import { NavigableComponent } from "../../app/base/NavigableComponent";
import { BenefitsActions, type ScreenParams } from "../../navigation/actions";
import { InAppBrowser } from "../common/browser";

interface Props {
  route: { params?: ScreenParams<BenefitsActions.BENEFITS_WEBVIEW_PRESSED> };
}

/** The plan's own page about the member's benefits. */
export class BenefitsWebview extends NavigableComponent<Props> {
  goBack = () => this.navigate(BenefitsActions.WEBVIEW_GO_BACK_PRESSED);

  render() {
    // Without params both values are undefined, and the browser is still rendered.
    const { url, useSMCookie } = this.props.route.params ?? {};
    return <InAppBrowser goBack={this.goBack} url={url} useSMCookie={useSMCookie} />;
  }
}
