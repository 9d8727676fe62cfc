/*
 * Lays out the user name and, when texts for it are given, the biometric setting below it. It
 * keeps no state: the value of the switch comes in from the owner and a toggle only calls the
 * owner back. Both parts go through the same section renderer, so they share header and paragraph
 * styles.
 */
import type { TextStyle, ViewStyle } from "react-native";
import { StyledComponent, type StyleFunction } from "../../../app/base/StyledComponent";
import type { LabelTree } from "../../../labels/types";
import { BodyCopy, H1, HorizontalRule, P } from "../../../ui";
import { MenuSectionHeader } from "../../../ui/menuPages";
import { FormPage, SwitchRow } from "../../common/forms";

interface LoginSecurityStyle {
  disclaimer: TextStyle;
  paragraph: TextStyle;
  section: ViewStyle;
  sectionHeader: TextStyle;
}

/**
 * The negative side margins cancel the page's own padding, so a section header reaches both screen
 * edges: a padding of 16 gives margins of -16.
 */
const defaultStyle: StyleFunction<LoginSecurityStyle> = ({ colorSchema }) => ({
  disclaimer: { marginTop: 10 },
  paragraph: {},
  section: { marginBottom: 14, marginHorizontal: -colorSchema.pages.layout.paddingHorizontal, marginTop: 20 },
  sectionHeader: {},
});

/**
 * The Android texts set the shape, and LoginSecurity passes the iOS variants through the same
 * prop, so these must keep the same keys.
 */
type BiometryTexts = LabelTree["profile"]["loginAndSecurity"]["android"];

interface Props {
  /** Without them the page shows the user name alone. */
  biometryTexts?: BiometryTexts;
  isBiometricLogin: boolean;
  /**
   * Gets no new value: the owner reads the store again and decides the direction from that.
   */
  onChangeUseBiometrics: () => void;
  username: string;
}

export class LoginSecurityView extends StyledComponent<Props, LoginSecurityStyle> {
  name = "LoginSecurity";
  defaultStyle = defaultStyle;

  private renderSection(header: string, text: string) {
    const { paragraph, section, sectionHeader } = this.style;
    return (
      <>
        <MenuSectionHeader style={{ headerText: sectionHeader, rootContainer: section }} text={header} />
        <P style={{ paragraph }}>{text}</P>
      </>
    );
  }

  /**
   * Empty footer texts are dropped, so a brand with one disclaimer gets no blank paragraph. The
   * text itself is the key, so the two footers must differ.
   */
  private renderSetting(texts: BiometryTexts) {
    const { isBiometricLogin, onChangeUseBiometrics } = this.props;
    return (
      <>
        {this.renderSection(texts.settingsSectionHeader, texts.settingsSectionParagraph)}
        <SwitchRow
          label={texts.loginWithFingerprintBodyCopy}
          onToggle={onChangeUseBiometrics}
          value={isBiometricLogin}
        />
        <HorizontalRule />
        {[texts.fingerprintDisclaimerFooterOne, texts.fingerprintDisclaimerFooterTwo].filter(Boolean).map((text) => (
          <P key={text} style={{ paragraph: this.style.disclaimer }}>
            {text}
          </P>
        ))}
      </>
    );
  }

  render() {
    const { biometryTexts, username } = this.props;
    // The title falls back to the navigator's label, so the page keeps its heading when the
    // biometric texts are absent.
    const { loginAndSecurity, navigator } = this.labels.profile;
    return (
      <FormPage>
        <H1>{biometryTexts?.loginAndSecurityTitle ?? navigator.loginSecurity}</H1>
        {biometryTexts && <BodyCopy>{biometryTexts.loginAndSecuritySubHeading}</BodyCopy>}
        {this.renderSection(loginAndSecurity.username, username)}
        {biometryTexts && this.renderSetting(biometryTexts)}
      </FormPage>
    );
  }
}
