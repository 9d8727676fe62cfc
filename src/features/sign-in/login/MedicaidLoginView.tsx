import { Dimensions, Pressable, type TextInput, View } from "react-native";
import { StyledComponent } from "../../../app/base/StyledComponent";
import { ScreenHeading } from "../../../platform/accessibility/ScreenHeading";
import { PrimaryButton } from "../../../ui/buttons/PrimaryButton";
import { SecondaryButton } from "../../../ui/buttons/SecondaryButton";
import { CheckBox } from "../../../ui/choices/CheckBox";
import { InputWrapper } from "../../../ui/forms/InputWrapper";
import { FlexFill } from "../../../ui/headers/FlexFill";
import { Image } from "../../../ui/images/Image";
import { TextLink } from "../../../ui/links/TextLink";
import { IconNames } from "../../../ui/theme/IconNames";
import { ImageNames } from "../../../ui/theme/ImageNames";
import { BodyCopy } from "../../../ui/typography/BodyCopy";
import { MaskableFormField } from "../shared/MaskableFormField";
import { defaultStyle, type MedicaidLoginStyleSchema } from "./MedicaidLogin.style";

interface Props {
  logoSeparatorVisible?: boolean;
  onChangePassword: (text: string) => void;
  onChangeUsername: (text: string) => void;
  onFocusPassword: () => void;
  onPressFindADoctor: () => void;
  onPressForgotUsernamePassword: () => void;
  onPressMoreMenu: () => void;
  onPressRegister: () => void;
  onPressRememberMyUsername: () => void;
  onPressSubmit: () => void;
  password: string;
  passwordErrorMessage: string;
  rememberUsername: boolean;
  username: string;
  usernameErrorMessage: string;
}

/** Low windows need the room for the form. */
const MIN_HEIGHT_FOR_SEPARATOR = 615;

export class MedicaidLoginView extends StyledComponent<Props, MedicaidLoginStyleSchema> {
  name = "MedicaidLoginView";
  defaultStyle = defaultStyle;
  private passwordField: TextInput | null = null;

  private renderTitle() {
    const { brandImage, separatorContainer, separatorLong, separatorMedium, separatorShort, titleContainer } =
      this.style;
    const hasSeparator = this.props.logoSeparatorVisible && Dimensions.get("window").height > MIN_HEIGHT_FOR_SEPARATOR;
    return (
      <View style={titleContainer}>
        <ScreenHeading.Consumer>
          {(offer) => (
            <View accessibilityLabel={this.labels.login.appName} accessibilityRole="header" accessible ref={offer}>
              <Image name={ImageNames.BRAND_HEADER} style={brandImage} />
            </View>
          )}
        </ScreenHeading.Consumer>
        {hasSeparator && (
          <View style={separatorContainer}>
            <View style={separatorShort} />
            <View style={separatorLong} />
            <View style={separatorMedium} />
          </View>
        )}
      </View>
    );
  }

  private renderForm() {
    const { onChangePassword, onChangeUsername, onFocusPassword, onPressSubmit } = this.props;
    const { password, passwordErrorMessage, username, usernameErrorMessage } = this.props;
    const { login } = this.labels;
    return (
      // Password managers look for the two fields in a form.
      <View role="form" style={this.style.form}>
        <MaskableFormField
          containerStyle={this.style.field}
          errorMessage={usernameErrorMessage}
          label={login.username}
          onChangeText={onChangeUsername}
          onSubmitEditing={() => this.passwordField?.focus()}
          returnKeyType="next"
          submitBehavior="submit"
          textContentType="username"
          value={username}
        />
        <MaskableFormField
          containerStyle={this.style.field}
          errorMessage={passwordErrorMessage}
          label={login.password}
          onChangeText={onChangePassword}
          onFocus={onFocusPassword}
          onSubmitEditing={onPressSubmit}
          provideRef={(field) => {
            this.passwordField = field;
          }}
          returnKeyType="go"
          textContentType="password"
          value={password}
        />
        <TextLink
          accessibilityRole="button"
          onPress={this.props.onPressForgotUsernamePassword}
          smallText
          style={{ textLink: this.style.forgotLink }}
        >
          {login.forgotUsernameOrPassword}
        </TextLink>
        <CheckBox
          isChecked={this.props.rememberUsername}
          label={login.rememberUsername}
          onPress={this.props.onPressRememberMyUsername}
        />
        <PrimaryButton onPress={onPressSubmit} title={login.submitButton} />
      </View>
    );
  }

  private renderRegistration() {
    const { notSignedUp, register } = this.labels.login.registration;
    return (
      <BodyCopy style={{ bodyCopy: this.style.registration }}>
        {notSignedUp}{" "}
        <TextLink accessibilityRole="button" onPress={this.props.onPressRegister}>
          {register}
        </TextLink>
      </BodyCopy>
    );
  }

  private renderShortcuts() {
    const { findADoctorButton, infoButton } = this.labels.login;
    const { bottomRow, findADoctorButton: buttonContainer, infoIcon, infoIconContainer } = this.style;
    return (
      <View style={bottomRow}>
        <SecondaryButton
          onPress={this.props.onPressFindADoctor}
          style={{ buttonContainer }}
          title={findADoctorButton}
        />
        <Pressable
          accessibilityLabel={infoButton.accessibilityLabel}
          accessibilityRole="button"
          onPress={this.props.onPressMoreMenu}
          style={infoIconContainer}
        >
          {this.getIcon(IconNames.INFO_HELP_ICON, { accessible: false, style: infoIcon })}
        </Pressable>
      </View>
    );
  }

  render() {
    const { contentContainer, rootContainer } = this.style;
    return (
      <View style={rootContainer}>
        <InputWrapper automaticScrollEnabled={["android", "ios"]} contentContainerStyle={contentContainer}>
          {this.renderTitle()}
          {this.renderForm()}
          {this.renderRegistration()}
          <FlexFill />
          {this.renderShortcuts()}
        </InputWrapper>
      </View>
    );
  }
}
