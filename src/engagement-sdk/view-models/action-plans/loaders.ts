/** The view-models of action plans, by key. Each is loaded when it is first asked for. */
export const actionPlanViewModels = {};
