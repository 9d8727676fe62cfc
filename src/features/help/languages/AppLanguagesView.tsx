/*
 * Draws the language choice as two radio items and, below them, an invitation to log in. It keeps
 * no selection of its own: a press goes out through `onPressLanguage`, and the mark moves when the
 * parent passes a new `selectedLanguage`.
 */
import { type TextStyle, View, type ViewStyle } from "react-native";
import { StyledComponent, type StyleFunction } from "../../../app/base/StyledComponent";
import { Languages } from "../../../types";
import { BodyCopy, H1, RadioMenuItem, TextLink } from "../../../ui";
import { HelpPage } from "../HelpPage";

interface AppLanguagesStyleSchema {
  loginContinue: TextStyle;
  options: ViewStyle;
}

const defaultStyle: StyleFunction<AppLanguagesStyleSchema> = () => ({
  loginContinue: { marginTop: 30 },
  options: { marginTop: 10 },
});

interface Props {
  onPressLanguage: (language: Languages) => void;
  /** Absent for a member who is signed in. */
  onPressLogin?: () => void;
  selectedLanguage: Languages;
}

export class AppLanguagesView extends StyledComponent<Props, AppLanguagesStyleSchema> {
  name = "Languages";
  defaultStyle = defaultStyle;

  private renderOption(language: Languages, label: string) {
    const { onPressLanguage, selectedLanguage } = this.props;
    return (
      <RadioMenuItem
        isSelected={language === selectedLanguage}
        label={label}
        onPress={() => onPressLanguage(language)}
      />
    );
  }

  /**
   * The sentence and its link are separate labels that `formatLabel` joins, so a translation can
   * place the link where its grammar needs it.
   */
  private renderLoginContinue() {
    const { content, link } = this.labels.moreMenuCold.languages.loginContinue;
    return (
      <BodyCopy style={{ bodyCopy: this.style.loginContinue }}>
        {this.formatLabel(
          content,
          <TextLink accessibilityRole="button" key="link" onPress={this.props.onPressLogin}>
            {link}
          </TextLink>,
        )}
      </BodyCopy>
    );
  }

  /**
   * The radiogroup role and label let screen readers present both items as one named choice. The
   * presence of `onPressLogin` alone decides on the login line, so passing a callback that does
   * nothing would still show it.
   */
  render() {
    const { languageOptions, title } = this.labels.moreMenuCold.languages;
    return (
      <HelpPage>
        <H1>{title.header}</H1>
        <View accessibilityLabel={title.header} accessibilityRole="radiogroup" style={this.style.options}>
          {this.renderOption(Languages.EN, languageOptions.english)}
          {this.renderOption(Languages.ES, languageOptions.spanish)}
        </View>
        {this.props.onPressLogin && this.renderLoginContinue()}
      </HelpPage>
    );
  }
}
