/**
 * Maps keys to functions that call `require` only when they are called, and return the view-model
 * class of that module, not an instance. The progress graph keys share the one function here, so
 * each yields the same class and a caller must itself remember which graph it asked for.
 */
const progressGraph = () =>
  (require("./charts/ProgressGraphViewModel") as typeof import("./charts/ProgressGraphViewModel"))
    .ProgressGraphViewModel;

/** The view-models of activity trackers, by key. Each is loaded when it is first asked for. */
export const deviceViewModels = {
  // The cast is a type only and loads nothing. Its path must match that of `require`, since the
  // compiler doesn't compare the two.
  addRemoveDevice: () =>
    (require("./AddRemoveDeviceViewModel") as typeof import("./AddRemoveDeviceViewModel")).AddRemoveDeviceViewModel,
  addSpecialDevice: () =>
    (require("./AddSpecialDeviceViewModel") as typeof import("./AddSpecialDeviceViewModel")).AddSpecialDeviceViewModel,
  deviceSourceCard: () =>
    (require("./DeviceSourceCardViewModel") as typeof import("./DeviceSourceCardViewModel")).DeviceSourceCardViewModel,
  devicesLanding: () =>
    (require("./DevicesLandingViewModel") as typeof import("./DevicesLandingViewModel")).DevicesLandingViewModel,
  primaryTracker: () =>
    (require("./PrimaryTrackerViewModel") as typeof import("./PrimaryTrackerViewModel")).PrimaryTrackerViewModel,
  progressGraphCalories: progressGraph,
  progressGraphCarbs: progressGraph,
  progressGraphFat: progressGraph,
  progressGraphProtein: progressGraph,
  progressGraphSleep: progressGraph,
  progressGraphSteps: progressGraph,
  progressGraphWeight: progressGraph,
};
