import { declareLanguage } from "../../../platform/locale";
import type { Languages } from "../../../types";
import { setSelectedLanguage } from "../../shared/deviceSettings";
import type { AppState } from "../AppState";
import { PrescriptionCartReducers } from "./PrescriptionCartReducers";

export const LanguageReducers = {
  /** The device remembers the language too, and a browser's page declares it. */
  updateSelectedLanguage(state: AppState, selectedLanguage: Languages) {
    setSelectedLanguage(selectedLanguage);
    declareLanguage(selectedLanguage.toLowerCase());
    if (selectedLanguage === state.selectedLanguage) return { selectedLanguage };
    // The cart's questions are in the old language: checkout asks for them again.
    return { ...PrescriptionCartReducers.setSpecialtyQuestions(state, []), selectedLanguage };
  },
};
