/*
 * Reads the member's medical profile, lets them edit it as a draft, and sends the draft when Next
 * is pressed. Loading and editing both end in `onChange`, which stores the draft and decides
 * whether Next is enabled. `save` is registered once at mount and reads the state at each press,
 * so it works with the latest draft. Without a draft nothing is sent, and a profile already marked
 * complete can still pass.
 */
import { View } from "react-native";
import { BaseComponent } from "../../../../app/base/BaseComponent";
import { reportBug } from "../../../../app/shared/reportBug";
import { GET_MEDICAL_PROFILES, UPDATE_MEDICAL_PROFILE } from "../../../../network/endpoints";
import {
  ConditionAccordions,
  canSaveDraft,
  openDraft,
  type ProfileDraft,
  ProfileNotLoaded,
  toUpdateRequest,
  UnlistedConditionsNote,
} from "../../../common/medicalProfile";
import type { StepProps } from "../StepProps";
import { StepTitle } from "../StepTitle";

interface State {
  /** Absent until the profile has been read: saving replaces the stored allergies and conditions. */
  draft?: ProfileDraft;
  hasLoadFailed: boolean;
  /** A complete profile doesn't hold up the order, also when its lists couldn't be read. */
  isCompleted: boolean;
}

const lists = { marginTop: 20 };

/** The step on which the member completes their allergies and health conditions. Next saves them. */
export class MedicaidMedicalProfiles extends BaseComponent<StepProps, State> {
  state: State = { hasLoadFailed: false, isCompleted: false };

  componentDidMount() {
    this.props.setOnPressNext(this.save);
    this.load();
  }

  private load = this.guarded(async () => {
    try {
      const [profile] = await this.execute(GET_MEDICAL_PROFILES);
      const draft = openDraft(profile);
      // A fresh draft takes the same path as an edit, so Next is set by one rule. Below this line
      // the response came but gave no draft: the retry is offered, and Next depends on the
      // completed flag alone.
      if (draft) return this.onChange(draft);
      const isCompleted = Boolean(profile?.isCompleted);
      this.setState({ hasLoadFailed: true, isCompleted });
      this.props.onDisabledContinue(!isCompleted);
    } catch (failure) {
      // Next isn't touched here: it starts disabled, so a first read that fails keeps the member
      // on the step until a retry succeeds.
      reportBug(failure);
      this.setState({ hasLoadFailed: true });
    }
  });

  private onChange = (draft: ProfileDraft) => {
    this.setState({ draft, hasLoadFailed: false });
    // A complete profile may go on whatever the draft holds; an incomplete one needs a draft that
    // can be saved.
    this.props.onDisabledContinue(!draft.profile.isCompleted && !canSaveDraft(draft));
  };

  private save = async () => {
    const { draft, isCompleted } = this.state;
    // Sending without a draft could overwrite stored lists that were never read. The hook's answer
    // is then just whether the profile is complete.
    if (!draft) return isCompleted;
    // A failed request rejects the hook, which keeps the member on the step. The draft stays in
    // the state, so the next press sends the same answers again.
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
