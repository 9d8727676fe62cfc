import { EngagementRoutes } from "../../core/navigation/EngagementRoutes";
import type { Cards, Screens } from "../Screens";

/** The screens of questionnaires, care plans and appointments, by route. Each is loaded on its first visit. */
export const clinicalScreens: Screens = {
  [EngagementRoutes.ADA_GINA_SCREEN]: () =>
    (require("./questionnaires/welcome/AdaGinaScreen") as typeof import("./questionnaires/welcome/AdaGinaScreen"))
      .AdaGinaScreen,
  [EngagementRoutes.DIGITAL_QUESTIONNAIRE]: () =>
    (
      require("./questionnaires/questions/DigitalQuestionnaire") as typeof import("./questionnaires/questions/DigitalQuestionnaire")
    ).DigitalQuestionnaire,
  [EngagementRoutes.QUESTIONNAIRE]: () =>
    (
      require("./questionnaires/card/QuestionnaireDashboard") as typeof import("./questionnaires/card/QuestionnaireDashboard")
    ).QuestionnaireDashboard,
  [EngagementRoutes.QUESTIONNAIRE_WELCOME_VIEW]: () =>
    (
      require("./questionnaires/welcome/QuestionnaireWelcomeViewCard") as typeof import("./questionnaires/welcome/QuestionnaireWelcomeViewCard")
    ).QuestionnaireWelcomeViewCard,
};

export const clinicalCards: Cards = {
  QuestionnaireDashboard: () =>
    (
      require("./questionnaires/card/QuestionnaireDashboard") as typeof import("./questionnaires/card/QuestionnaireDashboard")
    ).QuestionnaireDashboard,
};
