import { Component } from "react";
import type { ServiceEndpoint } from "../../network/endpoints";
import type { CallArguments } from "../../network/ServiceExecutor";
import type { IconNames } from "../../ui/theme/IconNames";
import type { ImageNames } from "../../ui/theme/ImageNames";
import type { Page } from "../analytics/AnalyticsService";
import { errorCodeOf } from "../shared/errorCodeOf";
import { reportBug } from "../shared/reportBug";
import { AppContext, type AppContextValue, appContextOf } from "./AppContext";
import type { IconProps, ImageProps } from "./AppContextInterface";
import { formatLabel } from "./formatLabel";
import { shallowEqual } from "./shallowEqual";

/**
 * A component that reaches the application context. It is redrawn when its properties or its own state change, and
 * when something that it read from the app state, the labels or the switches has changed.
 */
export abstract class BaseComponent<P = object, S = object> extends Component<P, S> {
  static contextType = AppContext;

  formatLabel = formatLabel;
  /** A guarded handler of this component is running. Setting it renders nothing. */
  protected isBusy = false;

  constructor(props: P, context?: AppContextValue) {
    super(props, context);
    if (context) appContextOf(context).store?.connect(this);
  }

  // React looks for this method before the first draw; the store hooks into it there.
  componentDidMount() {}

  /** A function as `children` may read anything of its owner, so equal props don't prove an equal result. */
  shouldComponentUpdate(props: Readonly<P>, state: Readonly<S>) {
    if (typeof (props as { children?: unknown }).children === "function") return true;
    return !shallowEqual(this.props, props) || !shallowEqual(this.state, state);
  }

  get appContext() {
    return appContextOf(this.context as AppContextValue);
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

  /** Sends a request. By the time it fails the member has been told, unless `errorConfig.showModal` declined. */
  execute<Payload, Answer>(endpoint: ServiceEndpoint<Payload, Answer>, ...options: CallArguments<NoInfer<Payload>>) {
    return this.appContext.getServiceExecutor().execute<Payload, Answer>(endpoint, ...options);
  }

  /** `execute` for a caller that has nothing to do about a failure, which is only logged here. */
  executeService<Payload, Answer>(
    endpoint: ServiceEndpoint<Payload, Answer>,
    onResult: (result: NoInfer<Answer>) => void,
    ...options: CallArguments<NoInfer<Payload>>
  ): void {
    this.execute<Payload, Answer>(endpoint, ...options)
      .then(onResult, (failure: unknown) =>
        this.logger.warn(`unable to get service response for ${endpoint.name}`, failure as object),
      )
      .catch(reportBug);
  }

  /**
   * Guards a handler against a second press: while one guarded handler of this component runs, calls of any of them do
   * nothing. A failure ends here, in the log, so a handler catches only what it wants to answer.
   */
  protected guarded<Values extends unknown[]>(handler: (...values: Values) => Promise<unknown>) {
    return async (...values: Values): Promise<void> => {
      if (this.isBusy) return;
      this.isBusy = true;
      try {
        await handler(...values);
      } catch (failure) {
        reportBug(failure);
      } finally {
        this.isBusy = false;
      }
    };
  }

  errorCodeOf(failure: unknown) {
    return errorCodeOf(failure);
  }

  trackEvent(page: Page, action?: string) {
    this.appContext.getAnalyticsService().track(page, action);
  }
}
