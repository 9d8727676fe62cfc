import equal from "fast-deep-equal";
import { NavigableComponent } from "../../../app/base/NavigableComponent";
import { FeatureNames } from "../../../app/features/FeatureNames";
import { getFirstLoadDone } from "../../../app/shared/deviceSettings";
import { getInitialAppState } from "../../../app/state/AppState";
import { LoginActions } from "../../../navigation/actions";
import { EMULATE, LOGIN } from "../../../network/endpoints";
import { links } from "../../../platform/links";
import { ServiceExceptions } from "../../../types/ServiceExceptions";
import { ScreenFocus } from "../../../ui/headers/ScreenFocus";
import { BiometryHandler } from "../biometrics/BiometryHandler";
import { landMember } from "../shared/landMember";
import { loadMemberContent } from "../shared/loadMemberContent";
import { getPingCookie, getRememberedUsername, setRememberedUsername } from "../shared/signInStorage";
import { AppNotices } from "./AppNotices";
import { type EmulationLink, readEmulationLink } from "./emulationLink";
import { MedicaidLoginView } from "./MedicaidLoginView";

interface Props {
  /** The member was signed out for being away. */
  isInactivityTimeout?: boolean;
  logoSeparatorVisible?: boolean;
  showFindCareOnForceUpgradeModal?: boolean;
}

interface State {
  isPasswordMissing: boolean;
  isUsernameMissing: boolean;
  password: string;
  rememberUsername: boolean;
  username: string;
}

const PAGE = { name: "Login" };

const errorConfig = { showModal: (code: string) => code !== ServiceExceptions.TEMP_PASSWORD_REQUIRED };

/** What a sign-in, a registration or a recovery writes once the gateway knows who it is. */
const identifyingKeys = ["fupData", "memberContext", "registrationData", "twoFactorAuthenticationData"] as const;

// The link that started the app counts once, not again after each logout.
let hasReadInitialLink = false;

/** The login screen. It is built anew at each logout, and then clears what is left of the member before. */
export class MedicaidLogin extends NavigableComponent<Props, State> {
  state = { isPasswordMissing: false, isUsernameMissing: false, password: "", rememberUsername: false, username: "" };
  /** The server refused what was stored behind the fingerprint, so the member has to type. */
  private isBiometricsRefused = false;
  /** The gateway has accepted a temporary password, which leaves a session but nothing in the state. */
  private hasTempPasswordSession = false;
  private stopFollowingLinks?: () => void;

  componentDidMount() {
    this.initalizeEmulation();
    this.getRememberedUsername();
    this.clearPreviousUserAppState();
  }

  componentWillUnmount() {
    this.stopFollowingLinks?.();
  }

  private async getRememberedUsername() {
    try {
      const username = await getRememberedUsername();
      if (!username || !(await getFirstLoadDone())) return;
      this.setState((typed) => (typed.username ? null : { rememberUsername: true, username }));
    } catch (failure) {
      this.logger.warn("Error: can not read userName data from local storage", failure);
    }
  }

  private async clearPreviousUserAppState() {
    if (!this.appState.memberContext.stateLob) return;
    await this.appStateActions.logout.clearAppState();
    this.trackEvent(PAGE);
  }

  /** Whoever uses the form next must not go on with the session of somebody who gave up halfway. */
  private clearUnfinishedSignIn = async () => {
    const initial = getInitialAppState();
    const isUntouched = identifyingKeys.every((key) => equal(this.appState[key], initial[key]));
    if (isUntouched && !this.hasTempPasswordSession) return;
    this.hasTempPasswordSession = false;
    await this.appStateActions.logout.clearAppState();
  };

  onChangeUsername = (text: string) => this.setState({ isUsernameMissing: !text, username: text.trim() });

  onChangePassword = (password: string) => this.setState({ isPasswordMissing: !password, password });

  onPressRememberMyUsername = () => this.setState(({ rememberUsername }) => ({ rememberUsername: !rememberUsername }));

  onFocusPassword = () => {
    if (this.isBusy || this.isBiometricsRefused) return;
    BiometryHandler.loginWithBiometrics(this.state.username, this.onBiometricLogin);
  };

  private onBiometricLogin = (username: string, password: string) =>
    this.setState({ password, username }, () => this.submit(true));

  onPressSubmit = () => this.submit(false);

  private submit = this.guarded(async (isBiometric: boolean) => {
    const { password, username } = this.state;
    this.trackEvent(PAGE, PAGE.name);
    if (!this.validateUsernamePassword(username, password)) return;
    await this.clearUnfinishedSignIn(); // without a connection the second factor's page may never have opened
    this.appStateActions.userData.changeUsername(username);
    try {
      await this.signIn(username, password);
    } catch (failure) {
      this.isBiometricsRefused ||= isBiometric && isRefusal(this.errorCodeOf(failure));
      this.onFailure(failure, username);
    }
  });

  private validateUsernamePassword(username: string, password: string) {
    this.setState({ isPasswordMissing: !password, isUsernameMissing: !username });
    return Boolean(username && password);
  }

