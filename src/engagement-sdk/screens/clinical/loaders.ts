import type { Cards, Screens } from "../Screens";

/** The screens of questionnaires, care plans and appointments, by route. Each is loaded on its first visit. */
export const clinicalScreens: Screens = {};

export const clinicalCards: Cards = {};
