import type { ComponentType, EffectCallback, ReactNode } from "react";
import type { EngagementFetch } from "../api/EngagementFetch";
import type { Language } from "../content/Language";
import type { ImageOverrides } from "../images";
import type { EngagementFeatures, EngagementStaticFeature } from "../model/EngagementFeatures";
import type { ServiceParams } from "../model/ServiceParams";
import type { SsoPayload } from "../model/SsoPayload";
import type { Services } from "../services/defaultServices";
import type { Pictures, ServiceContext } from "../services/ServiceContext";
import type { SdkColorOverrides, SdkStyleOverrides } from "../styles";
import type { ViewModelLoaders } from "./defaultViewModels";

export type Params = Record<string, unknown>;

/** One open screen of the host's stack. */
export interface StackRoute {
  key: string;
  name: string;
  params?: object;
}

/** What the host's stack hands a screen. */
export interface ScreenProps {
  route: StackRoute;
}

export interface HeaderScene extends ScreenProps {
  /** Whether no screen of this stack covers the route, at the time of the call. */
  isOnTop(): boolean;
  pop(): void;
}

export interface StackOptions {
  header(scene: HeaderScene): ReactNode;
  initialRouteName: string;
  /** Routes that a swipe doesn't leave. */
  withoutSwipe: readonly string[];
}

export interface Move {
  params?: object;
  routeName: string;
}

export interface NavigationService {
  getNavigationParams(props: ScreenProps): Params;
  navigate(move: Move): void;
  pop(options: { n?: number }): void;
  push(move: Move): void;
  replace(move: Move): void;
  /** Has the phone's and the browser's back button call `handler` while the route is in front. */
  setBackHandler(route: StackRoute, handler: (() => void) | undefined): void;
}

/** What a build with sample data has in place of other sites. Screens can't import it: a release has none of it. */
export interface Samples {
  /** The address of a short video. */
  clip: string;
  /** Stands for what a member does on the tracker's own site. */
  linkTracker(type: string): Promise<void>;
  /** The bundled picture for a content picture's name or address, if there is one. */
  picture(nameOrAddress: string): string | undefined;
  /** Stands for the request that unlinks a tracker. */
  unlinkTracker(type: string): Promise<void>;
}

/** All that the SDK knows of its host. */
export interface EngagementConfig extends Pictures {
  analyticsTrackAction?(screen: string, action: string, data?: object, kind?: string): void;
  /** The account of the video service. */
  brightcove?: { accountId: string; policyKey: string };
  colorSchemeOverrides?: SdkColorOverrides;
  /** Texts that replace the SDK's at the same key path. */
  contentOverrides?: unknown;
  /** A way back to the host, for in-app messages. */
  contextLink?: { hideInAppModal?(): void; mbrUid?: string; showInAppModal?(): boolean | Promise<boolean> };
  /** The stack keeps its screens clear of the phone's bars; a header covers the upper one itself. */
  createStackNavigator(screens: Record<string, () => ComponentType<ScreenProps>>, options: StackOptions): ComponentType;
  features?: readonly EngagementFeatures[];
  imageOverrides?: ImageOverrides;
  language?: Language;
  navigation: NavigationService;
  serviceParams: ServiceParams;
  /** Opens a pressed link, or tells the member that it can't be opened. */
  ssoNavigate(payload: SsoPayload): Promise<void>;
  swaggerFetchAPI: EngagementFetch;
  /** Runs an effect when the screen gains focus, and again when it gets another one; cleans up when focus is lost. */
  useNavFocusEffect(effect: EffectCallback): void;
  viewModelOverrides?: Partial<ViewModelLoaders>;

  /** The first one is innermost. */
  fetchWrappers?: ((fetch: EngagementFetch) => EngagementFetch)[];
  getChatHours?: ServiceContext["getChatHours"];
  samples?: Samples;
  serviceOverrides?: Partial<Services>;
  /** Read once, when the SDK is created. */
  staticFeatures?: readonly EngagementStaticFeature[];
  styleOverrides?: SdkStyleOverrides;
}
