/*
 * Cuts the shared program list down to a short card that leads on to the whole dashboard.
 */
import { EngagementRoutes } from "../../core/navigation/EngagementRoutes";
import { ProgramListViewModel } from "./ProgramListViewModel";

export class FeaturedProgramsViewModel extends ProgramListViewModel {
  protected override readonly failureMessage = "Error fetching featured programs ";
  /**
   * Applied by `getPrograms` to programs and partners separately, after the featured ones are put
   * first.
   */
  protected override readonly limit = 2;

  onPressViewAllPrograms() {
    this.track(EngagementRoutes.PROGRAMS_DASHBOARD, "view");
    this.navigate(EngagementRoutes.PROGRAMS_DASHBOARD);
  }
}
