/** The view-models of programs, by key. Each is loaded when it is first asked for. */
export const programViewModels = {};
