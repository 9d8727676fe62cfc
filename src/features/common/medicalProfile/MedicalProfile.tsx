/*
 * Puts the medical profile editor on a page of its own. The navigation parameters set most of the
 * editor's options, while the props decide on the header and on what follows a save. After
 * mounting, it asks for a phone number and keeps it in state, from where it reaches the
 * disclaimer. The back arrow, the cancel link and, unless the owner passes a handler, a successful
 * save all end in `close`.
 */
import { Platform, Text } from "react-native";
import { NavigableComponent } from "../../../app/base/NavigableComponent";
import { formatPhoneNumber } from "../../../app/shared/phoneNumbers";
import type { ActionWith } from "../../../navigation/actions";
import type { MedicalProfile as Profile } from "../../../types";
import { PhoneLink } from "../../../ui";
import { loadPbmPhoneNumber } from "../prescriptions/loadPbmPhoneNumber";
import { getPharmacyHelpNumber } from "../prescriptions/pharmacyHelpNumber";
import { MedicalConditionsList } from "./MedicalConditionsList";
import { SmallHeader } from "./SmallHeader";

type OpeningAction = ActionWith<{ selectedMedicalProfile: Profile | undefined }>;

interface Props {
  /** True unless given: checkout's stack has a header with the same title and back arrow. */
  hideHeader?: boolean;
  /** Called after a save, in place of going back. */
  onSubmitMedicalProfile?: () => void;
}

interface State {
  /**
   * Absent until the number arrives; the disclaimer is drawn without it before that.
   */
  pbmPhoneNumber?: string;
}

/**
 * The medical profile as a page of an order's review. Parameters, all optional: `selectedMedicalProfile`,
 * `isMemberDropDownVisible`, `renderPageTitle`, `primaryButtonText` and `saveButtonDisclaimer`.
 */
export class MedicalProfile extends NavigableComponent<Props, State> {
  state: State = {};

  componentDidMount() {
    loadPbmPhoneNumber(this, (pbmPhoneNumber) => this.setState({ pbmPhoneNumber }));
  }

  private close = () => this.navigateBack();

  /**
   * A getter, so each render builds the note again and picks up the phone number once state has
   * it.
   */
  private get disclaimer() {
    const { dropDownDisclaimer, save, tty } = this.labels.pharmacy.medicalProfile.dropDownDisclaimer;
    return this.formatLabel(
      dropDownDisclaimer,
      <Text key="save">{save}</Text>,
      <PhoneLink isUnderlined key="number">
        {formatPhoneNumber(getPharmacyHelpNumber(this, this.state.pbmPhoneNumber))}
      </PhoneLink>,
      // A browser allows no label on plain text.
      <Text accessibilityLabel={Platform.OS === "web" ? undefined : tty.accessibilityLabel} key="tty">
        {tty.text}
      </Text>,
    );
  }

  render() {
    // The editor calls the handler with the saved profile, which `close` ignores.
    const { hideHeader = true, onSubmitMedicalProfile = this.close } = this.props;
    const { title } = this.labels.pharmacy.medicalProfile.header;
    // Parameters left out reach the editor as `undefined` and take its defaults. `renderPageTitle`
    // is the exception: it becomes false here, where the editor alone would show the title.
    const params = this.getNavigationParams<OpeningAction>();
    return (
      <>
        {!hideHeader && <SmallHeader onPressBackButton={this.close} title={title} />}
        <MedicalConditionsList
          dropDownDisclaimer={this.disclaimer}
          isMemberDropDownVisible={params.isMemberDropDownVisible}
          onCancelPressed={this.close}
          onSubmitMedicalProfile={onSubmitMedicalProfile}
          primaryButtonText={params.primaryButtonText}
          renderPageTitle={params.renderPageTitle ?? false}
          saveButtonDisclaimer={params.saveButtonDisclaimer}
          selectedMedicalProfile={params.selectedMedicalProfile}
        />
      </>
    );
  }
}
