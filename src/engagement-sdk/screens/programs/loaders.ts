import type { Cards, Screens } from "../Screens";

/** The screens of programs, by route. Each is loaded on its first visit. */
export const programScreens: Screens = {};

export const programCards: Cards = {};
