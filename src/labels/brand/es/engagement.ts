/*
 * Supplies the Spanish rewards card, along with the payload of a questionnaire alert.
 */
import type { engagement as en } from "../en/engagement";

/**
 * The payload is an identifier, not wording, so it stays untranslated. A state layer may replace
 * cardContent, as the labels test expects for NJ.
 */
export const engagement: typeof en = {
  questionnaire: { digitalQuestionnaireContent: { alert: { payload: "ContactInformation" } } },
  rewards: {
    benefitsHub: {
      cardContent:
        "Los miembros de Zelbrona pueden recibir beneficios adicionales, llamados servicios de valor agregado, sin costo. Puede pedir algunos en línea y se los enviaremos por correo.\nVaya al Centro de recompensas de Zelbrona para ver para cuáles puede ser elegible. Iniciaremos la sesión por usted.",
    },
  },
};
