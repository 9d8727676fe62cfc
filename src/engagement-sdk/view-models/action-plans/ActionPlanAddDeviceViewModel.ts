/*
 * Leads from the offer to link a device either to adding one or, when skipped, to the plan's
 * progress.
 */
import { EngagementRoutes } from "../../core/navigation/EngagementRoutes";
import { ActionPlanBaseViewModel } from "./ActionPlanBaseViewModel";

export class ActionPlanAddDeviceViewModel extends ActionPlanBaseViewModel {
  onLinkDevicePress() {
    this.navigate(EngagementRoutes.MANAGE_DEVICE_ADD);
  }

  onSkipPress() {
    this.navigate(EngagementRoutes.ACTION_PLAN_PROGRESS);
  }
}
