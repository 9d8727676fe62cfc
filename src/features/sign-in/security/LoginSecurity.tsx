/*
 * Keeps the biometric sign-in switch in step with what the device has stored. One read of the
 * store and the sensor feeds the shared app state, which the switch displays, and the local state,
 * which picks the wording; it runs on mount and again at each press. A press then ends in a
 * notice, in switching off at once, or in the password modal, whose success hands over to
 * BiometryHandler's reminder.
 */
import { Platform } from "react-native";
import { NavigableComponent } from "../../../app/base/NavigableComponent";
import { FeatureNames } from "../../../app/features/FeatureNames";
import { showGenericError } from "../../common/forms";
import { BiometryHandler } from "../biometrics/BiometryHandler";
import { BiometryTypes } from "../biometrics/BiometryTypes";
import { deleteBiometrics, getUsernameOptedInForBiometrics } from "../biometrics/biometricStore";
import { LoginSecurityView } from "./LoginSecurityView";
import { PasswordVerificationModal } from "./PasswordVerificationModal";

interface State {
  biometryType?: BiometryTypes;
  showPasswordVerificationModal: boolean;
}

/** Shows the user name, and turns signing in by fingerprint or face on and off. */
export class LoginSecurity extends NavigableComponent<object, State> {
  /**
   * Starts from the sensor BiometryHandler already knows, if there is one, so the first render
   * needn't wait for the read to pick its wording.
   */
  state: State = { biometryType: BiometryHandler.reference?.biometryType, showPasswordVerificationModal: false };

  componentDidMount() {
    this.readSetting().catch((failure) => this.logger.warn("unable to tell who uses biometric sign-in", failure));
  }

  /** Read again at each press: the member may have added a fingerprint in the phone's settings meanwhile. */
  private async readSetting() {
    // If either call rejects, nothing below runs, and both the switch and the wording keep their
    // former values.
    const [optedIn, biometryType] = await Promise.all([
      getUsernameOptedInForBiometrics(),
      BiometryHandler.findSensor(),
    ]);
    // The entry counts only for the member signed in: with "jorge" stored and "maria.g" here, isOn
    // is false and isUsedByAnother true. With nothing stored, both are false.
    const isOn = Boolean(optedIn) && optedIn === this.appState.userData.userName;
    this.appStateActions.loginSecurity.isBiometricLogin(isOn);
    this.setState({ biometryType });
    return { hasSensor: Boolean(biometryType), isOn, isUsedByAnother: Boolean(optedIn) && !isOn };
  }

  private onChangeUseBiometrics = this.guarded(async () => {
    try {
      // The order of the checks matters: a missing sensor is reported before anything else, even
      // when the entry belongs to another member.
      const { hasSensor, isOn, isUsedByAnother } = await this.readSetting();
      if (!hasSensor) BiometryHandler.showBiometricsFailedModal();
      else if (isOn) await this.turnOff();
      else if (isUsedByAnother) BiometryHandler.showAnotherAccountModal();
      else this.setState({ showPasswordVerificationModal: true });
    } catch (failure) {
      this.logger.warn("unable to change biometric sign-in", failure);
      showGenericError(this.labels);
    }
  });

  private async turnOff() {
    // Deleting comes first: if it fails, the switch stays on and the error reaches the catch in
    // onChangeUseBiometrics.
    await deleteBiometrics();
    this.appStateActions.loginSecurity.isBiometricLogin(false);
  }

  /** An associate who views the account has typed no password. */
  private isMembersPassword = (typed: string) => typed !== "" && typed === this.appState.userData.password;

  /** The reminder's button stores the credentials, which moves the switch. */
  private onPasswordVerified = () =>
    this.setState({ showPasswordVerificationModal: false }, () => BiometryHandler.showOptInFriendlyReminderModal());

  private dismissPasswordVerification = () => this.setState({ showPasswordVerificationModal: false });

  private get biometryTexts() {
    const { android, ios } = this.labels.profile.loginAndSecurity;
    const { biometryType } = this.state;
    // Undefined makes the view leave out the whole setting, not just the switch.
    if (!this.features.isRendered(FeatureNames.BIOMETRIC_LOGIN)) return undefined;
    if (Platform.OS !== "ios") return android;
    if (biometryType === BiometryTypes.FACEID) return ios.faceId;
    // With no sensor found, or none known yet, an iPhone gets wording that names neither kind.
    return biometryType === BiometryTypes.TOUCHID ? ios.touchId : ios.disabledBiometrics;
  }

  render() {
    const { isBiometricLogin, userData } = this.appState;
    return (
      <>
        <LoginSecurityView
          biometryTexts={this.biometryTexts}
          isBiometricLogin={isBiometricLogin}
          onChangeUseBiometrics={this.onChangeUseBiometrics}
          username={userData.userName}
        />
        {this.state.showPasswordVerificationModal && (
          <PasswordVerificationModal
            isCorrect={this.isMembersPassword}
            onDismiss={this.dismissPasswordVerification}
            onVerified={this.onPasswordVerified}
          />
        )}
      </>
    );
  }
}
