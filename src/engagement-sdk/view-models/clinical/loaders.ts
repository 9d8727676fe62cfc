/** The view-models of questionnaires, care plans and appointments, by key. Each is loaded when it is first asked for. */
export const clinicalViewModels = {};
