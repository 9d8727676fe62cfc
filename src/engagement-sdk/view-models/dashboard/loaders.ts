/** The view-models of the dashboard, by key. Each is loaded when it is first asked for. */
export const dashboardViewModels = {
  dashboard: () => (require("./DashboardViewModel") as typeof import("./DashboardViewModel")).DashboardViewModel,
  manageMyHealthHeader: () =>
    (require("./ManageMyHealthHeaderViewModel") as typeof import("./ManageMyHealthHeaderViewModel"))
      .ManageMyHealthHeaderViewModel,
};
