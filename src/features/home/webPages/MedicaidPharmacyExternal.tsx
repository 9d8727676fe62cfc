import { NavigableComponent } from "../../../app/base/NavigableComponent";
import { InAppBrowserActions } from "../../../navigation/actions";
import { InAppBrowser } from "../../common/browser";

/** The pharmacy's web site, for plans without a pharmacy in the app. */
export class MedicaidPharmacyExternal extends NavigableComponent {
  protected backAction = InAppBrowserActions.BACK_TO_DASHBOARD_PRESSED;

  handleBack = () => this.navigate(this.backAction);

  render() {
    return <InAppBrowser goBack={this.handleBack} url={this.appContent.deeplinks.managePharmacy} />;
  }
}
