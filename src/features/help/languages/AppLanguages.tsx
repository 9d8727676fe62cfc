/*
 * Connects the language page to the app's state. A chosen language is tracked and handed to the
 * language actions, and the view gets `selectedLanguage` back from the state as a prop.
 */
import { NavigableComponent } from "../../../app/base/NavigableComponent";
import { MoreMenuColdActions } from "../../../navigation/actions";
import type { Languages } from "../../../types";
import { AppLanguagesView } from "./AppLanguagesView";

const PAGE = { name: "App Language" };

/** Chooses the language of the whole app. */
export class AppLanguages extends NavigableComponent {
  updateLanguage = (language: Languages) => {
    this.trackEvent(PAGE, `Toggle Language to ${language}`);
    this.appStateActions.languages.updateSelectedLanguage(language);
  };

  /**
   * An arrow function, because the view calls it as a bare prop and `this` must stay bound.
   */
  onPressLogin = () => {
    this.trackEvent(PAGE, "Login Button");
    this.navigate(MoreMenuColdActions.RETURN_LOGIN_PRESSED);
  };

  render() {
    const { isLoggedIn, selectedLanguage } = this.appState;
    return (
      <AppLanguagesView
        onPressLanguage={this.updateLanguage}
        onPressLogin={isLoggedIn ? undefined : this.onPressLogin}
        selectedLanguage={selectedLanguage}
      />
    );
  }
}
