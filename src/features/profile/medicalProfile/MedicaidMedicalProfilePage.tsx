/*
 * Loads the member's medical profile into a draft, lets the view edit it and sends it back on
 * Save. The view gets the whole state plus the handlers, so this class holds the data and the
 * requests but no layout.
 */
import { NavigableComponent } from "../../../app/base/NavigableComponent";
import { GET_MEDICAL_PROFILES, UPDATE_MEDICAL_PROFILE } from "../../../network/endpoints";
import { openDraft, type ProfileDraft, toUpdateRequest } from "../../common/medicalProfile";
import { MedicaidMedicalProfilePageView } from "./MedicaidMedicalProfilePageView";

interface State {
  /** Absent until a profile has been loaded. */
  draft?: ProfileDraft;
  hasLoadFailed: boolean;
  isSaved: boolean;
}

/** The allergies and health conditions that the pharmacy must know of. */
export class MedicaidMedicalProfilePage extends NavigableComponent<object, State> {
  state: State = { hasLoadFailed: false, isSaved: false };

  componentDidMount() {
    this.loadMedicalProfiles();
  }

  private loadMedicalProfiles = this.guarded(async () => {
    // A failed request is turned into an empty list, so it ends like an answer without profiles:
    // profile is undefined. Of several profiles, the first is used.
    const [profile] = await this.execute(GET_MEDICAL_PROFILES).catch(() => []);
    const draft = openDraft(profile);
    // A retry that brings a draft also clears the earlier failure.
    this.setState({ draft, hasLoadFailed: !draft });
  });

  private onChange = (draft: ProfileDraft) => this.setState({ draft });

  private onSavePressed = this.guarded(async () => {
    const { draft } = this.state;
    // Without a loaded profile there is nothing to send.
    if (!draft) return;
    this.onDismissSuccess();
    await this.execute(UPDATE_MEDICAL_PROFILE, { payload: toUpdateRequest(draft) });
    // Reached only after the update succeeds; a failed one leaves the draft in place for another
    // try.
    this.setState({ isSaved: true });
  });

  private onCancelPressed = () => this.navigateBack();

  private onDismissSuccess = () => this.setState({ isSaved: false });

  render() {
    return (
      <MedicaidMedicalProfilePageView
        {...this.state}
        onCancelPressed={this.onCancelPressed}
        onChange={this.onChange}
        onDismissSuccess={this.onDismissSuccess}
        onPressRetry={this.loadMedicalProfiles}
        onSavePressed={this.onSavePressed}
      />
    );
  }
}
