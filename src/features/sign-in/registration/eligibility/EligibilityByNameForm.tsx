/*
 * Collects first name, last name, date of birth and member ID, and hands them to the parent once
 * all four are valid. Each change goes into the state, from which render derives both the errors
 * and whether the button is enabled. The form sends nothing itself: onPressSubmit and
 * onPressCancel belong to the parent, which can also replace the labels and the rule for the ID.
 * Name checks and name conversion come from eligibilityRules, so they agree with those of
 * EligibilityForm.
 */
import { StyleSheet, View } from "react-native";
import { BaseComponent } from "../../../../app/base/BaseComponent";
import { BodyCopy, DatePicker, InlineAlert, PrimaryButton, TextLink } from "../../../../ui";
import { InfoModal } from "../../../../ui/modals/InfoModal";
import { ValidatedField } from "../../../common/forms";
import {
  defaultMemberIdValidator,
  type MemberIdRules,
  nameValidator,
  toRecordedName,
  validateDOB,
} from "./eligibilityRules";
import { NameField } from "./NameField";

interface Entries {
  dateOfBirth: string;
  firstName: string;
  hcid: string;
  lastName: string;
}

interface Props extends MemberIdRules {
  datePickerInputHeight?: number;
  firstNameFormLabel?: string;
  isFindMemberIdInfoModalVisible?: boolean;
  lastNameFormLabel?: string;
  memberIdFormLabel?: string;
  onPressCancel: () => void;
  onPressSubmit: (entries: Entries) => void;
}

interface State extends Entries {
  /**
   * Turns true when the date field loses focus for the first time and is never reset, so the error
   * may show from then on.
   */
  isDateLeft: boolean;
}

/** For a brand that finds a member by the full name instead of the ZIP code, with a calendar for the date of birth. */
export class EligibilityByNameForm extends BaseComponent<Props, State> {
  state: State = { dateOfBirth: "", firstName: "", hcid: "", isDateLeft: false, lastName: "" };

  /**
   * A brand without a validator of its own gets the default one. The ID is checked exactly as it
   * was typed, without trimming.
   */
  private get isMemberIdValid() {
    return (this.props.memberIdValidator ?? defaultMemberIdValidator)(this.state.hcid);
  }

  /**
   * Only the names are rewritten: " Inés " goes out as "Ines". The date and the ID are passed on
   * as they stand in the state.
   */
  private onPressSubmit = () => {
    const { dateOfBirth, firstName, hcid, lastName } = this.state;
    this.props.onPressSubmit({
      dateOfBirth,
      firstName: toRecordedName(firstName),
      hcid,
      lastName: toRecordedName(lastName),
    });
  };

  private renderDateOfBirth() {
    const texts = this.labels.registration.eligibility.dateOfBirthPicker;
    // The error waits until the field was left or holds some text, so an untouched form shows
    // none. With "06/1" in the state it shows even before the blur, and leaving the field empty
    // brings it up too.
    const { dateOfBirth, isDateLeft } = this.state;
    return (
      <>
        <BodyCopy>{texts.title}</BodyCopy>
        <DatePicker
          accessibilityLabel={texts.accessibilityLabel}
          inputHeight={this.props.datePickerInputHeight}
          onBlur={() => this.setState({ isDateLeft: true })}
          onChange={(text) => this.setState({ dateOfBirth: text })}
          placeholder={texts.placeholder}
        />
        {(isDateLeft || dateOfBirth !== "") && !validateDOB(dateOfBirth) && (
          <InlineAlert alertType="error" useMiniIcon>
            {texts.invalidDateOfBirth}
          </InlineAlert>
        )}
      </>
    );
  }

  private renderMemberId() {
    const texts = this.labels.registration.eligibility.memberIdInputWithInfoTooltip;
    // Unless the brand says otherwise, an ID may hold letters and gets the default keyboard.
    const { isFindMemberIdInfoModalVisible, isMemberIdAlphaNumeric = true, memberIdFormLabel } = this.props;
    // With || instead of ?? an empty label in the props also falls back to the usual text. The
    // result serves as caption, modal title and accessibility label.
    const label = memberIdFormLabel || texts.label;
    return (
      <>
        <View style={styles.labelRow}>
          <BodyCopy>{label}</BodyCopy>
          {isFindMemberIdInfoModalVisible && (
            <InfoModal title={label}>
              <BodyCopy>{texts.tooltipContent}</BodyCopy>
            </InfoModal>
          )}
        </View>
        <ValidatedField
          accessibilityLabel={label}
          containerStyle={styles.fieldUnderLabel}
          errorMessage={texts.errorMessage}
          isValid={this.isMemberIdValid}
          keyboardType={isMemberIdAlphaNumeric ? "default" : "number-pad"}
          onChangeText={(hcid) => this.setState({ hcid })}
          value={this.state.hcid}
        />
      </>
    );
  }

  render() {
    const { firstNameInput, lastNameInput, registrationButtonContainer } = this.labels.registration.eligibility;
    const { firstNameFormLabel, lastNameFormLabel, onPressCancel } = this.props;
    const { dateOfBirth, firstName, lastName } = this.state;
    // Every field has its own error, but the button needs all four to pass. An empty entry fails
    // its rule, so the button starts out disabled.
    const isValid = [firstName, lastName].every(nameValidator) && validateDOB(dateOfBirth) && this.isMemberIdValid;
    return (
      <>
        <NameField
          errorMessage={firstNameInput.errorMessage}
          label={firstNameFormLabel || firstNameInput.label}
          onChangeText={(text) => this.setState({ firstName: text })}
          textContentType="givenName"
          value={firstName}
        />
        <NameField
          errorMessage={lastNameInput.errorMessage}
          label={lastNameFormLabel || lastNameInput.label}
          onChangeText={(text) => this.setState({ lastName: text })}
          textContentType="familyName"
          value={lastName}
        />
        {this.renderDateOfBirth()}
        {this.renderMemberId()}
        <View style={styles.buttons}>
          <PrimaryButton
            isDisabled={!isValid}
            onPress={this.onPressSubmit}
            title={registrationButtonContainer.primaryButtonTitle}
          />
          <TextLink onPress={onPressCancel} style={{ textLink: styles.link }}>
            {registrationButtonContainer.textLinkText}
          </TextLink>
        </View>
      </>
    );
  }
}

const styles = StyleSheet.create({
  buttons: { gap: 8, marginTop: 24 },
  fieldUnderLabel: { marginTop: 0 },
  labelRow: { alignItems: "flex-end", flexDirection: "row", gap: 12 },
  link: { alignSelf: "center" },
});
