/*
 * Decides when biometric sign-in is offered, stores what it needs and hands it back at a later
 * sign-in. After a typed sign-in, `handlePostAuth` keeps the continuation, looks up the sensor,
 * refreshes stored credentials, and then either shows an offer or lands the member at once. The
 * answers lead through further notices to `optIn` or `optOut`, which receive `proceed` to run the
 * kept continuation. A later sign-in takes `loginWithBiometrics`, which checks the sensor, the
 * opted-in user name and the person before it submits a password.
 */
import { Platform } from "react-native";
import { BaseComponent } from "../../../app/base/BaseComponent";
import { formatText } from "../../../app/base/formatLabel";
import { GlobalModalHandler, type GlobalModalOptions } from "../../../app/shared/handlers/GlobalModalHandler";
import { biometrics } from "../../../platform/biometrics";
import { BiometricModalTypes } from "./BiometricModalTypes";
import { BiometryHandler } from "./BiometryHandler";
import { BiometryTypes } from "./BiometryTypes";
import {
  deleteBiometrics,
  getBiometricCredentials,
  getBiometricsOptedInPreference,
  getBiometricsOptedOutPreference,
  getUsernameOptedInForBiometrics,
  setBiometricCredentials,
  setBiometricUsername,
  setNotNowPressed,
  setUseBiometricsPressed,
} from "./biometricStore";
import { getSensorNames } from "./getSensorNames";

/**
 * Signing in by fingerprint or face: the offer after a typed sign-in, the check at a later one and the notices around them.
 * Mounted once, it draws nothing; screens reach it through `BiometryHandler`.
 */
export class Biometry extends BaseComponent {
  /**
   * Undefined until the first lookup has finished, and again whenever a lookup finds no sensor.
   */
  biometryType?: BiometryTypes;
  /**
   * The user name and password last passed to `updateCredentials`. They stay in memory because the
   * member may accept the offer only some notices later, when `optIn` has to store them.
   */
  private username = "";
  private password = "";
  private landMember?: () => void;

  componentDidMount() {
    BiometryHandler.reference = this;
    this.findSensor();
  }

  /**
   * Runs after a redraw. Once the member is signed out, the password and the pending continuation
   * must not outlive the session.
   */
  componentDidUpdate() {
    if (this.appState.isLoggedIn) return;
    this.username = "";
    this.password = "";
    this.landMember = undefined;
  }

  /**
   * A failed lookup counts as having no sensor, so this doesn't reject for that reason. On an
   * iPhone "face" gives FACEID and any other sensor TOUCHID; elsewhere a sensor of either kind
   * gives FINGERPRINT.
   */
  async findSensor() {
    const sensor = await biometrics.getSensor().catch(() => undefined);
    const iPhoneType = sensor === "face" ? BiometryTypes.FACEID : BiometryTypes.TOUCHID;
    this.biometryType = sensor && (Platform.OS === "ios" ? iPhoneType : BiometryTypes.FINGERPRINT);
    return this.biometryType;
  }

  /**
   * Worked out at each use, so the notices follow the latest sensor lookup and the current labels.
   */
  private get names() {
    return getSensorNames(this.labels.appBiometrics.biometryTypes, this.biometryType);
  }

  /** Fills in the password of the member whose fingerprint this is. Without one nothing happens. */
  async loginWithBiometrics(username: string, signIn: (username: string, password: string) => void) {
    // Looked up again, since a fingerprint or face may have been added or removed in the phone's
    // settings after mounting.
    await this.findSensor();
    if (!this.biometryType || !(await this.canUsernameLoginWithBiometrics(username))) return;
    const password = await this.getStoredPassword(username);
    if (password) signIn(username, password);
  }

  /**
   * True only for the user name that opted in on this device. If "member1" is stored and "member2"
   * is typed, the notice about another account appears and the answer is false; if nothing is
   * stored, it is false without a notice.
   */
  private async canUsernameLoginWithBiometrics(username: string): Promise<boolean> {
    if (!username) return false;
    const optedIn = await this.getOptedInUsername();
    if (optedIn && optedIn !== username) this.showAnotherAccountModal();
    return optedIn === username;
  }

