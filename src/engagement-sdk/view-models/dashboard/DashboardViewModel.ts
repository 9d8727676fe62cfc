import { AbstractViewModel } from "../../core/AbstractViewModel";
import type { ScrollRef } from "../../core/widgets/RootScrollView";

/** How long the screen above takes to slide away. */
const RETURN_TIME = 400;

/** Lets other screens scroll the dashboard. */
export class DashboardViewModel extends AbstractViewModel {
  dashboardScrollViewRef?: ScrollRef;
  private isEndWanted = false;

  getInitialState() {
    return {};
  }

  /** A covered screen can't be scrolled, so the wish is kept until the dashboard is in front again. */
  scrollToEndOnReturn() {
    this.isEndWanted = true;
  }

  /** Returns its clean-up. */
  onFocus() {
    if (!this.isEndWanted) return;
    this.isEndWanted = false;
    // An animation would stop short of the end if a card grew meanwhile.
    const timer = setTimeout(() => this.dashboardScrollViewRef?.current?.scrollToEnd({ animated: false }), RETURN_TIME);
    return () => clearTimeout(timer);
  }

  setScrollViewRef = (ref: ScrollRef) => {
    this.dashboardScrollViewRef = ref;
  };
}
