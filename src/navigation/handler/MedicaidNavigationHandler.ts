import type {
  AppContextInterface,
  NavigationAction,
  NavigationHandler,
  ScreenRoute,
} from "../../app/base/AppContextInterface";
import { FeatureNames } from "../../app/features/FeatureNames";
import { ErrorModalHandler } from "../../app/shared/handlers/ErrorModalHandler";
import { LoadingIndicatorHandler } from "../../app/shared/handlers/LoadingIndicatorHandler";
import { isMedicaidOnboardingRequired, isPharmacyOnboardingRequired } from "../../features/onboarding/flags";
import type { DisplayRecord } from "../../network/ServiceExecutor";
import { type ActionParams, LoginActions, type NavigationActionName, type ScreenParams } from "../actions";
import { EMPTY_PAGE } from "../stacks";
import { activePath } from "../tree/go";
import type { RootContainer } from "../tree/RootContainer";
import { routesByAction } from "./routesByAction";

const FIRST_PAGE = "Login";
/** Lets the first page be drawn before a browser fetches the others, in milliseconds. */
const FETCHING_DELAY = 300;

/** Turns what members do on screens into moves on the route tree. */
export class MedicaidNavigationHandler implements NavigationHandler {
  protected navigator?: RootContainer;
  isEmpty = false;

  constructor(protected readonly appContext: AppContextInterface) {}

  /** The root component hands over its container here, and takes it back when it goes. */
  __provideNavigator = (navigator: RootContainer | null) => {
    this.navigator = navigator ?? undefined;
  };

  __getNavigator() {
    return this.navigator;
  }

  /** Takes the member's page away until the login page opens. An answer that comes meanwhile brings no page back. */
  clear() {
    this.isEmpty = true;
    this.navigator?.dispatch({ routeName: EMPTY_PAGE, type: "REPLACE" });
  }

  async navigate<Action extends NavigationActionName>(action: NavigationAction<Action>): Promise<void> {
    const { navigationAction, navigationParams } = action;
    const { logger } = this.appContext;
    // Waited for also when it is known at once, so that actions are carried out in the order raised.
    const routeName = await this.getRouteName(navigationAction);
    if (!routeName) {
      logger.warn(
        `No matching action found for ${navigationAction}.  Please add this action in the Medicaid Navigation Handler.`,
      );
    }
    if (routeName !== FIRST_PAGE && !this.appContext.laterCode && !(await this.waitForPages())) return;
    if (routeName === FIRST_PAGE) setTimeout(() => this.appContext.fetchLaterCode().catch(() => {}), FETCHING_DELAY);
    if (routeName === FIRST_PAGE) this.isEmpty = false;
    if (this.isEmpty) return;
    if (this.navigator?.dispatch({ type: "NAVIGATE", routeName, params: navigationParams || {} })) return;
    logger.warn(
      `No matching route found for ${routeName}.  \n` +
        `Please make sure there is a screen with key '${routeName}' defined in a .nav file, and that the nav file is connected to the existing navigation tree.`,
    );
  }

  navigateBack(options?: { key?: string }) {
    return this.navigator?.dispatch({ ...options, type: "BACK" }) ?? false;
  }

  getParams<Action extends keyof ActionParams = never>(route: ScreenRoute | undefined = this.activeRoute) {
    return ((route && (this.navigator?.getParams(route) ?? route.params)) ?? {}) as ScreenParams<Action>;
  }

  setParams(params: object, route: ScreenRoute | undefined = this.activeRoute) {
    this.navigator?.dispatch({ type: "SET_PARAMS", params, key: route?.key });
  }

  protected getRouteName(action: string): string | undefined | Promise<string | undefined> {
    if (action === LoginActions.LOGIN_PRESSED) return this.getLoginPressRouteName().catch(() => "Home");
    return Object.hasOwn(routesByAction, action) ? routesByAction[action] : undefined;
  }

  /** Where a member lands after signing in: at home, or first on the introduction that is still due. */
  async getLoginPressRouteName() {
    const isMemberIntroductionDue = await isMedicaidOnboardingRequired();
    const { features, state } = this.appContext;
    if (state.isScreenReaderEnabled === true) return "Home";
    if (!features.isRendered(FeatureNames.PHARMACY)) return isMemberIntroductionDue ? "MedicaidOnboarding" : "Home";
    if (isMemberIntroductionDue) return "MedicaidAndPharmacyOnboarding";
    return (await isPharmacyOnboardingRequired()) ? "PharmacyOnboarding" : "Home";
  }

  /** Answers whether the pages behind the login page are here. Without a connection the member is told. */
  private async waitForPages(): Promise<boolean> {
    LoadingIndicatorHandler.show();
    try {
      await this.appContext.fetchLaterCode();
      return true;
    } catch (failure) {
      const { content, logger, state } = this.appContext;
      logger.warn("unable to fetch the other pages", failure);
      ErrorModalHandler.show(content.exceptions[state.selectedLanguage].get("1") as DisplayRecord, {});
      return false;
    } finally {
      LoadingIndicatorHandler.hide();
    }
  }

  private get activeRoute() {
    const state = this.navigator?.navigationState;
    return state && activePath(state).at(-1);
  }
}
