/** The view-models of programs, by key. Each is loaded when it is first asked for. */
export const programViewModels = {
  // The path stands twice: `require` loads the module at run time, while `typeof import` just
  // gives the result its type. Both must name the same module, since the cast would hide a
  // mismatch from the compiler.
  cancerProgram: () =>
    (require("./CancerProgramViewModel") as typeof import("./CancerProgramViewModel")).CancerProgramViewModel,
  // A loader hands out the class, not an instance, and the module cache answers repeated calls.
  featuredPrograms: () =>
    (require("./FeaturedProgramsViewModel") as typeof import("./FeaturedProgramsViewModel")).FeaturedProgramsViewModel,
  phgProgram: () => (require("./PhgProgramViewModel") as typeof import("./PhgProgramViewModel")).PhgProgramViewModel,
  programBottomDrawer: () =>
    (require("./ProgramBottomDrawerViewModel") as typeof import("./ProgramBottomDrawerViewModel"))
      .ProgramBottomDrawerViewModel,
  programDetails: () =>
    (require("./ProgramsDetailViewModel") as typeof import("./ProgramsDetailViewModel")).ProgramsDetailViewModel,
  programsDashboard: () =>
    (require("./ProgramsDashboardViewModel") as typeof import("./ProgramsDashboardViewModel"))
      .ProgramsDashboardViewModel,
  studentMvkModal: () =>
    (require("./StudentMVKViewModel") as typeof import("./StudentMVKViewModel")).StudentMVKViewModel,
};
