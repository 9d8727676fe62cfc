import { LoadingViewModel, type LoadState } from "../../core/LoadingViewModel";
import { equalsIgnoringCase } from "../../utils/answers";
import { type BadgeLevels, toBadgeCategories } from "./toBadgeCategories";

interface State extends LoadState {
  badgeCategories: BadgeLevels[];
}

/** The levels of each kind of badge, and which of them the member has. */
export class AboutBadgesViewModel extends LoadingViewModel<State> {
  getInitialState(): State {
    return { badgeCategories: [], loading: true };
  }

  load() {
    return this.request(async () => {
      const content = await this.services.badgesContentService.getContent();
      const { achievements } = await this.services.badgesService.getBadges(content);
      return { badgeCategories: toBadgeCategories(content, achievements, this.engagement.config.getImage) };
    });
  }

  /** -1 when no category has the code. */
  getBadgeIndex(achievementId: string | undefined) {
    return this.state.badgeCategories.findIndex(({ code }) => equalsIgnoringCase(achievementId, code));
  }
}
