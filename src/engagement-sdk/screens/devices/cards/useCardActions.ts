/*
 * Pairs analytics with navigation for the device cards. Each handler reports its press under the
 * dashboard screen, and the two that leave the card navigate only after tracking; the info press
 * is tracked and goes nowhere.
 */
import { useEngagementSdk } from "../../../core/hooks";
import { EngagementRoutes } from "../../../core/navigation/EngagementRoutes";
import { Screen } from "../../../core/Screen";

/**
 * Keyed by the card that was pressed. One press sends every event in the list, so AddDeviceCard
 * reports two and the other cards one each.
 */
const addEvents = {
  AddDeviceCard: ["Activity Tracking - Connect Device Banner", "My Health Dashboard - Add Device/App Link"],
  AllDevicesCard: ["Action Plans - Activity Tracker Card - Connect Device Icon"],
  HealthTrackerCard: ["My Health Dashboard - Activity Tracker Card - Connect Device Icon"],
};

export function useCardActions() {
  const { navigate, track } = useEngagementSdk();
  return {
    dscOnInfoClicked: () => track(Screen.dashboard, "My Health Dashboard - Activity Tracker Card - Info Icon"),

    onAddDeviceClicked(source: keyof typeof addEvents) {
      for (const event of addEvents[source]) track(Screen.dashboard, event);
      navigate(EngagementRoutes.MANAGE_DEVICE_ADD);
    },

    onSettingsClicked() {
      track(Screen.dashboard, "My Health Dashboard - Activity Tracker Card - Manage Devices Icon");
      navigate(EngagementRoutes.MANAGE_DEVICE_LANDING);
    },
  };
}
