import type { Cards, Screens } from "../Screens";

/** The screens of badges and rewards, by route. Each is loaded on its first visit. */
export const rewardsScreens: Screens = {};

export const rewardsCards: Cards = {};
