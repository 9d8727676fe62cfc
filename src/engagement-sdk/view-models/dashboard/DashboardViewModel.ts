import { AbstractViewModel } from "../../core/AbstractViewModel";
import type { ScrollRef } from "../../core/widgets/RootScrollView";

/** Lets other screens scroll the dashboard. */
export class DashboardViewModel extends AbstractViewModel {
  dashboardScrollViewRef?: ScrollRef;

  getInitialState() {
    return {};
  }

  setScrollViewRef = (ref: ScrollRef) => {
    this.dashboardScrollViewRef = ref;
  };
}
