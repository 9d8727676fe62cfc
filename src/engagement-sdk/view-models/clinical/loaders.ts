/** The view-models of questionnaires, care plans and appointments, by key. Each is loaded when it is first asked for. */
export const clinicalViewModels = {
  questionDetail: () =>
    (require("./questionnaires/QuestionDetailViewModel") as typeof import("./questionnaires/QuestionDetailViewModel"))
      .QuestionDetailViewModel,
  questionNavigation: () =>
    (
      require("./questionnaires/QuestionNavigationViewModel") as typeof import("./questionnaires/QuestionNavigationViewModel")
    ).QuestionNavigationViewModel,
  questionnaireDashboard: () =>
    (
      require("./questionnaires/QuestionnaireDashboardViewModel") as typeof import("./questionnaires/QuestionnaireDashboardViewModel")
    ).QuestionnaireDashboardViewModel,
  welcomeViewModel: () =>
    (require("./questionnaires/WelcomeScreenViewModel") as typeof import("./questionnaires/WelcomeScreenViewModel"))
      .WelcomeScreenViewModel,
};
