import { useLanguage } from "./hooks";

const words = {
  EN: { back: "Back", moveToTop: "Move To Top", search: "Search" },
  ES: { back: "Atrás", moveToTop: "Ir al inicio de la página", search: "Buscar" },
};

/** The spoken names of the controls that all screens share. */
export const useWords = () => words[useLanguage()];
