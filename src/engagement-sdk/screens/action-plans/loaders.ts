import type { Cards, Screens } from "../Screens";

/** The screens of action plans, by route. Each is loaded on its first visit. */
export const actionPlanScreens: Screens = {};

export const actionPlanCards: Cards = {};
