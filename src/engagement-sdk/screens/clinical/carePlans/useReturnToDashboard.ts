/*
 * Gives a handler that takes the member to the dashboard and then tracks the step under the
 * dashboard's own route.
 */
import { useEngagementSdk } from "../../../core/hooks";
import { EngagementRoutes } from "../../../core/navigation/EngagementRoutes";
import { CarePlanAnalytics } from "../../../view-models/clinical/carePlans/CarePlanAnalytics";

export function useReturnToDashboard() {
  const { navigate, track } = useEngagementSdk();
  return () => {
    navigate(EngagementRoutes.DASHBOARD);
    track(EngagementRoutes.DASHBOARD, CarePlanAnalytics.MANAGE_MY_HEALTH);
  };
}
