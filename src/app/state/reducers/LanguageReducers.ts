import { declareLanguage } from "../../../platform/locale";
import type { Languages } from "../../../types";
import { setSelectedLanguage } from "../../shared/deviceSettings";
import type { AppState } from "../AppState";

export const LanguageReducers = {
  /** The device remembers the language too, and a browser's page declares it. */
  updateSelectedLanguage(_state: AppState, selectedLanguage: Languages) {
    setSelectedLanguage(selectedLanguage);
    declareLanguage(selectedLanguage.toLowerCase());
    return { selectedLanguage };
  },
};
