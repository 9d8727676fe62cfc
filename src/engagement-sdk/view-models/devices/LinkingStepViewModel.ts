import type { PageAlertProps } from "../../../components";
import { EngagementRoutes } from "../../core/navigation/EngagementRoutes";
import { BaseDeviceIntegrationViewModel } from "./BaseDeviceIntegrationViewModel";

/** A screen above the list of trackers, which returns to that list when its work is done. */
export abstract class LinkingStepViewModel<State extends object> extends BaseDeviceIntegrationViewModel<State> {
  /** Set by the subclass when its screen gains focus. */
  protected isInFront = false;

  leave = () => {
    this.isInFront = false;
  };

  /** A member who has gone back to the list still learns the outcome; one who has gone elsewhere stays there. */
  protected goBack(pageAlert?: PageAlertProps) {
    const isListInFront = this.engagement.getViewModel("addRemoveDevice").showPopup !== undefined;
    if (this.isInFront || isListInFront) this.navigate(EngagementRoutes.MANAGE_DEVICE_ADD, { params: { pageAlert } });
  }
}
