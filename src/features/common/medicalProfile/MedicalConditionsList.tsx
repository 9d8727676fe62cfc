import equal from "fast-deep-equal";
import { BaseComponent } from "../../../app/base/BaseComponent";
import { GET_MEDICAL_PROFILES, UPDATE_MEDICAL_PROFILE } from "../../../network/endpoints";
import type { MedicalProfile } from "../../../types";
import { type EditorOptions, MedicalConditionsListView } from "./MedicalConditionsListView";
import { openDraft, type ProfileDraft, toUpdateRequest } from "./profileDraft";

interface Props extends EditorOptions {
  /** False lets the member save a profile as it is. */
  mustCheckForChanges?: boolean;
  /** Called after a successful save. */
  onSubmitMedicalProfile: (profile: MedicalProfile) => void;
  /** The profile to show first; the first one unless given. */
  selectedMedicalProfile?: MedicalProfile;
}

interface State {
  /** Absent until the member edits the profile that shows. */
  edited?: ProfileDraft;
  hasLoadFailed: boolean;
  /** Absent until the member picks somebody else. */
  pickedIndex?: number;
}

/** The editor of the app state's medical profiles. It loads them when there is none to edit. */
export class MedicalConditionsList extends BaseComponent<Props, State> {
  state: State = { hasLoadFailed: false };

  componentDidMount() {
    if (!this.draft) this.load();
  }

  private get selectedIndex() {
    const { memberUid } = this.props.selectedMedicalProfile ?? {};
    const givenIndex = this.appState.medicalProfiles.findIndex((profile) => profile.memberUid === memberUid);
    return this.state.pickedIndex ?? Math.max(givenIndex, 0);
  }

  private get storedProfile(): MedicalProfile | undefined {
    return this.appState.medicalProfiles[this.selectedIndex];
  }

  private get draft() {
    return this.state.edited ?? openDraft(this.storedProfile);
  }

  private get canSave() {
    const { draft, storedProfile } = this;
    if (!draft?.areAllergiesAnswered) return false;
    if (this.props.mustCheckForChanges === false) return true;
    // None may leave the lists as they are, and still completes a new profile.
    return draft.isEdited && !(storedProfile?.isCompleted && equal(draft.profile, storedProfile));
  }

  private load = this.guarded(async () => {
    try {
      await this.appStateActions.medicalProfiles.setMedicalProfiles(await this.execute(GET_MEDICAL_PROFILES));
    } finally {
      this.setState({ hasLoadFailed: !this.draft });
    }
  });

  private onChange = (edited: ProfileDraft) => this.setState({ edited });

  private onSelectMember = (pickedIndex: number) => this.setState({ edited: undefined, pickedIndex });

  private onSavePressed = this.guarded(async () => {
    const { draft } = this;
    if (!draft) return;
    await this.execute(UPDATE_MEDICAL_PROFILE, { payload: toUpdateRequest(draft) });
    this.executeService(GET_MEDICAL_PROFILES, this.appStateActions.medicalProfiles.setMedicalProfiles);
    this.props.onSubmitMedicalProfile(draft.profile);
  });

  render() {
    const { mustCheckForChanges, onSubmitMedicalProfile, selectedMedicalProfile, ...options } = this.props;
    return (
      <MedicalConditionsListView
        {...options}
        draft={this.draft}
        hasLoadFailed={this.state.hasLoadFailed}
        isSaveButtonDisabled={!this.canSave}
        onChange={this.onChange}
        onPressRetry={this.load}
        onSavePressed={this.onSavePressed}
        onSelectMember={this.onSelectMember}
        profiles={this.appState.medicalProfiles}
        selectedIndex={this.selectedIndex}
      />
    );
  }
}
