/*
 * Opens the benefits page that fits the member's class, plan or plan type in the in-app browser,
 * and tags the visit for surveys once on mounting.
 */
import { NavigableComponent } from "../../../app/base/NavigableComponent";
import { getMemberPlanType } from "../../../app/shared/memberContext";
import { SurveyEvents } from "../../../app/surveys";
import { InAppBrowser } from "../../common/browser";
import { getBenefitsLink } from "./getBenefitsLink";

/** The benefits of plans that tell of them on the web only. */
export class BenefitsExternal extends NavigableComponent {
  componentDidMount() {
    this.tagEvent(SurveyEvents.BENEFITS);
  }

  /**
   * A missing address is logged with the plan type, yet still returned, so the browser is rendered
   * either way.
   */
  private getUrl() {
    const { memberContext } = this.appState;
    const url = getBenefitsLink(this.appContent.deeplinks, memberContext);
    if (!url) {
      this.logger.warn(`Could not open external benefits link for planType ${getMemberPlanType(memberContext)}`);
    }
    return url;
  }

  render() {
    return <InAppBrowser url={this.getUrl()} useSMCookie={false} />;
  }
}
