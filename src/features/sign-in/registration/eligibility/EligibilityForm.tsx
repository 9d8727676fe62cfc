/*
 * Collects last name, date of birth, ZIP code and member ID, checks them on each render and passes
 * them to the parent's onSubmit as one request. The validity getter feeds both the error at each
 * field and the state of the submit button. On submit the form adds the stored cookie and converts
 * the name, so the parent gets a complete request and only has to send it. Cancel leaves for the
 * login page without calling the parent.
 */
import { Keyboard } from "react-native";
import { NavigableComponent } from "../../../../app/base/NavigableComponent";
import type { EligibilityRequest } from "../../../../types";
import { BodyCopy, FormButtons, H1 } from "../../../../ui";
import { FormPage, ValidatedField } from "../../../common/forms";
import { leaveForLogin } from "../../shared/leaveForLogin";
import { getPingCookie } from "../../shared/signInStorage";
import {
  defaultMemberIdValidator,
  type MemberIdRules,
  nameValidator,
  toRecordedName,
  validateDOB,
  zipCodeValidator,
} from "./eligibilityRules";
import { FindIdLink } from "./FindIdLink";
import { NameField } from "./NameField";

interface Props extends MemberIdRules {
  /** The form ignores further presses until this has settled, and takes its failure. */
  onSubmit: (query: EligibilityRequest) => Promise<void>;
  subHeading: string;
  title: string;
}

/**
 * The field names are those of the request, because the whole state is spread into it. A further
 * field here would be sent as well.
 */
interface State {
  dateOfBirth: string;
  hcid: string;
  lastName: string;
  zipCode: string;
}

/** Asks who the member is, to register or to get back into the account. */
export class EligibilityForm extends NavigableComponent<Props, State> {
  state: State = { dateOfBirth: "", hcid: "", lastName: "", zipCode: "" };

  /**
   * Computed from the state at each read, so it can't go stale. Its keys match the fields, and the
   * button is enabled only when all four values are true.
   */
  private get validity() {
    const { memberIdValidator = defaultMemberIdValidator } = this.props;
    const { dateOfBirth, hcid, lastName, zipCode } = this.state;
    return {
      dateOfBirth: validateDOB(dateOfBirth),
      hcid: memberIdValidator(hcid),
      lastName: nameValidator(lastName),
      zipCode: zipCodeValidator(zipCode),
    };
  }

  private onPressSubmit = this.guarded(async () => {
    Keyboard.dismiss();
    this.trackEvent({ name: "Registration Eligibility" }, " Submit");
    const lastName = toRecordedName(this.state.lastName);
    // The converted lastName has to come after the spread to replace the typed one: " Peña" is
    // sent as "Pena". The cookie is awaited while the request is put together, so onSubmit is
    // called only once the storage has answered.
    await this.props.onSubmit({ ...this.state, lastName, pingCookie: await getPingCookie() });
  });

  private onPressCancel = () => {
    this.trackEvent({ name: "Eligibility" }, "Cancel button");
    leaveForLogin(this);
  };

  render() {
    const { isMemberIdAlphaNumeric = true, subHeading, title } = this.props;
    // Taken once per render, as each access to validity runs the four validators again.
    const { state, validity } = this;
    const { buttonContainer, dateOfBirthInput, lastNameInput, memberIdInput, zipCodeInput } =
      this.labels.registration.eligibility;
    return (
      <FormPage>
        <H1>{title}</H1>
        <BodyCopy>{subHeading}</BodyCopy>
        <NameField
          {...lastNameInput}
          onChangeText={(lastName) => this.setState({ lastName })}
          textContentType="familyName"
          value={state.lastName}
        />
        <ValidatedField
          accessibilityLabel={dateOfBirthInput.accessibilityLabel}
          errorMessage={state.dateOfBirth ? dateOfBirthInput.errorMessage : dateOfBirthInput.errorMessageEmpty}
          isValid={validity.dateOfBirth}
          keyboardType="numbers-and-punctuation"
          label={dateOfBirthInput.label}
          onChangeText={(dateOfBirth) => this.setState({ dateOfBirth })}
          value={state.dateOfBirth}
        />
        <ValidatedField
          {...zipCodeInput}
          isValid={validity.zipCode}
          keyboardType="number-pad"
          onChangeText={(zipCode) => this.setState({ zipCode })}
          textContentType="postalCode"
          value={state.zipCode}
        />
        <ValidatedField
          autoCorrect={false}
          errorMessage={state.hcid ? memberIdInput.errorMessage : memberIdInput.errorMessageEmpty}
          isValid={validity.hcid}
          keyboardType={isMemberIdAlphaNumeric ? "default" : "number-pad"}
          label={memberIdInput.label}
          onChangeText={(hcid) => this.setState({ hcid })}
          value={state.hcid}
        />
        <FindIdLink />
        <FormButtons
          {...buttonContainer}
          isPrimaryDisabled={!Object.values(validity).every(Boolean)}
          onPrimaryButtonOnPress={this.onPressSubmit}
          onSecondaryButtonOnPress={this.onPressCancel}
        />
      </FormPage>
    );
  }
}
