import type { NavigationState } from "@react-navigation/native";
import { Component, type ReactElement } from "react";
import { LoginActions } from "../navigation/actions";
import { EMPTY_PAGE } from "../navigation/stacks";
import { activePath } from "../navigation/tree/go";
import { type NavigationChange, RootContainer } from "../navigation/tree/RootContainer";
import { splash } from "../platform/splash";
import { AppContext } from "./base/AppContext";
import type { MedicaidAppContext } from "./context/MedicaidAppContext";

interface Props {
  appContext: MedicaidAppContext;
}

/** The root of everything drawn: hands out the application context, mounts the overlays and the route tree. */
export class AppRoot extends Component<Props> {
  private readonly content: ReactElement;
  /** Who waits for the redraw under way. */
  private readonly waiting = new Set<() => void>();
  /** The last page that wasn't the empty one. */
  private lastPage?: string;

  constructor(props: Props) {
    super(props);
    const { appContext } = props;
    // One element for the life of the process: a redraw of the root redraws nothing beneath it.
    this.content = appContext.inactivityWrapper(
      <>
        {appContext.getInjectedContent()}
        <RootContainer
          ref={appContext.getNavigationHandler().__provideNavigator}
          tree={appContext.getRootNavigator()}
          onNavigationStateChange={this.handleNavigation}
        />
      </>,
    );
  }

  /** Android may draw a running app anew, as after a change of the text size: that too begins at the login page. */
  async componentDidMount() {
    const { appContext } = this.props;
    appContext.store.afterRedraw = (done) => {
      this.waiting.add(done);
      this.setState(null, () => {
        this.waiting.delete(done);
        done();
      });
    };
    await appContext.started;
    await splash.hide();
    appContext.getNavigationHandler().navigate({ navigationAction: LoginActions.GO_TO_LOGIN });
  }

  componentWillUnmount() {
    this.props.appContext.store.afterRedraw = (done) => done();
    // This redraw will never come, and a logout that waited for it would leave the session to the next member.
    for (const done of this.waiting) done();
  }

  render() {
    return <AppContext value={this.props.appContext}>{this.content}</AppContext>;
  }

  private handleNavigation = (
    before: NavigationState | undefined,
    after: NavigationState,
    change: NavigationChange,
  ) => {
    const previous = before && activePath(before).at(-1);
    const next = activePath(after).at(-1);
    if (!previous || !next) return;
    if (next !== previous) {
      const params =
        __DEV__ && Object.keys(next.params ?? {}).length ? ` with navigation params ${asText(next.params)}` : "";
      this.props.appContext.logger.info(`Navigated from ${previous.name} to ${next.name}${params}`);
    }
    if (this.lastPage && next.name === EMPTY_PAGE) return;
    this.trackEvent(this.lastPage ?? previous.name, next.name, change);
    this.lastPage = next.name;
  };

  private trackEvent(previous: string, next: string, { type, routeName }: NavigationChange) {
    const analytics = this.props.appContext.getAnalyticsService();
    if (type === "NAVIGATE" && analytics.shouldTrack(previous, next)) analytics.track({ name: previous }, routeName);
    if (type === "COMPLETE_TRANSITION") analytics.track({ name: next });
    if (type === "POP") analytics.track({ name: previous }, "BackButton");
  }
}

/** Parameters may hold functions and whole records; only what can be written is. */
function asText(params: unknown) {
  try {
    return JSON.stringify(params);
  } catch {
    return "that can't be written";
  }
}
