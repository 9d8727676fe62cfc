/*
 * Maps routes and dashboard cards to functions that fetch their components on demand. Calling an
 * entry runs its `require`, so a module is evaluated at its first use rather than at startup. The
 * casts with `typeof import` exist for the type checker alone and load nothing. `satisfies` checks
 * both maps against their types but keeps the exact type of each entry.
 */
import { EngagementRoutes } from "../../core/navigation/EngagementRoutes";
import type { Cards, Screens } from "../Screens";

/** The screens of questionnaires, care plans and appointments, by route. Each is loaded on its first visit. */
export const clinicalScreens = {
  // The path has to be a literal in each `require`, because the Metro bundler resolves it at build
  // time. A helper that took the path as an argument wouldn't work.
  [EngagementRoutes.ADA_GINA_SCREEN]: () =>
    (require("./questionnaires/welcome/AdaGinaScreen") as typeof import("./questionnaires/welcome/AdaGinaScreen"))
      .AdaGinaScreen,
  [EngagementRoutes.CAREPLAN_COMPLETED]: () =>
    (require("./carePlans/CarePlanGoalCompleted") as typeof import("./carePlans/CarePlanGoalCompleted"))
      .CarePlanGoalCompleted,
  [EngagementRoutes.CAREPLAN_GOAL_DETAILS]: () =>
    (require("./carePlans/CarePlanGoalDetails") as typeof import("./carePlans/CarePlanGoalDetails"))
      .CarePlanGoalDetails,
  [EngagementRoutes.CAREPLAN_GOALS]: () =>
    (require("./carePlans/CarePlanGoals") as typeof import("./carePlans/CarePlanGoals")).CarePlanGoals,
  [EngagementRoutes.CAREPLAN_START]: () =>
    (require("./carePlans/CarePlanStart") as typeof import("./carePlans/CarePlanStart")).CarePlanStart,
  [EngagementRoutes.CPCC_APPOINTMENT_CONFIRMATION]: () =>
    (
      require("./appointments/CpccAppointmentConfirmationScreen") as typeof import("./appointments/CpccAppointmentConfirmationScreen")
    ).CpccAppointmentConfirmationScreen,
  [EngagementRoutes.CPCC_SCHEDULE_APPOINTMENT]: () =>
    (
      require("./appointments/CpccScheduleAppointmentScreen") as typeof import("./appointments/CpccScheduleAppointmentScreen")
    ).CpccScheduleAppointmentScreen,
  [EngagementRoutes.DIGITAL_QUESTIONNAIRE]: () =>
    (
      require("./questionnaires/questions/DigitalQuestionnaire") as typeof import("./questionnaires/questions/DigitalQuestionnaire")
    ).DigitalQuestionnaire,
  // The same component also serves as a card below. Modules are cached, so whichever entry is
  // called second gets the one already loaded.
  [EngagementRoutes.QUESTIONNAIRE]: () =>
    (
      require("./questionnaires/card/QuestionnaireDashboard") as typeof import("./questionnaires/card/QuestionnaireDashboard")
    ).QuestionnaireDashboard,
  [EngagementRoutes.QUESTIONNAIRE_WELCOME_VIEW]: () =>
    (
      require("./questionnaires/welcome/QuestionnaireWelcomeViewCard") as typeof import("./questionnaires/welcome/QuestionnaireWelcomeViewCard")
    ).QuestionnaireWelcomeViewCard,
} satisfies Screens;

/**
 * These are keyed by name, not by route, since a card is part of the dashboard and isn't navigated
 * to.
 */
export const clinicalCards = {
  CarePlanDashboard: () =>
    (require("./carePlans/CarePlanDashboard") as typeof import("./carePlans/CarePlanDashboard")).CarePlanDashboard,
  CpccDashboard: () =>
    (require("./appointments/CpccDashboard") as typeof import("./appointments/CpccDashboard")).CpccDashboard,
  QuestionnaireDashboard: () =>
    (
      require("./questionnaires/card/QuestionnaireDashboard") as typeof import("./questionnaires/card/QuestionnaireDashboard")
    ).QuestionnaireDashboard,
} satisfies Cards;
