/*
 * Gives the Spanish texts for activities that members report themselves, in the English record's
 * shape; a failed load has its text under `errors.apiErrors`, a failed send at the top level.
 */
import type { selfReportedActivitiesContent as en } from "../en/selfReportedActivitiesContent";

export const selfReportedActivitiesContent: typeof en = {
  ajaxSelfReported: "Cargando la actividad que usted reporta...",
  sendFailed:
    "Lo sentimos, no se pudo registrar su reporte. Envíelo de nuevo o comuníquese con nosotros para recibir ayuda.",
  unknownActivity: "Esta actividad no se puede reportar aquí.",
  errors: {
    apiErrors: {
      uknGet:
        "Lo sentimos, hubo un error al cargar la información para reportar su actividad. Vuelva a intentarlo o comuníquese con nosotros para recibir ayuda.",
    },
  },
};
