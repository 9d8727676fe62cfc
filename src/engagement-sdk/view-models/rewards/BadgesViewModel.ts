/*
 * Loads the member's achievements and leads from them to the screen about badges, either at one
 * badge or in general.
 */
import { LoadingViewModel, type LoadState } from "../../core/LoadingViewModel";
import { EngagementRoutes } from "../../core/navigation/EngagementRoutes";
import type { Achievement } from "../../model/rewards/badges";

interface State extends LoadState {
  badges: Achievement[];
}

/** How far the member is with each kind of badge. */
export class BadgesViewModel extends LoadingViewModel<State> {
  getInitialState(): State {
    return { badges: [], loading: true };
  }

  load() {
    return this.request(async () => {
      // The content comes first because the badge service takes it as an argument.
      const content = await this.services.badgesContentService.getContent();
      const { achievements } = await this.services.badgesService.getBadges(content);
      return { badges: achievements };
    });
  }

  onPressBadge(achievementId: string) {
    // The id travels as a route parameter, in the form that `getBadgeIndex` of
    // `AboutBadgesViewModel` looks up.
    this.navigate(EngagementRoutes.BADGES_ABOUT, { params: { achievementId } });
  }

  onPressViewBadges() {
    this.navigate(EngagementRoutes.BADGES_ABOUT);
  }
}
