/*
 * Runs the one-time code step up to the point where a particular flow takes over. Mounting sends a
 * code to the contact picked earlier, which comes from the app state. The view gets the state as
 * props and reports typing, the device choice and presses back to the handlers here. Continue
 * posts the code, and an accepted answer may store the device cookie, then clears the two-factor
 * data and calls the subclass's hook. Subclasses supply both endpoints and that hook, and can
 * extend the payload.
 */
import { NavigableComponent } from "../../../app/base/NavigableComponent";
import { takeDigits } from "../../../app/shared/inputFilters";
import type { ServiceEndpoint } from "../../../network/endpoints";
import type { OtpRequest, ValidateOtpRequest } from "../../../types";
import { AuthException } from "../../../types/middleware/exceptions";
import { setPingCookie } from "../shared/signInStorage";
import { MedicaidSecurityCodeView } from "./MedicaidSecurityCodeView";

interface Props {
  /** Without the choice the device is not remembered. */
  showRememberDeviceSection?: boolean;
}

interface State {
  /** Whether a code has gone out since the screen opened. */
  initialSent: boolean;
  /** Unset until the member has chosen. */
  isDeviceRemembered?: boolean;
  isSuccessBannerVisible: boolean;
  securityCode: string;
  securityCodeErrorMessage: string;
}

const PAGE = { name: "SecurityCode" };

/** Sends a one-time code to the chosen contact and checks what the member types. Each flow has its own variant. */
export abstract class MedicaidSecurityCode<Answer> extends NavigableComponent<Props, State> {
  static defaultProps = { showRememberDeviceSection: true };
  state: State = { initialSent: false, isSuccessBannerVisible: false, securityCode: "", securityCodeErrorMessage: "" };
  /** Read once: an accepted code clears it, and a member who registers may come back here. */
  private readonly contact = this.appState.twoFactorAuthenticationData.selectedContactInfo;

  protected abstract getSendOtpEndpoint(): ServiceEndpoint<OtpRequest>;
  protected abstract getValidateOtpEndpoint(): ServiceEndpoint<ValidateOtpRequest, Answer>;
  /** Goes on with the flow. */
  protected abstract onValidateOtpSuccess(answer: Answer): void | Promise<void>;

  protected getValidateOtpPayload(): ValidateOtpRequest {
    // An unset choice goes out as false, so a screen without the device section sends saveCookie:
    // false.
    const { isDeviceRemembered = false, securityCode } = this.state;
    return { passcode: securityCode, saveCookie: isDeviceRemembered };
  }

  componentDidMount() {
    this.sendOtpRequest();
  }

  private async sendOtpRequest() {
    // Without a contact the request still goes out, with three empty strings.
    const { contact: value = "", contactType: type = "", phoneType: subType = "" } = this.contact ?? {};
    const payload: OtpRequest = { subType, type, value };
    try {
      await this.execute(this.getSendOtpEndpoint(), { payload });
      // The banner takes the old initialSent: the first success finds false and shows none, the
      // second finds true and shows it. A failed send changes neither, so the first success after
      // it still counts as the first.
      this.setState(({ initialSent }) => ({
        initialSent: true,
        isSuccessBannerVisible: initialSent,
        securityCodeErrorMessage: "",
      }));
    } catch {
      // The member has been told and can ask for the code again.
    }
  }

  private onPressResend = () => {
    this.trackEvent(PAGE, "Resend Security Code Button");
    this.sendOtpRequest();
  };

  /**
   * The updater form hands takeDigits the latest code along with the new text and the limit of
   * six. Any edit also drops the message about a wrong code.
   */
  private onSecurityCodeChange = (text: string) =>
    this.setState(({ securityCode }) => ({
      securityCode: takeDigits(securityCode, text, 6),
      securityCodeErrorMessage: "",
    }));

  private onPressRememberDeviceOption = (isDeviceRemembered: boolean) => {
    this.trackEvent(
      PAGE,
      isDeviceRemembered ? "Remember my Device Radio Button" : "Don't Remember my Device Radio Button",
    );
    this.setState({ isDeviceRemembered });
  };

  private get canContinue() {
    // Compared with undefined because false is a choice too: the member has declined.
    const isChoiceMissing = this.props.showRememberDeviceSection && this.state.isDeviceRemembered === undefined;
    return /^\d{6}$/.test(this.state.securityCode) && !isChoiceMissing;
  }

  /**
   * The wrapper keeps a second press during a running request from sending the code twice.
   */
  private onPressNext = this.guarded(async () => {
    // The keyboard's submit key also leads here and ignores the disabled button, so the condition
    // is tested again.
    if (!this.canContinue) return;
    this.trackEvent(PAGE, "Continue Button");
    try {
      await this.onValidated(
        await this.execute(this.getValidateOtpEndpoint(), {
          errorConfig: { showModal: (code) => code !== AuthException.WRONG_OTP_CODE },
          payload: this.getValidateOtpPayload(),
        }),
      );
    } catch (failure) {
      // showModal holds the modal back for this one code, so the message at the field is what
      // tells the member.
      if (this.errorCodeOf(failure) === AuthException.WRONG_OTP_CODE) {
        this.setState({ securityCodeErrorMessage: this.labels.securityCode.wrongCode });
      }
    }
  });

  private async onValidated(answer: Answer) {
    // An answer may be empty, as its type is up to the subclass; the fallback object keeps the
    // destructuring from throwing.
    const { pingCookie } = (answer ?? {}) as { pingCookie?: string };
    if (this.state.isDeviceRemembered && pingCookie) {
      // Not awaited: a cookie that can't be stored is logged, and the flow goes on regardless.
      setPingCookie(pingCookie).catch((failure) => this.logger.warn("this device is not remembered", failure));
    }
    // The payload has been sent by now, so the password and user name that a sign-in reads from
    // this data are no longer needed.
    this.appStateActions.twoFactorAuthenticationData.clearTwoFactorData();
    await this.onValidateOtpSuccess(answer);
  }

  render() {
    return (
      <MedicaidSecurityCodeView
        {...this.state}
        canContinue={this.canContinue}
        contact={this.state.initialSent ? this.contact : undefined}
        onDismissSuccessBanner={() => this.setState({ isSuccessBannerVisible: false })}
        onPressCancel={() => this.navigateBack()}
        onPressNext={this.onPressNext}
        onPressRememberDeviceOption={this.onPressRememberDeviceOption}
        onPressResend={this.onPressResend}
        onSecurityCodeChange={this.onSecurityCodeChange}
        showRememberDeviceSection={this.props.showRememberDeviceSection}
      />
    );
  }
}
