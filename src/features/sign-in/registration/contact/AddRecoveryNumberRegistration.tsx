import { NavigableComponent } from "../../../../app/base/NavigableComponent";
import { RegistrationActions } from "../../../../navigation/actions";
import { RecoveryNumberStep } from "./RecoveryNumberStep";

/** The step after the e-mail address, for a member who gave no number for the one-time code. */
export class AddRecoveryNumberRegistration extends NavigableComponent {
  private onSubmit = (phoneNumber: string, phoneType: string) => {
    this.appStateActions.registration.setAccountRecoveryNumber(phoneNumber, phoneType);
    this.navigate(RegistrationActions.ADD_ACCOUNT_RECOVERY_NUMBER_REGISTRATION_PRESSED);
  };

  render() {
    const { primaryButtonTitle } = this.labels.registration.accountRecovery;
    return <RecoveryNumberStep onSubmit={this.onSubmit} primaryButtonTitle={primaryButtonTitle} />;
  }
}
