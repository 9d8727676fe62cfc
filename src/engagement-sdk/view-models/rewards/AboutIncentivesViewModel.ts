/*
 * Turns incentive programs into reward items and orders them by their dollar amount. The sort
 * options carry their own sorting function, so `load` and `onSelectSortOption` just run the
 * selected one. The amount is kept as display text, and the sorting reads the number back out of
 * it.
 */
import { LoadingViewModel, type LoadState } from "../../core/LoadingViewModel";
import type { BexProgram } from "../../model/rewards/incentives";
import { formatDottedDate } from "../../utils/dates";
import { isCompleted } from "./incentiveRules";
import { RewardItemType, type RewardListItem } from "./RewardListItem";
import { sortLargestToSmallest, sortSmallestToLargest } from "./sorting";

export interface IncentiveSortOption {
  label: string;
  /** Sorts in place. */
  value: (items: RewardListItem[]) => RewardListItem[];
}

interface State extends LoadState {
  rewardItems: RewardListItem[];
  selectedSortOption: IncentiveSortOption;
}

/**
 * Drops the dollar sign that `toItem` puts in front: "$150" gives 150. A bare "$", or text that
 * isn't a plain number, counts as 0.
 */
const dollarsOf = ({ rewardData }: RewardListItem) => Number(rewardData.amount?.slice(1)) || 0;

/** All programs, by their worth. For a host's own screen: the stack has none. */
export class AboutIncentivesViewModel extends LoadingViewModel<State> {
  /**
   * Must stay above the sort options, whose labels read it while the fields are being set up.
   */
  private readonly texts = this.engagement.content.value.rewards.aboutIncentives;

  readonly HIGH_SORT_VALUE: IncentiveSortOption = {
    label: this.texts.sortHighLow,
    value: (items) => sortLargestToSmallest(items, dollarsOf),
  };
  readonly LOW_SORT_VALUE: IncentiveSortOption = {
    label: this.texts.sortLowHigh,
    value: (items) => sortSmallestToLargest(items, dollarsOf),
  };
  readonly sortOptions = [this.HIGH_SORT_VALUE, this.LOW_SORT_VALUE];

  getInitialState(): State {
    // Reads a field of this class, so it has to run after the field initialisers.
    return { rewardItems: [], selectedSortOption: this.HIGH_SORT_VALUE };
  }

  load() {
    return this.request(async () => {
      const content = await this.services.rewardsContentService.getContent();
      const { programs } = await this.services.bexService.getBexIncentives(content);
      // `map` makes a new array, so sorting in place leaves the service's answer alone.
      return { rewardItems: this.state.selectedSortOption.value(programs.map((program) => this.toItem(program))) };
    });
  }

  onSelectSortOption(option: IncentiveSortOption) {
    // Compared by identity: an equal-looking option that isn't one of `sortOptions` counts as a
    // change.
    if (option === this.state.selectedSortOption) return;
    // The copy keeps the in-place sort from reordering the array that the current state holds.
    this.setState({ rewardItems: option.value([...this.state.rewardItems]), selectedSortOption: option });
  }

  private toItem(program: BexProgram): RewardListItem {
    const { actionText, completionDate, description, dollarAmount, frequency, title } = program;
    // Trimming removes the space after the word when the date comes out empty.
    const alreadyEarned = isCompleted(program)
      ? `${this.texts.completed} ${formatDottedDate(completionDate)}`.trim()
      : undefined;
    return {
      buttonText: actionText,
      description,
      rewardData: { alreadyEarned, amount: `$${dollarAmount ?? ""}`, frequency },
      title,
      type: RewardItemType.MONETARY,
    };
  }
}
