/*
 * Looks the current language up in a fixed table, so a further language needs an entry with the
 * same keys.
 */
import { useLanguage } from "./hooks";

const words = {
  EN: { back: "Back", loading: "Loading", moveToTop: "Move To Top", reload: "Reload", search: "Search" },
  ES: {
    back: "Atrás",
    loading: "Cargando",
    moveToTop: "Ir al inicio de la página",
    reload: "Volver a cargar",
    search: "Buscar",
  },
};

/** The words that all screens share. */
export const useWords = () => words[useLanguage()];
