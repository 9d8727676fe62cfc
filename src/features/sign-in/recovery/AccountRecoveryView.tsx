import type { TextStyle, ViewStyle } from "react-native";
import { StyledComponent, type StyleFunction } from "../../../app/base/StyledComponent";
import { BodyCopy, FormButtons, H1, H2, H5, HorizontalRule, TextLink } from "../../../ui";
import { FormPage } from "../../common/forms";
import type { NewPassword } from "../credentials/credentialRules";
import { NewPasswordFields } from "../credentials/NewPasswordFields";

interface AccountRecoveryStyle {
  loginLink: TextStyle;
  separator: ViewStyle;
  subHeading: TextStyle;
  subTitle: TextStyle;
  username: TextStyle;
}

const defaultStyle: StyleFunction<AccountRecoveryStyle> = ({ colorSchema }) => ({
  loginLink: {},
  separator: { marginVertical: 24 },
  subHeading: { marginTop: 20 },
  subTitle: {},
  username: { fontFamily: colorSchema.typeFaceBold, fontSize: 20, lineHeight: 28, marginTop: 4 },
});

interface Props {
  canSubmit: boolean;
  newPassword: NewPassword;
  onChangeNewPassword: (newPassword: NewPassword) => void;
  onPressCancel: () => void;
  onPressLogin: () => void;
  onPressSubmit: () => void;
  username: string;
}

export class AccountRecoveryView extends StyledComponent<Props, AccountRecoveryStyle> {
  name = "AccountRecovery";
  defaultStyle = defaultStyle;

  render() {
    const { canSubmit, newPassword, onChangeNewPassword, onPressCancel, onPressLogin, onPressSubmit, username } =
      this.props;
    const { form, loginLink, screenTitle, subHeading, subTitle } = this.labels.fup.accountRecovery;
    const { style } = this;
    const link = (
      <TextLink isUnderlined key="login" onPress={onPressLogin} style={{ textLink: style.loginLink }}>
        {loginLink.login}
      </TextLink>
    );
    return (
      <FormPage>
        <H1>{screenTitle}</H1>
        <H5 style={{ h5: style.subHeading }}>{subHeading}</H5>
        <BodyCopy style={{ bodyCopy: style.username }}>{username}</BodyCopy>
        <BodyCopy>{this.formatLabel(loginLink.bodyCopy, link)}</BodyCopy>
        <HorizontalRule style={{ horizontalRule: style.separator }} />
        <H2 style={{ h2: style.subTitle }}>{subTitle}</H2>
        <NewPasswordFields
          confirmationTexts={{ label: form.confirmNewPassword }}
          onChange={onChangeNewPassword}
          passwordTexts={{ label: form.newPassword }}
          username={username}
          value={newPassword}
        />
        <FormButtons
          {...this.labels.registration.usernamePassword.buttonGroup}
          isPrimaryDisabled={!canSubmit}
          onPrimaryButtonOnPress={onPressSubmit}
          onSecondaryButtonOnPress={onPressCancel}
        />
      </FormPage>
    );
  }
}
