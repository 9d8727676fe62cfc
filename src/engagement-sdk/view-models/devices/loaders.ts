/** The view-models of activity trackers, by key. Each is loaded when it is first asked for. */
export const deviceViewModels = {};
