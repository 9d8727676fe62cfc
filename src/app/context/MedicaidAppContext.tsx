/*
 * Creates the shared parts of the app when they are first asked for and keeps them in private
 * fields. A request goes from the executor to a router, either the full one or an `EarlyRouter`
 * that fetches it when needed; both are given the same middleware and event bus. Logout drops the
 * kept service config, so the next executor is built on a new one. An idle member takes a path of
 * their own: the screen is emptied first, then the logout request is sent, and the login page
 * follows.
 */
import type { ReactNode } from "react";
import { Platform } from "react-native";
import { Biometry } from "../../features/sign-in/biometrics/Biometry";
import { LoginActions } from "../../navigation/actions";
import { MedicaidNavigationHandler } from "../../navigation/handler/MedicaidNavigationHandler";
import { createRootNavigator } from "../../navigation/stacks";
import type { Navigator } from "../../navigation/tree/Navigator";
import { LOGOUT } from "../../network/endpoints";
import { MedicaidServiceConfig } from "../../network/MedicaidServiceConfig";
import { MiddlewareService } from "../../network/MiddlewareService";
import { ServiceExecutor } from "../../network/ServiceExecutor";
import { getUserAgent } from "../../platform/device";
import { AboveModals } from "../../platform/overlay/AboveModals";
import { createEventBus, ServiceActions } from "../../services/ServiceActions";
import type { ServiceInputs } from "../../services/ServiceFactories";
import { Drawer } from "../../ui/drawers";
import { ErrorModal } from "../../ui/errorModal";
import { GlobalModal } from "../../ui/globalModal";
import { LoadingIndicator } from "../../ui/loadingIndicator";
import { styleOverrides } from "../../ui/theme/styleOverrides";
import { MedicaidAnalyticsService } from "../analytics/MedicaidAnalyticsService";
import { EnvironmentConfig } from "../config/EnvironmentConfig";
import type { EngagementHost, RunningEngagement } from "../engagement/EngagementHost";
import { FeatureNames } from "../features/FeatureNames";
import { InactivityWatcher } from "../InactivityWatcher";
import { DrawerHandler } from "../shared/handlers/DrawerHandler";
import { ErrorModalHandler } from "../shared/handlers/ErrorModalHandler";
import { GlobalModalHandler } from "../shared/handlers/GlobalModalHandler";
import { mergeOnRead } from "../shared/merge";
import { BaseAppContext } from "./BaseAppContext";
import { EarlyRouter } from "./EarlyRouter";
import { flattenOverrides } from "./flattenOverrides";
import { createSampleAnswers } from "./sampleAnswers";

/** The layer of the Medicaid apps: the request pipeline, the route tree, the theme and the logout of absent members. */
export abstract class MedicaidAppContext extends BaseAppContext {
  /**
   * Ten minutes, in milliseconds.
   */
  readonly inactivityTimeoutThresholdMs = 600_000;
  /** Absent from a release build. */
  readonly sampleAnswers = createSampleAnswers(this.mockModeProvider);

  /**
   * Each brand supplies these; the dashboard reads them from here, as this context is itself the
   * `EngagementHost`.
   */
  abstract readonly skerlColors: EngagementHost["skerlColors"];
  /** Absent until the health dashboard is first opened. */
  engagement?: RunningEngagement;

  /**
   * Belongs to one sign-in: `onLogout` empties it, while the four fields below keep their values
   * once set.
   */
  private serviceConfig?: MedicaidServiceConfig;
  private navigationHandler?: MedicaidNavigationHandler;
  private rootNavigator?: Navigator;
  private flatStyleOverrides?: ReturnType<typeof flattenOverrides>;
  private analyticsService?: MedicaidAnalyticsService;

  get styleOverrides() {
    // Merged before flattening, so that a brand's `Button` inside `Card` meets the shared one at
    // the same place, and both end up under `Card.Button`. The result is kept, so the colours and
    // the brand's overrides must be settled before the first read.
    this.flatStyleOverrides ??= flattenOverrides(
      mergeOnRead(styleOverrides(this.colorSchema), this.getBrandSpecificStyleOverrides()),
    );
    return this.flatStyleOverrides;
  }

  /**
   * An empty object leaves the shared overrides as they are; a brand returns only what differs.
   */
  protected getBrandSpecificStyleOverrides(): object {
    return {};
  }

  /**
   * Each call builds a new router with new middleware and a new event bus. A caller that wants to
   * share services has to keep the executor.
   */
  createServiceExecutor() {
    return new ServiceExecutor(this.getEnvironment(), this.getServiceException, this.logger, this.getRouter());
  }

  getServiceConfig() {
    this.serviceConfig ??= new MedicaidServiceConfig(this, this.getSessionHandler());
    return this.serviceConfig;
  }