  private async signIn(username: string, password: string) {
    const { login, userData } = this.appStateActions;
    const { multifactorRequired, twoFaContactInfo = [] } = await this.login(username, password);
    this.setState({ password: "" }); // the form stays beneath what follows, and somebody else may come back to it
    userData.setPassword(password);
    this.persistUsername(username);
    if (multifactorRequired) {
      const { setContactInfo, setUsernamePassword } = this.appStateActions.twoFactorAuthenticationData;
      setContactInfo(twoFaContactInfo);
      setUsernamePassword(username, password);
      this.navigate(
        twoFaContactInfo.length > 0
          ? LoginActions.LOGIN_PRESSED_2FA
          : LoginActions.TWO_FACTOR_AUTHENTICATION_SECURITY_QUESTION_PRESSED,
      );
      return;
    }
    await loadMemberContent(this.appContext);
    login.isLoggedIn(true);
    await landMember(this.appContext);
  }

  private async login(username: string, password: string) {
    const payload = { password, pingCookie: await getPingCookie(), username };
    const memberContext = await this.execute(LOGIN, { errorConfig, payload });
    await this.appStateActions.memberContext.setMemberContext(memberContext);
    return memberContext;
  }

  private persistUsername(username: string) {
    setRememberedUsername(username, !this.state.rememberUsername);
  }

  /** The member has been told already, but for a temporary password, which leads to a screen of its own. */
  private onFailure(failure: unknown, username: string) {
    if (this.errorCodeOf(failure) === ServiceExceptions.TEMP_PASSWORD_REQUIRED) {
      this.hasTempPasswordSession = true;
      this.persistUsername(username);
      this.navigate(LoginActions.LOGIN_WITH_TEMP_PASSWORD_PRESSED);
    } else {
      this.logger.warn("unable to sign in", failure);
    }
    this.setState({ password: "" });
  }

  /** An associate of the plan opens a member's account by a link from the portal. */
  private initalizeEmulation() {
    this.stopFollowingLinks = links.onIncoming(this.onLink);
    if (hasReadInitialLink) return;
    hasReadInitialLink = true;
    links
      .getInitial()
      .then((link) => link && this.onLink(link))
      .catch(() => {});
  }

  private onLink = (link: string) => {
    const emulation = readEmulationLink(link);
    if (!emulation) return;
    this.setState({ password: emulation.associateId, username: emulation.username });
    this.emulateUser(emulation);
  };

  private async emulateUser(link: EmulationLink) {
    const { emulation, login, userData } = this.appStateActions;
    await emulation.isEmulation(false);
    userData.changeUsername(link.username);
    this.trackEvent(PAGE, "emulateUser");
    try {
      await this.emulate(link);
      await loadMemberContent(this.appContext);
      login.isLoggedIn(true);
      this.navigate(LoginActions.LOGIN_PRESSED);
    } catch (failure) {
      this.onFailure(failure, link.username);
    }
  }

  private async emulate({ associateId, session, username }: EmulationLink) {
    const { emulation, memberContext } = this.appStateActions;
    const member = await this.execute(EMULATE, {
      errorConfig,
      headers: { Cookie: `SMSESSION=${session}`, ResetCookies: "true", smsession: session },
      payload: { portalUsername: username, returnToken: true, varnelAssociateID: associateId },
    });
    await emulation.isEmulation(true);
    await memberContext.setMemberContext(member);
  }

  onPressRegister = () => this.navigate(LoginActions.REGISTRATION_PRESSED);

  onPressForgotUsernamePassword = () => this.navigate(LoginActions.FORGOT_USERNAME_PASSWORD_PRESSED);

  onPressMoreMenu = () => this.navigate(LoginActions.MORE_MENU_PRESSED);

  onPressFindADoctor = () => {
    const hasPlanMenu = this.appContext.features.isRendered(FeatureNames.MULTI_PLAN);
    const params = hasPlanMenu ? undefined : { findDoctorUrl: this.appContent.deeplinks.findDoctor };
    this.navigate(LoginActions.FIND_A_DOCTOR_PRESSED, params);
  };

  render() {
    const { isInactivityTimeout, logoSeparatorVisible, showFindCareOnForceUpgradeModal = true } = this.props;
    const { isPasswordMissing, isUsernameMissing, ...form } = this.state;
    const { passwordErrorMessage, usernameErrorMessage } = this.labels.login.formFieldErrorMessage;
    return (
      <>
        <ScreenFocus onFocus={this.clearUnfinishedSignIn} />
        <AppNotices
          isInactivityTimeout={isInactivityTimeout}
          showFindCareOnForceUpgradeModal={showFindCareOnForceUpgradeModal}
        />
        <MedicaidLoginView
          {...form}
          logoSeparatorVisible={logoSeparatorVisible}
          onChangePassword={this.onChangePassword}
          onChangeUsername={this.onChangeUsername}
          onFocusPassword={this.onFocusPassword}
          onPressFindADoctor={this.onPressFindADoctor}
          onPressForgotUsernamePassword={this.onPressForgotUsernamePassword}
          onPressMoreMenu={this.onPressMoreMenu}
          onPressRegister={this.onPressRegister}
          onPressRememberMyUsername={this.onPressRememberMyUsername}
          onPressSubmit={this.onPressSubmit}
          passwordErrorMessage={isPasswordMissing ? passwordErrorMessage : ""}
          usernameErrorMessage={isUsernameMissing ? usernameErrorMessage : ""}
        />
      </>
    );
  }
}

/** Whether the server turned down the credentials, in contrast to a server that can't be reached. */
const isRefusal = (errorCode = "") => errorCode.startsWith("auth.");
