/*
 * Picks the word table that belongs to the current widget language.
 */
import { useWidgetLanguage } from "../../platform/locale/widgetLanguage";
import { words } from "./words";

export const useWords = () => words[useWidgetLanguage()];
