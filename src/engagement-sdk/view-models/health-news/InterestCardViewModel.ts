import { LoadingViewModel, type LoadState } from "../../core/LoadingViewModel";
import type { InterestContent, InterestType } from "../../model/interests";
import { recordsOf } from "../../utils/answers";
import { describeFailure } from "../../utils/describeFailure";

export interface InterestItem extends InterestContent {
  isSelected: boolean;
  /** Its group in the member's record; empty when that doesn't list it. */
  type: string;
}

interface State extends LoadState {
  /** The codes that are selected while the member edits; absent at other times. */
  draft?: string[];
  /** `error` is that of a save: loading again wouldn't mend it. */
  hasSaveFailed?: boolean;
  /** All that can be chosen, as they are stored. */
  interests: InterestItem[];
}

export class InterestCardViewModel extends LoadingViewModel<State> {
  private isSaving = false;

  getInitialState(): State {
    return { interests: [], loading: true };
  }

  get editMode() {
    return this.state.draft !== undefined;
  }

  /** All interests while the member edits, else the chosen ones. */
  getInterestsToDisplay(): InterestItem[] {
    const { draft, interests } = this.state;
    if (!draft) return interests.filter(({ isSelected }) => isSelected);
    return interests.map((item) => ({ ...item, isSelected: draft.includes(item.code) }));
  }

  async load() {
    // Until a save has ended, the service still holds the old choice.
    if (this.isSaving) return;
    const ask = async () => {
      const content = await this.services.interestsContentService.getInterestsContent().catch(unlessNotFound);
      const record = await this.services.interestsService.getInterests(content).catch(unlessNotFound);
      const interests = recordsOf(content?.interests).map((each) => toItem(each, record?.interestTypes ?? []));
      // Editing that began without the stored choice must not start from an empty one.
      const isBlindDraft = this.editMode && !this.state.interests.length;
      return isBlindDraft ? { draft: selectedCodes(interests), interests } : { interests };
    };
    await this.request(ask, { meanwhile: { hasSaveFailed: false } });
  }

  setEditMode(isOn: boolean) {
    const { error, hasSaveFailed, interests } = this.state;
    this.setState({
      draft: isOn ? selectedCodes(interests) : undefined,
      error: hasSaveFailed ? undefined : error,
      hasSaveFailed: false,
    });
  }

  toggleSelectionState({ code }: InterestItem) {
    const { draft } = this.state;
    if (draft)
      this.setState({ draft: draft.includes(code) ? draft.filter((each) => each !== code) : [...draft, code] });
  }

  /** Shows the new choice at once, and goes back to editing it if it can't be stored. */
  async saveSelection() {
    if (!this.editMode) return;
    const { draft, interests: before } = this.state;
    const interests = this.getInterestsToDisplay();
    const store = async () => {
      await this.services.interestsService.updateInterests({ hasAnswered: true, interestTypes: toGroups(interests) });
      return {};
    };
    this.isSaving = true;
    await this.request(store, {
      afterFailure: { draft, hasSaveFailed: true, interests: before },
      meanwhile: { draft: undefined, hasSaveFailed: false, interests },
    });
    this.isSaving = false;
  }
}

/** A member who has never chosen has no record. */
function unlessNotFound(error: unknown): undefined {
  const { code, status } = describeFailure(error);
  if (status !== 404 && !code?.includes("404")) throw error;
}

const selectedCodes = (items: InterestItem[]) => items.filter(({ isSelected }) => isSelected).map(({ code }) => code);

function toItem(content: InterestContent, groups: InterestType[]): InterestItem {
  const findIn = (group?: InterestType) => group?.interests.find(({ code }) => code === content.code);
  const group = groups.find(findIn);
  return { ...content, isSelected: Boolean(findIn(group)?.isSelected), type: group?.type ?? "" };
}

const toGroups = (items: InterestItem[]): InterestType[] =>
  [...new Set(items.map(({ type }) => type))]
    .map((type) => ({
      interests: selectedCodes(items.filter((item) => item.type === type)).map((code) => ({ code })),
      type,
    }))
    .filter(({ interests }) => interests.length);
