/*
 * Maps route names and card names to functions that `require` a module and hand back one component
 * from it. The `require` sits inside the arrow function, so importing these tables evaluates no
 * screen; a module runs when its loader is first called, and later calls get it from the module
 * cache. The casts restore the types that `require` loses.
 */
import { EngagementRoutes } from "../../core/navigation/EngagementRoutes";
import type { Cards, Screens } from "../Screens";

/** The screens of programs, by route. Each is loaded on its first visit. */
export const programScreens = {
  [EngagementRoutes.CANCER_PROGRAM]: () =>
    (require("./cancer/CancerProgramscreen") as typeof import("./cancer/CancerProgramscreen")).CancerProgramscreen,
  [EngagementRoutes.PHG_GUIDELINES]: () =>
    (require("./guidelines/PhgGuidelinesScreen") as typeof import("./guidelines/PhgGuidelinesScreen"))
      .PhgGuidelinesScreen,
  [EngagementRoutes.PHG_PATIENT_SAFETY]: () =>
    (require("./guidelines/PhgPatientSafetyTipsScreen") as typeof import("./guidelines/PhgPatientSafetyTipsScreen"))
      .PhgPatientSafetyTipsScreen,
  [EngagementRoutes.PHG_PROGRAM]: () =>
    (require("./guidelines/PhgProgramscreen") as typeof import("./guidelines/PhgProgramscreen")).PhgProgramscreen,
  [EngagementRoutes.PROGRAM_DETAIL]: () =>
    (require("./detail/ProgramDetailScreen") as typeof import("./detail/ProgramDetailScreen")).ProgramDetailScreen,
  [EngagementRoutes.PROGRAMS_DASHBOARD]: () =>
    (require("./lists/ProgramsScreen") as typeof import("./lists/ProgramsScreen")).ProgramsScreen,
} satisfies Screens;

/**
 * Keyed by component name instead of by route. `satisfies` checks the shape but keeps the exact
 * keys for callers.
 */
export const programCards = {
  FeaturedPrograms: () =>
    (require("./lists/FeaturedPrograms") as typeof import("./lists/FeaturedPrograms")).FeaturedPrograms,
} satisfies Cards;
