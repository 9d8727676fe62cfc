import type { ReactElement, ReactNode } from "react";
import { Dimensions } from "react-native";
import { initialWindowMetrics, SafeAreaProvider } from "react-native-safe-area-context";
import { buildFirstLabelTree } from "../../labels/first";
import type { LabelTree } from "../../labels/types";
import { AppContent } from "../../network/content/AppContent";
import { APP_INIT } from "../../network/endpoints";
import { findError } from "../../network/errors";
import { PinSSLServiceProvider } from "../../network/PinSSLServiceProvider";
import type { ServiceConfig } from "../../network/ServiceConfig";
import type { DisplayRecord, ServiceExecutor } from "../../network/ServiceExecutor";
import { SessionHandler } from "../../network/SessionHandler";
import { ServiceSubscriptionHandler } from "../../network/subscriptions/ServiceSubscriptionHandler";
import { accessibility } from "../../platform/accessibility";
import { getColumnWidth } from "../../platform/column";
import { crash } from "../../platform/crash";
import { ReplaySubject } from "../../platform/streams";
import { type AppData, Languages, Provider, type StateLob } from "../../types";
import type { ColorSchema } from "../../ui/theme/ColorSchema";
import type { IconNames } from "../../ui/theme/IconNames";
import type { ImageNames } from "../../ui/theme/ImageNames";
import type { AnalyticsService } from "../analytics/AnalyticsService";
import type { AppContextInterface, IconProps, ImageProps } from "../base/AppContextInterface";
import { EnvironmentConfig } from "../config/EnvironmentConfig";
import { DrawingGuard } from "../DrawingGuard";
import { Features, type FlagRecord } from "../features/Features";
import { LoadingIndicatorHandler } from "../shared/handlers/LoadingIndicatorHandler";
import { getLogLevel, Logger } from "../shared/Logger";
import { putLast } from "../shared/putLast";
import { type AppState, getInitialAppState } from "../state/AppState";
import { createAppStateActions } from "../state/AppStateActions";
import { AppStore } from "../state/AppStore";
import type { Reducer } from "../state/reducers/Reducer";
import { ApptentiveService } from "../surveys";
import { DefaultAppInitializer } from "./DefaultAppInitializer";
import { LabelTrees } from "./LabelTrees";
import type { LaterCode } from "./LaterCode";
import { showFatalError } from "./showFatalError";

/** Lets a browser draw at once; the real edges follow in the same step. */
const unmeasured = () => ({
  frame: { x: 0, y: 0, height: Dimensions.get("window").height, width: getColumnWidth() },
  insets: { bottom: 0, left: 0, right: 0, top: 0 },
});

/**
 * The one object that every component reaches. It owns the app state, the texts, the switches and the content, and
 * builds everything else when it is first asked for. Its layers add the line of business and the brand.
 */
export abstract class BaseAppContext implements AppContextInterface {
  readonly store = new AppStore<AppState>(getInitialAppState());
  readonly appStateActions = createAppStateActions(this);
  readonly logger = new Logger(EnvironmentConfig.logging.devMode, getLogLevel(EnvironmentConfig.logging.level));

  isSslPinningDisabled = false;
  mockMode = EnvironmentConfig.sampleData;
  protected readonly isSslPinningDisabledProvider = new Provider(() => this.isSslPinningDisabled);
  protected readonly mockModeProvider = new Provider(() => this.isMockMode());

  /** Headers that services hand in, until the member logs out. */
  readonly dynamicHeaders: Record<string, { name: string; value?: string }> = {};

  /** The feature flags that have come so far, for the registries to come. A member's own go at logout. */
  protected flags = new ReplaySubject<FlagRecord>();
  private startUpFlags: FlagRecord[] = [];

  /** Call it when all that the first page shows has arrived, or will not come. */
  declareStarted!: () => void;
  readonly started = new Promise<void>((done) => {
    this.declareStarted = done;
  });

  /** Drop it and the next request goes through a new pipeline. */
  serviceExecutor?: ServiceExecutor;

