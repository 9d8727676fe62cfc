import { formatText } from "../../../app/base/formatLabel";
import { NavigableComponent } from "../../../app/base/NavigableComponent";
import { GlobalModalHandler } from "../../../app/shared/handlers/GlobalModalHandler";
import type { TwoFactorAuthenticationContactInfo } from "../../../types";
import { MiddlewareTypes } from "../../../types/middleware";
import { MedicaidTwoFactorAuthenticationView } from "./MedicaidTwoFactorAuthenticationView";

interface State {
  selectedContactInfo?: TwoFactorAuthenticationContactInfo;
}

const PAGE = { name: "TwoFactorAuthentication" };
const { EMAIL, VOICE } = MiddlewareTypes.ContactInfoSubType;

/** Lets a member choose where the one-time code goes. Each flow that asks for a code has its own variant. */
export abstract class MedicaidTwoFactorAuthentication extends NavigableComponent<object, State> {
  /** Whether the way round the code is a security question; otherwise it is another number. */
  protected hasSecurityQuestionLink = true;
  state: State = {};
  /** Read once: an accepted code clears them, and a member who registers may come back here. */
  private readonly contacts = this.appState.twoFactorAuthenticationData.contactInfo;

  /** Opens the flow's screen for the code, which sends it. */
  protected abstract route(): void;
  protected abstract onPressLinkAction(): void;

  /** The address that the code comes from when it comes by e-mail. */
  protected getSenderAddress(): string | undefined {
    return this.appState.memberContext.stateLobEmail;
  }

  private onPressTwoFactorOption = (selectedContactInfo: TwoFactorAuthenticationContactInfo) =>
    this.setState({ selectedContactInfo });

  private onPressSubmit = () => {
    const { selectedContactInfo } = this.state;
    if (!selectedContactInfo) return;
    if (selectedContactInfo.phoneType === VOICE) this.sendCode(selectedContactInfo);
    else this.showConfirmationModal(selectedContactInfo);
  };

  private showConfirmationModal(contact: TwoFactorAuthenticationContactInfo) {
    const { body, cancelButton, confirmButton, title } = this.labels.twoFactorAuthentication.otpConfirmationModal;
    const isEmail = contact.phoneType === EMAIL;
    GlobalModalHandler.show({
      bodyText: isEmail ? formatText(body.email, this.getSenderAddress()) : body.text,
      onPressBackdrop: () => GlobalModalHandler.hide(),
      onPressPrimaryButton: () => {
        GlobalModalHandler.hide();
        this.sendCode(contact);
      },
      onPressSecondaryButton: () => {
        this.trackEvent({ name: `${PAGE.name} - OTP Screen` }, `Cancel Button via ${contact.phoneType} modal`);
        GlobalModalHandler.hide();
      },
      primaryButtonTitle: confirmButton,
      secondaryButtonTitle: cancelButton,
      title: isEmail ? title.email : title.text,
    });
  }

  private sendCode(contact: TwoFactorAuthenticationContactInfo) {
    this.appStateActions.twoFactorAuthenticationData.setSelectedContactInfo(contact);
    this.trackEvent(PAGE, contact.phoneType === VOICE ? "Call Me now Button" : "Send code Button");
    this.route();
  }

  private onPressCancel = () => {
    this.trackEvent(PAGE, "Cancel Button Pressed");
    this.navigateBack();
  };

  render() {
    const { memberContext } = this.appState;
    return (
      <MedicaidTwoFactorAuthenticationView
        contacts={this.contacts}
        firstName={memberContext.memberInfo?.firstName}
        hasSecurityQuestionLink={this.hasSecurityQuestionLink}
        onPressCancel={this.onPressCancel}
        onPressLink={() => this.onPressLinkAction()}
        onPressSubmit={this.onPressSubmit}
        onPressTwoFactorOption={this.onPressTwoFactorOption}
        selectedContact={this.state.selectedContactInfo}
      />
    );
  }
}
