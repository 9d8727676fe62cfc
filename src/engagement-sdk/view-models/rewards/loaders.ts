/** The view-models of badges and rewards, by key. Each is loaded when it is first asked for. */
export const rewardsViewModels = {};
