/*
 * Gives the Spanish accessibility texts the same shape as the English ones. The import is
 * type-only, so it vanishes at run time and no English text is loaded through it.
 */
import type { accessibility as en } from "../en/accessibility";

/**
 * The annotation makes a missing, extra or misspelled key a compile error, at nested levels too.
 * It checks structure only, so leftover English wording would still compile.
 */
export const accessibility: typeof en = {
  drawer: {
    closeIconDefault: "Cerrar cajón",
  },
  navigator: {
    accessibility: "Accesibilidad",
    generalAccessibility: "Accesibilidad general",
    mobileAccessibility: "Accesibilidad móvil",
    otherAccessibility: "Otros formatos",
    pdfAccessibility: "Accesibilidad de PDF (formato de documento portátil)",
  },
  subtitle: "Vea cómo hacemos que nuestra aplicación y nuestra información sean fáciles de usar para todos.",
  title: {
    accessibility: "Accesibilidad",
    pdfAccessibility: "Accesibilidad de PDF",
  },
};