  /** A pipeline of its own for each sign-in: with new services goes everything that they have kept. */
  private getRouter() {
    // The middleware and the service provider must work with the same config, so it is fetched
    // once for both.
    const serviceConfig = this.getServiceConfig();
    // The endpoints go in twice: as they are now, and as a function that reads `content` again at
    // each call and so sees content that arrived later.
    const middleware = new MiddlewareService(
      this.content.endpoints,
      serviceConfig,
      this.getServiceProvider(serviceConfig),
      this.sampleAnswers?.service,
      this.sampleAnswers?.config,
      this.getSessionHandler(),
      () => this.content.endpoints,
    );
    // The bus is made along with the router, so this subscription ends with the sign-in's services
    // and doesn't pile up.
    const eventBus = createEventBus();
    eventBus.subscribe((message) => {
      // A login without a `stateLob` leaves the value in the analytics untouched.
      if (message.action !== ServiceActions.LOGIN_COMPLETE || !message.payload.stateLob) return;
      this.getAnalyticsService().setStateLob(message.payload.stateLob);
    });
    // The three handlers are passed as bare functions, so they must not depend on being called on
    // this context.
    const inputs: ServiceInputs = {
      middleware,
      eventBus,
      isTwoFactorEnabled: this.features.isRendered(FeatureNames.TWO_FACTOR_AUTHENTICATION),
      logger: this.logger,
      mockModeProvider: this.mockModeProvider,
      handleYvuToken: this.handleYvuToken,
      onAppInit: this.onAppInit,
      onPostInit: this.onPostInit,
    };
    // With the later code at hand the full router is used at once. Otherwise the early one gets
    // the same inputs and passes them on when it creates the full router; the arrow function
    // delays the fetch until then.
    return this.laterCode?.createRouter(inputs) ?? new EarlyRouter(inputs, () => this.fetchLaterCode());
  }

  getAnalyticsService() {
    const { production, development } = EnvironmentConfig.analytics;
    // The suite is chosen on the first call and then stays: "PROD" reports to production, any
    // other environment to development. `Platform.Version` is a number on Android and a string on
    // iOS, hence the conversion.
    this.analyticsService ??= new MedicaidAnalyticsService({
      appId: this.getAppId(),
      getUserAgent,
      suite: this.getEnvironment() === "PROD" ? production : development,
      systemVersion: String(Platform.Version),
    });
    return this.analyticsService;
  }

  /**
   * A brand can return another modal here, since `getInjectedContent` mounts whatever this gives.
   */
  getErrorModal() {
    return <ErrorModal />;
  }

  getGlobalModal() {
    return <GlobalModal />;
  }

  /** Mounted once, before the route tree; screens reach each by its handler. The sheet keeps the others above it. */
  getInjectedContent() {
    return (
      <Drawer>
        <AboveModals>
          <LoadingIndicator />
          {this.getGlobalModal()}
          <Biometry />
          {this.getErrorModal()}
        </AboveModals>
      </Drawer>
    );
  }

  getNavigationHandler(): MedicaidNavigationHandler {
    this.navigationHandler ??= this.createNavigationHandler();
    return this.navigationHandler;
  }

  /**
   * Apart from the getter, so that a subclass can supply its own handler and still have it created
   * only once.
   */
  protected createNavigationHandler() {
    return new MedicaidNavigationHandler(this);
  }

  getRootNavigator(): Navigator {
    this.rootNavigator ??= createRootNavigator(this);
    return this.rootNavigator;
  }

  inactivityWrapper(element: ReactNode) {
    return (
      <InactivityWatcher
        timeForInactivity={this.inactivityTimeoutThresholdMs}
        onAction={(active) => this.inactivityActionHandler(active)}
      >
        {element}
      </InactivityWatcher>
    );
  }

  /** Signs out a member who has left the app lying open. */
  async inactivityActionHandler(active: boolean) {
    // `active` is true when the member comes back, which needs no action; nor does idleness on the
    // login page.
    if (active || !this.state.isLoggedIn) return;
    // The modal and the drawer are mounted outside the route tree, so clearing the routes would
    // leave them open.
    GlobalModalHandler.hide();
    DrawerHandler.remove();
    // On a dead line the answer takes long, and until then nobody may find the member's page.
    this.getNavigationHandler().clear();
    // The logout is awaited but shows no error of its own, as the member isn't there to read it.
    await this.getServiceExecutor()
      .execute(LOGOUT, { errorConfig: { showModal: () => false } })
      .catch(() => {}); // the member is signed out here either way
    // Another request may have failed during the wait, and its message would cover the login page.
    ErrorModalHandler.hide();
    this.getNavigationHandler().navigate({
      navigationAction: LoginActions.LOGGED_IN_INACTIVITY_THRESHOLD_MET,
      navigationParams: { isInactivityTimeout: true },
    });
  }

  getEngagementHost(): EngagementHost {
    return this;
  }

  /** Called after each answer of start-up content. A dashboard that hasn't been opened reads all that when it is. */
  initializeEngagement() {
    // A failing dashboard is only logged, so that it can't spoil the handling of the start-up
    // content.
    try {
      this.engagement?.update();
    } catch (failure) {
      this.logger.warn("caught exception initializing engagement:", failure);
    }
  }

  onUpdateSelectedLanguage() {
    this.engagement?.update();
  }

  async onLogout() {
    // Dropped before the base class does its part, so that an executor created from here on gets a
    // new config.
    this.serviceConfig = undefined;
    await super.onLogout();
    // Comes last, once the base class has finished; a dashboard never opened has nothing to
    // forget.
    this.engagement?.forgetMember();
  }
}
