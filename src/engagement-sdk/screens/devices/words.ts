/*
 * Holds the tracker screens' own texts by language, and picks the set for the current one. The
 * placeholders are filled by the caller with sprintf, so "About %s" with "Google Fit" becomes
 * "About Google Fit".
 */
import { useLanguage } from "../../core/hooks";

/**
 * The hook looks up the language without a fallback, so each one it can return needs an entry
 * here, with the same keys as the others.
 */
export const words = {
  EN: {
    about: "About %s",
    nextDate: "Next Date",
    nextGraph: "Show Next Graph",
    previousDate: "Previous Date",
    previousGraph: "Show Previous Graph",
    progress: "%1$s Progress",
    refresh: "Refresh",
    spokenDayPattern: "dddd, MMMM, D",
    /** For one, and for any other number. */
    units: {
      calories: ["calorie", "calories"],
      grams: ["gram", "grams"],
      hours: ["hour", "hours"],
      pounds: ["pound", "pounds"],
      steps: ["step", "steps"],
    },
  },
  ES: {
    about: "Acerca de %s",
    nextDate: "Fecha siguiente",
    nextGraph: "Mostrar la gráfica siguiente",
    previousDate: "Fecha anterior",
    previousGraph: "Mostrar la gráfica anterior",
    progress: "Progreso: %1$s",
    refresh: "Actualizar",
    spokenDayPattern: "dddd, MMMM D",
    units: {
      calories: ["caloría", "calorías"],
      grams: ["gramo", "gramos"],
      hours: ["hora", "horas"],
      pounds: ["libra", "libras"],
      steps: ["paso", "pasos"],
    },
  },
};

/** What the tracker screens say beyond the labels that a host can replace. */
export const useDeviceWords = () => words[useLanguage()];
