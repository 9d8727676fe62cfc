import type { Languages } from "../../../types";
import { setSelectedLanguage } from "../../shared/deviceSettings";
import type { AppState } from "../AppState";

export const LanguageReducers = {
  /** The device remembers the language too. */
  updateSelectedLanguage(_state: AppState, selectedLanguage: Languages) {
    setSelectedLanguage(selectedLanguage);
    return { selectedLanguage };
  },
};
