import { PureComponent } from "react";
import type { ServiceEndpoint } from "../../network/endpoints";
import type { CallOptions } from "../../network/ServiceExecutor";
import type { IconNames } from "../../ui/theme/IconNames";
import type { ImageNames } from "../../ui/theme/ImageNames";
import type { Page } from "../analytics/AnalyticsService";
import { AppContext } from "./AppContext";
import type { AppContextInterface, IconProps, ImageProps } from "./AppContextInterface";
import { formatLabel } from "./formatLabel";

/**
 * A component that reaches the application context. It is redrawn when its properties or its own state change, and
 * when something that it read from the app state, the labels or the switches has changed.
 */
export abstract class BaseComponent<P = object, S = object> extends PureComponent<P, S> {
  static contextType = AppContext;

  formatLabel = formatLabel;

  constructor(props: P, appContext?: AppContextInterface) {
    super(props, appContext);
    appContext?.store?.connect(this);
  }

  // React looks for this method before the first draw; the store hooks into it there.
  componentDidMount() {}

  get appContext() {
    return this.context as AppContextInterface;
  }

  get appState() {
    return this.appContext.store.readAs(this, () => this.appContext.state);
  }

  get appStateActions() {
    return this.appContext.appStateActions;
  }

  get appContent() {
    return this.appContext.store.readAs(this, () => this.appContext.content);
  }

  get features() {
    return this.appContext.store.readAs(this, () => this.appContext.features);
  }

  get labels() {
    return this.appContext.store.readAs(this, () => this.appContext.labels);
  }

  get logger() {
    return this.appContext.logger;
  }

  getIcon(name: IconNames, props?: IconProps) {
    return this.appContext.getIcon(name, props);
  }

  getImage(name: ImageNames, props?: ImageProps) {
    return this.appContext.getImage(name, props);
  }

  getErrorModal() {
    return this.appContext.getErrorModal();
  }

  getGlobalModal() {
    return this.appContext.getGlobalModal();
  }

  /** Runs a request and hands over its result. A failure has been shown to the member and is only logged here. */
  executeService<T = any>(endpoint: ServiceEndpoint, onResult: (result: T) => void, params?: CallOptions): void {
    this.appContext
      .getServiceExecutor()
      .execute<T>(endpoint, params)
      .then(onResult)
      .catch((failure: unknown) =>
        this.logger.warn(`unable to get service response for ${endpoint.name}`, failure as object),
      );
  }

  trackEvent(page: Page, action?: string) {
    this.appContext.getAnalyticsService().track(page, action);
  }
}
