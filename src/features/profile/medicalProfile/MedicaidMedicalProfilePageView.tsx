/*
 * Draws the medical profile form purely from its props and keeps no state of its own. The owner
 * supplies the draft and the load and save flags, and every edit, save, cancel, retry and
 * dismissal goes back to it through a callback. The introduction and the buttons are drawn even
 * without a draft, while the accordions wait for one.
 */
import { View } from "react-native";
import { StyledComponent, type StyleFunction, type StyleRecord } from "../../../app/base/StyledComponent";
import { FormButtons, PeloraScrollView } from "../../../ui";
import { MenuSectionHeader } from "../../../ui/menuPages";
import {
  ConditionAccordions,
  canSaveDraft,
  type ProfileDraft,
  ProfileNotLoaded,
  UnlistedConditionsNote,
} from "../../common/medicalProfile";
import { PageWithBanner } from "../editing/PageWithBanner";
import { PageIntro } from "../PageIntro";

const defaultStyle: StyleFunction<StyleRecord> = ({ colorSchema }) => ({
  block: { paddingBottom: 20, paddingHorizontal: colorSchema.pages.layout.paddingHorizontal },
});

interface Props {
  /**
   * Undefined while there is nothing to edit. The accordions are then left out, and canSaveDraft
   * is asked about undefined to decide whether the save button is disabled.
   */
  draft?: ProfileDraft;
  /**
   * Adds the retry notice above the accordions. It does not hide a draft: the two are tested
   * separately, so both show if the owner passes both.
   */
  hasLoadFailed: boolean;
  /**
   * Decides whether the banner gets a message. The title is passed either way, so an undefined
   * message is what marks the unsaved case.
   */
  isSaved: boolean;
  onCancelPressed: () => void;
  onChange: (draft: ProfileDraft) => void;
  onDismissSuccess: () => void;
  onPressRetry: () => void;
  onSavePressed: () => void;
}

export class MedicaidMedicalProfilePageView extends StyledComponent<Props> {
  name = "MedicaidMedicalProfilePage";
  defaultStyle = defaultStyle;

  render() {
    const { draft, hasLoadFailed, isSaved } = this.props;
    const { onCancelPressed, onChange, onDismissSuccess, onPressRetry, onSavePressed } = this.props;
    const { buttonRow, description, header, sectionHeader, updateSuccessModal } = this.labels.profile.medicalProfile;
    return (
      <PageWithBanner
        onDismissSuccess={onDismissSuccess}
        successMessage={isSaved ? updateSuccessModal.content : undefined}
        successTitle={updateSuccessModal.title}
      >
        <PeloraScrollView showsVerticalScrollIndicator={false}>
          <PageIntro subHeading={description} title={header} />
          <MenuSectionHeader text={sectionHeader} />
          <View style={this.style.block}>
            <UnlistedConditionsNote />
            {hasLoadFailed && <ProfileNotLoaded onPressRetry={onPressRetry} />}
          </View>
          {draft && <ConditionAccordions draft={draft} onChange={onChange} />}
          <View style={this.style.block}>
            <FormButtons
              isPrimaryDisabled={!canSaveDraft(draft)}
              onPrimaryButtonOnPress={onSavePressed}
              onSecondaryButtonOnPress={onCancelPressed}
              primaryButtonTitle={buttonRow.submit}
              secondaryButtonTitle={buttonRow.cancel}
            />
          </View>
        </PeloraScrollView>
      </PageWithBanner>
    );
  }
}
