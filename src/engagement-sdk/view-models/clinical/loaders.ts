/** The view-models of questionnaires, care plans and appointments, by key. Each is loaded when it is first asked for. */
export const clinicalViewModels = {
  // The article's view-model asks for this one by key to read the open plan's codes and to record
  // closed interventions, so a renamed key has to be changed there too.
  carePlanDashboard: () =>
    (require("./carePlans/CarePlanDashboardViewModel") as typeof import("./carePlans/CarePlanDashboardViewModel"))
      .CarePlanDashboardViewModel,
  // Unlike its neighbours, this key ends in `ViewModel` and leaves out the `Goal` of its class;
  // callers have to use it exactly so.
  carePlanDetailsViewModel: () =>
    (require("./carePlans/CarePlanGoalDetailsViewModel") as typeof import("./carePlans/CarePlanGoalDetailsViewModel"))
      .CarePlanGoalDetailsViewModel,
  cpccConfirmation: () =>
    (require("./appointments/CpccConfirmationViewModel") as typeof import("./appointments/CpccConfirmationViewModel"))
      .CpccConfirmationViewModel,
  cpccDashboard: () =>
    (require("./appointments/CpccDashboardViewModel") as typeof import("./appointments/CpccDashboardViewModel"))
      .CpccDashboardViewModel,
  cpccScheduleAppointment: () =>
    (
      require("./appointments/CpccScheduleAppointmentViewModel") as typeof import("./appointments/CpccScheduleAppointmentViewModel")
    ).CpccScheduleAppointmentViewModel,
  // The pharmacist screens' view-models fetch this one by key and reset it before they open a
  // medication review.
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
  // The key drops the `Screen` that the module and class names have, so a search for one misses
  // the other.
  welcomeViewModel: () =>
    (require("./questionnaires/WelcomeScreenViewModel") as typeof import("./questionnaires/WelcomeScreenViewModel"))
      .WelcomeScreenViewModel,
};
