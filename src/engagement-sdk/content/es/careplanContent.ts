/*
 * Provides the Spanish texts for the care plan a member follows after a hospital stay. The groups
 * follow the member's path: a card, the dashboard, the list of goals, the details of one goal, and
 * the completion message. Loading and failure texts sit beside the normal wording of the screen
 * they belong to, so one group can serve a screen in its different states.
 */
import type { careplanContent as en } from "../en/careplanContent";

/**
 * The carePlanType value is a code rather than Spanish wording, so don't translate it. planText
 * ends in a space so that a plan name can follow directly, while completed has no trailing space
 * and needs a separator from the caller. The discharge description appears in both the card and
 * the dashboard group, so edit the two together. buttonAccLabel tells screen reader users why the
 * button is disabled once a goal is done.
 */
export const careplanContent: typeof en = {
  carePlanCardContent: {
    header: "Cuidar mi salud",
    title: "Seguimiento tras el alta",
    getStarted: "Ver el plan",
    description:
      "Hace unos días le dieron de alta del hospital. Hagamos un plan para ayudarle a mantenerse saludable. ",
    loading: "Cargando Cuidar mi salud",
    tryAgain: "Volver a intentarlo",
    defaultGet: "Lo sentimos, no pudimos cargar sus planes de atención. Vuelva a intentarlo más tarde",
  },
  carePlanCompletedContent: {
    buttonText: "Cuidar mi salud",
    carePlanType: "WOLQ",
    completed: "Usted completó",
    header: "Plan de atención completado",
    paramsButtonText: "Planes de atención",
    success: "¡Buen trabajo!",
  },
  carePlanDashboardContent: {
    dashboard: "Mi panel de salud",
    description:
      "Hace unos días le dieron de alta del hospital. Hagamos un plan para ayudarle a mantenerse saludable. ",
    errorButtonText: "Aceptar",
    errorMessage:
      "Lo sentimos, sus planes de atención tardan en cargar más de lo esperado. Vuelva a intentarlo más tarde.",
    errorTitle: "No se pudieron cargar los planes de atención",
    getStarted: "Empezar",
    header: "Cuidar mi salud",
    loading: "Cargando Cuidar mi salud",
    loadingText: "Cargando planes de atención...",
    planStartHeading: "Cómo manejar su atención tras el alta",
    planStartTitle: "Le ayudamos a mantenerse saludable.",
    planStartButton: "Ver el plan",
    planText: "Cómo manejar su ",
    title: "Plan tras el alta",
    tryAgain: "Volver a intentarlo",
  },
  carePlanGoalsContent: {
    header: "Seguimiento tras el alta",
    title: "Su plan de atención tras el alta",
    description:
      "Después de una estadía en el hospital, es importante seguir las indicaciones de su médico. Fijar metas para su plan de tratamiento puede ayudarle a organizarse y a cuidar su salud.",
    continue: "Ver el plan",
    articleError: "No pudimos abrir ese artículo. Vuelva a intentarlo.",
    noGoals: "No hay metas que mostrar.",
  },
  carePlanGoalDetailsContent: {
    buttonAccLabel: "El botón está desactivado porque ya ha completado esta meta",
    completedButtonText: "Completado",
    doneButtonText: "Hecho",
    closeButton: "botón de cerrar",
    linkedArticle: "Artículo relacionado",
    notAvailable: "Esta meta no está disponible. Ábrala desde su plan de atención.",
    saveError: "No pudimos marcar esta meta como hecha. Vuelva a intentarlo.",
  },
};
