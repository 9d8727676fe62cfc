import { BaseComponent } from "../../app/base/BaseComponent";
import { getHotSections } from "./getHotSections";
import { MoreMenu } from "./MoreMenu";

/** All that a member can reach beside the tabs. */
export class MoreMenuHot extends BaseComponent {
  render() {
    const { appContent, features, labels } = this;
    return (
      <MoreMenu sections={getHotSections(features, labels, appContent.deeplinks)} title={labels.moreMenuHot.title} />
    );
  }
}
