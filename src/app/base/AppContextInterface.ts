import type { ReactElement } from "react";
import type { StyleProp, TextStyle } from "react-native";
import type { LabelTree } from "../../labels/types";
import type { ActionParams, NavigationActionName, ParamsOf, ScreenParams } from "../../navigation/actions";
import type { AppContent } from "../../network/content/AppContent";
import type { ServiceEndpoint } from "../../network/endpoints";
import type { SampleAnswers } from "../../network/mock-contract";
import type { CallArguments } from "../../network/ServiceExecutor";
import type { ColorSchema } from "../../ui/theme/ColorSchema";
import type { IconNames } from "../../ui/theme/IconNames";
import type { ImageNames } from "../../ui/theme/ImageNames";
import type { AnalyticsService } from "../analytics/AnalyticsService";
import type { LaterCode } from "../context/LaterCode";
import type { EngagementHost } from "../engagement/EngagementHost";
import type { Features } from "../features/Features";
import type { Logger } from "../shared/Logger";
import type { AppState } from "../state/AppState";
import type { AppStateActions } from "../state/AppStateActions";
import type { AppStore } from "../state/AppStore";

export interface NavigationAction<Action extends NavigationActionName = NavigationActionName> {
  navigationAction: Action;
  navigationParams?: ParamsOf<Action>;
}

export interface ScreenRoute {
  key: string;
  params?: object;
}

export interface NavigationHandler {
  navigate<Action extends NavigationActionName>(action: NavigationAction<Action>): void;
  navigateBack(options?: { key?: string }): unknown;
  /** Without a route, both mean the screen in front. */
  getParams<Action extends keyof ActionParams = never>(route?: ScreenRoute): ScreenParams<Action>;
  setParams(params: object, route?: ScreenRoute): void;
}

export interface RequestExecutor {
  /** Sends one request; fails with a record of the error catalogue, already shown to the member when it is due. */
  execute<P, A>(endpoint: ServiceEndpoint<P, A>, ...options: CallArguments<NoInfer<P>>): Promise<A>;
}

export interface Session {
  /** The member has signed out. */
  readonly isOver: boolean;
  /** The cookie for web pages of the plan, when the member has one. Never log it. */
  readonly siteminderSession: string | undefined;
}

export interface SurveyService {
  launchSurvey(event: string): void;
}

/** Properties of an icon: its size and colour come through `fontSize` and `color` of its style. */
export interface IconProps {
  style?: StyleProp<TextStyle>;
  [property: string]: unknown;
}

export interface ImageProps {
  style?: object;
  accessibilityLabel?: string;
  [property: string]: unknown;
}

/** What components see of the application context. */
export interface AppContextInterface {
  readonly store: AppStore<AppState>;
  state: AppState;
  readonly appStateActions: AppStateActions;
  readonly content: AppContent;
  readonly features: Features;
  readonly labels: LabelTree;
  readonly logger: Logger;
  readonly colorSchema: ColorSchema;
  /** Style records by component name, or by parent and component joined by a point. */
  readonly styleOverrides: Record<string, object | undefined>;
  /** Whether the device answers requests from sample data. */
  mockMode: boolean;
  /** Absent from a release build. */
  readonly sampleAnswers?: SampleAnswers;
  /** Drop it and the next request goes through a new pipeline. */
  serviceExecutor?: RequestExecutor;
  /** A phone has it from the start, a browser after `fetchLaterCode`. */
  readonly laterCode?: LaterCode;

  /** Fails without a connection; the next call tries again. */
  fetchLaterCode(): Promise<LaterCode>;
  getAnalyticsService(): AnalyticsService;
  getComponentOverride(name: string): React.ComponentType<Record<string, unknown>> | undefined;
  /** For the mount of the health dashboard. */
  getEngagementHost(): EngagementHost;
  getErrorModal(): ReactElement;
  getGlobalModal(): ReactElement;
  getIcon(name: IconNames, props?: IconProps): ReactElement;
  /** Nothing for a name that goes without a picture. */
  getImage(name: ImageNames, props?: ImageProps): ReactElement | null;
  getNavigationHandler(): NavigationHandler;
  getServiceExecutor(): RequestExecutor;
  getSessionHandler(): Session;
  getSurveyService(): SurveyService;
}