  /**
   * An unreadable user name is treated like none: `updateCredentials` then leaves the store alone,
   * and `canUsernameLoginWithBiometrics` refuses without a notice.
   */
  private getOptedInUsername = () =>
    getUsernameOptedInForBiometrics().catch((failure) => {
      this.logger.warn("unable to tell who uses biometric sign-in", failure);
      return null;
    });

  /**
   * Resolves to undefined on a mismatch, a refused check or a failed read, so that the caller has
   * one case to handle.
   */
  private async getStoredPassword(username: string) {
    try {
      const { keychainPrompt, prompt, promptCancel } = this.labels.appBiometrics;
      const credentials = await getBiometricCredentials(keychainPrompt);
      if (credentials?.username !== username) return undefined;
      // On iOS the read above already made the check. Elsewhere it happens here, and a rejection
      // skips the return below, so the password isn't handed out.
      if (Platform.OS !== "ios") await biometrics.authenticate(formatText(prompt, username), promptCancel);
      return credentials.password;
    } catch (failure) {
      this.logger.warn("Biometric prompt validation failed", failure);
    }
  }

  /**
   * Offers biometric sign-in once per device, and never in a browser, which has none. `continuation` runs once, whatever
   * the member answers.
   */
  async handlePostAuth(username: string, password: string, continuation: () => void) {
    if (Platform.OS === "web") return continuation();
    this.landMember = continuation;
    // Both must finish before the next line: `isOfferDue` reads the sensor, and also the opted-in
    // user name, and `optIn` needs the password kept by `updateCredentials`.
    await Promise.all([this.findSensor(), this.updateCredentials(username, password)]);
    if (!(await this.isOfferDue())) this.proceed();
    else if (this.biometryType) this.showEnrollModal();
    else this.showBiometryDisabledModal();
  }

  /**
   * Clears the field before calling, so a second call finds nothing to run. It is an arrow
   * function because the notices pass it on as a bare callback.
   */
  private proceed = () => {
    const { landMember } = this;
    this.landMember = undefined;
    landMember?.();
  };

  /**
   * An earlier refusal rules out both offers. Without a sensor the offer is then due, as the
   * notice that biometrics are disabled; with one, it is due only if neither an acceptance nor an
   * opted-in user name is stored. If a preference can't be read, the member goes on without an
   * offer.
   */
  private async isOfferDue() {
    try {
      if ((await getBiometricsOptedOutPreference()) !== null) return false;
      return !this.biometryType || !((await getBiometricsOptedInPreference()) || (await this.getOptedInUsername()));
    } catch (failure) {
      this.logger.warn("no offer of biometric sign-in", failure);
      return false;
    }
  }

  /**
   * Takes the credentials that the gateway has just accepted. An older stored password would lock the account, one
   * fingerprint after the other: it is replaced, or else removed.
   */
  async updateCredentials(username: string, password: string) {
    // Kept even for a member who hasn't opted in, because the offer that may follow stores them
    // from here.
    this.username = username;
    this.password = password;
    if ((await this.getOptedInUsername()) !== username) return;
    try {
      await this.storeAuthForBiometricsLogin();
    } catch (failure) {
      this.logger.warn("Error saving biometric options", failure);
      // A failed removal is swallowed so that the flag below is still switched off.
      await deleteBiometrics().catch(() => {});
      await this.appStateActions.loginSecurity.isBiometricLogin(false);
    }
  }

  /**
   * The user name is written only after the credentials, so a failed first write doesn't newly
   * name a member who has none stored. Failures go to the caller: `updateCredentials` removes what
   * is stored, while `optIn` shows a notice.
   */
  private async storeAuthForBiometricsLogin() {
    await setBiometricCredentials(this.username, this.password);
    await setBiometricUsername(this.username);
    await this.appStateActions.loginSecurity.isBiometricLogin(true);
  }

  /**
   * Isn't awaited: a preference that can't be saved is logged and doesn't hold the member up.
   */
  private remember(answer: Promise<void>) {
    answer.catch((failure) => this.logger.warn("the offer of biometric sign-in will show again", failure));
  }

  private optOut(continuation?: () => void) {
    GlobalModalHandler.hide();
    // Any stored value counts as a refusal, since `isOfferDue` only compares with null.
    this.remember(setNotNowPressed(BiometricModalTypes.OPT_OUT));
    continuation?.();
  }

