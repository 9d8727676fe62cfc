import { type NavigationState, StackRouter, TabRouter } from "@react-navigation/native";
import { isNavigator, type Navigator } from "./Navigator";

export type Move = "NAVIGATE" | "PUSH" | "REPLACE";

type Route = NavigationState["routes"][number];

/** The part of the library's routers that is used here; stack and tab routers have types of their own. */
interface Router {
  getInitialState(config: object): NavigationState;
  getStateForAction(state: NavigationState, action: object, config: object): NavigationState;
}

/**
 * The state of `tree` after a move to the route `name`; nothing when the tree does not know the name.
 *
 * A name is looked for from the focused branch outwards, then in the branches that are open, then everywhere. A name
 * that is already in its stack is returned to. A stack that is entered deeper keeps its first route beneath.
 */
export function go(
  tree: Navigator,
  name: string,
  params?: object,
  move: Move = "NAVIGATE",
  state?: NavigationState,
): NavigationState | undefined {
  const { final, first, kind, routes } = tree;
  const names = Object.keys(routes);
  const createRouter = kind === "tabs" ? TabRouter : StackRouter;
  const router = createRouter({ initialRouteName: first }) as unknown as Router;
  const config = { routeNames: names, routeParamList: {}, routeGetIdList: {} };
  if (!state) return go(tree, name, params, "NAVIGATE", router.getInitialState(config));

  const child = (key: string) => {
    const target = names.includes(key) ? routes[key] : undefined;
    return isNavigator(target) ? target : undefined;
  };
  const openState = (key: string) =>
    (state.routes as Route[]).filter((route) => route.name === key).at(-1)?.state as NavigationState | undefined;

  const show = (key: string, type: Move, own?: object, inner?: NavigationState): NavigationState => {
    // Changing the branch of a switch drops the screens of the other one.
    const action = kind === "switch" && state.routes[0]?.name !== key ? "REPLACE" : type;
    const payload = { name: key, params: own, merge: true, pop: true };
    const next = router.getStateForAction(state, { type: action, payload }, config);
    if (key === final) return { ...next, index: 0, routes: next.routes.slice(next.index) };
    if (!inner) return next;
    const withInner = next.routes.map((route, index) => (index === next.index ? { ...route, state: inner } : route));
    return { ...next, routes: withInner } as NavigationState;
  };
  const showInside = (key: string) => {
    const navigator = child(key);
    const inner = navigator && go(navigator, name, params, move, openState(key));
    return inner && show(key, "NAVIGATE", undefined, inner);
  };

  const focused = showInside(state.routes[state.index].name);
  if (focused) return focused;

  const navigator = child(name);
  if (navigator) {
    const open = move === "NAVIGATE" ? openState(name) : undefined;
    // A stack that has reached its final route starts over.
    const inner = open && open.routes[0].name !== navigator.final ? open : go(navigator, navigator.first, params);
    return show(name, move, undefined, inner);
  }
  if (names.includes(name)) return show(name, move, params);

  const open = kind === "tabs" ? [] : state.routes.map((route) => route.name).reverse();
  for (const key of [...open, ...names]) {
    const next = showInside(key);
    if (next) return next;
  }
}

/** The routes from the top of the tree down to the one that the member sees. */
export function activePath(state: NavigationState): Route[] {
  const route = state.routes[state.index ?? state.routes.length - 1] as Route;
  return route.state ? [route, ...activePath(route.state as NavigationState)] : [route];
}

/** The route with this key, wherever it is, and the state of the navigator that holds it. */
export function findRoute(state: NavigationState, key?: string): { holder: NavigationState; route: Route } | undefined {
  for (const route of state.routes) {
    if (route.key === key) return { holder: state, route };
    const found = route.state && findRoute(route.state as NavigationState, key);
    if (found) return found;
  }
}

/** How many times the member can go back. */
export function steps({ routes, history }: NavigationState): number {
  const entered = (key: string) => !history || history.some((entry) => (entry as { key?: string }).key === key);
  return routes
    .filter(({ key }) => entered(key))
    .reduce((sum, { state }) => sum + 1 + (state ? steps(state as NavigationState) : 0), -1);
}

const activeStates = (state: NavigationState): NavigationState[] => {
  const inner = (state.routes[state.index] as Route).state as NavigationState | undefined;
  return [state, ...(inner ? activeStates(inner) : [])];
};

/**
 * Whether another page slid over the last one or away from it. The first page of another tab or branch just appears.
 */
export function hasSlid(before: NavigationState, after: NavigationState): boolean {
  const left = new Set(activeStates(before).map(({ key }) => key));
  const [, ...inner] = activeStates(after);
  return inner.some(({ index, key, type }) => type === "stack" && (index > 0 || left.has(key)));
}
