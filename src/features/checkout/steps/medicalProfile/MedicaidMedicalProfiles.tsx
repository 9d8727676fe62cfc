import { View } from "react-native";
import { BaseComponent } from "../../../../app/base/BaseComponent";
import { GET_MEDICAL_PROFILES, UPDATE_MEDICAL_PROFILE } from "../../../../network/endpoints";
import {
  ConditionAccordions,
  canSaveDraft,
  type ProfileDraft,
  ProfileNotLoaded,
  startDraft,
  toUpdateRequest,
  UnlistedConditionsNote,
} from "../../../common/medicalProfile";
import type { StepProps } from "../StepProps";
import { StepTitle } from "../StepTitle";

interface State {
  /** Absent until the profile has been read: saving replaces the stored allergies and conditions. */
  draft?: ProfileDraft;
  hasLoadFailed: boolean;
}

const lists = { marginTop: 20 };

/** The step on which the member completes their allergies and health conditions. Next saves them. */
export class MedicaidMedicalProfiles extends BaseComponent<StepProps, State> {
  state: State = { hasLoadFailed: false };

  componentDidMount() {
    this.props.setOnPressNext(this.save);
    this.load();
  }

  private load = this.guarded(async () => {
    try {
      const [profile] = await this.execute(GET_MEDICAL_PROFILES);
      this.onChange(startDraft(profile));
    } catch {
      this.setState({ hasLoadFailed: true });
    }
  });

  private onChange = (draft: ProfileDraft) => {
    this.setState({ draft, hasLoadFailed: false });
    this.props.onDisabledContinue(!draft.profile.isCompleted && !canSaveDraft(draft));
  };

  private save = async () => {
    const { draft } = this.state;
    if (!draft) return false;
    await this.execute(UPDATE_MEDICAL_PROFILE, { payload: toUpdateRequest(draft) });
    return true;
  };

  render() {
    const { draft, hasLoadFailed } = this.state;
    return (
      <>
        <StepTitle title={this.labels.profile.medicalProfile.header}>
          <UnlistedConditionsNote />
          {hasLoadFailed && <ProfileNotLoaded onPressRetry={this.load} />}
        </StepTitle>
        {draft && (
          <View style={lists}>
            <ConditionAccordions draft={draft} onChange={this.onChange} />
          </View>
        )}
      </>
    );
  }
}
