import type { ActionParams, NavigationActionName, ParamsArgument, ScreenParams } from "../../navigation/actions";
import type { AppState } from "../state/AppState";
import { type AppContextValue, routeOf } from "./AppContext";
import { StyledComponent, type StyleRecord } from "./StyledComponent";

/** A component that moves the member through the app: every screen's controller is one. */
export abstract class NavigableComponent<P = object, S = object, T = StyleRecord> extends StyledComponent<P, T, S> {
  /** Raises a navigation action; the navigation handler knows the route. */
  navigate<Action extends NavigationActionName>(action: Action, ...[params]: ParamsArgument<Action>) {
    this.appContext.getNavigationHandler().navigate({ navigationAction: action, navigationParams: params });
  }

  navigateBack(options?: { key?: string }) {
    return this.appContext.getNavigationHandler().navigateBack(options);
  }

  /**
   * The parameters of the screen that this component is part of; for headers and dialogs, of the screen in front. Name
   * the actions that open it.
   */
  getNavigationParams<Action extends keyof ActionParams = never>() {
    return this.appContext.getNavigationHandler().getParams<Action>(routeOf(this.context as AppContextValue));
  }

  setNavigationParams<Action extends keyof ActionParams = never>(params: ScreenParams<Action>) {
    this.appContext.getNavigationHandler().setParams(params, routeOf(this.context as AppContextValue));
  }

  /** Replaces the whole app state, without an entry in the state log. Everything else uses `appStateActions`. */
  setAppState(updater: (state: AppState) => AppState) {
    this.appContext.state = updater({ ...this.appContext.state });
  }

  launchSurvey = (event: string) => {
    if (this.features.isRendered("APPTENTIVE")) this.appContext.getSurveyService().launchSurvey(event);
    else this.logger.info("launch survey was called but no survey is enabled - this may be unintentional");
  };

  tagEvent = (event: string) => this.launchSurvey(event);
}
