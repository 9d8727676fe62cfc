/*
 * Reads the current language from its subject and picks the matching words.
 */
import { useBehaviorSubject } from "../../platform/streams/useBehaviorSubject";
import { language } from "./language";
import { words } from "./words";

export const useLanguage = () => useBehaviorSubject(language)[0];

export const useWords = () => words[useLanguage()];
