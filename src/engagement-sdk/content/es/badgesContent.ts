/*
 * Holds the Spanish texts for the badge list, its explanation page, and the loading and error
 * states.
 */
import type { badgesContent as en } from "../en/badgesContent";

/**
 * The level count of 6 is written into the text, and both descriptions name Básico and Élite, so a
 * change to the levels means editing both by hand.
 */
export const badgesContent: typeof en = {
  badges: {
    title: "Insignias",
    description:
      "Reúna insignias al alcanzar logros importantes. Cada tipo de insignia tiene 6 niveles, desde Básico hasta Élite.",
    howToEarnBadges: "Ver detalles de las insignias",
  },
  aboutBadges: {
    title: "Cómo ganar insignias",
    description:
      "Recibirá insignias por su esfuerzo para mejorar su salud. Cada tipo de insignia empieza en el nivel Básico y termina en el nivel Élite. ¡Trate de llegar a Élite en todas!",
  },
  ajaxPendingText: "Cargando insignias...",
  errors: {
    apiErrors: {
      uknGet:
        "Lo sentimos, hubo un error al cargar las insignias. Vuelva a intentarlo o comuníquese con nosotros para recibir ayuda.",
      err404: "No se encontraron recompensas. Vuelva a intentarlo más tarde.",
    },
  },
};
