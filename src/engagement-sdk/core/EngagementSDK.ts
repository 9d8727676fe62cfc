import { PeloraComponents } from "../../components/theme/PeloraComponents";
import { BehaviorSubject } from "../../platform/streams";
import type { EngagementFetch } from "../api/EngagementFetch";
import { createContent, Language } from "../content";
import { createImages } from "../images";
import {
  defaultEngagementStaticFeatures,
  defaultFeatures,
  type EngagementStaticFeature,
} from "../model/EngagementFeatures";
import { defaultServiceParams, type ServiceParams } from "../model/ServiceParams";
import type { SsoPayload } from "../model/SsoPayload";
import { defaultServices, type Services } from "../services/defaultServices";
import { createColorScheme, createStyles } from "../styles";
import { EngagementLogger } from "../utils/EngagementLogger";
import { ValidicHelper } from "../view-models/devices/health-stores/ValidicHelper";
import { defaultViewModels, type ViewModelKey, type ViewModelLoaders, type ViewModels } from "./defaultViewModels";
import { Engagement } from "./Engagement";
import type { EngagementConfig } from "./EngagementConfig";
import type { EngagementRoutes } from "./navigation/EngagementRoutes";
import { getStackNavigator } from "./navigation/getStackNavigator";
import type { NavigateOptions, RouteFields } from "./navigation/RouteParams";
import { ViewModelCache } from "./ViewModelCache";

/** Its first value comes with the first configuration, before anyone can read it. */
const derived = <Value>() => new BehaviorSubject(undefined as Value);

/** The one object of the health dashboard: the host's configuration, and all that follows from it. */
export class EngagementSDK {
  static get instance() {
    return Engagement.instance;
  }

  /** Only the first call counts; later configurations go to `updateConfig`. */
  static initialize(config: EngagementConfig): EngagementSDK {
    Engagement.instance ??= new EngagementSDK(config);
    return Engagement.instance;
  }

  readonly logger = new EngagementLogger();
  readonly dynamicConfig = derived<EngagementConfig>();
  readonly locale = derived<Language>();
  readonly content = derived<ReturnType<typeof createContent>>();
  readonly colorScheme = derived<ReturnType<typeof createColorScheme>>();
  readonly styles = derived<ReturnType<typeof createStyles>>();
  readonly services = derived<Services>();
  readonly images = derived<ReturnType<typeof createImages>>();
  readonly features = new BehaviorSubject<ReadonlySet<string>>(new Set(defaultFeatures));
  readonly viewModels = derived<ViewModelLoaders>();
  readonly debugInfo = new BehaviorSubject<Record<string, unknown>>({});
  /** A title published here replaces that of the screen on top, for as long as that screen is open. */
  readonly headerListener = new BehaviorSubject("");
  readonly viewModelCache = new ViewModelCache();
  readonly staticFeatures: readonly EngagementStaticFeature[];

  private constructor(config: EngagementConfig) {
    this.staticFeatures = config.staticFeatures ?? defaultEngagementStaticFeatures;
    this.config = config;
    ValidicHelper.createInstance(this);
  }

  get config(): EngagementConfig {
    return this.dynamicConfig.value;
  }

  /** An incomplete configuration throws, and the last one stays. */
  set config(config: EngagementConfig) {
    if (!config.swaggerFetchAPI) throw new Error("you must initilize the engagement SDK with a service provider");
    if (!config.serviceParams) throw new Error("you must initilize the engagement SDK with service parameters");
    this.dynamicConfig.next(config);
    this.configWasSet(config);
  }

  get serviceParams(): ServiceParams {
    return this.config.serviceParams;
  }

  get mockData(): boolean {
    return this.serviceParams.mockData;
  }

  /** Each given key replaces the current one whole. The services are built anew, with nothing kept. */
  updateConfig(changes: Partial<EngagementConfig>) {
    const { serviceParams } = changes;
    if (serviceParams && !serviceParams.contentPath) {
      this.logger.warn("Engagement config updated with missing contentPath");
    }
    if (serviceParams && !serviceParams.serviceEndpointPaths?.programsGraphql) {
      this.logger.warn("Engagement config updated with missing programsGraphql");
    }
    this.config = { ...this.config, ...changes };
  }

