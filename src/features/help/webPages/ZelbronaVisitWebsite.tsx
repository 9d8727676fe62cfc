import { BaseComponent } from "../../../app/base/BaseComponent";
import { MoreMenuColdActions } from "../../../navigation/actions";
import type { MenuPagesItem } from "../../../ui/menuPages";
import { IconNames } from "../../../ui/theme/IconNames";
import { TitledMenu } from "../../common/TitledMenu";

/** The states by the content's link to their web site. Their names are the same in both languages. */
const states = {
  visitWebsiteGa: "Georgia",
  visitWebsiteIa: "Iowa",
  visitWebsiteMd: "Maryland",
  visitWebsiteNj: "New Jersey",
  visitWebsiteTn: "Tennessee",
  visitWebsiteTx: "Texas",
  visitWebsiteWa: "Washington",
};

/** Leads to the plan's web site of each state. */
export class ZelbronaVisitWebsite extends BaseComponent {
  private get menuItems() {
    const { deeplinks } = this.appContent;
    return Object.entries(states).map(
      ([link, text]): MenuPagesItem => ({
        action: MoreMenuColdActions.VISIT_WEBSITE_PRESSED_SINGLE_STATE,
        iconRight: IconNames.EXTERNAL_LINK,
        param: { stateUrl: deeplinks[link] },
        text,
      }),
    );
  }

  render() {
    const { subTitle, title } = this.labels.visitWebsite;
    return <TitledMenu className="VisitWebsite" menuItems={this.menuItems} subtitle={subTitle} title={title} />;
  }
}
