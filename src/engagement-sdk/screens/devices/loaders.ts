import type { Cards, Screens } from "../Screens";

/** The screens of activity trackers, by route. Each is loaded on its first visit. */
export const deviceScreens: Screens = {};

export const deviceCards: Cards = {};
