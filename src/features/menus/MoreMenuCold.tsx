/*
 * Feeds the shared menu with the sections for visitors; it passes no title, so there is no banner,
 * and an omitted `showAppVersion` leaves the version visible.
 */
import { BaseComponent } from "../../app/base/BaseComponent";
import { getColdSections } from "./getColdSections";
import { MoreMenu } from "./MoreMenu";

/** What is open to everybody, signed in or not. */
export class MoreMenuCold extends BaseComponent<{ showAppVersion?: boolean }> {
  render() {
    const { appContent, features, labels } = this;
    return (
      <MoreMenu
        adobeFeatureName="MoreMenuCold"
        sections={getColdSections(features, labels, appContent.deeplinks)}
        showAppVersion={this.props.showAppVersion}
      />
    );
  }
}
