/*
 * Shows the e-mail form with the saved address, and on submit tracks the press, saves the address
 * and picks the next step. The state written by an earlier recovery number step decides where the
 * member goes.
 */
import { NavigableComponent } from "../../../../app/base/NavigableComponent";
import { FeatureNames } from "../../../../app/features/FeatureNames";
import { RegistrationActions } from "../../../../navigation/actions";
import { EmailAddressForm, FormPage } from "../../../common/forms";
import { leaveForLogin } from "../../shared/leaveForLogin";

/** The step of registration that asks for the account's e-mail address. */
export class EmailAddress extends NavigableComponent {
  private onPressSubmit = (emailAddress: string) => {
    this.trackEvent({ name: "Registration - Email Address" }, "Next Button");
    this.appStateActions.registration.setEmail(emailAddress);
    // With the feature on and wasSetEarly false, the member still has to give a number. A number
    // from AddRecoveryNumber has set wasSetEarly to true, so that member goes straight on.
    const needsRecoveryNumber =
      this.features.isRendered(FeatureNames.TWO_FACTOR_AUTHENTICATION) &&
      !this.appState.registrationData.accountRecovery.wasSetEarly;
    this.navigate(
      needsRecoveryNumber
        ? RegistrationActions.EMAIL_ADDRESS_GO_TO_RECOVERY_NUMBER
        : RegistrationActions.EMAIL_ADDRESS_CONTINUE_PRESSED,
    );
  };

  render() {
    const { emailAddress } = this.appState.registrationData;
    return (
      <FormPage>
        <EmailAddressForm
          emailAddressValue={emailAddress}
          hasSpacer
          key={emailAddress} // the edit step may save another one
          onPressCancel={() => leaveForLogin(this)}
          onPressSubmit={this.onPressSubmit}
        />
      </FormPage>
    );
  }
}
