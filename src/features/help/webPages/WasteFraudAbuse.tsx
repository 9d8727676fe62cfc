import { BaseComponent } from "../../../app/base/BaseComponent";
import { InAppBrowser } from "../../common/browser";

/** Where to report waste, fraud and abuse. */
export class WasteFraudAbuse extends BaseComponent {
  render() {
    return <InAppBrowser url={this.appContent.deeplinks.wasteFraudAbuse} />;
  }
}
