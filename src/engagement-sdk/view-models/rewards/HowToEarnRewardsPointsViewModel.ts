/*
 * Loads the programs that earn points and keeps them in the order of the selected sort option. The
 * labels come from the content where it has them, and otherwise from the app's own texts. A new
 * choice sorts the list already in the state, without another request.
 */
import { LoadingViewModel, type LoadState } from "../../core/LoadingViewModel";
import type { AboutRewards, RewardProgram } from "../../model/rewards/AboutRewards";
import type { SsoLink } from "../../model/SsoPayload";
import { openLink } from "./openLink";
import { sortLargestToSmallest, sortSmallestToLargest } from "./sorting";

interface SortOption {
  label: string;
  value: "ASC" | "DESC";
}

interface State extends LoadState, AboutRewards {
  selectedSortOption?: SortOption;
  sortOptions: SortOption[];
}

/** The programs that give points, by how many. */
export class HowToEarnRewardsPointsViewModel extends LoadingViewModel<State> {
  getInitialState(): State {
    return { loading: true, programs: [], sortOptions: [] };
  }

  load() {
    return this.request(async () => {
      const content = await this.services.rewardsContentService.getContent();
      const { lark, programs } = await this.services.rewardsService.getRewardsPrograms(content);
      // Later keys win: content that names just `descending` replaces that label and keeps the
      // app's `ascending`. Content without sort options changes nothing.
      const { ascending, descending } = {
        ...this.engagement.content.value.rewards.earnRewardsDollars.sortOptions,
        ...content.howToEarnRewardsPoints?.sortOptions,
      };
      // The first option is also the one selected after a load, so the order here decides the
      // default.
      const sortOptions: SortOption[] = [
        { label: descending, value: "DESC" },
        { label: ascending, value: "ASC" },
      ];
      return { lark, programs: sort(sortOptions[0], programs), selectedSortOption: sortOptions[0], sortOptions };
    });
  }

  onSelectSortOption(option: SortOption) {
    this.setState({ programs: sort(option, this.state.programs), selectedSortOption: option });
  }

  onProgramActionPress(link: SsoLink | undefined) {
    openLink(this.engagement, link);
  }
}

/**
 * The sorters may work in place, so they get a copy, and neither the service's answer nor the
 * state is reordered. With "DESC", totals of 50, 200 and 100 come out as 200, 100, 50.
 */
const sort = ({ value }: SortOption, programs: RewardProgram[]) =>
  (value === "DESC" ? sortLargestToSmallest : sortSmallestToLargest)([...programs], ({ totalPoints }) => totalPoints);
