/*
 * Draws the code screen: banner, code field, masked contact, resend link, device choice and
 * buttons. The code, the choice and the messages live in the parent and arrive as props, and each
 * action goes back through a callback, so an edit shows only once the parent has passed the new
 * value down. The one thing kept here is a reference to the input, used to move the focus when an
 * error message appears.
 */
import { type TextInput, type TextStyle, View, type ViewStyle } from "react-native";
import { formatText } from "../../../app/base/formatLabel";
import { StyledComponent, type StyleFunction } from "../../../app/base/StyledComponent";
import type { TwoFactorAuthenticationContactInfo } from "../../../types";
import { MiddlewareTypes } from "../../../types/middleware";
import {
  BodyCopy,
  FormButtons,
  FormField,
  H1,
  H5,
  HorizontalRule,
  IconTextLink,
  P,
  RadioButton,
  ScreenLevelSuccess,
} from "../../../ui";
import { IconNames } from "../../../ui/theme/IconNames";
import { FormPage } from "../../common/forms/FormPage";
import { maskEmail, maskPhone } from "./masks";

interface MedicaidSecurityCodeStyle {
  field: ViewStyle;
  option: ViewStyle;
  optionText: TextStyle;
  rememberSection: ViewStyle;
  resendLink: ViewStyle;
}

/**
 * The flex of optionText gives the text the width left beside the radio button, so long wording
 * wraps inside the row.
 */
const defaultStyle: StyleFunction<MedicaidSecurityCodeStyle> = () => ({
  field: { marginTop: 24 },
  option: { alignItems: "flex-start", flexDirection: "row", gap: 12, marginBottom: 16, marginTop: 8 },
  optionText: { flex: 1 },
  rememberSection: { marginTop: 16 },
  resendLink: { alignItems: "center", alignSelf: "flex-start" },
});

interface Props {
  canContinue: boolean;
  /** Where the code has gone. */
  contact?: TwoFactorAuthenticationContactInfo;
  /**
   * Three values matter: true selects the first radio button, false the second, and undefined
   * neither.
   */
  isDeviceRemembered?: boolean;
  isSuccessBannerVisible: boolean;
  onDismissSuccessBanner: () => void;
  onPressCancel: () => void;
  onPressNext: () => void;
  onPressRememberDeviceOption: (isRemembered: boolean) => void;
  onPressResend: () => void;
  onSecurityCodeChange: (text: string) => void;
  securityCode: string;
  securityCodeErrorMessage: string;
  showRememberDeviceSection?: boolean;
}

export class MedicaidSecurityCodeView extends StyledComponent<Props, MedicaidSecurityCodeStyle> {
  name = "MedicaidSecurityCode";
  defaultStyle = defaultStyle;
  private codeField: TextInput | null = null;

  /**
   * Focuses the field only when the message goes from empty to set. Other updates with the same
   * message leave the focus alone, and since typing clears the message, a wrong code after a
   * correction brings the focus back again.
   */
  componentDidUpdate({ securityCodeErrorMessage }: Props) {
    // The message may stand above what a small window shows of the page.
    if (this.props.securityCodeErrorMessage && !securityCodeErrorMessage) this.codeField?.focus();
  }

  private renderSentTo() {
    const { contact } = this.props;
    const texts = this.labels.securityCode;
    // The parent passes the contact only after a send has succeeded, so the sentence never claims
    // a code that hasn't gone out.
    if (!contact) return null;
    // Every type other than PHONE is masked as an email address.
    const mask = contact.contactType === MiddlewareTypes.ContactInfoType.PHONE ? maskPhone : maskEmail;
    // A string pattern replaces just the first space. In "(•••) •••-0117" it becomes a no-break
    // space, which keeps the area code and the rest of the number on one line. The live region
    // lets a screen reader announce the sentence when it appears.
    return (
      <BodyCopy accessibilityLiveRegion="polite">
        {formatText(texts.securityCodeSentMessage, mask(contact.contact).replace(" ", "\u00a0"))}
      </BodyCopy>
    );
  }

  /**
   * Draws one of the two choices. The radio button carries header and text together as its
   * accessibility label, and the paragraph is taken out of the accessibility tree so that the text
   * isn't offered twice. The paragraph still reacts to touch, which gives a larger area to tap.
   */
  private renderOption(isRemembered: boolean, header: string, text: string) {
    // Shared by the button and the text, so both report the same value.
    const select = () => this.props.onPressRememberDeviceOption(isRemembered);
    return (
      <>
        <H5>{header}</H5>
        <View style={this.style.option}>
          <RadioButton
            accessibilityLabel={`${header}. ${text}`}
            onPress={select}
            selected={this.props.isDeviceRemembered === isRemembered}
          />
          <P accessible={false} onPress={select} style={{ paragraph: this.style.optionText }}>
            {text}
          </P>
        </View>
      </>
    );
  }

  render() {
    const texts = this.labels.securityCode;
    // onPressNext serves the button and the keyboard's submit key, but canContinue disables only
    // the button; the parent's handler has to check for itself.
    const { canContinue, onPressCancel, onPressNext, onPressResend } = this.props;
    return (
      <>
        <ScreenLevelSuccess
          isVisible={this.props.isSuccessBannerVisible}
          onDismissAlert={this.props.onDismissSuccessBanner}
          title={texts.successBannerMessage}
        />
        <FormPage>
          <H1>{texts.title}</H1>
          <BodyCopy>{texts.subHeading}</BodyCopy>
          <FormField
            containerStyle={this.style.field}
            errorMessage={this.props.securityCodeErrorMessage}
            keyboardType="number-pad"
            label={texts.textFieldTitle}
            onChangeText={this.props.onSecurityCodeChange}
            onSubmitEditing={onPressNext}
            provideRef={(field) => {
              // Kept for componentDidUpdate, which needs the input itself to focus it.
              this.codeField = field;
            }}
            textContentType="oneTimeCode"
            value={this.props.securityCode}
          />
          {this.renderSentTo()}
          <IconTextLink
            accessibilityLabel={texts.resendCodeText}
            iconName={IconNames.RESEND_CODE}
            onPress={onPressResend}
            style={{ rootContainer: this.style.resendLink }}
          >
            {texts.resendCodeText}
          </IconTextLink>
          <HorizontalRule />
          {this.props.showRememberDeviceSection && (
            <View accessibilityRole="radiogroup" style={this.style.rememberSection}>
              {this.renderOption(true, texts.rememberMyDeviceHeader, texts.rememberMyDevice)}
              {this.renderOption(false, texts.dontRememberMyDeviceHeader, texts.doNotRememberMyDevice)}
            </View>
          )}
          <FormButtons
            isPrimaryDisabled={!canContinue}
            onPrimaryButtonOnPress={onPressNext}
            onSecondaryButtonOnPress={onPressCancel}
            primaryButtonTitle={texts.nextButtonText}
            secondaryButtonTitle={texts.cancelButtonText}
          />
        </FormPage>
      </>
    );
  }
}
