/*
 * Loads the guidelines' content and holds the gender and age range chosen from it. A load puts
 * both choices back to their defaults and raises a counter, so that a screen can tell a reset from
 * an ordinary change.
 */
import { LoadingViewModel, type LoadState } from "../../core/LoadingViewModel";
import type { PhgContent } from "../../model/programs/PhgContent";
import { textsOf } from "../../utils/answers";

type Gender = "Female" | "Male";

interface AgeRange {
  label: string;
  value: string;
}

interface State extends LoadState {
  ageRanges: AgeRange[];
  cmsContent?: PhgContent;
  /** Counts the times that the choices were reset. */
  resets: number;
  selectedAgeRange?: AgeRange;
  selectedGender: Gender;
}

/** Serves the three screens of the preventive health guidelines. */
export class PhgProgramViewModel extends LoadingViewModel<State> {
  getInitialState(): State {
    return { ageRanges: [], loading: true, resets: 0, selectedGender: "Female" };
  }

  /** Also resets the choices. */
  load() {
    return this.request(async () => {
      const cmsContent = await this.services.phgContentService.getContent();
      // The text of a range serves as both its label and its value.
      const ageRanges = textsOf(cmsContent.ageRanges).map((range) => ({ label: range, value: range }));
      // Read after the content has arrived, so the count builds on the state of that moment.
      const resets = this.state.resets + 1;
      // An empty list of ranges leaves no age range selected.
      return { ageRanges, cmsContent, resets, selectedAgeRange: ageRanges[0], selectedGender: "Female" };
    });
  }

  onPressGender(selectedGender: Gender) {
    this.setState({ selectedGender });
  }

  onPressAge(selectedAgeRange: AgeRange) {
    this.setState({ selectedAgeRange });
  }
}
