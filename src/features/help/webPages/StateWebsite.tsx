import { BaseComponent } from "../../../app/base/BaseComponent";
import { InAppBrowser } from "../../common/browser";

interface Props {
  route: { params?: { stateUrl?: string } };
}

/** The plan's web site, of the state that was chosen before. */
export class StateWebsite extends BaseComponent<Props> {
  render() {
    return <InAppBrowser url={this.props.route.params?.stateUrl ?? this.appContent.deeplinks.visitWebsite} />;
  }
}