  private readonly labelTrees = new LabelTrees(
    (language) => this.laterCode?.buildLabelTree(language, this.labelledState) ?? buildFirstLabelTree(language),
  );
  /** The member's state that the texts speak of. It outlives a logout. */
  private labelledState?: StateLob;

  private currentFeatures?: Features;
  private appContent?: AppContent;
  /** What the member's state adds to the start-up content, by language. */
  private readonly memberContent = new Map<Languages, AppData>();
  private surveyService?: ApptentiveService;
  private serviceProvider?: PinSSLServiceProvider;
  private sessionHandler?: SessionHandler;
  private subscriptionHandler?: ServiceSubscriptionHandler;

  constructor() {
    if (!__DEV__) setTimeout(() => crash.onUncaughtError(this.handleUncaughtError), 500);
  }

  abstract readonly colorSchema: ColorSchema;
  abstract readonly styleOverrides: AppContextInterface["styleOverrides"];
  /** Text drawn before its typeface is known keeps the wrong one on some phones. */
  abstract readonly fontsLoaded: Promise<unknown>;
  abstract laterCode?: LaterCode;
  protected abstract importLaterCode(): Promise<LaterCode>;
  abstract createServiceExecutor(): ServiceExecutor;
  abstract getAnalyticsService(): AnalyticsService;
  abstract getEngagementHost(): ReturnType<AppContextInterface["getEngagementHost"]>;
  abstract getErrorModal(): ReactElement;
  abstract getGlobalModal(): ReactElement;
  abstract getIcon(name: IconNames, props?: IconProps): ReactElement;
  abstract getImage(name: ImageNames, props?: ImageProps): ReactElement | null;
  abstract getNavigationHandler(): ReturnType<AppContextInterface["getNavigationHandler"]>;

  get state(): AppState {
    return this.store.state;
  }

  set state(next: AppState) {
    this.store.state = next;
  }

  get labels(): LabelTree {
    this.store.follow("labels");
    return this.labelTrees.get(this.state.selectedLanguage);
  }

  get features(): Features {
    this.store.follow("features");
    this.currentFeatures ??= this.getFeatures();
    return this.currentFeatures;
  }

  get content(): AppContent {
    this.store.follow("content");
    this.appContent ??= new AppContent(this);
    return this.appContent;
  }

  updateAppState<V extends unknown[]>(label: string, reducer: Reducer<V>, ...values: V): Promise<void> {
    const before = this.store.state;
    const done = this.store.update(reducer, ...values);
    if (__DEV__) require("../state/changeLog").logChange(label, before, this.store.state);
    return done;
  }

  protected getFeatures(): Features {
    return new Features(this, this.flags, this.handleFeatureChange);
  }

  protected handleFeatureChange = () => this.store.changed("features");

  async fetchLaterCode(): Promise<LaterCode> {
    if (!this.laterCode) {
      this.laterCode = await this.importLaterCode();
      this.labelTrees.refresh();
    }
    return this.laterCode;
  }

  getAppId() {
    return EnvironmentConfig.headers["X-KWEX-Appid"];
  }

  getAppInitializer() {
    return new DefaultAppInitializer(this);
  }

  getEnvironment() {
    return EnvironmentConfig.environment || "SIT1";
  }

  /** A brand may put a component of its own in the place of "P", "BrandedHeader" or "InAppBrowser". */
  getComponentOverride(_name: string): ReturnType<AppContextInterface["getComponentOverride"]> {
    return undefined;
  }

  getServiceExecutor(): ServiceExecutor {
    this.serviceExecutor ??= this.createServiceExecutor();
    return this.serviceExecutor;
  }

  /** Requests that are repeated, until the member logs out. */
  getServiceSubscriptionHandler() {
    this.subscriptionHandler ??= new ServiceSubscriptionHandler(this.getServiceExecutor());
    return this.subscriptionHandler;
  }

