import { hipaaRoutesByAction } from "../navigation/handler/hipaaRoutesByAction";
import { MedicaidNavigationHandler } from "../navigation/handler/MedicaidNavigationHandler";

/** Adds the HIPAA notice of each state, which links of content documents open. */
export class ZelbronaNavigationHandler extends MedicaidNavigationHandler {
  protected getRouteName(action: string) {
    return Object.hasOwn(hipaaRoutesByAction, action) ? hipaaRoutesByAction[action] : super.getRouteName(action);
  }
}
