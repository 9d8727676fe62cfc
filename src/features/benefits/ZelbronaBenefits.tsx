/*
 * Connects the member's context, the features and the labels to the benefits view, and asks for
 * the benefits survey once on mount. The texts are chosen on each render, but the address of the
 * full page only when the link is pressed.
 */
import { NavigableComponent } from "../../app/base/NavigableComponent";
import { SurveyEvents } from "../../app/surveys";
import { BenefitsActions } from "../../navigation/actions";
import { BenefitsView } from "./BenefitsView";
import { BenefitType, getBenefitTexts } from "./benefitTexts";

/**
 * Decides the order on the page; getBenefitTexts drops the types that are switched off and keeps
 * the rest in this order.
 */
const pageOrder = [BenefitType.MEDICAL, BenefitType.PHARMACY, BenefitType.DENTAL, BenefitType.VISION];

/** What the member's plan covers, in a few sentences, and the way to all of it. */
export class ZelbronaBenefits extends NavigableComponent {
  componentDidMount() {
    this.launchSurvey(SurveyEvents.BENEFITS);
  }

  /** The page of the member's plan, else that of their state. */
  private getBenefitsUrl() {
    const { stateLob, stateSpecificContext } = this.appState.memberContext;
    const planType = stateSpecificContext?.zelbronaPlanType;
    // Object(undefined) is an empty object, so missing links give an undefined address and not an
    // exception.
    const links = Object(this.appContent.deeplinks.planSpecificLinks) as Record<string, string | undefined>;
    const url = planType && links[planType];
    // An empty link counts as missing: with HAWK_I set to "" a member in Iowa gets the link under
    // IA_UNKNOWN.
    if (url) {
      this.logger.info(`navigating to benefits URL ${url}`);
      return url;
    }
    this.logger.warn(`no benefits URL for state: ${stateLob}, plan: ${planType}. defaulting to state level`);
    return links[`${stateLob}_UNKNOWN`];
  }

  onPressBenefitsWebview = () =>
    this.navigate(BenefitsActions.BENEFITS_WEBVIEW_PRESSED, { url: this.getBenefitsUrl(), useSMCookie: false });

  render() {
    const { appState, features, labels } = this;
    return (
      <BenefitsView
        benefits={getBenefitTexts(pageOrder, labels.benefits.mainPage, appState.memberContext, features)}
        onPressBenefitsWebview={this.onPressBenefitsWebview}
      />
    );
  }
}