  /** Keeps the configuration that it was first given until the member logs out. */
  getServiceProvider(serviceConfig: ServiceConfig) {
    this.serviceProvider ??= new PinSSLServiceProvider(this.logger, serviceConfig, this.isSslPinningDisabledProvider);
    return this.serviceProvider;
  }

  getSessionHandler() {
    this.sessionHandler ??= new SessionHandler();
    return this.sessionHandler;
  }

  getSurveyService() {
    this.surveyService ??= new ApptentiveService(this);
    return this.surveyService;
  }

  /** Whether the app asks for the device's position before it shows the login page. */
  isCurrentLocationRequired() {
    return false;
  }

  isMockMode() {
    return this.mockMode;
  }

  wrapApp(element: ReactNode) {
    return (
      <SafeAreaProvider initialMetrics={initialWindowMetrics ?? unmeasured()}>
        <DrawingGuard onFailure={(error) => this.handleUncaughtError(error, true)}>{element}</DrawingGuard>
      </SafeAreaProvider>
    );
  }

  /** What the error catalogue tells the member of a failure. */
  protected getServiceException = (failure: unknown): DisplayRecord => {
    const { errorCode, code } = Object(failure);
    return { ...findError(this.content.exceptions[this.store.state.selectedLanguage], errorCode ?? code) };
  };

  protected handleYvuToken = (value?: string) => {
    this.dynamicHeaders.yvuToken = { name: "yvu-token", value };
  };

  protected onAppInit = (record: AppData, language: Languages) => {
    this.startUpFlags = putLast(this.startUpFlags, { featureFlags: record.featureFlags });
    this.updateAppData(record, language);
    // An answer that comes only after a sign-in must not undo what the member's state has changed.
    if (this.memberContent.has(language)) this.updateAppData(this.memberContent.get(language) as AppData, language);
    this.appStateActions.completedAppInit.hasCompletedAppInit(true);
  };

  protected onPostInit = (record: AppData, language: Languages) => {
    this.memberContent.set(language, record);
    this.updateAppData(record, language);
  };

  /** Takes in start-up content. The texts follow the member's state with the first answer after a sign-in. */
  updateAppData = (record: AppData, language = Languages.EN) => {
    const { stateLob } = this.store.state.memberContext;
    let areTextsShown = language === this.store.state.selectedLanguage;
    if (stateLob && stateLob !== this.labelledState) {
      areTextsShown = true;
      this.labelledState = stateLob;
      this.labelTrees.rebuild();
    }
    this.content.takeIn(record, language);
    this.flags.next({ featureFlags: record?.featureFlags });
    this.labelTrees.update(record?.labels, language);
    this.store.changed("content", ...(areTextsShown ? ["labels"] : []));
  };

  /** Drops all that belongs to the session and asks for the start-up content through a new pipeline. */
  async onLogout(): Promise<void> {
    this.getSessionHandler().isOver = true;
    LoadingIndicatorHandler.hide(); // requests still under way would keep it up
    accessibility.forgetAnnouncements();
    this.sessionHandler = undefined;
    delete this.dynamicHeaders.yvuToken;
    this.memberContent.clear();
    this.subscriptionHandler?.deleteAllSubscriptions();
    this.subscriptionHandler = undefined;
    this.serviceProvider = undefined;
    this.currentFeatures?.dispose();
    this.currentFeatures = undefined;
    this.flags = new ReplaySubject();
    for (const record of this.startUpFlags) this.flags.next(record);
    this.serviceExecutor = undefined;
    this.store.changed("features");
    this.getServiceExecutor()
      .execute(APP_INIT, { payload: this.state.selectedLanguage, showLoadingIndicator: false })
      .catch(() => {}); // the member has been told
  }

  private handleUncaughtError = async (error: Error, isFatal: boolean) => {
    const text = `Error: ${isFatal ? "Fatal:" : ""} ${error.name} ${error.message}`;
    this.logger.error(`Uncaught exception: ${text}`);
    if (!isFatal) return this.logger.warn("handling uncaught exception: ", error);
    await showFatalError(text, this.store.state.selectedLanguage);
  };
}
