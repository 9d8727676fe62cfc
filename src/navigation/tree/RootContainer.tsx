import {
  CommonActions,
  createNavigationContainerRef,
  NavigationContainer,
  type NavigationState,
} from "@react-navigation/native";
import { Component } from "react";
import { LogBox, Platform } from "react-native";
import type { ScreenRoute } from "../../app/base/AppContextInterface";
import type { ScreenParams } from "../actions";
import { followBrowser } from "./followBrowser";
import { activePath, findRoute, go, hasSlid, type Move, steps } from "./go";
import type { Navigator } from "./Navigator";
import { PhoneBackButton } from "./PhoneBackButton";

// Both are meant: pages named as their stack, and pages that hand functions to the next one.
LogBox.ignoreLogs(["Found screens with the same name", "Non-serializable values were found in the navigation state"]);

/**
 * What caused a change of the navigation state. "POP" is a step back by a header, the phone or the browser; "BACK" one
 * that a screen asked for.
 */
export interface NavigationChange {
  type: Move | "BACK" | "POP" | "SET_PARAMS" | "COMPLETE_TRANSITION" | "OTHER";
  routeName?: string;
}

interface NavigationRequest {
  type: Move | "BACK" | "SET_PARAMS";
  routeName?: string;
  params?: object;
  key?: string;
}

interface Props {
  tree: Navigator;
  onNavigationStateChange(before: NavigationState | undefined, after: NavigationState, change: NavigationChange): void;
}

const frontKey = (state?: NavigationState) => state && activePath(state).at(-1)?.key;

/** Holds the route tree and its state; everything that moves the member goes through `dispatch`. */
export class RootContainer extends Component<Props> {
  private readonly container = createNavigationContainerRef();
  /** The state asked for last, until the navigators that it opens have been drawn. */
  private next?: NavigationState;
  private shown?: NavigationState;
  private asked?: NavigationChange;
  private readonly waiting: NavigationRequest[] = [];
  private followBrowser?: () => void;

  /** The whole state; absent until the first draw. */
  get navigationState(): NavigationState | undefined {
    return this.next ?? (this.container.isReady() ? (this.container.getRootState() as NavigationState) : undefined);
  }

  /** Moves the member; answers whether the tree knew what to do. Requests made before the first draw wait for it. */
  dispatch(request: NavigationRequest): boolean {
    if (!this.container.isReady()) {
      this.waiting.push(request);
      return true;
    }
    const { type, routeName, params, key } = request;
    const before = this.navigationState;
    if (type === "SET_PARAMS") {
      this.setParams({ ...request, key: key ?? frontKey(before) });
      return true;
    }
    if (type === "BACK") {
      if (!this.container.canGoBack()) return false;
      this.asked = { type };
      this.container.dispatch(CommonActions.goBack());
      return true;
    }
    const next = routeName ? go(this.props.tree, routeName, params, type, before) : undefined;
    if (!next) return false;
    const current = this.container.getState();
    this.container.resetRoot(next);
    // A screen may have refused to be left.
    if (this.container.getState() === current) return true;
    this.asked = { type, routeName };
    this.next = next;
    return true;
  }

  /** The parameters of a route, with those that are still waiting to be set. */
  getParams(route: ScreenRoute): object {
    const state = this.navigationState;
    const { params } = (state && findRoute(state, route.key)?.route) ?? route;
    const waiting = this.waiting.filter(({ key, type }) => type === "SET_PARAMS" && key === route.key);
    return Object.assign({}, params, ...waiting.map((request) => request.params));
  }

  render() {
    const Tree = this.props.tree;
    return (
      <PhoneBackButton onPress={this.takeOwnWayBack}>
        <NavigationContainer
          ref={this.container}
          onReady={this.handleReady}
          onStateChange={this.handleChange}
          documentTitle={{ enabled: false }}
        >
          <Tree />
        </NavigationContainer>
      </PhoneBackButton>
    );
  }

  private handleReady = () => {
    this.shown = this.navigationState;
    if (Platform.OS === "web") {
      const container = this;
      this.followBrowser = followBrowser({
        get steps() {
          return container.steps;
        },
        back: () => this.goBackOnce(),
      });
    }
    this.dispatchWaiting();
  };

  private dispatchWaiting() {
    for (const request of this.waiting.splice(0)) this.dispatch(request);
  }

  /** Waits for a move that is under way: a stack that opens with it doesn't listen yet when its first screen mounts. */
  private setParams(request: NavigationRequest) {
    const state = this.navigationState as NavigationState;
    if (this.next || frontKey(state) !== frontKey(this.shown)) {
      this.waiting.push(request);
      return;
    }
    const target = findRoute(state, request.key)?.holder.key;
    if (!target) return; // the screen has closed
    this.asked = { type: "SET_PARAMS" };
    this.container.dispatch({ ...CommonActions.setParams(request.params ?? {}), source: request.key, target });
  }

  /** Lets the page in front decide about the way back, if it wants to; answers whether it does. */
  private takeOwnWayBack = () => {
    const page = this.navigationState && activePath(this.navigationState).at(-1);
    const { onPressBack } = (page?.params ?? {}) as ScreenParams;
    onPressBack?.();
    return Boolean(onPressBack);
  };

  /** One step back; answers whether the member really went back. */
  private goBackOnce() {
    const before = this.steps;
    if (!this.takeOwnWayBack() && this.container.canGoBack()) this.container.goBack();
    return this.steps < before;
  }

  private get steps() {
    return this.navigationState ? steps(this.navigationState) : 0;
  }

  private handleChange = (state: unknown) => {
    if (!state) return;
    this.next = undefined;
    const before = this.shown;
    const after = this.navigationState as NavigationState;
    const isOtherPage = before !== undefined && frontKey(before) !== frontKey(after);
    const asked = isOtherPage && this.asked?.type === "SET_PARAMS" ? undefined : this.asked;
    const change = asked ?? { type: isOtherPage && steps(after) < steps(before) ? "POP" : "OTHER" };
    this.asked = undefined;
    this.shown = after;
    this.followBrowser?.();
    this.props.onNavigationStateChange(before, after, change);
    if (isOtherPage && hasSlid(before, after)) {
      setTimeout(() => this.props.onNavigationStateChange(after, after, { type: "COMPLETE_TRANSITION" }), 0);
    }
    this.dispatchWaiting();
  };
}
