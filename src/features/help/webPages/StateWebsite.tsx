import { BaseComponent } from "../../../app/base/BaseComponent";
import type { MoreMenuColdActions, ScreenParams } from "../../../navigation/actions";
import { InAppBrowser } from "../../common/browser";

interface Props {
  route: { params?: ScreenParams<MoreMenuColdActions.VISIT_WEBSITE_PRESSED_SINGLE_STATE> };
}

/** The plan's web site, of the state that was chosen before. */
export class StateWebsite extends BaseComponent<Props> {
  render() {
    return <InAppBrowser url={this.props.route.params?.stateUrl ?? this.appContent.deeplinks.visitWebsite} />;
  }
}