  private async optIn(continuation?: () => void) {
    GlobalModalHandler.hide();
    // With no password kept there is nothing to store, so the member just moves on and no
    // acceptance is recorded.
    if (!this.password) return continuation?.();
    try {
      await this.storeAuthForBiometricsLogin();
      this.remember(setUseBiometricsPressed());
      continuation?.();
    } catch (failure) {
      this.logger.warn("Error saving biometric options", failure);
      // The continuation goes along to this notice, whose button runs it through `optOut`. The
      // failure therefore delays the member but doesn't strand them.
      this.showBiometricsFailedModal(continuation);
    }
  }

  showEnrollModal() {
    this.askForOptIn({
      onPressPrimaryButton: () => this.showOptInFriendlyReminderModal(this.proceed),
      primaryButtonTitle: this.labels.appBiometrics.modalTypes.enroll.primaryButton,
    });
  }

  showBiometryDisabledModal() {
    this.askForOptIn({
      onPressPrimaryButton: () => this.showBiometricsFailedModal(this.proceed),
      primaryButtonTitle: this.labels.appBiometrics.modalTypes.biometricsDisabled.primaryButtonTitle,
    });
  }

  /**
   * Both offers share these texts and the way to decline; `yes` adds the primary button. It is
   * spread last, so its options win over those above.
   */
  private askForOptIn(yes: GlobalModalOptions) {
    const { modalTypes } = this.labels.appBiometrics;
    const { primaryBodyCopy, primaryTitle, secondaryBodyCopy, secondaryTitle } = modalTypes.enroll;
    GlobalModalHandler.show({
      bodyText: `${primaryBodyCopy} ${this.names.means} ${secondaryBodyCopy}`,
      onPressBackdrop: () => {}, // the member has to choose
      onPressSecondaryButton: () => this.showOptOutModal(),
      secondaryButtonTitle: modalTypes.secondaryButtonTitle,
      title: `${primaryTitle} ${this.names.title}${secondaryTitle}`,
      ...yes,
    });
  }

  showOptInFriendlyReminderModal(continuation?: () => void) {
    const { modalTypes } = this.labels.appBiometrics;
    const { primaryBodyCopy, primaryTitle, secondaryBodyCopy, secondaryTitle } = modalTypes.optInFriendlyReminder;
    this.tell(
      `${primaryTitle} ${this.names.trait}${secondaryTitle}`,
      `${primaryBodyCopy} ${this.names.trait} ${secondaryBodyCopy}`,
      () => this.optIn(continuation),
    );
  }

  showOptOutModal() {
    const { modalTypes } = this.labels.appBiometrics;
    const { primaryBodyCopy, secondaryBodyCopy, title } = modalTypes.optOut;
    this.tell(title, `${primaryBodyCopy} ${this.names.feature} ${secondaryBodyCopy}`, () => this.optOut(this.proceed));
  }

  /** Tells how to add a fingerprint or face to the device, or that a browser can't use one. */
  showBiometricsFailedModal(continuation?: () => void) {
    const { modalTypes } = this.labels.appBiometrics;
    if (Platform.OS === "web") {
      const { body, title } = modalTypes.unavailable;
      return this.tell(title, body, () => GlobalModalHandler.hide());
    }
    const { androidBodyCopy, iosBodyCopy } = this.labels.profile.loginAndSecurity.startAddingFingerprint;
    this.tell(
      `${modalTypes.biometricsFailed.title} ${this.names.toAdd}`,
      Platform.OS === "ios" ? iosBodyCopy : androidBodyCopy,
      () => this.optOut(continuation),
    );
  }

  showAnotherAccountModal() {
    const { modalTypes } = this.labels.appBiometrics;
    const { bodyCopy, primaryTitle } = modalTypes.anotherAccountIsUsing;
    this.tell(`${primaryTitle} ${this.names.feature}`, `${this.names.subject} ${bodyCopy}`, () =>
      GlobalModalHandler.hide(),
    );
  }

  /** A notice with one button; a press beside it does the same. */
  private tell(title: string, bodyText: string, onPress: () => void) {
    const { primaryButtonTitle } = this.labels.appBiometrics.modalTypes;
    GlobalModalHandler.show({
      bodyText,
      onPressBackdrop: onPress,
      onPressPrimaryButton: onPress,
      primaryButtonTitle,
      title,
    });
  }

  render() {
    // Read here, so that signing out redraws and clears what was handed over.
    void this.appState.isLoggedIn;
    return null;
  }
}
