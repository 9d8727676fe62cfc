import { alert } from "../../platform/alert";
import type { Languages } from "../../types";

/** Not among the labels, which may be what has failed. */
const texts = {
  EN: {
    advice: "We have reported this to our team ! Please close the app and start again!",
    close: "Close",
    title: "Unexpected error occurred",
  },
  ES: {
    advice: "Ya avisamos a nuestro equipo. Cierre la aplicación y vuelva a abrirla.",
    close: "Cerrar",
    title: "Ocurrió un error inesperado",
  },
};

/** Resolves when the member has closed the alert. */
export function showFatalError(description: string, language: Languages) {
  const { advice, close, title } = texts[language];
  return alert.show(title, `${description}. ${advice}`, close);
}
