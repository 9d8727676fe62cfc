import type { EngagementConfig, NavigationService } from "../../engagement-sdk";
import { createStack } from "../../navigation/tree/createNavigators";
import type { Move } from "../../navigation/tree/go";
import type { EngagementHost } from "./EngagementHost";
import { tellUnavailable } from "./tellUnavailable";

/** The dashboard's stack is one like the app's own, so that routes are found by name across both. */
export const createStackNavigator: EngagementConfig["createStackNavigator"] = (routes, options) =>
  createStack({
    first: options.initialRouteName,
    routes,
    header: ({ navigation: { pop } }, { navigation, route }) =>
      options.header({ isOnTop: () => navigation.getState().routes.at(-1)?.key === route.key, pop, route }),
    withoutSwipe: options.withoutSwipe,
  });

export function getNavigationService(host: EngagementHost): NavigationService {
  /** None from a logout on: a move that a timer or a late answer asks for would open a member's pages again. */
  const getNavigator = () => {
    const handler = host.getNavigationHandler();
    return host.state.isLoggedIn && !handler.isEmpty ? handler.__getNavigator() : undefined;
  };
  const move =
    (type: Move): NavigationService["navigate"] =>
    ({ params, routeName }) => {
      if (getNavigator()?.dispatch({ params: { ...params }, routeName, type }) !== false) return;
      tellUnavailable(host, `No matching route found for ${routeName}.`);
    };
  return {
    getNavigationParams({ route }) {
      const { onPressBack, ...params }: Record<string, unknown> = { ...route.params };
      return params;
    },
    navigate: move("NAVIGATE"),
    pop({ n = 1 }) {
      for (let step = 0; step < n; step++) getNavigator()?.dispatch({ type: "BACK" });
    },
    push: move("PUSH"),
    replace: move("REPLACE"),
    setBackHandler: (route, onPressBack) => host.getNavigationHandler().setParams({ onPressBack }, route),
  };
}