  /** Also brings back the default `serviceEndpointPaths`. */
  updateServiceParams(changes: Partial<ServiceParams>) {
    const { serviceEndpointPaths } = defaultServiceParams;
    this.config = { ...this.config, serviceParams: { ...this.serviceParams, ...changes, serviceEndpointPaths } };
  }

  /** Takes the configuration of a host that nobody is signed in to, and keeps nothing of the member who was. */
  forgetMember(config: EngagementConfig) {
    this.headerListener.next("");
    this.debugInfo.next({});
    this.updateConfig(config);
    this.viewModelCache.clear();
  }

  /** Drops all that was loaded, and the open screens begin anew. */
  startOver = () => {
    this.updateConfig({});
    this.viewModelCache.clear();
  };

  /** The one view-model of a key, which all screens share. Ask anew after each wait: the cache may have been cleared. */
  getViewModel<Key extends ViewModelKey>(key: Key): ViewModels[Key] {
    return this.viewModelCache.getOrPutViewModel(key, () => {
      const load = this.viewModels.value[key] as (() => new (sdk: EngagementSDK) => ViewModels[Key]) | undefined;
      if (!load) throw new Error(`No view-model for the key ${key}`);
      return new (load())(this);
    });
  }

  getStackNavigator() {
    return getStackNavigator(this.config);
  }

  /** Returns to the route when it is open already, with the new parameters laid over its old ones. */
  navigate = <Route extends EngagementRoutes>(routeName: Route, ...[options]: NavigateOptions<Route>) =>
    this.config.navigation.navigate({ ...options, routeName });

  navigateBack = (options: { n?: number } = {}) => this.config.navigation.pop(options);

  navigatePush = <Route extends EngagementRoutes>(fields: RouteFields<Route>) => this.config.navigation.push(fields);

  navigateReplace = <Route extends EngagementRoutes>(fields: RouteFields<Route>) =>
    this.config.navigation.replace(fields);

  track = (screen: string, action: string, data?: object, kind?: string) => {
    this.logger.debug("Analytics track: ", screen, action, data, kind); // may tell of the member's health
    this.config.analyticsTrackAction?.(screen, action, data, kind);
  };

  ssoNavigate = (payload: SsoPayload) => {
    this.config.ssoNavigate(payload);
  };

  getChatHours = async (channelCode: string) => (this.config.getChatHours ? this.config.getChatHours(channelCode) : []);

  /** Without a value the key is removed, and nobody is told. */
  debugSetValue(key: string, value?: unknown) {
    if (value === undefined) delete this.debugInfo.value[key];
    else this.debugInfo.next({ ...this.debugInfo.value, [key]: value });
  }

  debugGetValue(key: string): unknown {
    return this.debugInfo.value[key];
  }

  private configWasSet(config: EngagementConfig) {
    const { language = Language.EN, serviceParams } = config;
    this.locale.next(language);
    PeloraComponents.setLanguage(language);
    this.content.next(createContent(language, config.contentOverrides));
    const colors = createColorScheme(config.colorSchemeOverrides);
    this.colorScheme.next(colors);
    this.styles.next(createStyles(colors, config.styleOverrides));
    this.services.next({ ...this.createServices(config, language), ...config.serviceOverrides });
    this.debugSetValue("mbrUid", serviceParams.mbrUid);
    this.debugSetValue("basePath", serviceParams.basePath);
    this.images.next(createImages(config.imageOverrides));
    this.features.next(new Set(config.features));
    this.viewModels.next({ ...defaultViewModels, ...config.viewModelOverrides });
    this.debugSetValue("language", config.language);
    this.viewModelCache.follow(config);
  }

  private createServices(config: EngagementConfig, language: Language) {
    return defaultServices({
      fetch: getFetch(config),
      getChatHours: this.getChatHours,
      getLinkedMbrUid: () => config.contextLink?.mbrUid,
      isFeatureOn: (feature) => this.features.value.has(feature),
      language,
      logger: this.logger,
      params: config.serviceParams,
      pictures: config,
    });
  }
}

const getFetch = ({ fetchWrappers = [], swaggerFetchAPI }: EngagementConfig): EngagementFetch =>
  fetchWrappers.reduce((fetch, wrap) => wrap(fetch), swaggerFetchAPI);
