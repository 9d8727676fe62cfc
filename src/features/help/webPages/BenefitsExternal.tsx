import { NavigableComponent } from "../../../app/base/NavigableComponent";
import { getMemberPlanType } from "../../../app/shared/memberContext";
import { SurveyEvents } from "../../../app/surveys";
import { InAppBrowser } from "../../common/browser";

/** The address whose key is part of the member's id. */
const findLink = (links: unknown, id = "") => Object.entries(Object(links)).find(([part]) => id.includes(part))?.[1];

/** The benefits of plans that tell of them on the web only. */
export class BenefitsExternal extends NavigableComponent {
  componentDidMount() {
    this.tagEvent(SurveyEvents.BENEFITS);
  }

  private getUrl() {
    const { benefitsDefault, combinedClassLink, combinedPlansLink, planSpecificLinks } = this.appContent.deeplinks;
    const { memberContext } = this.appState;
    const planType = getMemberPlanType(memberContext);
    const url =
      findLink(combinedClassLink, memberContext.classId) ??
      findLink(combinedPlansLink, memberContext.planId) ??
      (Object(planSpecificLinks)[planType ?? ""] || benefitsDefault);
    if (!url) this.logger.warn(`Could not open external benefits link for planType ${planType}`);
    return url;
  }

  render() {
    return <InAppBrowser url={this.getUrl()} useSMCookie={false} />;
  }
}
