import { Keyboard } from "react-native";
import { NavigableComponent } from "../../../app/base/NavigableComponent";
import { ForgotUserNamePasswordActions } from "../../../navigation/actions";
import { FUP_RESET_PASSWORD, FUP_RESET_PASSWORD_2FA } from "../../../network/endpoints";
import { showNotice } from "../../common/forms";
import {
  isNewPasswordValid,
  type NewPassword,
  noPassword,
  passwordValidatorsWithLabels,
} from "../credentials/credentialRules";
import { leaveForLogin } from "../shared/leaveForLogin";
import { AccountRecoveryView } from "./AccountRecoveryView";

const PAGE = { name: "Account Recovery" };

/** Tells a member who has proved who they are the user name, and takes a new password. */
export class AccountRecovery extends NavigableComponent<object, NewPassword> {
  state = noPassword;

  componentDidMount() {
    // The code or the answer on the screen beneath is used up.
    this.setNavigationParams({ onPressBack: this.onPressLogin });
  }

  private onPressLogin = () => {
    this.trackEvent(PAGE, "Continue to Log in Link");
    this.navigate(ForgotUserNamePasswordActions.LOGIN_NAVIGATION_LINK_PRESSED);
  };

  private onPressSubmit = this.guarded(async () => {
    Keyboard.dismiss();
    this.trackEvent(PAGE, "Continue Button");
    const { isFromTwoFa } =
      this.getNavigationParams<ForgotUserNamePasswordActions.ANSWER_SECURITY_CODE_CONTINUE_PRESSED>();
    const request = isFromTwoFa ? FUP_RESET_PASSWORD_2FA : FUP_RESET_PASSWORD;
    await this.execute(request, { payload: this.state.password });
    showNotice(this.labels.fup.accountRecovery.successModal, this.onPressSuccessModal, this.finish);
  });

  private onPressSuccessModal = () => {
    this.trackEvent(PAGE, "Password Updated Modal - Sign In Button");
    this.finish();
  };

  private finish = () => this.navigate(ForgotUserNamePasswordActions.FORGOT_USERNAME_PASSWORD_SUCCESS_MODAL_PRESSED);

  render() {
    const { username } = this.appState.fupData;
    return (
      <AccountRecoveryView
        canSubmit={isNewPasswordValid(this.state, username, passwordValidatorsWithLabels(this.labels))}
        newPassword={this.state}
        onChangeNewPassword={(newPassword) => this.setState(newPassword)}
        onPressCancel={() => leaveForLogin(this)}
        onPressLogin={this.onPressLogin}
        onPressSubmit={this.onPressSubmit}
        username={username}
      />
    );
  }
}
