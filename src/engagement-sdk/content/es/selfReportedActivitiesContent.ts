import type { selfReportedActivitiesContent as en } from "../en/selfReportedActivitiesContent";

export const selfReportedActivitiesContent: typeof en = {
  ajaxSelfReported: "Cargando la actividad que usted reporta...",
  errors: {
    apiErrors: {
      uknGet:
        "Lo sentimos, hubo un error al cargar la información para reportar su actividad. Vuelva a intentarlo o comuníquese con nosotros para recibir ayuda.",
    },
  },
};
