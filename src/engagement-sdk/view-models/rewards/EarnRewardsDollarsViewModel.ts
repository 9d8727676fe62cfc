/*
 * Loads the reward content and the incentives, and reshapes the answer into earned amount, cap,
 * remaining ways to earn and whether a key activity is pending. An answer that says there are no
 * programs counts as an empty list, while other failures pass on to `request`. After a reported
 * activity a banner is shown, and once its time is up the incentives are fetched anew. The
 * remaining methods read the loaded state to pick tags and links.
 */
import { BannerAlertMessage } from "../../../components";
import { LoadingViewModel, type LoadState } from "../../core/LoadingViewModel";
import { EngagementRoutes } from "../../core/navigation/EngagementRoutes";
import { EngagementFeatures } from "../../model/EngagementFeatures";
import type { BexIncentives, BexProgram } from "../../model/rewards/incentives";
import type { RewardsCmsDocument } from "../../model/rewards/RewardsCmsDocument";
import type { SsoLink } from "../../model/SsoPayload";
import { describeFailure } from "../../utils/describeFailure";
import { findActionLink, findPendingGatekeeper, findTag, toWaysToEarn } from "./incentiveRules";
import { openLink } from "./openLink";

/**
 * The omitted fields come back under other names, set by `toState`; the rest is partial because
 * nothing is known before the first load.
 */
interface State extends LoadState, Partial<Omit<BexIncentives, "dollarAmountCap" | "earnedDollarAmount" | "programs">> {
  bannerAlertMessage?: BannerAlertMessage;
  cmsContent?: RewardsCmsDocument;
  earnedAmount?: number;
  incentives: BexProgram[];
  pendingGatekeeper?: boolean;
  /** The most that the period allows. */
  totalAmout?: number;
}

/**
 * Failure codes that mean the member has no programs, which `load` treats as an empty result.
 */
const withoutPrograms = ["bexincentives.404", "engage.bexincentives.404"];

/** What the member has earned and can still earn. Serves "Earn Rewards Dollars" and "My Rewards". */
export class EarnRewardsDollarsViewModel extends LoadingViewModel<State> {
  getInitialState(): State {
    return { incentives: [], loading: true };
  }

  get isVitalPerksEnabled() {
    // Just an explicit false turns it off; before the load the value is undefined and counts as
    // enabled.
    return this.state.vitalPerksEnrolled !== false;
  }

  /** The service keeps its answer; `force` asks the server anew. */
  load(force = false) {
    return this.request(async () => {
      const cmsContent = await this.services.rewardsContentService.getContent();
      try {
        // The two undefined arguments hold the places of the optional ones in front of `force`.
        const answer = await this.services.bexService.getBexIncentives(cmsContent, undefined, undefined, force);
        return { ...toState(answer), cmsContent };
      } catch (failure) {
        // A failure without a code becomes an empty text, which isn't in the list, so it is thrown
        // on.
        if (!withoutPrograms.includes(describeFailure(failure).code ?? "")) throw failure;
        return { cmsContent, incentives: [] };
      }
    });
  }

  reload() {
    // Takes the banner away at once, before the new answer arrives.
    this.setState({ bannerAlertMessage: undefined });
    return this.load(true);
  }

  /** Confirms a reported activity, and afterwards asks what it has earned. */
  setBannerMessage(title: string, label = "") {
    const accessibilityLabel = `${label} ${title}`.trim();
    this.setState({ bannerAlertMessage: new BannerAlertMessage({ accessibilityLabel, title }) });
    // The wait matches the banner's default duration, so the reload that clears it doesn't cut it
    // short. Each call starts a timer of its own.
    setTimeout(() => this.reload(), BannerAlertMessage.defaultDurationMS);
  }

  /** Whether the key activity still stands between the member and the dollars. */
  isShowKeyActivity() {
    return this.isOn(EngagementFeatures.VODU_REWARDS_GATEKEEPER) && Boolean(this.state.pendingGatekeeper);
  }

  getEventTag(activityCode: string | undefined) {
    return findTag(this.state.cmsContent?.myRewards?.tags, activityCode);
  }

  onViewActivityPress(benefitType?: string) {
    this.navigate(EngagementRoutes.REWARDS_DOLLARS_ACTIVITIES, { params: { benefitType } });
  }

  onProgramActionPress(link: SsoLink | undefined) {
    openLink(this.engagement, link);
  }

  onManageBenefitRewardsPress() {
    const { cmsContent, valueAddedBenefits } = this.state;
    // The first benefit alone decides which link opens.
    openLink(this.engagement, findActionLink(cmsContent, valueAddedBenefits?.[0]?.actionType));
  }

  onManageDollarRewardsPress() {
    openLink(this.engagement, this.state.cmsContent?.rewardsSso);
  }
}

/**
 * The pending key activity is looked up in the full list of programs, so it is found even when a
 * member who isn't enrolled gets no incentives. Missing amounts become 0.
 */
const toState = ({ dollarAmountCap, earnedDollarAmount, programs, ...rest }: BexIncentives): Partial<State> => ({
  ...rest,
  earnedAmount: earnedDollarAmount ?? 0,
  incentives: rest.vitalPerksEnrolled === false ? [] : toWaysToEarn(programs),
  pendingGatekeeper: Boolean(findPendingGatekeeper(programs)),
  totalAmout: dollarAmountCap ?? 0,
});
