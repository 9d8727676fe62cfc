import type { Cards, Screens } from "../Screens";

/** The screens of health news and interests, by route. Each is loaded on its first visit. */
export const newsScreens: Screens = {};

export const newsCards: Cards = {};
