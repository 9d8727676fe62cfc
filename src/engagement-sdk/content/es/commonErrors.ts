/*
 * Gives the Spanish fallback message for content that could not be retrieved.
 */
import type { commonErrors as en } from "../en/commonErrors";

/**
 * The errors.apiErrors.uknGet path matches the one in badgesContent.
 */
export const commonErrors: typeof en = {
  errors: {
    apiErrors: {
      uknGet:
        "Lo sentimos, pero encontramos un error al recuperar su contenido. Vuelva a intentarlo o póngase en contacto con nosotros para recibir asistencia.",
    },
  },
};
