import { NavigableComponent } from "../../../app/base/NavigableComponent";
import { InAppBrowser } from "../../common/browser";

/** The plan's web site, of the state that was chosen before. */
export class StateWebsite extends NavigableComponent {
  render() {
    return (
      <InAppBrowser url={this.getNavigationParams<string>("stateUrl") ?? this.appContent.deeplinks.visitWebsite} />
    );
  }
}
