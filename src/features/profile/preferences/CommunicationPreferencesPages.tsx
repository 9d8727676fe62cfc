/*
 * Loads the preferences when mounted and lets the member choose one way of receiving one kind of
 * plan mail. A submit either saves at once or first opens the paperless dialog, whose primary
 * button runs the same save. The methods on file are tracked beside the state, to decide whether
 * the question is due. A failed load replaces the whole page with a retry notice.
 */
import { NavigableComponent } from "../../../app/base/NavigableComponent";
import { CommunicationPreferencesActions } from "../../../navigation/actions";
import { GET_MEMBER_PREFERENCES, UPDATE_MEMBER_PREFERENCES } from "../../../network/endpoints";
import { MemberPreferenceMethods, type MemberPreferenceTypes } from "../../../types";
import { DialogModal } from "../../../ui";
import { LoadFailure } from "../../common/LoadFailure";
import { EditPage } from "../editing/EditPage";
import { CommunicationPreferencesPagesView } from "./CommunicationPreferencesPagesView";
import { getMethods } from "./topics";

interface Props {
  /** The key of the page's texts. */
  label: "explanationOfBenefits" | "memberMaterials";
  memberPreferenceType: MemberPreferenceTypes;
}

interface State {
  /**
   * Undefined until the first read ends. The form is already drawn by then, with no option
   * selected.
   */
  hasLoadFailed?: boolean;
  /**
   * Set by a press on any option, even the one already selected, and cleared only by a successful
   * save. It enables Save and tells EditPage that leaving would lose something.
   */
  hasUnsavedChanges: boolean;
  isConfirmingPaperless: boolean;
  isSaved: boolean;
  selectedOptions: MemberPreferenceMethods[];
}

/**
 * Email among the methods is enough. An empty list is not paperless, so choosing email when
 * nothing is on file also brings up the question.
 */
const isPaperless = (methods: MemberPreferenceMethods[]) => methods.includes(MemberPreferenceMethods.EMAIL);

/** Paper or e-mail for one kind of the plan's mail. Giving up paper needs a confirmation. */
export class CommunicationPreferencesPages extends NavigableComponent<Props, State> {
  state: State = { hasUnsavedChanges: false, isConfirmingPaperless: false, isSaved: false, selectedOptions: [] };
  /**
   * Kept out of the state because rendering does not depend on it. It changes after a load or a
   * successful save, never on a mere selection.
   */
  private savedOptions: MemberPreferenceMethods[] = [];

  componentDidMount() {
    this.load();
  }

  /**
   * Serves the first read and the retry alike. A success clears the failure flag, which brings the
   * form back with the methods on file selected.
   */
  private load = () =>
    this.execute(GET_MEMBER_PREFERENCES).then(
      (preferences) => {
        const type = this.props.memberPreferenceType;
        this.logger.info(`getting member preferences for type: ${type}`);
        // A missing preference is only logged. The page still opens and the member can choose.
        if (!preferences.getMemberPreference(type)) this.logger.warn("\tmember preference does not exist");
        this.savedOptions = getMethods(preferences, type);
        this.setState({ hasLoadFailed: false, selectedOptions: this.savedOptions });
      },
      () => this.setState({ hasLoadFailed: true }),
    );

  /**
   * Replaces the list instead of adding to it, so after a press exactly one method is selected.
   */
  private onPressOption = (method: MemberPreferenceMethods) =>
    this.setState({ hasUnsavedChanges: true, selectedOptions: [method] });

  private onPressSubmit = () => {
    // Going from [MAIL] to [EMAIL] asks first. Once email is on file, saving [EMAIL] again goes
    // straight through, and so does a return to paper.
    const isGivingUpPaper = isPaperless(this.state.selectedOptions) && !isPaperless(this.savedOptions);
    if (isGivingUpPaper) this.setState({ isConfirmingPaperless: true });
    else this.save();
  };

  private save = this.guarded(async () => {
    // Taken before the request, so that what is recorded as saved below is what was sent, even if
    // another option is pressed in the meantime.
    const memberPreference = { methods: this.state.selectedOptions, type: this.props.memberPreferenceType };
    // Closes the dialog and removes an earlier success message before the request, so neither is
    // left standing if it fails.
    this.setState({ isConfirmingPaperless: false, isSaved: false });
    await this.execute(UPDATE_MEMBER_PREFERENCES, { payload: { memberPreference } });
    // Reached only when the update has succeeded. After a failure the old methods still count as
    // saved, so Save stays enabled and the paperless question is put again.
    this.savedOptions = memberPreference.methods;
    this.setState({ hasUnsavedChanges: false, isSaved: true });
  });

  /**
   * Closes the dialog only. The email choice and the unsaved flag remain, so the member can press
   * Save again.
   */
  private onRejectPaperless = () => this.setState({ isConfirmingPaperless: false });

  private onDismissSuccess = () => this.setState({ isSaved: false });

  /**
   * Leaves through the cancel action instead of a plain step back, after a save as well as after a
   * cancel.
   */
  private goBack = () => this.navigate(CommunicationPreferencesActions.CANCEL_PRESSED);

  render() {
    const { hasLoadFailed, hasUnsavedChanges, isConfirmingPaperless, isSaved, selectedOptions } = this.state;
    if (hasLoadFailed) return <LoadFailure message={this.labels.loadFailure.profile} onPressRetry={this.load} />;
    const texts = this.labels.profile.communicationPreferences;
    const { confirmPaperlessSwitchModal: question, updateSuccessModal: success } = texts;
    const { header, subheader } = texts[this.props.label];
    return (
      <>
        <EditPage
          hasUnsavedChanges={hasUnsavedChanges}
          isEditScreen
          onDismissSuccess={this.onDismissSuccess}
          onLeave={this.goBack}
          successMessage={isSaved ? success.content : undefined}
          successTitle={success.title}
        >
          {(onPressCancel) => (
            <CommunicationPreferencesPagesView
              header={header.content}
              onPressCancel={onPressCancel}
              onPressOption={this.onPressOption}
              onPressSubmit={this.onPressSubmit}
              saveEnabled={hasUnsavedChanges}
              selectedOptions={selectedOptions}
              subheader={subheader.content}
            />
          )}
        </EditPage>
        <DialogModal
          bodyText={question.content}
          isVisible={isConfirmingPaperless}
          onPressPrimaryButton={this.save}
          onPressSecondaryButton={this.onRejectPaperless}
          primaryButtonTitle={question.buttons.primary}
          secondaryButtonTitle={question.buttons.secondary}
          title={question.title}
        />
      </>
    );
  }
}
