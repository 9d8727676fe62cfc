/** The view-models of health news and interests, by key. Each is loaded when it is first asked for. */
export const newsViewModels = {};
