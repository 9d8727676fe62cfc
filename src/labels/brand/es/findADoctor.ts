/*
 * Supplies the Spanish texts for choosing a state and a plan when looking for a doctor.
 */
import type { findADoctor as en } from "../en/findADoctor";
import { planNames, stateNames } from "../planNames";

/**
 * Under providers, state codes lead to tables of plans, but unknown leads straight to a text.
 */
export const findADoctor: typeof en = {
  planSelect: {
    title: "¿Qué plan tiene?",
  },
  providers: {
    ...planNames,
    unknown: "No sé cuál es mi plan",
  },
  stateSelect: {
    menuItems: stateNames,
  },
};
