/*
 * Finds the key activity that the member still has to do and keeps it with its link at hand. The
 * content is loaded first, since the request for incentives needs it.
 */
import { LoadingViewModel, type LoadState } from "../../core/LoadingViewModel";
import type { BexProgram } from "../../model/rewards/incentives";
import type { RewardsCmsDocument } from "../../model/rewards/RewardsCmsDocument";
import type { SsoLink } from "../../model/SsoPayload";
import { findPendingGatekeeper } from "./incentiveRules";
import { openLink } from "./openLink";

interface State extends LoadState {
  cmsContent?: RewardsCmsDocument;
  /** None once it is done. */
  gatekeeperProgram?: BexProgram;
  ssoConfig?: SsoLink;
}

/**
 * Sent along with the content when the incentives are asked for.
 */
const GATEKEEPER_CARD = "GC";

/** The key activity, which unlocks the member's rewards. */
export class GatekeeperViewModel extends LoadingViewModel<State> {
  getInitialState(): State {
    return { loading: true };
  }

  load() {
    return this.request(async () => {
      const cmsContent = await this.services.rewardsContentService.getContent();
      const { programs } = await this.services.bexService.getBexIncentives(cmsContent, GATEKEEPER_CARD);
      const gatekeeperProgram = findPendingGatekeeper(programs);
      // The link is lifted out of the program for direct use; with no pending activity both it and
      // the program are undefined.
      return { cmsContent, gatekeeperProgram, ssoConfig: gatekeeperProgram?.rewardData.ssoConfig };
    });
  }

  onGatekeeperProgramPress(link: SsoLink) {
    openLink(this.engagement, link);
  }
}
