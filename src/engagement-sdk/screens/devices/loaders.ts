/*
 * Maps routes and card names to functions that return the component for them. Each require stands
 * inside its function, so the module runs when the function is called and not when this map is
 * imported. The casts with typeof import exist only for the types and load nothing, and satisfies
 * checks the maps while keeping their exact keys.
 */
import { EngagementRoutes } from "../../core/navigation/EngagementRoutes";
import type { Cards, Screens } from "../Screens";

/** The screens of activity trackers, by route. Each is loaded on its first visit. */
export const deviceScreens = {
  [EngagementRoutes.MANAGE_DEVICE_ADD]: () =>
    (require("./linking/AddRemoveDeviceScreen") as typeof import("./linking/AddRemoveDeviceScreen"))
      .AddRemoveDeviceScreen,
  [EngagementRoutes.MANAGE_DEVICE_ADD_SPECIAL]: () =>
    (require("./linking/AddSpecialDeviceScreen") as typeof import("./linking/AddSpecialDeviceScreen"))
      .AddSpecialDeviceScreen,
  [EngagementRoutes.MANAGE_DEVICE_CONFLICT]: () =>
    (require("./linking/PrimaryTrackerScreen") as typeof import("./linking/PrimaryTrackerScreen")).PrimaryTrackerScreen,
  [EngagementRoutes.MANAGE_DEVICE_LANDING]: () =>
    (require("./landing/DevicesLandingScreen") as typeof import("./landing/DevicesLandingScreen")).DevicesLandingScreen,
} satisfies Screens;

export const deviceCards = {
  DeviceSourceCard: () =>
    (require("./cards/DeviceSourceCard") as typeof import("./cards/DeviceSourceCard")).DeviceSourceCard,
} satisfies Cards;
