/*
 * Shows the stored registration for a last look and sends it on submit. From here the member can
 * go to the edit step, leave for the login, or register, after which a notice leads to the login.
 */
import { NavigableComponent } from "../../../../app/base/NavigableComponent";
import { FeatureNames } from "../../../../app/features/FeatureNames";
import { RegistrationActions } from "../../../../navigation/actions";
import { REGISTRATION, REGISTRATION_V2 } from "../../../../network/endpoints";
import { showNotice } from "../../../common/forms";
import { leaveForLogin } from "../../shared/leaveForLogin";
import { setPingCookie } from "../../shared/signInStorage";
import { ReviewInformationView } from "./ReviewInformationView";

const PAGE = { name: "Registration - Review Information" };

/** The last step of registration: shows what the member has entered, and sends it. */
export class ReviewInformation extends NavigableComponent {
  private onPressSubmit = this.guarded(async () => {
    this.trackEvent(PAGE, "Register Button");
    // The feature switch picks the endpoint only; the payload is the same for both.
    const request = this.features.isRendered(FeatureNames.TWO_FACTOR_AUTHENTICATION) ? REGISTRATION_V2 : REGISTRATION;
    const { registrationData } = this.appState;
    const answer = await this.execute(request, { payload: registrationData });
    // Only an explicit false declines: an undefined rememberDevice still stores the cookie,
    // provided the answer brings one.
    if (answer?.pingCookie && registrationData.rememberDevice !== false) {
      // Not awaited, so a failure to store is logged and the notice appears all the same.
      setPingCookie(answer.pingCookie).catch((failure) => this.logger.warn("this device is not remembered", failure));
    }
    showNotice(this.labels.registration.reviewInformation.successModal, () =>
      leaveForLogin(this, RegistrationActions.REGISTRATION_SUCCESS_MODAL_PRESSED),
    );
  });

  private onPressEditInformation = () => {
    this.trackEvent(PAGE, "Edit Information Button");
    this.navigate(RegistrationActions.EDIT_YOUR_INFORMATION_PRESSED);
  };

  /**
   * Passes no action, unlike the way out after a successful registration.
   */
  private onPressCancel = () => leaveForLogin(this);

  render() {
    return (
      <ReviewInformationView
        onPressCancel={this.onPressCancel}
        onPressEditInformation={this.onPressEditInformation}
        onPressSubmit={this.onPressSubmit}
        registrationData={this.appState.registrationData}
      />
    );
  }
}
